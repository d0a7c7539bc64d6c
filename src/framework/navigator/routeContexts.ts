/*
 * Pairs each React context that carries part of a screen's route with a token for injecting that
 * same context. `QVRouterBase` provides the context objects under these tokens, so a further pair
 * has to be provided there too.
 */
import { createContext } from 'react';
import { contextToken } from '@/framework/di/InjectionToken';
import type { ActivatedRoute, RouteData, RouteParams, RouteQuery } from '@/framework/router/types';

/** The parameters, query and data outside a route. One record, so that it can be a hook's dependency. */
export const NOTHING = Object.freeze({});

/**
 * Undefined without a provider, whereas data, query and parameters fall back to the shared empty
 * record.
 */
export const ActivatedRouteContext = createContext<ActivatedRoute | undefined>(undefined);
export const DataContext = createContext<RouteData>(NOTHING);
export const QueryContext = createContext<RouteQuery>(NOTHING);
export const ParamContext = createContext<RouteParams>(NOTHING);
export const PathContext = createContext<string | undefined>(undefined);
export const LoadingContext = createContext(false);

/**
 * The type argument is what the context holds; the value provided under the token is the context
 * itself.
 */
export const ACTIVATED_ROUTE_CONTEXT_TOKEN = contextToken<ActivatedRoute | undefined>(
  'ACTIVATED_ROUTE_CONTEXT_TOKEN',
);
export const DATA_CONTEXT_TOKEN = contextToken<RouteData>('DATA_CONTEXT_TOKEN');
export const QUERY_CONTEXT_TOKEN = contextToken<RouteQuery>('QUERY_CONTEXT_TOKEN');
export const PARAM_CONTEXT_TOKEN = contextToken<RouteParams>('PARAM_CONTEXT_TOKEN');
export const PATH_CONTEXT_TOKEN = contextToken<string | undefined>('PATH_CONTEXT_TOKEN');
export const LOADING_CONTEXT_TOKEN = contextToken<boolean>('LOADING_CONTEXT_TOKEN');
