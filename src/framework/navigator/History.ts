import { takeRightWhile } from 'es-toolkit/array/takeRightWhile';
import type { Destination } from '@/foundation/destinations/destination';
import { isCollection } from '@/framework/router/buildPath';
import {
  createKey,
  type Location,
  type LocationDescriptor,
  normalizeLocationDescriptor,
  parseLocation,
  stringifyLocation,
  withLeadingSlash,
} from '@/framework/router/location';
import { buildMatchers, matchRoute, type RouteMatcher } from '@/framework/router/matchRoute';
import { resolveRoute, resolveTitle } from '@/framework/router/resolveRoute';
import type { ActivatedRoute, RouteCollection, RouteEntry } from '@/framework/router/types';
import { createEmitter } from '@/platform/events/createEmitter';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Navigation } from '@/platform/navigation/Navigation';
import type { ComponentLayout, Options, RootLayout } from '@/platform/navigation/types';
import { isEmpty } from '@/platform/utils/isEmpty';
import { askForScreen } from './askForScreen';
import type { Navigator } from './types';

/** The component id of the layout that holds the tabs. */
const ROOT_ID = 'ROOT';

/** Of another site or, as editors link to them too, for another app. */
const FOREIGN_ADDRESS = /^(https?|mailto|tel|sms):/i;
const NOWHERE: Location = { pathname: '', search: '', hash: '', state: {} };

const comparablePath = (path: string) => parseLocation(path).pathname.replace(/\/$/, '').toLowerCase();

const locationOf = ({ matchedPath, data }: ActivatedRoute): Location => ({
  ...parseLocation(matchedPath),
  state: data,
  key: createKey(),
});

async function optionsOf(route: ActivatedRoute): Promise<Options> {
  const { topBarStyle, statusBarStyle, hidesTabs } = route;
  return {
    topBar: { ...topBarStyle, title: { ...topBarStyle?.title, text: await resolveTitle(route) } },
    statusBar: statusBarStyle,
    bottomTabs: hidesTabs ? { visible: false } : undefined,
  };
}

function layoutOf(activatedRoute: ActivatedRoute, id: string, options: Options): ComponentLayout {
  return { component: { name: activatedRoute.id, id, passProps: { activatedRoute }, options } };
}

/** A screen that has been asked for, and may still wait for its data or code. */
interface Opening {
  /** The path to open, once that is known. */
  target?: string;
  /** The shopper has reached another screen since, and is left there. */
  isOvertaken: boolean;
}

function createOpening(): Opening {
  askForScreen();
  return { isOvertaken: false };
}

/** The app's navigator: one stack of routed screens for each tab of the route tree. */
export class History implements Navigator {
  root?: RootLayout;

  private readonly matchers: RouteMatcher[];
  private readonly tabs: RouteCollection[];
  private readonly resolvers = new Map<string, (route: ActivatedRoute) => void>();
  private readonly locationChanges = createEmitter<Location>();
  private readonly loadingChanges = createEmitter<boolean>();
  /** By component id. The stacks themselves are the navigation's, which also hears of swipes and tab presses. */
  private readonly locations = new Map<string, Location>();
  private reportedLocation?: Location;
  /** In the order in which they were asked for. */
  private readonly openings = new Set<Opening>();
  /** The latest one whose destination was not known yet. */
  private awaited?: Opening;
  /** The one that is changing the stacks at this moment. */
  private showing?: Opening;

  constructor(
    routes: RouteEntry[],
    private readonly onError: (error: unknown) => void = () => undefined,
  ) {
    this.matchers = buildMatchers(routes);
    this.tabs = routes.filter(isCollection);
  }

  get activeStack(): number | undefined {
    return this.root ? Navigation.getTabs().selectedIndex : undefined;
  }

  get stacks(): { children: Location[] }[] {
    return Navigation.getTabs().stacks.map((ids) => ({
      children: ids.flatMap((id) => this.locations.get(id) ?? []),
    }));
  }

  get location(): Location {
    return this.locations.get(Navigation.getScreen()) ?? NOWHERE;
  }

  /** Puts up the tabs, each with the screen of its initial path. */
  async start(): Promise<void> {
    const children = await Promise.all(
      this.tabs.map(async ({ initialPath, tab }) => {
        const route = await this.activate(initialPath);
        if (!route) throw new Error(`No route takes the tab's path "${initialPath}"`);
        this.locations.set(tab.id, locationOf(route));
        // The tabs come up with their first screen drawn.
        if (tab === this.tabs[0]?.tab) await Navigation.preload(route.id).catch(recordFailure);
        return {
          stack: { children: [layoutOf(route, tab.id, { ...(await optionsOf(route)), bottomTab: tab })] },
        };
      }),
    );
    this.root = { root: { bottomTabs: { id: ROOT_ID, children } } };
    await Navigation.setRoot(this.root);
    // Starting is no change of location: reported, it would overwrite the developer's kept screen.
    this.reportedLocation = this.location;
    Navigation.addListener('layoutChanged', () => this.reportLocation());
  }

  readonly open = (to: LocationDescriptor, data?: object): Promise<void> =>
    this.navigate(to, data, this.showInTab);

  readonly openWhenReady = (coming: Promise<Destination | undefined>): Promise<void> =>
    this.whileOpening(async (opening) => {
      // Of several presses the last one counts.
      if (this.awaited) this.awaited.isOvertaken = true;
      this.awaited = opening;
      const destination = await coming;
      if (!destination || opening.isOvertaken) return;
      const [to, data] = destination;
      // In the place of its press: what the shopper has asked for since comes after it.
      await this.navigate(to, data, this.showInTab, opening);
    });

  readonly openOver = async (screenId: string, to: LocationDescriptor, data?: object): Promise<boolean> => {
    try {
      const route = await this.activate(to, data);
      if (!route) return true;
      const options = await this.prepare(route);
      if (!this.componentIds.includes(screenId)) return false;
      const id = this.createId(route);
      this.locations.set(id, locationOf(route));
      await Navigation.pushOver(screenId, layoutOf(route, id, options));
    } catch (error) {
      this.onError(error);
    }
    return true;
  };

  readonly push = (to: LocationDescriptor, data?: object): Promise<void> =>
    this.navigate(to, data, (route, opening) => this.pushRoute(route, opening));

  readonly pop = (): Promise<void> => Navigation.pop(Navigation.getScreen()).catch(this.onError);

  readonly listen = this.locationChanges.subscribe;
  readonly observeLoading = this.loadingChanges.subscribe;

  readonly registerResolver = (id: string, resolver: (route: ActivatedRoute) => void): void => {
    this.resolvers.set(id, resolver);
  };

  private get componentIds(): string[] {
    return Navigation.getTabs().stacks.flat();
  }

  private async navigate(
    to: LocationDescriptor,
    data: object | undefined,
    show: (route: ActivatedRoute, opening: Opening) => Promise<void>,
    place?: Opening,
  ): Promise<void> {
    const target = stringifyLocation(normalizeLocationDescriptor(to));
    // While a screen's code loads, nothing has changed yet by which `doubleTapGuard` would know a second tap.
    if ([...this.openings].some((each) => each.target === target && !each.isOvertaken)) return;
    await this.whileOpening(async (opening) => {
      opening.target = target;
      const route = await this.activate(to, data);
      if (route) await show(route, opening);
    }, place);
  }

  private async whileOpening(
    task: (opening: Opening) => Promise<void>,
    opening = createOpening(),
  ): Promise<void> {
    this.openings.add(opening);
    if (this.openings.size === 1) this.loadingChanges.emit(true);
    try {
      await task(opening);
    } catch (error) {
      this.onError(error);
    } finally {
      this.openings.delete(opening);
      if (this.openings.size === 0) this.loadingChanges.emit(false);
    }
  }

  /** Changes the stacks for an opening, unless it has been overtaken. */
  private async show(opening: Opening, changeStacks: () => Promise<void>[]): Promise<void> {
    if (opening.isOvertaken) return;
    this.showing = opening;
    // The stacks change at once; only the report of a failure is waited for.
    const changes = changeStacks();
    this.showing = undefined;
    await Promise.all(changes);
  }

  private async activate(to: LocationDescriptor, data?: object): Promise<ActivatedRoute | undefined> {
    const location = normalizeLocationDescriptor(to);
    const target = stringifyLocation(location);
    // Such an address matches no pattern, so it reaches the fallback route with its page named.
    const isElsewhere = FOREIGN_ADDRESS.test(target);
    const match = await matchRoute(this.matchers, isElsewhere ? target : withLeadingSlash(target));
    if (!match) return undefined;

    const given = { ...(isElsewhere && { uri: target }), ...(data ?? location.state) };
    const route = { ...match, data: resolveRoute({ ...match, data: given }) };
    this.resolvers.get(route.id)?.(route);
    return route;
  }

  private readonly showInTab = async (route: ActivatedRoute, opening: Opening): Promise<void> => {
    const index = this.tabs.findIndex(({ tab }) => tab.id === route.tabAffinity);
    const home = this.tabs[index];
    if (!home) return this.pushRoute(route, opening);

    const isFirstScreen =
      comparablePath(route.matchedPath) === comparablePath(withLeadingSlash(home.initialPath));
    return isFirstScreen
      ? this.showFirstScreen(route, home.tab.id, index, opening)
      : this.pushRoute(route, opening, index);
  };

  /** The current screen stays until the next can draw. Should its code fail to load, it says so itself. */
  private async prepare(route: ActivatedRoute): Promise<Options> {
    const options = await optionsOf(route);
    await Navigation.preload(route.id).catch(recordFailure);
    return options;
  }

  /** A route's first screen answers to the route's id; further ones need ids of their own. */
  private createId({ id }: ActivatedRoute): string {
    return this.componentIds.includes(id) ? `${id}#${createKey()}` : id;
  }

  private async pushRoute(route: ActivatedRoute, opening: Opening, tabIndex?: number): Promise<void> {
    const options = await this.prepare(route);
    await this.show(opening, () => {
      const { stacks, selectedIndex } = Navigation.getTabs();
      const openId = this.findOpen(route);
      if (openId) {
        if (!isEmpty(route.data)) Navigation.updateProps(openId, { activatedRoute: route });
        return [Navigation.popTo(openId), this.select(stacks.findIndex((ids) => ids.includes(openId)))];
      }

      const index = tabIndex ?? selectedIndex;
      const id = this.createId(route);
      const [firstId = '', ...pushedIds] = stacks[index] ?? [];
      const replaced = route.startsOver
        ? takeRightWhile(pushedIds, (each) => this.liesUnder(route.matchedPath, each))
        : [];
      const ends = isEmpty(route.data) ? [] : (route.ends ?? []);
      const ended = stacks.flat().filter((each) => ends.some((path) => this.liesUnder(path, each)));
      this.locations.set(id, locationOf(route));
      return [
        Navigation.push(firstId, layoutOf(route, id, options)),
        ...[...replaced, ...ended].map((each) => Navigation.pop(each)),
        this.select(index),
      ];
    });
  }

  private findOpen({ staysOpen, matchedPath }: ActivatedRoute): string | undefined {
    if (!staysOpen) return undefined;
    const path = comparablePath(matchedPath);
    return this.componentIds.find((id) => comparablePath(this.locations.get(id)?.pathname ?? '') === path);
  }

  private liesUnder(path: string, componentId: string): boolean {
    const { pathname } = this.locations.get(componentId) ?? NOWHERE;
    return `${comparablePath(pathname)}/`.startsWith(`${comparablePath(path)}/`);
  }

  private showFirstScreen(
    activatedRoute: ActivatedRoute,
    id: string,
    tabIndex: number,
    opening: Opening,
  ): Promise<void> {
    return this.show(opening, () => {
      this.locations.set(id, locationOf(activatedRoute));
      Navigation.updateProps(id, { activatedRoute });
      const changes = [Navigation.popToRoot(id), this.select(tabIndex)];
      this.reportLocation();
      return changes;
    });
  }

  private async select(tabIndex: number): Promise<void> {
    if (tabIndex !== this.activeStack) await Navigation.selectTab(tabIndex);
  }

  private reportLocation(): void {
    // Route data can hold much; let go of it with its screen.
    const shown = new Set(Navigation.getTabs().stacks.flat());
    for (const id of this.locations.keys()) if (!shown.has(id)) this.locations.delete(id);

    const { location } = this;
    if (location === this.reportedLocation) return;
    this.reportedLocation = location;
    for (const opening of this.openings) {
      if (opening === this.showing) break;
      opening.isOvertaken = true;
    }
    this.locationChanges.emit(location);
  }
}
