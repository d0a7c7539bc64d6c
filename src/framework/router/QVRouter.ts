import { uniqBy } from 'es-toolkit/array/uniqBy';
import type { ComponentType, PropsWithChildren, ReactNode } from 'react';
import { History } from '@/framework/navigator/History';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Navigation } from '@/platform/navigation/Navigation';
import { type FlatRoute, flattenRoutes, isScreenRoute } from './buildPath';
import { keepScreen } from './keptScreen';
import { makeRouteScreen, type ScreenSurroundings } from './makeRouteScreen';
import { QVRouterBase } from './QVRouterBase';
import type { RouteSources } from './resolveRoutes';
import type { ActivatedRoute, RouteEntry } from './types';

export interface RouterOptions extends RouteSources, ScreenSurroundings {
  /** The frame of a web page. Phones have none, so this router does not draw it. */
  shell?: ComponentType<PropsWithChildren>;
  /** What a screen shows while its code loads. */
  loading?: ReactNode;
  /** Told of a navigation that failed, such as one whose guard could not be asked. */
  onError?: (error: unknown) => void;
}

Navigation.registerComponent('noop', () => () => null);

/** Registers the screens of a route tree with the navigation. */
export class QVRouter extends QVRouterBase {
  constructor(
    routes: RouteEntry[],
    readonly options: RouterOptions,
  ) {
    super(routes, new History(routes, options.onError));
    this.registerRoutes();
    this.trackCurrentPage();
  }

  private trackCurrentPage(): void {
    this.history.listen((location) => {
      keepScreen(location).catch(recordFailure);
    });
  }

  private registerRoutes(): void {
    const screens = flattenRoutes(this.routes).filter(({ route }) => isScreenRoute(route));
    for (const screen of uniqBy(screens, ({ id }) => id)) this.registerScreen(screen);
  }

  private registerScreen({ route, path, id, tab }: FlatRoute): void {
    let latest: ActivatedRoute = { ...route, id, params: {}, query: {}, data: {}, matchedPath: '' };
    this.history.registerResolver(id, (activated) => {
      latest = activated;
    });

    const load = async () => {
      const Screen = route.component ?? (await route.loadComponent?.(latest));
      if (!Screen) throw new Error(`The route "${id}" has no screen`);
      return makeRouteScreen(Screen, { path, getLatest: () => latest }, this.history, this.options);
    };
    Navigation.registerComponent(id, load, { bottomTab: tab }, this.options.loading);
  }
}
