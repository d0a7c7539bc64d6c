/*
 * Turns route sources into registered native screens and a history that navigates between them.
 * The routes are resolved first; the constructor then builds the history, publishes it through the
 * injector and registers a lazily loaded component for each screen. Nothing is opened here: the
 * caller starts the history once whatever the screens read is in place.
 */
import uniqBy from 'lodash/uniqBy';
import { Injector } from '@/framework/di/Injector';
import { History } from '@/framework/navigator/History';
import { NAVIGATOR_CONTEXT_TOKEN, NAVIGATOR_TOKEN, NavigatorContext } from '@/framework/navigator/tokens';
import { linking } from '@/platform/linking/linking';
import { Navigation } from '@/platform/navigation/Navigation';
import { type FlatRoute, flattenRoutes, isScreenRoute } from './buildPath';
import { keepScreen } from './keptScreen';
import { getPath, withLeadingSlash } from './location';
import { makeRouteScreen, type ScreenSurroundings } from './makeRouteScreen';
import { type RouteSources, resolveRoutes } from './resolveRoutes';
import type { ActivatedRoute, RouteEntry } from './types';

export interface RouterOptions extends RouteSources, ScreenSurroundings {
  /** Told of a navigation that failed, such as one whose guard could not be asked. */
  onError?: (error: unknown) => void;
}

/** Registers the screens of a route tree and opens URLs on its navigator. */
export class QVRouter {
  readonly history: History;

  /**
   * Resolving the routes is asynchronous and a constructor cannot wait, so routers are made here.
   */
  static async register(options: RouterOptions): Promise<QVRouter> {
    return new QVRouter(await resolveRoutes(options), options);
  }

  constructor(
    readonly routes: RouteEntry[],
    private readonly options: RouterOptions,
  ) {
    this.history = new History(routes, options.onError);
    Injector.provide({ provide: NAVIGATOR_CONTEXT_TOKEN, useValue: NavigatorContext });
    Injector.provide({ provide: NAVIGATOR_TOKEN, useValue: this.history });
    this.registerRoutes();
    this.trackCurrentPage();
  }

  /** Opens a URL that the operating system has handed to the app. */
  async open(url: string): Promise<void> {
    // A URL that the system says it cannot open is dropped without an error.
    if (await linking.canOpenURL(url)) await this.history.open(withLeadingSlash(getPath(url)));
  }

  private trackCurrentPage(): void {
    this.history.listen((location) => {
      // Keeping the screen is a convenience, so a failure to store it is swallowed and never
      // disturbs navigation.
      keepScreen(location).catch(() => undefined);
    });
  }

  private registerRoutes(): void {
    const screens = flattenRoutes(this.routes).filter(({ route }) => isScreenRoute(route));
    // Routes that share an id share one registration: the first in the flattened order wins.
    for (const screen of uniqBy(screens, ({ id }) => id)) this.registerScreen(screen);
  }

  private registerScreen({ route, path, id, tab }: FlatRoute): void {
    // Holds the route's last activation. Until the resolver has run, loadComponent would get this
    // one, with empty params, query and data.
    let latest: ActivatedRoute = { ...route, id, params: {}, query: {}, data: {}, matchedPath: '' };
    this.history.registerResolver(id, (activated) => {
      latest = activated;
    });

    const load = async () => {
      // A component given directly wins; loadComponent is called only without one, and only when
      // the screen is loaded.
      const Screen = route.component ?? (await route.loadComponent?.(latest));
      if (!Screen) throw new Error(`The route "${id}" has no screen`);
      return makeRouteScreen(Screen, path, this.history, this.options);
    };
    Navigation.registerComponent(id, load, { bottomTab: tab });
  }
}
