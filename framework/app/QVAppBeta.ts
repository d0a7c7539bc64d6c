import { Injector } from '@/framework/di/Injector';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { getKeptScreen } from '@/framework/router/keptScreen';
import { QVRouter } from '@/framework/router/QVRouter';
import type { RouteEntry } from '@/framework/router/types';
import { StoreManager } from '@/framework/store/StoreManager';
import { backHandler } from '@/platform/backHandler/backHandler';
import { linking } from '@/platform/linking/linking';
import { getVersion } from './getVersion';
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
  STATE_STORE_TOKEN,
} from './tokens';
import type { AppConfig, AppStore, RunningApp } from './types';

/** The root record of the running app. */
export class QVAppBeta implements RunningApp {
  readonly routes: RouteEntry[];
  private stopListeningForUrls?: () => void;

  /** Builds the app from its configuration, puts up its tabs and starts it. */
  static async bootstrap(config: AppConfig): Promise<QVAppBeta> {
    const { remote, state, provider, analytics, onError } = config;
    const api = remote && new QVNetwork(remote);
    const storeManager = state && new StoreManager(state);
    const store = await storeManager?.getStateStore(await storeManager.updatedInitialState());

    const screenWrap = makeScreenWrapper({ app: (): RunningApp => app, store, provider });
    Injector.provide({ provide: SCREEN_WRAP_TOKEN, useValue: screenWrap });
    const router = await QVRouter.register({ api, analytics, screenWrap, onError, ...config.router });
    const app = new QVAppBeta(getVersion(config), config, router, api, store);

    // Only now, as screens read the tokens that the app object provides.
    await router.history.start();
    await app.startApplication();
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
    Injector.provide({ provide: API_TOKEN, useValue: api });
    Injector.provide({ provide: STATE_STORE_TOKEN, useValue: store });
    Injector.provide({ provide: APP_CONFIG_TOKEN, useValue: config });
    Injector.provide({ provide: APP_VERSION_TOKEN, useValue: version });
    Injector.provide({ provide: API_CONTEXT_TOKEN, useValue: APIContext });
    Injector.provide({ provide: APP_CONTEXT_TOKEN, useValue: AppContext });
  }

  readonly openUrl = (url: string): Promise<void> => this.router.open(url);

  /** Replaces the handler of URLs that are opened while the app runs. */
  listenForUrls(handler: (url: string) => void): void {
    this.stopListeningForUrls?.();
    this.stopListeningForUrls = linking.onOpenURL(handler);
  }

  /** Resolves once the opening of the launch URL, or of the developer's kept screen, is scheduled. */
  async startApplication(): Promise<void> {
    const open = (url: string) => this.openUrl(url).catch(this.report);
    this.listenForUrls(open);

    const launchUrl = await this.readOrNothing(this.config.getInitialURL ?? linking.getInitialURL);
    if (launchUrl) {
      setTimeout(() => open(launchUrl));
      return;
    }
    const keptScreen = await this.readOrNothing(getKeptScreen);
    if (keptScreen) setTimeout(() => this.router.history.open(keptScreen));
  }

  /** Lets go of the app's listeners, and ends the process where the system allows it: on Android. */
  async stopApplication(): Promise<void> {
    this.stopListeningForUrls?.();
    this.router.history.stop();
    backHandler.exitApp();
  }

  private readonly report = (error: unknown): void => this.config.onError?.(error);

  /** A value that cannot be read counts as absent: the app must start all the same. */
  private async readOrNothing<T>(read: () => Promise<T>): Promise<T | undefined> {
    try {
      return await read();
    } catch (error) {
      this.report(error);
      return undefined;
    }
  }
}
