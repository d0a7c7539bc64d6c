/*
 * Builds the table of fake native modules that React Native and its libraries look up by name. The
 * fakes share one phone's hardware: they store into its map, put their answers off by its clock,
 * send device events through it and report what the app must not do. Modules that differ between
 * iOS and Android come from the branch of the phone's system, and the others are the same for
 * both. A function that no fake defines does nothing, so many modules are just an empty object.
 */
import { URL_SCHEME } from '@/environments/createEnvironment';
import { animatedModule } from './animatedModule';
import { answers, withConstants } from './fakeModule';
import type { NativeViews } from './NativeViews';
import type { Hardware, NativeModule } from './types';

type Done = (...results: unknown[]) => void;

/** Modules whose functions do nothing here. */
const SILENT = [
  'ActionSheetManager',
  'BlobModule',
  'DevLoadingView',
  'DevSettings',
  'ImageLoader',
  'KeyboardObserver',
  'LogBox',
  'NativeReactNativeFeatureFlagsCxx',
  'Networking',
  'RedBox',
  'RNMapsAirModule',
  'RNSModule',
  'RNSVGRenderableModule',
  'RNSVGSvgViewModule',
  'SoundManager',
  'WebSocketModule',
];

/**
 * Answers at once, within the call, unlike the storage below.
 */
const isOff = (done: Done) => done(false);

/**
 * Works directly on the phone's own map, so whatever else holds that map sees the writes at once,
 * before the callback has run.
 */
function asyncStorage({ storage, clock, report }: Hardware): NativeModule {
  // Callbacks take an error first, and null stands for none. The result is worked out before the
  // clock is asked, so it shows the storage as it was at the call, even if a write comes before
  // the answer.
  const answer = (done: Done, result?: unknown) => clock.later(() => done(null, result));
  return {
    getAllKeys: (done: Done) => answer(done, [...storage.keys()]),
    // A missing key comes back as [key, null]. An empty text is kept as it is, since ?? replaces
    // just null and undefined.
    multiGet: (keys: string[], done: Done) =>
      answer(
        done,
        keys.map((key) => [key, storage.get(key) ?? null]),
      ),
    // A value that is not a string is reported and left out, while the other pairs are still
    // stored and the callback gets no error.
    multiSet(pairs: [string, unknown][], done: Done) {
      for (const [key, value] of pairs) {
        if (typeof value === 'string') storage.set(key, value);
        else report(`Only text can be stored, and ${key} is none`);
      }
      answer(done);
    },
    multiRemove(keys: string[], done: Done) {
      for (const key of keys) storage.delete(key);
      answer(done);
    },
  };
}

const APP_SWITCH_MS = 300;

/** The modules of React Native itself and of the libraries that are not Expo's, by their native names. */
export function reactNativeModules(hardware: Hardware, views: NativeViews): Record<string, NativeModule> {
  const { os, screen, clock, report, emit, isInBackground, hasScreenReader } = hardware;
  // Settled when the modules are built: a later change of `isInBackground` does not reach the
  // app's state here.
  const appState = isInBackground ? 'background' : 'active';
  const linking = {
    getInitialURL: answers(null),
    canOpenURL: answers(true),
    // The order of the checks matters. A text without a scheme is refused first. The app's own
    // links come back to it as a 'url' event, even on a phone that lacks other apps. What remains
    // is for another app.
    async openURL(url: string) {
      if (!/^[a-z][a-z\d+.-]*:/i.test(url)) throw new Error(`Unable to open URL: ${url}`);
      if (url.startsWith(`${URL_SCHEME}:`)) return void clock.later(() => emit('url', { url }));
      // Read from the hardware at each call, not taken out of it above, so a test can change it
      // while the app runs.
      if (hardware.lacksOtherApps) throw new Error(`Unable to open URL: ${url}`);
      // Recorded before the wait, so a test sees the link without waiting for the promise, which
      // resolves 300 ms later by the phone's clock.
      hardware.openedOutside.push(url);
      await new Promise<void>((resolve) => clock.later(resolve, APP_SWITCH_MS));
    },
  };
  const isReadOut = (done: Done) => done(hasScreenReader);
  const animated = animatedModule(hardware, views);
  const showAlert = (alert: object) => report(`An alert: ${JSON.stringify(alert)}`);

  // Both systems' modules are put together, but just the phone's own are handed out. Links, alerts
  // and animations have one fake each, under the name that the system gives them.
  const bySystem = {
    ios: {
      AccessibilityManager: { getCurrentVoiceOverState: isReadOut, getCurrentReduceMotionState: isOff },
      AlertManager: { alertWithArgs: showAlert },
      LinkingManager: linking,
      NativeAnimatedTurboModule: animated,
      SettingsManager: withConstants({ settings: {} }),
    },
    android: {
      AccessibilityInfo: { isTouchExplorationEnabled: isReadOut, isReduceMotionEnabled: isOff },
      DeviceEventManager: { invokeDefaultBackPressHandler: () => report('The back key ended the app') },
      DialogManagerAndroid: { showAlert },
      IntentAndroid: linking,
      NativeAnimatedModule: animated,
      PermissionsAndroid: { checkPermission: answers(false), requestPermission: answers('denied') },
    },
  };

  return {
    ...Object.fromEntries(SILENT.map((name) => [name, {}])),
    ...bySystem[os],
    Appearance: { getColorScheme: () => 'light' },
    AppState: withConstants(
      { initialAppState: appState },
      { getCurrentAppState: (done: Done) => done({ app_state: appState }) },
    ),
    DeviceInfo: withConstants({ Dimensions: { window: screen, screen } }),
    ExceptionsManager: {
      // An exception that is not fatal is dropped here, and a fatal one is reported.
      reportException: ({ message, isFatal }: { message: string; isFatal: boolean }) =>
        isFatal && report(`Fatal: ${message}`),
    },
    I18nManager: withConstants({ isRTL: false }),
    NativeIdleCallbacksCxx: {
      // Idle time comes after 1 ms and claims to have 50 ms left whenever it is asked. What the
      // clock returns is the handle that `cancelIdleCallback` later hands back to it.
      requestIdleCallback: (run: Done) => clock.later(() => run({ timeRemaining: () => 50 }), 1),
      cancelIdleCallback: clock.cancel,
    },
    NativeMicrotasksCxx: { queueMicrotask: (run: Done) => queueMicrotask(() => clock.guard(run)) },
    PlatformConstants: withConstants({
      reactNativeVersion: { major: 0, minor: 86, patch: 3 },
      ...(os === 'ios'
        ? { osVersion: '18.0', systemName: 'iOS', interfaceIdiom: 'phone' }
        : // Large text is laid out as up to Android 13, where it takes the most room.
          { Version: screen.fontScale > 1 ? 33 : 35 }),
    }),
    RNCAsyncStorage: asyncStorage(hardware),
    RNCNetInfo: {
      getCurrentState: answers({ type: 'wifi', isConnected: true, isInternetReachable: true, details: {} }),
    },
    RNCSafeAreaContext: withConstants({
      initialWindowMetrics: isInBackground
        ? null
        : { insets: screen.insets, frame: { x: 0, y: 0, width: screen.width, height: screen.height } },
    }),
    RNCWebViewModule: views.webPages.module,
    RNGestureHandlerModule: { install: () => true },
    ShareModule: { share: answers({ action: 'sharedAction' }) },
    SourceCode: withConstants({ scriptURL: `http://localhost:8081/index.bundle?platform=${os}` }),
    StatusBarManager: withConstants({ HEIGHT: 24 }),
  };
}
