/*
 * Merges routes from outside into the app's route tree. They are loaded first, then each is given
 * the tab in which its path is found, and at last they are put ahead of the routes they may
 * replace, since matching takes the first that fits. The given tree is not changed: collections
 * are copied with longer lists of children.
 */
import type { QVNetwork } from '@/framework/network/QVNetwork';
import { recordFailure } from '@/platform/failures/recordFailure';
import { isCollection } from './buildPath';
import type { RouteEntry, RouteRecord, TabRecord } from './types';

type RouteList = RouteRecord[] | undefined | Promise<RouteRecord[] | undefined>;

export interface RouteSources {
  api?: QVNetwork;
  routes: RouteEntry[];
  /** Routes supplied from outside the tree. */
  externalRoutes?: RouteList | ((api?: QVNetwork) => RouteList);
}

/**
 * Lets patterns agree whatever their first parameter is called: `product/:id` and
 * `product/:productId` both become `product/:`.
 */
const withoutParameterName = (path = '') => path.replace(/:\w+/, ':');

/** The tab of the first entry that lies at, or below, the outside route's path. */
function findRoute(
  outside: RouteRecord,
  entries: RouteEntry[],
  prefix = '',
  inherited?: TabRecord,
): TabRecord | undefined {
  const wanted = `/${withoutParameterName(outside.path)}`;
  for (const entry of entries) {
    // A collection brings its own tab, while a plain route has that of the collection around it,
    // or none at the top level.
    const [ownPath, tab] = isCollection(entry) ? [entry.initialPath, entry.tab] : [entry.path, inherited];
    const candidate = `${prefix}/${withoutParameterName(ownPath)}`;
    if (outside.exact ? tab && candidate === wanted : candidate.startsWith(wanted)) return tab;
    // A collection's `initialPath` is no prefix of its children's paths, so the prefix starts
    // empty again below it.
    if (findRoute(outside, entry.children ?? [], isCollection(entry) ? '' : candidate, tab)) return tab;
  }
  return undefined;
}

async function loadExternalRoutes({ api, externalRoutes }: RouteSources): Promise<RouteRecord[]> {
  try {
    return (await (typeof externalRoutes === 'function' ? externalRoutes(api) : externalRoutes)) ?? [];
  } catch (error) {
    recordFailure(error);
    return [];
  }
}

/** The route tree with the outside routes put first, in their tab where they have one. */
export async function resolveRoutes(sources: RouteSources): Promise<RouteEntry[]> {
  // The route is spread last, so a `tabAffinity` of its own wins over the tab found here.
  const outside = (await loadExternalRoutes(sources)).map((route) => ({
    tabAffinity: findRoute(route, sources.routes)?.id,
    ...route,
  }));
  const routesOf = (tab: TabRecord) =>
    outside
      .filter(({ tabAffinity }) => tabAffinity === tab.id)
      .map((route) => ({ ...route, path: route.path?.replace(/\/$/, '').replace(/^\//, '') }));

  return [
    ...outside.filter(({ tabAffinity }) => !tabAffinity),
    ...sources.routes.map((entry) =>
      isCollection(entry) ? { ...entry, children: [...routesOf(entry.tab), ...entry.children] } : entry,
    ),
  ];
}
