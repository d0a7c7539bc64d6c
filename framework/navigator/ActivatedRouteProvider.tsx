/*
 * Hands a route and its loading flag to the components below. The two contexts are separate, so a
 * change of loading alone does not redraw readers of the route.
 */
import { createContext, type PropsWithChildren } from 'react';
import type { ActivatedRoute } from '@/framework/router/types';

export const ActivatedRouteContext = createContext<ActivatedRoute | undefined>(undefined);
export const LoadingContext = createContext(false);

export function ActivatedRouteProvider({
  route,
  loading,
  children,
}: PropsWithChildren<{ route: ActivatedRoute; loading: boolean }>) {
  return (
    <ActivatedRouteContext value={route}>
      <LoadingContext value={loading}>{children}</LoadingContext>
    </ActivatedRouteContext>
  );
}
