import { stringify } from 'qs';
import { commerceDataSource } from '@/commerce/dataSource';
import type { MatchContext, RouteRecord } from '@/framework/router/types';
import { productQuery } from './productQuery';

const withQuery = (path: string, query: object) => `${path}${stringify(query, { addQueryPrefix: true })}`;

const categoryIdOf = ({ params }: MatchContext) => params.categories?.split('/').at(-1) ?? '';

const hasListing = (context: MatchContext) => commerceDataSource.checkProductIndex(categoryIdOf(context));

/** The website's product and category paths. They lead into the app when the shop knows what they name. */
export const siteRoutes: RouteRecord[] = [
  {
    path: ':categories+/:product.html',
    canActivate: ({ params }) => commerceDataSource.checkProduct(params.product ?? ''),
    redirect: ({ params, query }) => withQuery(`product/${params.product}`, query),
  },
  {
    path: ':categories+/r/:filter+',
    canActivate: hasListing,
    redirect: (context) => `pindex/${categoryIdOf(context)}/r/${context.params.filter}`,
  },
  {
    path: ':categories+',
    canActivate: hasListing,
    redirect: (context) => withQuery(`pindex/${categoryIdOf(context)}`, productQuery(context.query)),
  },
];
