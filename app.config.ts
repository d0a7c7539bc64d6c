// Lets this file import the project's own TypeScript.
import 'tsx/cjs';
import type { ExpoConfig } from 'expo/config';
import { androidLinkRules } from './scripts/androidLinkRules';
import { URL_SCHEME } from './src/environments/createEnvironment';
import { featuresOf } from './src/environments/features';
import { sandboxSettings } from './src/environments/sandbox';
import { readSettings } from './src/environments/settings';
import { versionControl } from './src/environments/versionControl';

const isRelease = process.env.APP_VARIANT === 'release';
const brand = !isRelease && process.env.EXPO_PUBLIC_BRAND === 'tamsel' ? 'tamsel' : 'qm';
const settings = isRelease ? readSettings(process.env) : sandboxSettings;

// An id of its own, so that the two brands' development builds stand side by side on one phone.
const packageName = brand === 'tamsel' ? `${settings.APP_PACKAGE_NAME}.tamsel` : settings.APP_PACKAGE_NAME;
// Apple gives an id to the first account that signs with it, and a free one cannot share it with colleagues.
const developer = isRelease ? undefined : process.env.USER?.replace(/[^a-z0-9]/gi, '-');
const storefrontHost = new URL(settings.STOREFRONT_URL).hostname;
const linkDomains = settings.APPSFLYER_LINK_DOMAIN ? [settings.APPSFLYER_LINK_DOMAIN] : [];

// Stores refuse what nothing uses, and a release links no SDK yet that locates the shopper while the app is closed.
const locatesInBackground = !isRelease;

const purposes = {
  tracking: 'This enables Davrin Olvesk to offer you a more personalized experience.',
  faceId: 'Enabling Face ID allows you quick and secure access to your account.',
  location: 'Your current location will be used to display stores near you.',
  // The app never asks for it, but the App Store wants a text for all that the location library could use.
  motion: 'Your movement helps to find the stores near you.',
  camera: 'Davrin Olvesk uses the camera to scan barcodes and to show lenses.',
  microphone: 'Davrin Olvesk uses the microphone to process and record audio',
  photos: 'Davrin Olvesk uses the photo library to save captured photos and recorded videos.',
};

const config: ExpoConfig = {
  name: brand === 'tamsel' ? 'Tamsel' : 'Davrin Olvesk',
  slug: 'davrin-olvesk',
  version: versionControl[brand],
  scheme: [URL_SCHEME, settings.APP_PACKAGE_NAME],
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: `./src/assets/app/${brand}/icon.png`,
  ios: {
    bundleIdentifier: developer ? `${packageName}.${developer}` : packageName,
    buildNumber: '1',
    // The last lets iOS offer the passwords that were saved on the website.
    associatedDomains: isRelease
      ? [
          ...[storefrontHost, ...linkDomains].map((host) => `applinks:${host}`),
          `webcredentials:${storefrontHost}`,
        ]
      : undefined,
    entitlements: isRelease
      ? { 'com.apple.developer.in-app-payments': [settings.APPLE_PAY_MERCHANT_ID] }
      : undefined,
    infoPlist: {
      UIBackgroundModes: ['fetch', ...(locatesInBackground ? ['location'] : []), 'remote-notification'],
      LSApplicationQueriesSchemes: ['tel', 'mailto', 'itms-apps', 'snapchat', 'bitmoji-sdk'],
      UIFileSharingEnabled: true,
      LSSupportsOpeningDocumentsInPlace: true,
      NSCameraUsageDescription: purposes.camera,
      NSMicrophoneUsageDescription: purposes.microphone,
      NSPhotoLibraryUsageDescription: purposes.photos,
      NSPhotoLibraryAddUsageDescription: purposes.photos,
    },
  },
  android: {
    package: packageName,
    versionCode: 192,
    adaptiveIcon: {
      foregroundImage: `./src/assets/app/layers/${brand}/foreground.png`,
      backgroundImage: `./src/assets/app/layers/${brand}/background.png`,
    },
    permissions: [
      'ACCESS_FINE_LOCATION',
      ...(locatesInBackground ? ['android.permission.ACCESS_BACKGROUND_LOCATION'] : []),
      'CAMERA',
      'RECEIVE_BOOT_COMPLETED',
      'ACCESS_NETWORK_STATE',
    ],
    // The template adds the first, and the tracking library the second, which no linked SDK reads. The last would tell of
    // screenshots on Android 13 alone, and Google Play grants it only to apps that live on pictures.
    blockedPermissions: isRelease
      ? [
          'android.permission.SYSTEM_ALERT_WINDOW',
          'com.google.android.gms.permission.AD_ID',
          'android.permission.READ_MEDIA_IMAGES',
        ]
      : undefined,
    intentFilters: [
      androidLinkRules.map((rule) => ({ scheme: 'https', host: storefrontHost, ...rule })),
      ...linkDomains.map((host) => [{ scheme: 'https', host }]),
    ].map((data) => ({ action: 'VIEW', autoVerify: isRelease, category: ['BROWSABLE', 'DEFAULT'], data })),
  },
  web: { bundler: 'metro', output: 'single' },
  plugins: [
    ...(isRelease ? [] : ['./scripts/plugins/withFreeAccount.js']),
    [
      'expo-build-properties',
      {
        // iOS 27 starts no app without scenes.
        ios: { enableSceneSupport: true },
        // The sandbox speaks plain HTTP.
        android: { usesCleartextTraffic: !isRelease },
      },
    ],
    [
      'expo-splash-screen',
      { image: `./src/assets/app/${brand}/splash.png`, imageWidth: 220, backgroundColor: '#ffffff' },
    ],
    ['expo-tracking-transparency', { userTrackingPermission: purposes.tracking }],
    ['expo-local-authentication', { faceIDPermission: purposes.faceId }],
    ['expo-secure-store', { faceIDPermission: purposes.faceId }],
    [
      'expo-location',
      {
        locationAlwaysAndWhenInUsePermission: locatesInBackground && purposes.location,
        locationAlwaysPermission: locatesInBackground && purposes.location,
        locationWhenInUsePermission: purposes.location,
        motionUsagePermission: purposes.motion,
      },
    ],
    ['expo-camera', { recordAudioAndroid: false, barcodeScannerEnabled: true }],
    [
      'react-native-maps',
      {
        androidGoogleMapsApiKey: settings.GOOGLE_MAPS_ANDROID_KEY,
        iosGoogleMapsApiKey: settings.GOOGLE_MAPS_IOS_KEY,
      },
    ],
    'expo-notifications',
    './scripts/plugins/withOptionalCamera.js',
    './scripts/plugins/withContactQueries.js',
    './scripts/plugins/withGradle.js',
    './scripts/plugins/withMainActivity.js',
    './scripts/plugins/withNetworkClients.js',
    './scripts/plugins/withPortrait.js',
    './scripts/plugins/withWholeTexts.js',
    ...(featuresOf[brand].appIcons ? ['./scripts/plugins/withAppIcons.js'] : []),
  ],
  extra: {
    // Expo would take `src/app` for the root of its file-based router, which this app does not use.
    router: { root: 'no-router' },
    ...(isRelease && { settings }),
  },
};

export default config;
