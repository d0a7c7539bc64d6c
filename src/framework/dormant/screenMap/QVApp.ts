/*
 * Turns an app configuration into registered screens and a navigation root. Construction begins
 * the start without waiting for it: the base class builds the store, loads the routes and calls
 * back `registerScreens`, and after that the root is set as tabs or as one stack. The order
 * matters, because the root names its screens by key and those keys must be registered by then.
 * Where the developer menu is shown, a remembered screen can be laid over the first stack.
 */
import { noop } from 'es-toolkit/function/noop';
import { os } from '@/platform/device/device';
import { NativeConstants } from '@/platform/nativeConstants/NativeConstants';
import { Navigation } from '@/platform/navigation/Navigation';
import type { ComponentLayout, Options, StackLayout } from '@/platform/navigation/types';
import { getRunningUpdate } from '@/platform/vendors/codePush/getRunningUpdate';
import { DevMenu } from './DevMenu';
import { NotFound } from './pathForScreen';
import { QVAppBase } from './QVAppBase';
import { getSavedScreen, screenChangeListener } from './savedScreen';
import { deprecatedOptions, stackIdOf } from './tabs';
import type { Screen, ScreenMapAppConfig, Tab } from './types';
import { DEV_MENU_KEY, wrapScreen } from './wrapScreen';

/**
 * `true` is tested first because `in` throws on a boolean. A layout has a `component` key and is
 * wrapped in a screen that leaves for it; anything else is taken as the screen itself.
 */
function notFoundScreen(redirect: NonNullable<ScreenMapAppConfig['notFoundRedirect']>): Screen {
  return redirect === true || 'component' in redirect ? NotFound(redirect) : redirect;
}

/**
 * An app that registers its screens by name, and starts as one stack or as tabs. Making one starts it;
 * a start that fails shows nothing. `NavigationRoot` draws it.
 */
export class QVApp extends QVAppBase {
  constructor(appConfig: ScreenMapAppConfig) {
    super(appConfig);
    // Not awaited, so the label may arrive after the first screens are drawn. It is written into
    // the shared config object, which the version note reads when it renders.
    getRunningUpdate().then((update) => {
      if (update) appConfig.codePushVersionLabel = update.label;
    }, noop);
    this.startApp().catch(noop);
  }

  shouldShowDevMenu(): boolean {
    return NativeConstants.ShowDevMenu === 'true';
  }

  registerScreens(): void {
    const { notFoundRedirect, screens } = this.appConfig;
    // Later spreads win, so an app screen under `*` or under the developer menu's key replaces the
    // built-in one.
    const all: Record<string, Screen> = {
      ...(notFoundRedirect && { '*': notFoundScreen(notFoundRedirect) }),
      ...(this.shouldShowDevMenu() && { [DEV_MENU_KEY]: DevMenu }),
      ...screens,
    };
    for (const [key, screen] of Object.entries(all)) {
      const { GenericScreen, options } = wrapScreen(screen, this);
      Navigation.registerComponent(key, () => GenericScreen, options);
    }
  }

  async startApp(): Promise<void> {
    await this.initApp();
    const { appType, defaultOptions } = this.appConfig;
    // Listening starts before the root is set, so that the first screen's appearance is not
    // missed.
    if (this.shouldShowDevMenu()) Navigation.addListener('componentDidAppear', screenChangeListener);
    if (defaultOptions) Navigation.setDefaultOptions(defaultOptions);
    await (appType === 'singleScreen' ? this.startSingleScreenApp() : this.startTabApp());
  }

  async startSingleScreenApp(): Promise<void> {
    const { screen } = this.appConfig;
    if (!screen) throw new Error('screen must be defined in the app config to start a singleScreen app');
    // The last child is on top: a saved screen covers the first one, and going back leads to it.
    const children = [{ component: screen }, ...(await this.savedScreens())];
    // The navigation's root is always tabs, so a lone stack is one tab without a bar.
    await this.setRoot([{ stack: { children } }], { bottomTabs: { visible: false } });
  }

  async startTabApp(): Promise<void> {
    const { tabs, bottomTabsOptions, popToRootOnTabPressAndroid } = this.appConfig;
    if (!tabs?.length)
      throw new Error('One or more tabs must be defined in the app config to start a tabbed app');

    if (os === 'android' && popToRootOnTabPressAndroid) {
      Navigation.addListener('bottomTabSelected', ({ selectedTabIndex, unselectedTabIndex }) => {
        const tab = tabs[selectedTabIndex];
        // Equal indexes mean that the tab already in front was pressed again.
        if (tab && selectedTabIndex === unselectedTabIndex) Navigation.popToRoot(stackIdOf(tab)).catch(noop);
      });
    }
    const stacks = await Promise.all(tabs.map((tab, position) => this.prepareTab(tab, position)));
    await this.setRoot(stacks, bottomTabsOptions);
  }

  async prepareTab(tab: Tab, position: number): Promise<StackLayout> {
    const children = [
      { component: { name: tab.name } },
      ...(position === 0 ? await this.savedScreens() : []),
    ];
    return { stack: { id: stackIdOf(tab), children, options: deprecatedOptions(tab) } };
  }

  private async savedScreens(): Promise<ComponentLayout[]> {
    const saved = this.shouldShowDevMenu() && (await getSavedScreen(this.appConfig.screens));
    return saved ? [saved] : [];
  }

  private setRoot(children: StackLayout[], options?: Options): Promise<void> {
    const id = this.appConfig.bottomTabsId ?? 'bottomTabsId';
    return Navigation.setRoot({ root: { bottomTabs: { id, children, options } } });
  }
}
