// The framework as another app would take it. This app imports from the file that defines a name,
// so that what it does not use stays out of its bundles.

export { useDispatch, useStore } from 'react-redux';
export { QVAppBeta } from './app/QVAppBeta';
export { pathForScreen } from './app/screenMap';
export {
  API_CONTEXT_TOKEN,
  API_TOKEN,
  APP_CONFIG_TOKEN,
  APP_CONTEXT_TOKEN,
  APP_VERSION_TOKEN,
  STATE_STORE_CONTEXT_TOKEN,
  STATE_STORE_TOKEN,
} from './app/tokens';
export type { AppConfig } from './app/types';
export { useAPI, useApp } from './app/useApp';
export { InjectedContextProvider } from './di/InjectedContextProvider';
export { InjectionToken } from './di/InjectionToken';
export { Injector } from './di/Injector';
export { useDependency, useDependencyContext } from './di/useDependency';
export { env, envs } from './env/env';
export { MODAL_CONTEXT_TOKEN, ModalContext, ModalProvider } from './modals/ModalProvider';
export { type ModalProps, makeModal } from './modals/makeModal';
export { useModals } from './modals/useModals';
export { BUTTON_CONTEXT_TOKEN, ButtonContext, useButtonEffect, useButtons } from './navigator/buttons';
export { dummyHistory } from './navigator/dummyHistory';
export { makeScreen } from './navigator/makeScreen';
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
} from './navigator/routeContexts';
export {
  useActivatedRoute,
  useRouteData,
  useRouteLoading,
  useRouteParams,
  useRoutePath,
  useRouteQuery,
} from './navigator/routeHooks';
export { NAVIGATOR_CONTEXT_TOKEN, NAVIGATOR_TOKEN, NavigatorContext } from './navigator/tokens';
export { useNavigator } from './navigator/useNavigator';
export { QVRouter } from './router/QVRouter';
export type { ActivatedRoute, RouteCollection, RouteRecord, ScreenProps, TabRecord } from './router/types';
export { Navigator } from './screenMap/Navigator';
export { QVApp } from './screenMap/QVApp';
export type * as QVAppTypes from './screenMap/types';
export { StoreManager } from './store/StoreManager';
export { makeDrawer } from './webShell/drawerOptions';
export { useWebShell, WEB_SHELL_CONTEXT_TOKEN, WebShellContext } from './webShell/useWebShell';
export { WebShellProvider } from './webShell/WebShellProvider';
