/*
 * Builds one component that nests the providers from the inside out: the configured provider, then
 * the API, the store and, outermost, the app. The API and store layers are left out when their
 * value is missing. Each call returns a new component type, which React would mount afresh, so
 * make the wrapper once and reuse it.
 */
import { type ComponentType, Fragment, type PropsWithChildren } from 'react';
import { Provider as StoreProvider } from 'react-redux';
import { InjectedContextProvider } from '@/framework/di/InjectedContextProvider';
import type { QVNetwork } from '@/framework/network/QVNetwork';
import { API_CONTEXT_TOKEN, APP_CONTEXT_TOKEN } from './tokens';
import type { AppStore, RunningApp } from './types';

interface ScreenWrapOptions {
  app: () => RunningApp | undefined;
  store?: AppStore;
  api?: QVNetwork;
  provider?: ComponentType<PropsWithChildren>;
}

/** The app-wide providers that go around every screen and modal. */
export function makeScreenWrapper({
  app,
  store,
  api,
  provider: Provider = Fragment,
}: ScreenWrapOptions): ComponentType<PropsWithChildren> {
  return ({ children }) => {
    let content = <Provider>{children}</Provider>;
    if (api)
      content = (
        <InjectedContextProvider token={API_CONTEXT_TOKEN} value={api}>
          {content}
        </InjectedContextProvider>
      );
    if (store) content = <StoreProvider store={store}>{content}</StoreProvider>;
    // The context carries the function itself, and useApp calls it.
    return (
      <InjectedContextProvider token={APP_CONTEXT_TOKEN} value={app}>
        {content}
      </InjectedContextProvider>
    );
  };
}
