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

const MONTH = '(?:Jan|Feb|Mar|Apr|May|Jun|Jul|Aug|Sep|Oct|Nov|Dec)[a-z]*';

/** What `Date` reads in Hermes: ISO 8601, with some liberty, and what `Date` itself writes. */
const HERMES_DATE = [
  /^[+-]?\d+(-\d+(-\d+)?)?([T ]\d+:\d+(:\d+(\.\d+)?)?(Z|[+-]\d+:?\d\d)?)?$/.source,
  `^(Sun|Mon|Tue|Wed|Thu|Fri|Sat)[a-z]*,? *(${MONTH} +\\d+|\\d+ +${MONTH}) +\\d+( +\\d+:\\d+:\\d+( *([A-Z]{3})?([+-]\\d{4})?( \\(.*)?)?)?$`,
].join('|');

/**
 * Takes away what Node has and Hermes lacks, and puts `Date` on the phone's clock. iPhones round an amount that lies
 * halfway to the even cent.
 */
const BECOME_HERMES = `(now, readable, isIos) => {
  for (const name of ['console', 'WebAssembly', 'SharedArrayBuffer']) delete globalThis[name];
  for (const name of ['PluralRules', 'RelativeTimeFormat', 'ListFormat', 'Segmenter', 'DisplayNames', 'Locale'])
    delete Intl[name];
  for (const name of ['toSorted', 'toReversed', 'toSpliced', 'with']) delete Array.prototype[name];
  const { parse } = Date;
  const refuse = (value) => typeof value === 'string' && !readable.test(value) ? NaN : value;
  Date.now = now;
  Date.parse = (text) => parse(refuse(String(text)));
  Date = new Proxy(Date, {
    construct: (target, args, subclass) =>
      Reflect.construct(target, args.length > 1 ? args : [args.length ? refuse(args[0]) : now()], subclass),
  });
  if (isIos)
    Intl.NumberFormat = new Proxy(Intl.NumberFormat, {
      construct: (target, [locale, options], subclass) =>
        Reflect.construct(target, [locale, { ...options, roundingMode: 'halfEven' }], subclass),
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
  runInContext(BECOME_HERMES, context)(hardware.clock.now, new RegExp(HERMES_DATE), hardware.os === 'ios');
  return context;
}
