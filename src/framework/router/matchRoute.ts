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
  // Most routes are ruled out by their first words, or have no others, and need no expression.
  const firstWords = pattern.replace(/\/?:\w+[?*].*|[^\w/-].*/, '').toLowerCase();
  let expression: RegExp | undefined;
  return (pathname) => {
    const path = pathname.toLowerCase();
    if (!path.startsWith(firstWords)) return undefined;
    if (path === firstWords && path.length === pattern.length) return {};
    expression ??= pathToRegexp(pattern, keys, { strict: exact });
    const values = expression.exec(pathname);
    return values ? Object.fromEntries(keys.map(({ name }, index) => [name, values[index + 1]])) : undefined;
  };
}

/** The matchers of a route tree, in the order in which they are tried. */
export function buildMatchers(routes: RouteEntry[]): RouteMatcher[] {
  return flattenRoutes(routes).map(({ route, path, id, tab }) => ({
    test: matchPath(path, route),
    route: { tabAffinity: tab?.id, ...route, id },
  }));
}

type Verdicts = Map<string, boolean>;

// Guards may ask the backend, so each path is asked about once for the life of the process.
const verdicts: Verdicts = new Map();

const isGuardClass = (guard: Guard): guard is GuardClass => typeof guard.prototype?.activate === 'function';

async function guardRoute(
  { canActivate }: RouteRecord,
  context: MatchContext,
  known: Verdicts,
): Promise<boolean | undefined> {
  if (!canActivate) return true;
  if (isGuardClass(canActivate)) return new canActivate(context).activate();

  const key = context.path.slice(1);
  if (!key) return false;
  if (known.has(key)) return known.get(key);

  const verdict = await canActivate(context);
  if (verdict !== undefined) known.set(key, verdict);
  return verdict;
}

/** The first route that takes the path and whose guard passes, with redirects followed. */
export async function matchRoute(matchers: RouteMatcher[], path: string): Promise<MatchedRoute | undefined> {
  const { pathname, search } = parseLocation(path);
  // Most paths have none, and the parser is large.
  const query = search ? parse(search, { ignoreQueryPrefix: true, arrayLimit: MAX_QUERY_LIST_LENGTH }) : {};
  let known = verdicts;

  for (const { test, route } of matchers) {
    const params = test(pathname);
    if (!params) continue;
    const context = { params, query, path };
    const verdict = await guardRoute(route, context, known);
    // The path may yet turn out to be this route's, so what later guards make of it holds for this match alone.
    if (verdict === undefined) known = new Map();
    if (!verdict) continue;

    const { redirect } = route;
    if (redirect === undefined) return { ...route, params, query, matchedPath: path };
    return matchRoute(matchers, `/${typeof redirect === 'string' ? redirect : redirect(context)}`);
  }
  return undefined;
}
