/*
 * Turns a matched route into what its screen needs: the route data with its resolvers' results,
 * and the title.
 */
import type { ActivatedRoute, ResolveContext, Resolver, ResolverClass, RouteData } from './types';

const isResolverClass = (resolver: Resolver): resolver is ResolverClass =>
  typeof resolver.prototype?.resolve === 'function';

async function resolve(resolver: Resolver, context: ResolveContext): Promise<unknown> {
  return isResolverClass(resolver) ? new resolver(context).resolve() : resolver(context);
}

/** The route's data, with the pending result of each of its resolvers. */
export function resolveRoute({
  data,
  query,
  params,
  matchedPath,
  resolve: resolvers = {},
}: ActivatedRoute): RouteData {
  const context = { data, query, params, path: matchedPath, loading: true };
  // Nothing is awaited, so the resolvers all start together and the data holds promises. A
  // resolver that throws at once gives a rejected promise too, because `resolve` is async.
  const results = Object.entries(resolvers).map(([key, resolver]) => [key, resolve(resolver, context)]);
  // A result replaces an entry of the same name in `data`.
  return { ...data, ...Object.fromEntries(results) };
}

export async function resolveTitle(route: ActivatedRoute): Promise<string | undefined> {
  return typeof route.title === 'function' ? route.title(route) : route.title;
}
