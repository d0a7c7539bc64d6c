import { pickBy } from 'es-toolkit/object/pickBy';
import { stringify } from 'qs';
import { commerceDataSource } from '@/commerce/dataSource';
import type { MatchContext, RouteQuery, RouteRecord } from '@/framework/router/types';

const withQuery = (path: string, query: object) => `${path}${stringify(query, { addQueryPrefix: true })}`;

const categoryIdOf = ({ params }: MatchContext) => params.categories?.split('/').at(-1) ?? '';

const hasListing = (context: MatchContext) => commerceDataSource.checkProductIndex(categoryIdOf(context));

/** Turns the website's numbered pairs (`prefn1=c_color&prefv1=Blue|Navy`) into a listing's refinements. */
function productQuery(query: RouteQuery): { refinements: Record<string, string[]> } {
  const numbers = new Set(Object.keys(query).flatMap((key) => /^pref[nv](\d+)$/.exec(key)?.[1] ?? []));
  const refinements = new Map<string, string[]>();

  for (const number of numbers) {
    const attribute = query[`prefn${number}`];
    if (typeof attribute !== 'string') continue;
    const values = [query[`prefv${number}`]]
      .flat()
      .flatMap((text) => (typeof text === 'string' ? text.split('|') : []));
    refinements.set(attribute, [...(refinements.get(attribute) ?? []), ...values]);
  }
  return { refinements: Object.fromEntries(refinements) };
}

/** What the website refines a filter path by. The listing works it out, as it takes the shop's list of filters. */
const pathRefinements = (query: RouteQuery): RouteQuery =>
  pickBy(query, (_, name) => /^(pref[nv]|pm(in|ax))/.test(name));

const productPage: Omit<RouteRecord, 'path'> = {
  canActivate: ({ params }) => commerceDataSource.checkProduct(params.product ?? ''),
  redirect: ({ params, query }) => withQuery(`product/${params.product}`, query),
};

/** The website's product and category paths. They lead into the app when the shop knows what they name. */
export const siteRoutes: RouteRecord[] = [
  { path: ':categories+/:product.html', ...productPage },
  { path: ':product.html', ...productPage },
  {
    path: ':categories+/r/:filter+',
    canActivate: hasListing,
    redirect: (context) =>
      withQuery(`pindex/${categoryIdOf(context)}/r/${context.params.filter}`, pathRefinements(context.query)),
  },
  {
    path: ':categories+',
    canActivate: hasListing,
    redirect: (context) => withQuery(`pindex/${categoryIdOf(context)}`, productQuery(context.query)),
  },
];
