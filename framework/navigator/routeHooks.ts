import { useContext, useMemo } from 'react';
import type { ActivatedRoute, RouteData, RouteParams, RouteQuery } from '@/framework/router/types';
import { ActivatedRouteContext, LoadingContext } from './ActivatedRouteProvider';

const NOTHING = {};

export function useRouteLoading(): boolean {
  return useContext(LoadingContext);
}

export function useActivatedRoute(): ActivatedRoute | undefined {
  const route = useContext(ActivatedRouteContext);
  const loading = useRouteLoading();
  return useMemo(() => route && { ...route, loading }, [route, loading]);
}

/** The path that the screen was opened with, query and fragment included. */
export function useRoutePath(): string | undefined {
  return useContext(ActivatedRouteContext)?.matchedPath;
}

/** The path's parameters, not percent-decoded. */
export function useRouteParams(): RouteParams {
  return useContext(ActivatedRouteContext)?.params ?? NOTHING;
}

export function useRouteQuery(): RouteQuery {
  return useContext(ActivatedRouteContext)?.query ?? NOTHING;
}

/** What the opener handed over. A link hands over nothing, so every field may be missing. */
export function useRouteData<Data extends object = RouteData>(): Partial<Data> {
  return (useContext(ActivatedRouteContext)?.data ?? NOTHING) as Partial<Data>;
}
