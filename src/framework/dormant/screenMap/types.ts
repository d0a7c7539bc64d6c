import type { ComponentType } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { Middleware, ReducersMapObject } from 'redux';
import type { Environment } from '@/environments/types';
import type { QVNetwork, QVNetworkConfig } from '@/framework/network/QVNetwork';
import type { StoreSettings } from '@/framework/store/StoreManager';
import type { ComponentLayout, Options, TopBarButton } from '@/platform/navigation/types';
import type { SecureStorageOptions } from '@/platform/secureStorage/types';
import type { Navigator } from './Navigator';

export type LayoutComponent = ComponentLayout['component'];
export type State = Record<string, unknown>;

/** What every screen gets beside the props it was shown with. */
export interface ScreenMapProps {
  componentId: string;
  appConfig: ScreenMapAppConfig;
  api: QVNetwork;
  navigator: Navigator;
  /** Takes the version note away until the app restarts. */
  hideDevMenu: () => void;
}

export interface NavButton {
  button: TopBarButton;
  action: (navigator: Navigator) => void;
}

export type Screen = ComponentType<ScreenMapProps> & {
  /** A function is given the props that the screen is shown with. */
  options?: Options | ((passProps: object) => Options);
  rightButtons?: NavButton[];
  leftButtons?: NavButton[];
  /** The component inside one that is connected to the store. */
  WrappedComponent?: { name: string; disableTracking?: boolean };
  disableTracking?: boolean;
};

export interface Tab {
  /** The id of the tab's stack. */
  id?: string;
  /** The key of the tab's first screen. */
  name: string;
  label?: string;
  icon?: ImageSourcePropType;
  selectedIcon?: ImageSourcePropType;
  options?: Options;
}

export interface AppRouteEntry {
  screen?: string;
  tabIndex?: number;
  /** A value that is the name of a path parameter is replaced by that parameter's value. */
  passProps?: Record<string, unknown>;
}

export interface PublishedPageRoute {
  pageId: number | string;
  title?: string;
  content?: unknown;
  /** The page is opened for the path whose parameters of these names have the `defaultInputs` as values. */
  dataInputs: unknown[];
  defaultInputs: unknown[];
}

export interface ScreenMapEnvironment extends Pick<Environment, 'codepush'> {
  cmsToken?: string;
  engagement?: { appId: string; baseURL: string };
  /** Shows the version note in any build. */
  isKELDANE?: boolean;
  sInfoKeys?: SecureStorageOptions;
}

export interface ScreenMapAppConfig extends Omit<StoreSettings<State>, 'reducers'> {
  screens: Record<string, Screen>;
  /** Anything but "singleScreen" starts tabs. */
  appType?: string;
  /** The first screen of a single-screen app. */
  screen?: LayoutComponent;
  tabs?: Tab[];
  bottomTabsId?: string;
  bottomTabsOptions?: Options;
  defaultOptions?: Options;
  popToRootOnTabPressAndroid?: boolean;
  /** The screen "*", or where that screen leaves for: with true, its stack's first screen. */
  notFoundRedirect?: Screen | true | ComponentLayout;
  reducers?: ReducersMapObject;
  storeMiddleware?: Middleware[];
  /** No store is built. */
  serverSide?: boolean;
  /** The app's routes by path pattern. With them, the published pages are loaded at start. */
  routerConfig?: Record<string, AppRouteEntry>;
  remote?: QVNetworkConfig;
  env?: ScreenMapEnvironment;
  version?: string;
  packageJson?: { version?: string };
  /** Written at start, when an over-the-air update is running. */
  codePushVersionLabel?: string;
  analytics?: { screenview(component: object, details: { url: string }): unknown };
  /** Further rows of the developer menu. */
  devMenuScreens?: LayoutComponent[];
}
