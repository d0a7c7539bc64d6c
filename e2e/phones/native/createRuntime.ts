import { randomUUID } from 'node:crypto';
import { type Context, createContext, runInContext } from 'node:vm';
import { mapValues } from 'es-toolkit/object/mapValues';
import { expoModules } from './expoModules';
import { completed } from './fakeModule';
import type { NativeViews } from './NativeViews';
import { Network } from './Network';
import { reactNativeModules } from './reactNativeModules';
import { SharedObject } from './SharedObject';
import type { Hardware } from './types';

const WARNING_LEVEL = 2;

/** React Native's remarks on what these fakes leave out. */
const ABOUT_THE_FAKES = /getViewManagerConfig..(getConstants|RNCAndroid\w+Picker)/;

/** The props of Expo's views that are read here. */
const EXPO_PROPS = [
  ...['accessibilityLabel', 'accessible'],
  ...['source', 'contentFit', 'contentPosition', 'tintColor'],
  ...['colors', 'locations', 'startPoint', 'endPoint'],
];

/** Takes away what Node has and Hermes lacks, and puts `Date` on the phone's clock. */
const BECOME_HERMES = `(now) => {
  for (const name of ['console', 'WebAssembly', 'SharedArrayBuffer']) delete globalThis[name];
  for (const name of ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'Segmenter', 'DisplayNames', 'Locale'])
    delete Intl[name];
  delete Array.prototype.toSorted;
  Date.now = now;
  Date = new Proxy(Date, {
    construct: (target, args, subclass) => Reflect.construct(target, args.length ? args : [now()], subclass),
  });
  globalThis.global = globalThis;
}`;

/** A bare script context with the globals that the native side installs before it loads the bundle. */
export function createRuntime(hardware: Hardware, views: NativeViews): Context {
  const network = new Network(hardware);
  const modules = {
    ...reactNativeModules(hardware, views),
    CookieManager: network.cookieModule(),
    NativeDOMCxx: views.domModule,
  };
  const modulesOfExpo = { ...expoModules(hardware), ExpoFetchModule: network.fetchModule() };

  const context = createContext({
    ...hardware.clock.globals(),
    atob,
    btoa,
    TextEncoder,
    HermesInternal: { hasPromise: () => true },
    RN$Bridgeless: true,
    RN$registerCallableModule() {},
    nativeLoggingHook(message: string, level: number) {
      if (level >= WARNING_LEVEL && !ABOUT_THE_FAKES.test(message)) hardware.report(`Logged: ${message}`);
    },
    nativeFabricUIManager: views.uiManager,
    nativeModuleProxy: mapValues(modules, completed),
    __nativeComponentRegistry__hasComponent: () => true,
    expo: {
      EventEmitter: SharedObject,
      NativeModule: SharedObject,
      SharedObject,
      SharedRef: SharedObject,
      uuidv4: randomUUID,
      getViewConfig: () => ({
        validAttributes: Object.fromEntries(EXPO_PROPS.map((name) => [name, true])),
        directEventTypes: { topLoad: { registrationName: 'onLoad' } },
      }),
      modules: mapValues(modulesOfExpo, (module) => completed(Object.assign(new SharedObject(), module))),
    },
  });
  runInContext(BECOME_HERMES, context)(hardware.clock.now);
  return context;
}
