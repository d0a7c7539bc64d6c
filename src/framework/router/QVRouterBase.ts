import { Injector } from '@/framework/di/Injector';
import { MODAL_CONTEXT_TOKEN, ModalContext } from '@/framework/modals/ModalProvider';
import type { History } from '@/framework/navigator/History';
import {
  ACTIVATED_ROUTE_CONTEXT_TOKEN,
  ActivatedRouteContext,
  DATA_CONTEXT_TOKEN,
  DataContext,
  LOADING_CONTEXT_TOKEN,
  LoadingContext,
  PARAM_CONTEXT_TOKEN,
  PATH_CONTEXT_TOKEN,
  ParamContext,
  PathContext,
  QUERY_CONTEXT_TOKEN,
  QueryContext,
} from '@/framework/navigator/routeContexts';
import { NAVIGATOR_CONTEXT_TOKEN, NAVIGATOR_TOKEN, NavigatorContext } from '@/framework/navigator/tokens';
import { linking } from '@/platform/linking/linking';
import { Navigation } from '@/platform/navigation/Navigation';
import { getPath, isElsewhere, withLeadingSlash } from './location';
import { type RouteSources, resolveRoutes } from './resolveRoutes';
import type { RouteEntry } from './types';

/** Publishes a navigator with the contexts that screens read, and opens URLs on it. */
export abstract class QVRouterBase {
  /** Makes a router of the class that this is called on, once the outside routes have come. */
  static async register<Router, Options extends RouteSources>(
    this: new (
      routes: RouteEntry[],
      options: Options,
    ) => Router,
    options: Options,
  ): Promise<Router> {
    return new this(await resolveRoutes(options), options);
  }

  constructor(
    readonly routes: RouteEntry[],
    readonly history: History,
  ) {
    Injector.provide({ provide: LOADING_CONTEXT_TOKEN, useValue: LoadingContext });
    Injector.provide({ provide: DATA_CONTEXT_TOKEN, useValue: DataContext });
    Injector.provide({ provide: QUERY_CONTEXT_TOKEN, useValue: QueryContext });
    Injector.provide({ provide: PARAM_CONTEXT_TOKEN, useValue: ParamContext });
    Injector.provide({ provide: PATH_CONTEXT_TOKEN, useValue: PathContext });
    Injector.provide({ provide: ACTIVATED_ROUTE_CONTEXT_TOKEN, useValue: ActivatedRouteContext });
    Injector.provide({ provide: NAVIGATOR_CONTEXT_TOKEN, useValue: NavigatorContext });
    Injector.provide({ provide: MODAL_CONTEXT_TOKEN, useValue: ModalContext });
    Injector.provide({ provide: NAVIGATOR_TOKEN, useValue: history });
  }

  /** Opens a URL that has come from outside the app, whatever is open at that moment. */
  async open(url: string, data?: object): Promise<void> {
    if (!(await linking.canOpenURL(url))) return;
    await Navigation.uncover();
    await this.history.open(isElsewhere(url) ? url : withLeadingSlash(getPath(url)), data);
  }
}
