import { useContext } from 'react';
import type { RouteData, RouteParams, RouteQuery } from '@/framework/router/types';
import { DataContext, LoadingContext, ParamContext, PathContext, QueryContext } from './routeContexts';

export function useRouteLoading(): boolean {
  return useContext(LoadingContext);
}

/** The path that the screen was opened with, query and fragment included. */
export function useRoutePath(): string | undefined {
  return useContext(PathContext);
}

/** The path's parameters, not percent-decoded. */
export function useRouteParams(): RouteParams {
  return useContext(ParamContext);
}

export function useRouteQuery(): RouteQuery {
  return useContext(QueryContext);
}

/** What the opener handed over. A link hands over nothing, so every field may be missing. */
export function useRouteData<Data extends object = RouteData>(): Partial<Data> {
  return useContext(DataContext) as Partial<Data>;
}
