/*
 * Wraps an app's screen into the component that is registered with the navigation. `wrapScreen`
 * reads the options that are known up front; once mounted, `ScreenFrame` makes the screen's
 * navigator, merges options that depend on props, reports the screen view and passes top-bar
 * presses to their actions. The version note is drawn beside the screen and follows the store by
 * itself, so hiding it on one screen hides it on the others that share the store.
 */
import { noop } from 'es-toolkit/function/noop';
import { useEffect, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { Provider } from 'react-redux';
import { VersionNote } from '@/framework/devMenu/VersionNote';
import { EnvSwitcher } from '@/platform/envSwitcher/EnvSwitcher';
import { NativeConstants } from '@/platform/nativeConstants/NativeConstants';
import { useNavigationEvent } from '@/platform/navigation/hooks';
import { Navigation } from '@/platform/navigation/Navigation';
import type { NavigationComponentProps, Options } from '@/platform/navigation/types';
import { Navigator } from './Navigator';
import type { QVAppBase } from './QVAppBase';
import { isDevMenuHidden, setGlobalData } from './store';
import type { NavButton, Screen, ScreenMapAppConfig } from './types';

export const DEV_MENU_KEY = 'devMenu';

type App = Pick<QVAppBase, 'appConfig' | 'api' | 'store'>;

const buttonsOf = (entries: NavButton[] = []) => entries.map(({ button }) => button);

function staticOptions({ options, leftButtons, rightButtons }: Screen): Options | undefined {
  // A function needs the props of a shown screen, so nothing is registered here and `ScreenFrame`
  // merges its result after mounting.
  if (typeof options === 'function') return undefined;
  const topBar = {
    ...options?.topBar,
    leftButtons: buttonsOf(leftButtons),
    rightButtons: buttonsOf(rightButtons),
  };
  return { ...options, topBar };
}

/**
 * Version "3.0" with the label "v7" and no environment name gives "3.0v7 env:prod".
 */
function versionText({ version, packageJson, codePushVersionLabel = '' }: ScreenMapAppConfig) {
  return `${version ?? packageJson?.version ?? ''}${codePushVersionLabel} env:${EnvSwitcher.envName || 'prod'}`;
}

const showDevMenu = () =>
  Navigation.showModal({
    component: { name: DEV_MENU_KEY, options: { topBar: { title: { text: 'KELDANE Dev Menu' } } } },
  }).catch(noop);

/** Stays away from the menu itself, as from every modal. An app without a store cannot hide it. */
function DevMenuNote({ appConfig, store }: App) {
  // The snapshot is a plain boolean, so other changes in the store don't redraw the note. Without
  // a store, subscribing does nothing but still returns the unsubscribe function that React
  // expects.
  const isHidden = useSyncExternalStore(store?.subscribe ?? (() => noop), () =>
    isDevMenuHidden(store?.getState()),
  );
  const isAllowed = NativeConstants.ShowDevMenu === 'true' || appConfig.env?.isKELDANE;
  return isAllowed && !isHidden ? <VersionNote text={versionText(appConfig)} onPress={showDevMenu} /> : null;
}

function ScreenFrame({
  app,
  Component,
  passProps,
}: {
  app: App;
  Component: Screen;
  passProps: NavigationComponentProps;
}) {
  const { appConfig, api, store } = app;
  const { componentId } = passProps;
  const { options, rightButtons = [], leftButtons = [] } = Component;
  // Lazy state keeps one navigator for as long as the screen is mounted. A function in `options`
  // is likewise evaluated with the first props, and later props don't change its result.
  const [navigator] = useState(() => new Navigator({ componentId, tabs: appConfig.tabs }));
  const [ownOptions] = useState(() => (typeof options === 'function' ? options(passProps) : undefined));

  useLayoutEffect(() => {
    if (ownOptions) navigator.mergeOptions(ownOptions);
  }, [navigator, ownOptions]);

  useEffect(() => {
    // A connected component carries the wrapper's name, so the inner component is reported when
    // there is one, and its `disableTracking` is the one that counts.
    const tracked = Component.WrappedComponent ?? Component;
    if (!tracked.disableTracking) appConfig.analytics?.screenview(tracked, { url: tracked.name });
  }, [Component, appConfig]);

  useNavigationEvent('buttonPressed', (event) => {
    // Button ids need to be unique just within a screen, because presses meant for another screen
    // are dropped here.
    if (event.componentId !== componentId) return;
    for (const { button, action } of [...rightButtons, ...leftButtons]) {
      if (button.id === event.buttonId) action(navigator);
    }
  });

  const hideDevMenu = () => void store?.dispatch(setGlobalData({ devMenuHidden: true }));
  return (
    <View style={styles.screen}>
      <Component
        {...passProps}
        appConfig={appConfig}
        api={api}
        navigator={navigator}
        hideDevMenu={hideDevMenu}
      />
      <DevMenuNote appConfig={appConfig} api={api} store={store} />
    </View>
  );
}

/** What is registered for a screen: the screen with all that it may ask for, and its options. */
export function wrapScreen(Component: Screen, app: App) {
  function GenericScreen(passProps: NavigationComponentProps) {
    const screen = <ScreenFrame app={app} Component={Component} passProps={passProps} />;
    return app.store ? <Provider store={app.store}>{screen}</Provider> : screen;
  }
  return { GenericScreen, options: staticOptions(Component) };
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
