import type { ParsedQs } from 'qs';
import type { ComponentType } from 'react';
import type { BottomTabOptions, StatusBarOptions, TopBarOptions } from '@/platform/navigation/types';

export type RouteParams = Record<string, string | undefined>;
export type RouteQuery = ParsedQs;
/** What the opener hands to a screen. It stays in memory, so it may hold functions. */
export type RouteData = Record<string, unknown>;

export interface ScreenProps {
  componentId: string;
}

export type ScreenComponent = ComponentType<ScreenProps>;

export interface MatchContext {
  params: RouteParams;
  query: RouteQuery;
  /** The whole text being matched, with query and fragment. */
  path: string;
}

export interface ResolveContext extends MatchContext {
  data: RouteData;
  loading: boolean;
}

export type GuardClass = new (context: MatchContext) => { activate(): boolean | Promise<boolean> };
/** Without a verdict the route is refused this time, and its guard is asked again the next. */
type Verdict = boolean | undefined;
export type Guard = ((context: MatchContext) => Verdict | Promise<Verdict>) | GuardClass;
export type ResolverClass = new (context: ResolveContext) => { resolve(): unknown };
export type Resolver = ((context: ResolveContext) => unknown) | ResolverClass;

export interface RouteRecord {
  /** A pattern without a leading "/". A route without one takes every path that reaches it. */
  path?: string;
  exact?: boolean;
  title?: string | ((route: ActivatedRoute) => string | Promise<string>);
  component?: ScreenComponent;
  loadComponent?: (route: ActivatedRoute) => Promise<ScreenComponent>;
  /** The loaders of the screens that are likely to be opened from this one. */
  leadsTo?: (() => Promise<unknown>)[];
  topBarStyle?: TopBarOptions;
  statusBarStyle?: StatusBarOptions;
  /** The screen opens without the tab bar, which it shows later itself. */
  hidesTabs?: boolean;
  redirect?: string | ((context: MatchContext) => string);
  canActivate?: Guard;
  resolve?: Record<string, Resolver>;
  disableTracking?: boolean;
  /** The developer menu has a row that opens it. */
  quickDevMenu?: boolean;
  /** Opened from its own path or one under it, the screen takes the place of that run of screens. */
  startsOver?: boolean;
  /**
   * There is one at most: where it is open already, in whichever tab, every way leads back to it and to what was typed there.
   * It is handed the new route data, unless it was a bare link.
   */
  staysOpen?: boolean;
  /** The paths whose screens, and those under them, close in every tab when this one opens. A bare link closes none. */
  ends?: string[];
  /** The id of the tab that the route belongs to. */
  tabAffinity?: string;
  id?: string;
  children?: RouteRecord[];
}

export interface TabRecord extends BottomTabOptions {
  /** The component id of the tab's first screen. */
  id: string;
}

export interface RouteCollection {
  initialPath: string;
  tab: TabRecord;
  exact?: boolean;
  tabAffinity?: string;
  children: RouteRecord[];
}

export type RouteEntry = RouteRecord | RouteCollection;

export interface MatchedRoute extends RouteRecord {
  id: string;
  params: RouteParams;
  query: RouteQuery;
  matchedPath: string;
}

export interface ActivatedRoute extends MatchedRoute {
  data: RouteData;
  loading?: boolean;
}

export interface RouteAnalytics {
  screenview(title: string, details: { url: string }): unknown;
}
