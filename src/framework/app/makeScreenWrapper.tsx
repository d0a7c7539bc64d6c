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

function AppProviders({
  app,
  store,
  api,
  provider: Provider = Fragment,
  children,
}: PropsWithChildren<ScreenWrapOptions>) {
  const content = (
    <InjectedContextProvider token={API_CONTEXT_TOKEN} value={api}>
      <Provider>{children}</Provider>
    </InjectedContextProvider>
  );
  return (
    <InjectedContextProvider token={APP_CONTEXT_TOKEN} value={app}>
      {store ? <StoreProvider store={store}>{content}</StoreProvider> : content}
    </InjectedContextProvider>
  );
}

/** The app-wide providers that go around every screen and modal. */
export function makeScreenWrapper(options: ScreenWrapOptions): ComponentType<PropsWithChildren> {
  return ({ children }) => <AppProviders {...options}>{children}</AppProviders>;
}
