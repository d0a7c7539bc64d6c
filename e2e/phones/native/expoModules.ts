/*
 * Builds the table of Expo's fake modules, spelling out just those functions whose answers matter.
 * `createRuntime` wraps every entry with `completed`, which makes up the rest: a name that ends in
 * `Async` resolves to null, another returns undefined. That is why an empty object is enough for a
 * silent module. Permissions and the location switch live in closures and start afresh with each
 * table, whereas the keychain, the icon and the fonts belong to `hardware` and are shared with
 * whatever else holds it.
 */
import { createHash, randomFillSync, randomUUID } from 'node:crypto';
import { URL_SCHEME } from '@/environments/createEnvironment';
import { acceptOnPage } from './acceptOnPage';
import { answers } from './fakeModule';
import { SharedObject } from './SharedObject';
import type { Hardware, NativeModule } from './types';

const FACIAL_RECOGNITION = 2;

/** Modules whose functions do nothing here. */
const SILENT = [
  'ExpoBackgroundNotificationTasksModule',
  'ExpoBadgeModule',
  'ExpoKeepAwake',
  'ExpoNotificationCategoriesModule',
  'ExpoNotificationChannelGroupManager',
  'ExpoNotificationChannelManager',
  'ExpoNotificationPresenter',
  'ExpoNotificationScheduler',
  'ExpoNotificationsEmitter',
  'ExpoNotificationsHandlerModule',
  'ExpoPushTokenManager',
  'ExpoScreenCapture',
  'NotificationsServerRegistrationModule',
  'ExpoSplashScreen',
  'ExpoStoreReview',
];

/** A permission that the shopper grants when asked. */
function permission(getName: string, requestName: string): NativeModule {
  // Belongs to one call of `permission`, so two modules with the same function names are still
  // granted separately. Nothing sets it back to false.
  let granted = false;
  const get = async () => ({
    granted,
    status: granted ? 'granted' : 'undetermined',
    canAskAgain: true,
    ios: { status: granted ? 2 : 0 },
  });
  return {
    [getName]: get,
    // Asking is granting: there is no path to a refusal, and the answer already shows the new
    // state.
    [requestName]: () => {
      granted = true;
      return get();
    },
  };
}

const READING_MS = 15_000;

/** Android's location is off, until the app asks for it and the shopper has read the question. */
function location({ os, clock }: Hardware): NativeModule {
  // Separate from the permissions above: granting those does not switch the location on.
  let isOn = os === 'ios';
  const position = { coords: { latitude: 40.7, longitude: -74 } };
  return {
    ...permission('getForegroundPermissionsAsync', 'requestForegroundPermissionsAsync'),
    ...permission('getBackgroundPermissionsAsync', 'requestBackgroundPermissionsAsync'),
    // Resolves to null while the location is off, where `getCurrentPositionAsync` rejects. The app
    // has to cope with both.
    getLastKnownPositionAsync: async () => (isOn ? position : null),
    async getCurrentPositionAsync() {
      if (!isOn) throw new Error('Current location is unavailable');
      return position;
    },
    async enableNetworkProviderAsync() {
      // The time passes on the phone's clock, so the promise stays open until that clock has moved
      // on by 15 seconds. With the location already on, it resolves without waiting.
      if (!isOn) await new Promise<void>((resolve) => clock.later(resolve, READING_MS));
      isOn = true;
    },
    reverseGeocodeAsync: answers([{ postalCode: '10001', isoCountryCode: 'US' }]),
  };
}

function secureStore({ keychain }: Hardware): NativeModule {
  type Options = { keychainService?: string } | undefined;
  // The service is part of the name: the key `token` in the service `login` is kept as
  // `login/token`, apart from a `token` in another service.
  const nameOf = (key: string, options: Options) => `${options?.keychainService ?? ''}/${key}`;
  // A key that was never set, or has been deleted, reads as null and not as undefined.
  const get = (key: string, options: Options) => keychain.get(nameOf(key, options)) ?? null;
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
    getValueWithKeySync: get,
    getValueWithKeyAsync: async (key: string, options: Options) => get(key, options),
    // The value comes before the key here, unlike in `keychain.set`. `void` drops what the
    // keychain returns, so the script gets undefined.
    setValueWithKeyAsync: async (value: string, key: string, options: Options) =>
      void keychain.set(nameOf(key, options), value),
    deleteValueWithKeyAsync: async (key: string, options: Options) =>
      void keychain.delete(nameOf(key, options)),
  };
}

function alternateAppIcons(hardware: Hardware): NativeModule {
  return {
    supportsAlternateIcons: true,
    getAppIconName: () => hardware.icon ?? null,
    async setAlternateAppIcon(name: string) {
      // The native projects hold the icons under capitalised names only.
      if (!/^[A-Z][a-z]+$/.test(name)) throw new Error(`There is no icon "${name}"`);
      // Reached only with one capital followed by small letters: `Gold` passes, `gold` and
      // `GoldDark` throw. A refused name leaves the former icon in place.
      hardware.icon = name;
      return name;
    },
  };
}

/**
 * The script creates players itself, and `completed` wraps the module but not its instances. A
 * method that the app calls on a player must therefore be written out here or come from
 * `SharedObject`.
 */
class VideoPlayer extends SharedObject {
  play() {}

  pause() {}

  replace() {}
}

/** Expo's modules, by their native names. One that is missing here fails the run as it would on a phone. */
export const expoModules = (hardware: Hardware): Record<string, NativeModule> => ({
  ...Object.fromEntries(SILENT.map((name) => [name, {}])),
  ExpoAlternateAppIcons: alternateAppIcons(hardware),
  ExpoApplication: {
    applicationId: 'example.shop',
    nativeApplicationVersion: '1.0',
    nativeBuildVersion: '1',
    androidId: 'android-id',
    getIosIdForVendorAsync: answers('vendor-id'),
  },
  ExpoAsset: { downloadAsync: async (url: string) => url },
  ExpoCamera: permission('getCameraPermissionsAsync', 'requestCameraPermissionsAsync'),
  ExpoCrypto: {
    getRandomValues: randomFillSync,
    randomUUID,
    // The third argument is required, as it is taken apart at once. Its encoding makes the digest
    // a string, where Node would otherwise give a buffer.
    digestStringAsync: async (algorithm: string, text: string, { encoding }: { encoding: 'base64' }) =>
      createHash(algorithm).update(text).digest(encoding),
  },
  ExpoCryptoAES: { EncryptionKey: class {}, SealedData: class {} },
  ExpoDevice: { modelName: 'Phone' },
  ExpoFontLoader: {
    // Names no font, even after `loadAsync`, so the app cannot learn from it what has been loaded.
    getLoadedFonts: () => [],
    // Being async, it turns an error that `load` throws into a rejected promise.
    loadAsync: async (family: string, url: string) => hardware.fonts.load(family, url),
  },
  ExpoImage: { Image: class extends SharedObject {} },
  ExpoLocalAuthentication: {
    isEnrolledAsync: answers(true),
    supportedAuthenticationTypesAsync: answers([FACIAL_RECOGNITION]),
    authenticateAsync: answers({ success: true }),
  },
  ExpoLocation: location(hardware),
  ExponentConstants: {
    manifest: {
      scheme: [URL_SCHEME],
      // A release, which alone has settings, does not declare it.
      android: {
        permissions: hardware.settings ? [] : ['android.permission.ACCESS_BACKGROUND_LOCATION'],
      },
      extra: { settings: hardware.settings },
    },
    executionEnvironment: 'bare',
    getWebViewUserAgentAsync: answers('Mozilla/5.0 Mobile'),
  },
  ExpoNotificationPermissionsModule: permission('getPermissionsAsync', 'requestPermissionsAsync'),
  ExpoSecureStore: secureStore(hardware),
  ExpoTrackingTransparency: permission('getPermissionsAsync', 'requestPermissionsAsync'),
  ExpoVideo: { VideoPlayer, VideoThumbnail: class extends SharedObject {} },
  ExpoWebBrowser: {
    // No browser opens: the shopper accepts at once, and the address that follows is the result.
    // If a request fails, the promise rejects, as there is no answer for a cancelled session.
    openAuthSessionAsync: async (url: string) => ({
      type: 'success',
      url: await acceptOnPage(hardware, url),
    }),
  },
});
