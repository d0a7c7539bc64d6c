import { type Key, pathToRegexp } from 'path-to-regexp';
import { parse } from 'qs';
import { flattenRoutes } from './buildPath';
import { parseLocation } from './location';
import type {
  Guard,
  GuardClass,
  MatchContext,
  MatchedRoute,
  RouteEntry,
  RouteParams,
  RouteRecord,
  TabRecord,
} from './types';

type PathTest = (pathname: string) => RouteParams | undefined;

export interface RouteMatcher {
  test: PathTest;
  route: RouteRecord & { id: string };
}

// The parser's default of 20 turns a longer list of refinement values into a record.
const MAX_QUERY_LIST_LENGTH = 1000;

function matchPath(fullPath: string | undefined, { exact = false }: RouteRecord): PathTest {
  if (fullPath === undefined) return (pathname) => (exact && pathname !== '' ? undefined : {});

  const keys: Key[] = [];
  const pattern = fullPath.length > 1 ? fullPath.replace(/\/$/, '').replace('//', '/') : fullPath;
  // Most routes are ruled out by their first words, without an expression of their own.
  const firstWords = pattern.replace(/\/?[^\w/-].*/, '').toLowerCase();
  let expression: RegExp | undefined;
  return (pathname) => {
    if (!pathname.toLowerCase().startsWith(firstWords)) return undefined;
    expression ??= pathToRegexp(pattern, keys, { strict: exact });
    const values = expression.exec(pathname);
    return values ? Object.fromEntries(keys.map(({ name }, index) => [name, values[index + 1]])) : undefined;
  };
}

/** The matchers of a route tree, in the order in which they are tried. */
export function buildMatchers(routes: RouteEntry[], defaultTab?: TabRecord): RouteMatcher[] {
  return flattenRoutes(routes, defaultTab).map(({ route, path, id, tab }) => ({
    test: matchPath(path, route),
    route: { tabAffinity: tab?.id, ...route, id },
  }));
}

// Guards may ask the backend, so each path is asked about once for the life of the process.
const verdicts = new Map<string, boolean>();

const isGuardClass = (guard: Guard): guard is GuardClass => typeof guard.prototype?.activate === 'function';

async function guardRoute({ canActivate }: RouteRecord, context: MatchContext): Promise<boolean> {
  if (!canActivate) return true;
  if (isGuardClass(canActivate)) return new canActivate(context).activate();

  const key = context.path.slice(1);
  if (!key) return false;
  const known = verdicts.get(key);
  if (known !== undefined) return known;

  const verdict = await canActivate(context);
  if (verdict !== undefined) verdicts.set(key, verdict);
  return Boolean(verdict);
}

/** The first route that takes the path and whose guard passes, with redirects followed. */
export async function matchRoute(matchers: RouteMatcher[], path: string): Promise<MatchedRoute | undefined> {
  const { pathname, search } = parseLocation(path);
  const query = parse(search, { ignoreQueryPrefix: true, arrayLimit: MAX_QUERY_LIST_LENGTH });

  for (const { test, route } of matchers) {
    const params = test(pathname);
    if (!params) continue;
    const context = { params, query, path };
    if (!(await guardRoute(route, context))) continue;

    const { redirect } = route;
    if (redirect === undefined) return { ...route, params, query, matchedPath: path };
    return matchRoute(matchers, `/${typeof redirect === 'string' ? redirect : redirect(context)}`);
  }
  return undefined;
}
