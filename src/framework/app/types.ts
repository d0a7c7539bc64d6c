import type { ComponentType, PropsWithChildren } from 'react';
import type { QVNetwork, QVNetworkConfig } from '@/framework/network/QVNetwork';
import type { QVRouter, RouterOptions } from '@/framework/router/QVRouter';
import type { RouteAnalytics, RouteEntry } from '@/framework/router/types';
import type { StoreSettings, ThunkStore } from '@/framework/store/StoreManager';
import type { SecureStorageOptions } from '@/platform/secureStorage/types';
import type { AppState } from '@/state/types';

export type AppStore = ThunkStore<AppState>;

export interface AppConfig {
  version?: string;
  remote?: QVNetworkConfig;
  state?: StoreSettings<AppState>;
  router: RouterOptions;
  /** Wrapped innermost around every screen and modal. */
  provider?: ComponentType<PropsWithChildren>;
  sInfoOptions?: SecureStorageOptions;
  analytics?: RouteAnalytics;
  webShell?: RouterOptions['shell'];
  /** The app is only built: it gets no store and is not started. */
  serverSide?: boolean;
  /** The URL that the app was launched with. Without this function the operating system is asked. */
  getInitialURL?: () => Promise<string | null | undefined>;
  /** Told of a failure that the app carries on from. */
  onError?: (error: unknown) => void;
}

export interface RunningApp {
  readonly version: string;
  readonly config: AppConfig;
  readonly router: QVRouter;
  readonly api?: QVNetwork;
  readonly store?: AppStore;
  readonly routes: RouteEntry[];
  openUrl(url: string): Promise<void>;
}
