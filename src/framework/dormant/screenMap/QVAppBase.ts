/*
 * Holds what an app's screens share: the network, the router and the Redux store. `initApp` is the
 * entry for a subclass: it waits for the initial state and builds the store, loads the routes if
 * any are configured, and calls `registerScreens` last, so that registered screens find both
 * ready.
 */
import { QVNetwork } from '@/framework/network/QVNetwork';
import { StoreManager, type ThunkStore } from '@/framework/store/StoreManager';
import { AppRouter } from './AppRouter';
import { configureStore } from './store';
import type { ScreenMapAppConfig, State } from './types';

/** The parts of a screen-map app. A subclass registers its screens and shows them. */
export abstract class QVAppBase {
  readonly api: QVNetwork;
  readonly appRouter: AppRouter;
  store?: ThunkStore<State>;

  constructor(readonly appConfig: ScreenMapAppConfig) {
    this.api = new QVNetwork(appConfig.remote);
    this.appRouter = new AppRouter(appConfig);
  }

  updatedInitialState(useUncached?: boolean, context?: unknown): Promise<State> {
    // The manager is used for its state alone, so it gets no reducers; the app's own go in with
    // `getStateStore`.
    return new StoreManager({ ...this.appConfig, reducers: {} }).updatedInitialState(useUncached, context);
  }

  async getStateStore(state = this.appConfig.initialState): Promise<ThunkStore<State>> {
    return configureStore(state, this.appConfig.reducers, this.appConfig.storeMiddleware);
  }

  async initApp(): Promise<void> {
    if (!this.appConfig.serverSide) this.store = await this.getStateStore(await this.updatedInitialState());
    if (this.appConfig.routerConfig) await this.appRouter.loadRoutes();
    this.registerScreens();
  }

  abstract registerScreens(): void;
}
