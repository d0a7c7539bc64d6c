import { uniqueId } from '@/platform/utils/uniqueId';
import type { RouteCollection, RouteEntry, RouteRecord } from './types';

export const isCollection = (entry: RouteEntry): entry is RouteCollection => 'initialPath' in entry;

export const isScreenRoute = (route: RouteRecord): boolean => Boolean(route.component ?? route.loadComponent);

/** A route's full path, and the id under which its screen is registered. */
function buildPath(route: RouteRecord, prefix = ''): { path?: string; id: string } {
  if (route.path === undefined) return { id: route.id ?? uniqueId('pathless-route-') };
  const path = prefix ? `/${prefix}/${route.path}` : `/${route.path}`;
  return { path, id: route.id ?? path };
}

export interface FlatRoute {
  route: RouteRecord;
  path?: string;
  id: string;
  tab?: RouteCollection['tab'];
}

function flatten(entries: RouteEntry[], tab?: FlatRoute['tab'], prefix = ''): FlatRoute[] {
  return entries.flatMap((entry) => {
    if (isCollection(entry)) return flatten(entry.children, entry.tab);
    const { path, id } = buildPath(entry, prefix);
    if (isScreenRoute(entry) || entry.redirect !== undefined) return [{ route: entry, path, id, tab }];
    return flatten(entry.children ?? [], tab, path?.slice(1) ?? prefix);
  });
}

const flatTrees = new WeakMap<RouteEntry[], FlatRoute[]>();

/** The screen and redirect routes of a tree, depth first, each with its full path and its tab. They keep their ids. */
export function flattenRoutes(routes: RouteEntry[]): FlatRoute[] {
  const flat = flatTrees.get(routes) ?? flatten(routes);
  flatTrees.set(routes, flat);
  return flat;
}
