// The framework as another app would take it. This app imports from the file that defines a name,
// so that what it does not use stays out of its bundles.

export { useDispatch, useStore } from 'react-redux';
export { QVAppBeta } from '@/framework/app/QVAppBeta';
export {
  API_CONTEXT_TOKEN,
  API_TOKEN,
  APP_CONFIG_TOKEN,
  APP_CONTEXT_TOKEN,
  APP_VERSION_TOKEN,
  STATE_STORE_CONTEXT_TOKEN,
  STATE_STORE_TOKEN,
} from '@/framework/app/tokens';
export type { AppConfig } from '@/framework/app/types';
export { useApp } from '@/framework/app/useApp';
export { InjectedContextProvider } from '@/framework/di/InjectedContextProvider';
export { InjectionToken } from '@/framework/di/InjectionToken';
export { Injector } from '@/framework/di/Injector';
export { useDependency, useDependencyContext } from '@/framework/di/useDependency';
export { env, envs } from '@/framework/env/env';
export { MODAL_CONTEXT_TOKEN, ModalContext, ModalProvider } from '@/framework/modals/ModalProvider';
export { type ModalProps, makeModal } from '@/framework/modals/makeModal';
export { useModals } from '@/framework/modals/useModals';
export { dummyHistory } from '@/framework/navigator/dummyHistory';
export {
  ACTIVATED_ROUTE_CONTEXT_TOKEN,
  ActivatedRouteContext,
  DATA_CONTEXT_TOKEN,
  DataContext,
  LOADING_CONTEXT_TOKEN,
  LoadingContext,
  PARAM_CONTEXT_TOKEN,
  PATH_CONTEXT_TOKEN,
  ParamContext,
  PathContext,
  QUERY_CONTEXT_TOKEN,
  QueryContext,
} from '@/framework/navigator/routeContexts';
export {
  useRouteData,
  useRouteLoading,
  useRouteParams,
  useRoutePath,
  useRouteQuery,
} from '@/framework/navigator/routeHooks';
export { NAVIGATOR_CONTEXT_TOKEN, NAVIGATOR_TOKEN, NavigatorContext } from '@/framework/navigator/tokens';
export { useNavigator } from '@/framework/navigator/useNavigator';
export { QVRouter } from '@/framework/router/QVRouter';
export type {
  ActivatedRoute,
  RouteCollection,
  RouteRecord,
  ScreenProps,
  TabRecord,
} from '@/framework/router/types';
export { StoreManager } from '@/framework/store/StoreManager';
export {
  BUTTON_CONTEXT_TOKEN,
  ButtonContext,
  useButtonEffect,
  useButtons,
} from './buttons';
export { useActivatedRoute, useAPI } from './hooks';
export { LocationHistory } from './LocationHistory';
export { makeScreen } from './makeScreen';
export { Navigator } from './screenMap/Navigator';
export { pathForScreen } from './screenMap/pathForScreen';
export { QVApp } from './screenMap/QVApp';
export type * as QVAppTypes from './screenMap/types';
export { stopApplication } from './stopApplication';
export { makeDrawer } from './webShell/drawerOptions';
export { useWebShell, WEB_SHELL_CONTEXT_TOKEN, WebShellContext } from './webShell/useWebShell';
export { WebShellProvider } from './webShell/WebShellProvider';
