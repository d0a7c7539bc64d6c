/*
 * Draws the developer menu and swaps its page for a tool's view when a row is pressed. The current
 * view's name is local state that picks from a table of elements, while the bar with Reload JS and
 * Close stays under each of them. Flags, handlers and extra rows come in as props, and the
 * environment switch is put together here and handed to the list.
 */
import { type PropsWithChildren, useState } from 'react';
import type { Environment } from '@/environments/types';
import { EnvSwitcher } from '@/platform/envSwitcher/EnvSwitcher';
import { recentFailures, recordFailure } from '@/platform/failures/recordFailure';
import { NativeConstants } from '@/platform/nativeConstants/NativeConstants';
import type { SecureStorageOptions } from '@/platform/secureStorage/types';
import { CookieManager } from './CookieManager';
import { EnvironmentList } from './EnvironmentList';
import { FailureList } from './FailureList';
import { BarButton, Page, TouchableRow } from './parts';
import { CodePushDevMenu } from './updates/CodePushDevMenu';

/**
 * These names are the keys of `views` below, so a new view needs an entry in both places.
 */
type DevView = 'menu' | 'failures' | 'cookie-manager' | 'envSwitcher' | 'codepush';

interface MenuFrameProps {
  appConfig: { env?: Pick<Environment, 'codepush'> };
  sInfoOptions?: SecureStorageOptions;
  hiddenEnvs?: readonly string[];
  devKeepPage: boolean;
  keepLastPage: () => unknown;
  /** Runs before the environment changes. When it rejects, the environment stays. */
  beforeSwitch?: () => Promise<void>;
  restart: () => Promise<void>;
  onHide: () => void;
  onClose: () => void;
  /** The rows that lead to a developer's own screens. */
  screens?: { title: string; open: () => void }[];
}

/** What the two developer menus share. `children` are further rows, put after "Env Switcher". */
export function MenuFrame({ appConfig, restart, children, ...menu }: PropsWithChildren<MenuFrameProps>) {
  // The choice isn't stored, so a newly mounted frame starts at the menu.
  const [devView, showDevView] = useState<DevView>('menu');

  // The order matters: `beforeSwitch` works while the old environment is still set, and the
  // restart comes last. A rejection at any step skips the rest and reaches the caller, here
  // `EnvironmentList`, which records it.
  const switchToSelectedEnv = async (name: string) => {
    await menu.beforeSwitch?.();
    await EnvSwitcher.setEnv(name);
    await restart();
  };

  // All these elements are created on each render, but only the one picked by `devView` is
  // mounted, so the other views run no code. The Codepush row needs both a native token and
  // `codepush` settings. A screen's title is also its React key, so titles must differ.
  const views = {
    menu: (
      <>
        <TouchableRow onPress={menu.keepLastPage}>
          Keep Last Page {menu.devKeepPage ? '[active]' : ''}
        </TouchableRow>
        <TouchableRow onPress={() => showDevView('cookie-manager')}>
          Cookie / AsyncStorage Manager
        </TouchableRow>
        <TouchableRow onPress={() => showDevView('failures')}>
          Failures ({recentFailures().length})
        </TouchableRow>
        <TouchableRow onPress={() => showDevView('envSwitcher')}>Env Switcher</TouchableRow>
        {children}
        <TouchableRow onPress={menu.onHide}>Hide Dev Menu</TouchableRow>
        {NativeConstants.AppCenterToken && appConfig.env?.codepush ? (
          <TouchableRow onPress={() => showDevView('codepush')}>Codepush</TouchableRow>
        ) : null}
        {menu.screens?.map(({ title, open }) => (
          <TouchableRow key={title} onPress={open}>
            {title}
          </TouchableRow>
        ))}
      </>
    ),
    failures: <FailureList />,
    'cookie-manager': <CookieManager sInfoOptions={menu.sInfoOptions} />,
    envSwitcher: <EnvironmentList hiddenEnvs={menu.hiddenEnvs} switchToSelectedEnv={switchToSelectedEnv} />,
    codepush: <CodePushDevMenu appConfig={appConfig} />,
  };

  const buttons = (
    <>
      <BarButton dark onPress={() => restart().catch(recordFailure)}>
        Reload JS
      </BarButton>
      <BarButton onPress={menu.onClose}>Close</BarButton>
    </>
  );
  return <Page buttons={buttons}>{views[devView]}</Page>;
}
