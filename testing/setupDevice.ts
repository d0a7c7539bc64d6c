/*
 * Replaces what a phone would supply with fakes that run under Node: its sensors, storage,
 * network, system sheets and native views. Most are whole modules, swapped through one table. The
 * rest wrap a library's own code and add only what a phone would do, such as changing typed text
 * or telling that a page has appeared. The mocks must be in place before a test loads the app, as
 * a module that is already loaded keeps what it imported.
 */
import 'react-native-gesture-handler/jestSetup';
import { createHash, getRandomValues, randomUUID } from 'node:crypto';
import type React from 'react';
import type { TextInputProps } from 'react-native';
import type * as Screens from 'react-native-screens';
import { simulatedAppState } from '@/platform/appState/simulatedAppState';
import { simulatedBackButton } from '@/platform/backHandler/simulatedBackButton';
import { cookieStoreOver } from '@/platform/http/cookieStoreOver';
import { simulatedLocation } from '@/platform/location/simulatedLocation';
import * as recording from '@/platform/vendors/recording';
import * as phone from './device';
import * as services from './fakes/deviceServices';
import { nodeTransport } from './fakes/nodeTransport';
import type * as keyboard from './nativeText';

const { brand, os } = globalThis.__TEST__;
// The imports above have run by now, so only modules loaded later can count on this value.
process.env.EXPO_PUBLIC_BRAND = brand;

// React reads the clock twice for each component, and the preset's would remember every reading.
Object.assign(performance, { now: Date.now });

/**
 * Keys are the module names as the app imports them, and values are the exports that it gets. A
 * module listed here is replaced whole: an export that is left out is undefined to the app.
 */
const fakes: Record<string, object> = {
  // The phone stays the same phone when a test restarts the app with `jest.resetModules`.
  '@/testing/device': phone,
  '@/platform/vendors/recording': recording,

  'expo-crypto': {
    CryptoDigestAlgorithm: { SHA256: 'SHA-256' },
    CryptoEncoding: { BASE64: 'base64' },
    getRandomValues,
    randomUUID,
    // The algorithm and encoding go straight to Node, which is why the constants above hold the
    // names that Node knows.
    digestStringAsync: async (algorithm: string, text: string, { encoding }: { encoding: 'base64' }) =>
      createHash(algorithm).update(text).digest(encoding),
  },
  'expo-secure-store': services.secureStore,
  '@/platform/alert/alert': { alert: services.alert },
  '@/platform/device/device': { os, device: services.device },
  '@/platform/http/cookieStore': { cookieStore: cookieStoreOver(phone.cookieJar) },
  '@/platform/http/transport': { transport: nodeTransport(phone.cookieJar, () => phone.fakeDevice.online) },
  '@/platform/linking/linking': { linking: services.linking },
  '@/platform/appState/appState': { appState: simulatedAppState },
  '@/platform/backHandler/backHandler': { backHandler: simulatedBackButton },
  '@/platform/biometrics/biometricSensor': { biometricSensor: services.biometricSensor },
  '@/platform/failures/tellDeveloper': { tellDeveloper: jest.fn() },
  '@/platform/files/downloadFile': { downloadFile: services.downloadFile },
  '@/platform/fonts/loadFonts': { loadFonts: async () => {} },
  '@/platform/haptics/playHaptic': { playHaptic: services.playHaptic },
  '@/platform/inAppBrowser/inAppBrowser': { inAppBrowser: services.inAppBrowser },
  '@/platform/location/location': {
    location: simulatedLocation(services.permissions, () => phone.fakeDevice.place),
  },
  '@/platform/network/network': { network: services.network },
  '@/platform/permissions/permissions': { permissions: services.permissions },
  '@/platform/screenshots/onScreenshot': { onScreenshot: phone.deviceEvents.screenshot.subscribe },
  '@/platform/share/share': { share: services.share },
  '@/platform/vendors/appIcon/launcherIcon': {
    launcherIcon: recording.recordingSdk('appIcon', {
      getIcon: async () => recording.vendorAnswer('appIcon', 'getIcon', undefined),
      setIcon: async () => recording.vendorAnswer('appIcon', 'setIcon', undefined),
    }),
  },
  // Bare host elements: a test reads their props and fires their events.
  '@/platform/barcodeCamera/BarcodeCamera': { BarcodeCamera: 'BarcodeCamera' },
  '@/platform/map/MapView': { MapView: 'MapView' },
  '@/platform/video/Video': { Video: 'Video' },
  '@/platform/webView/WebView': { WebView: 'WebView' },
  '@/platform/storage/storage': { storage: services.storage },
};

// `doMock` is not hoisted as `jest.mock` is, so it can use the loop's variables. The factory runs
// again after `jest.resetModules`, but it spreads the same fakes, so what they remember outlives a
// restart of the app.
for (const [name, fake] of Object.entries(fakes)) jest.doMock(name, () => ({ __esModule: true, ...fake }));

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

// A phone changes and cuts what is typed before the app hears of it.
jest.mock('react-native/Libraries/Components/TextInput/TextInput', () => {
  // Jest hoists this mock above the imports, so the factory has to load what it needs itself. The
  // imports at the top serve only for types.
  const { cloneElement } = jest.requireActual<typeof React>('react');
  const { nativeText } = jest.requireActual<typeof keyboard>('./nativeText');
  const { default: Field } = jest.requireActual<{ default: typeof React.Component<TextInputProps> }>(
    '@react-native/jest-preset/jest/mocks/TextInput',
  );
  // Extends the preset's mock rather than replacing it, so the field's other methods stay as they
  // are there.
  return {
    __esModule: true,
    default: class extends Field {
      override render() {
        const { onChangeText } = this.props;
        const drawn = super.render() as React.ReactElement<TextInputProps>;
        // A field without a handler is drawn unchanged, so no handler shows up that the app didn't
        // set.
        return onChangeText
          ? cloneElement(drawn, {
              // With a `maxLength` of 5, "abcdefg" reaches the app as "abcde". On an iPhone's
              // plain field "it's" arrives with a curled apostrophe.
              onChangeText: (text) => onChangeText(nativeText(globalThis.__TEST__.os, this.props, text)),
            })
          : drawn;
      }
    },
  };
});

// A phone tells when it has shown a page.
jest.mock('react-native-screens', () => {
  const { createElement, useEffect } = jest.requireActual<typeof React>('react');
  const library = jest.requireActual<typeof Screens>('react-native-screens');
  function ScreenStackItem(props: React.ComponentProps<typeof library.ScreenStackItem>) {
    // Runs once after the page is mounted, with an empty event. Drawing the page again doesn't
    // report it again.
    useEffect(() => props.onAppear?.(Object()), []);
    return createElement(library.ScreenStackItem, props);
  }
  // The replacement comes after the spread, or the library's own item would win.
  return { ...library, ScreenStackItem };
});

// Nothing is laid out under Jest, so a list is told that it fills a phone's screen.
jest.mock('@shopify/flash-list/dist/recyclerview/utils/measureLayout', () => ({
  ...jest.requireActual('@shopify/flash-list/dist/recyclerview/utils/measureLayout'),
  // With no size a list would have no room to draw its items in.
  measureParentSize: () => ({ x: 0, y: 0, width: 390, height: 844 }),
  // The same place as the parent's, so the first child is at no offset from it.
  measureFirstChildLayout: () => ({ x: 0, y: 0, width: 390, height: 844 }),
  // At 100 each, eight items fit whole in a column of 844 and a ninth in part. Later ones may not
  // be drawn until the list is scrolled.
  measureItemLayout: () => ({ x: 0, y: 0, width: 100, height: 100 }),
}));
