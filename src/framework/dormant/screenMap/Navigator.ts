/*
 * Wraps the app-wide `Navigation` in an object bound to one screen's id, so that screens can issue
 * commands without naming themselves. Commands that close something share `leave`, which applies
 * options first; the title, style and badge helpers all end in `mergeOptions`. Most commands
 * return the promise of `Navigation`, but `resetTo` and `switchToTab` return nothing and drop
 * failures.
 */
import { noop } from 'es-toolkit/function/noop';
import { Navigation } from '@/platform/navigation/Navigation';
import type { ComponentLayout, NavigationEvents, Options, StackLayout } from '@/platform/navigation/types';
import { stackIdOf } from './tabs';
import type { Tab } from './types';

interface Listeners {
  componentWillAppear?(event: NavigationEvents['componentWillAppear']): void;
  componentDidAppear?(event: NavigationEvents['componentDidAppear']): void;
  componentDidDisappear?(event: NavigationEvents['componentDidDisappear']): void;
  navigationButtonPressed?(event: NavigationEvents['buttonPressed']): void;
}

/** The navigation as one screen uses it. A command acts from that screen, unless its last argument names another. */
export class Navigator {
  readonly componentId: string;
  /**
   * Needed by `setTabBadge` alone; without tabs that method does nothing.
   */
  readonly tabs: Tab[];

  constructor({ componentId, tabs = [] }: { componentId: string; tabs?: Tab[] }) {
    this.componentId = componentId;
    this.tabs = tabs;
  }

  push(layout: ComponentLayout, id = this.componentId): Promise<void> {
    return Navigation.push(id, layout);
  }

  /**
   * The command is handed over detached from `Navigation` and called as a plain function, so it
   * must not rely on `this`.
   */
  pop(options?: Options, id = this.componentId): Promise<void> {
    return this.leave(Navigation.pop, options, id);
  }

  popToRoot(options?: Options, id = this.componentId): Promise<void> {
    return this.leave(Navigation.popToRoot, options, id);
  }

  popTo(options?: Options, id = this.componentId): Promise<void> {
    return this.leave(Navigation.popTo, options, id);
  }

  setStackRoot(layout: ComponentLayout, id = this.componentId): Promise<void> {
    return Navigation.setStackRoot(id, layout);
  }

  showModal(layout: StackLayout | ComponentLayout): Promise<void> {
    return Navigation.showModal(layout);
  }

  dismissModal(options?: Options, id = this.componentId): Promise<void> {
    return this.leave(Navigation.dismissModal, options, id);
  }

  /**
   * Takes no other id: the options go to this navigator's own screen.
   */
  dismissAllModals(options?: Options): Promise<void> {
    return this.leave(Navigation.dismissAllModals, options, this.componentId);
  }

  updateProps(props: object, id = this.componentId): void {
    Navigation.updateProps(id, props);
  }

  mergeOptions(options: Options, id = this.componentId): void {
    Navigation.mergeOptions(id, options);
  }

  /** Calls the component's methods for the screen's events, until the binding is removed. */
  bindNavigation(component: Listeners, id = this.componentId): { remove: () => void } {
    // Listeners hear the events of all screens, so those of other ids are dropped here. `call`
    // keeps `this` as the component, and a method it lacks is skipped. Methods are read once, at
    // binding: one assigned later is not noticed.
    const ifOwn =
      <Event extends { componentId: string }>(method?: (event: Event) => void) =>
      (event: Event) =>
        event.componentId === id && method?.call(component, event);
    const stops = [
      Navigation.addListener('componentWillAppear', ifOwn(component.componentWillAppear)),
      Navigation.addListener('componentDidAppear', ifOwn(component.componentDidAppear)),
      Navigation.addListener('componentDidDisappear', ifOwn(component.componentDidDisappear)),
      Navigation.addListener('buttonPressed', ifOwn(component.navigationButtonPressed)),
    ];
    // Call `remove` when the component goes, or the four listeners keep it referenced and go on
    // calling it.
    return {
      remove() {
        for (const stop of stops) stop();
      },
    };
  }

  /** Accepted from older screens, and ignored. */
  readonly handleDeepLink: (link: unknown) => void = noop;
  readonly setOnNavigatorEvent: (listener: unknown) => void = noop;

  /**
   * Replaces the root of the stack with a newly named screen; a caller cannot learn whether it
   * worked.
   */
  resetTo({ screen, title }: { screen: string; title?: string }): void {
    this.setStackRoot({ component: { name: screen, options: { topBar: { title: { text: title } } } } }).catch(
      noop,
    );
  }

  /**
   * Leaving the flag out means `fill`, the same as false, so a call without it undoes an earlier
   * centring.
   */
  setStyle({ navBarTitleTextCentered }: { navBarTitleTextCentered?: boolean }): void {
    this.mergeOptions({ topBar: { title: { alignment: navBarTitleTextCentered ? 'center' : 'fill' } } });
  }

  /** A `badge` of null takes the badge away. A tab without an icon has none. */
  setTabBadge({
    tabIndex,
    badge,
    badgeColor,
  }: {
    tabIndex: number;
    badge: string | number | null;
    badgeColor?: string;
  }): void {
    // An index outside `tabs` is ignored. The icon is sent along with the badge, and the options
    // go to the tab's stack instead of this screen. A badge of 0 is still shown as `0`, because
    // `??` replaces just null and undefined.
    const tab = this.tabs[tabIndex];
    const icon = tab?.icon ?? tab?.options?.bottomTab?.icon;
    if (!tab || !icon) return;
    this.mergeOptions({ bottomTab: { badge: String(badge ?? ''), badgeColor, icon } }, stackIdOf(tab));
  }

  setTitle({ title }: { title: string }): void {
    this.mergeOptions({ topBar: { title: { text: title } } });
  }

  switchToTab({ tabIndex }: { tabIndex: number }): void {
    Navigation.selectTab(tabIndex).catch(noop);
  }

  /**
   * Options are merged before the command runs, since the screen they are meant for may be gone
   * afterwards.
   */
  private leave(command: (id: string) => Promise<void>, options: Options | undefined, id: string) {
    if (options) this.mergeOptions(options, id);
    return command(id);
  }
}
