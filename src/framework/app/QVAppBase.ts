/*
 * Assembles an app from its configuration, in the order in which the parts need each other.
 * bootstrap prepares the network client and the store, makes the wrapper for screens, registers
 * the router with it and only then constructs the app. The constructor publishes the parts through
 * the Injector, so they can be looked up by token before startApplication runs. A server-side app
 * takes the same path but has no store and is not started.
 */
import { ReactReduxContext } from 'react-redux';
import { Injector } from '@/framework/di/Injector';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { QVRouter } from '@/framework/router/QVRouter';
import type { RouteEntry } from '@/framework/router/types';
import { StoreManager } from '@/framework/store/StoreManager';
import { EnvSwitcher } from '@/platform/envSwitcher/EnvSwitcher';
import { recordFailure } from '@/platform/failures/recordFailure';
import { getRunningUpdate } from '@/platform/vendors/codePush/getRunningUpdate';
import { makeScreenWrapper } from './makeScreenWrapper';
import {
  API_CONTEXT_TOKEN,
  API_TOKEN,
  APIContext,
  APP_CONFIG_TOKEN,
  APP_CONTEXT_TOKEN,
  APP_VERSION_TOKEN,
  AppContext,
  SCREEN_WRAP_TOKEN,
  STATE_STORE_CONTEXT_TOKEN,
  STATE_STORE_TOKEN,
} from './tokens';
import type { AppConfig, AppStore, RunningApp } from './types';

/**
 * Describes a concrete class with the base constructor's parameters, which lets bootstrap return
 * the subclass's own type. A subclass with its own constructor must accept the same parts.
 */
type AppClass<App> = new (...parts: ConstructorParameters<typeof QVAppBase>) => App;

async function makeStore({ state, serverSide }: AppConfig): Promise<AppStore | undefined> {
  if (!state || serverSide) return undefined;
  // The initial state is awaited first, because the store is created from it.
  const storeManager = new StoreManager(state);
  return storeManager.getStateStore(await storeManager.updatedInitialState());
}

async function getVersion({ version = '' }: Pick<AppConfig, 'version'>): Promise<string> {
  // A failed lookup is recorded and the update's line left out, so it does not stop the start-up.
  const update = await getRunningUpdate().catch(recordFailure);
  const lines = update ? [version, update.label] : [version];
  return [...lines, `env:${EnvSwitcher.envName || 'prod'}`].join('\n');
}

/** The root record of an app: it builds the app's parts and publishes them. A subclass starts it. */
export abstract class QVAppBase implements RunningApp {
  readonly routes: RouteEntry[];

  /** Builds an app of the class that this is called on and, unless it is server-side, starts it. */
  static async bootstrap<App extends QVAppBase>(this: AppClass<App>, config: AppConfig): Promise<App> {
    const { remote, provider, webShell: shell, analytics, onError } = config;
    const version = getVersion(config);
    const api = remote && new QVNetwork(remote);
    const store = await makeStore(config);

    // The router needs the wrapper before the app exists, so the wrapper gets a function that
    // reads `app` later, when a screen renders.
    const screenWrap = makeScreenWrapper({ app: (): RunningApp => app, store, provider });
    Injector.provide({ provide: SCREEN_WRAP_TOKEN, useValue: screenWrap });
    // The router's own settings are spread last and therefore win over the app-wide shell,
    // analytics and onError.
    const router = await QVRouter.register({ api, shell, analytics, screenWrap, onError, ...config.router });
    const app = new this(await version, config, router, api, store);

    if (!config.serverSide) await app.startApplication();
    return app;
  }

  constructor(
    readonly version: string,
    readonly config: AppConfig,
    readonly router: QVRouter,
    readonly api?: QVNetwork,
    readonly store?: AppStore,
  ) {
    this.routes = router.routes;
    // api and store are published even when undefined, as for an app without a remote or a
    // server-side one.
    Injector.provide({ provide: API_TOKEN, useValue: api });
    Injector.provide({ provide: STATE_STORE_TOKEN, useValue: store });
    Injector.provide({ provide: APP_CONFIG_TOKEN, useValue: config });
    Injector.provide({ provide: APP_VERSION_TOKEN, useValue: version });
    Injector.provide({ provide: API_CONTEXT_TOKEN, useValue: APIContext });
    Injector.provide({ provide: APP_CONTEXT_TOKEN, useValue: AppContext });
    Injector.provide({ provide: STATE_STORE_CONTEXT_TOKEN, useValue: ReactReduxContext });
  }

  /**
   * An arrow function keeps `this`, so it can be passed on as a bare callback.
   */
  readonly openUrl = (url: string): Promise<void> => this.router.open(url);

  abstract startApplication(): Promise<void>;
}
