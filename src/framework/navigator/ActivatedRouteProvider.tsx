/*
 * Spreads one route over several contexts, so that a component can read just the part it needs and
 * is not rendered again when another part changes.
 */
import type { PropsWithChildren } from 'react';
import type { ActivatedRoute } from '@/framework/router/types';
import {
  ActivatedRouteContext,
  DataContext,
  LoadingContext,
  NOTHING,
  ParamContext,
  PathContext,
  QueryContext,
} from './routeContexts';

/** Hands a screen its route, whole and field by field. */
export function ActivatedRouteProvider({
  route,
  loading = false,
  children,
}: PropsWithChildren<{ route?: ActivatedRoute; loading?: boolean }>) {
  // Without a route, the path is undefined and the other fields get the shared `NOTHING`, whose
  // identity stays the same between renders.
  return (
    <ActivatedRouteContext value={route}>
      <DataContext value={route?.data ?? NOTHING}>
        <QueryContext value={route?.query ?? NOTHING}>
          <ParamContext value={route?.params ?? NOTHING}>
            <PathContext value={route?.matchedPath}>
              <LoadingContext value={loading}>{children}</LoadingContext>
            </PathContext>
          </ParamContext>
        </QueryContext>
      </DataContext>
    </ActivatedRouteContext>
  );
}
