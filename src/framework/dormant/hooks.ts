/*
 * Hooks that read the app's API and the current route from React contexts, the route being joined
 * with its loading state.
 */
import { useContext, useMemo } from 'react';
import { API_CONTEXT_TOKEN } from '@/framework/app/tokens';
import { useDependencyContext } from '@/framework/di/useDependency';
import { ActivatedRouteContext } from '@/framework/navigator/routeContexts';
import { useRouteLoading } from '@/framework/navigator/routeHooks';
import type { ActivatedRoute } from '@/framework/router/types';

export function useAPI() {
  return useDependencyContext(API_CONTEXT_TOKEN);
}

export function useActivatedRoute(): ActivatedRoute | undefined {
  const route = useContext(ActivatedRouteContext);
  const loading = useRouteLoading();
  // The copy stays the same object until the route or `loading` changes; without a route there is
  // no copy.
  return useMemo(() => route && { ...route, loading }, [route, loading]);
}
