// Runs the list's library along with this module, which may be loaded ahead of the press.
import '@shopify/flash-list';
import { useMemo } from 'react';
import type { ListingRouteData } from '@/foundation/destinations/browsing';
import { decodeLeniently } from '@/foundation/utils/url';
import { useRouteData, useRouteParams, useRouteQuery } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { useAppSelector } from '@/state/hooks';
import { getStylePreferences } from '@/state/selectors/account';
import { ProductIndexComponent } from './ProductIndexComponent';
import { PIPProvider } from './provider/PIPProvider';
import { parseRouteQuery } from './route/parseRouteQuery';
import { handleStyleRefinementQuery } from './route/styleRefinement';

/** The products of a category, of a search, or of a query that the opener hands over. */
export function ProductIndex({ componentId }: ScreenProps) {
  const params = useRouteParams();
  const query = useRouteQuery();
  const data = useRouteData<ListingRouteData>();
  const stylePreferences = useAppSelector(getStylePreferences);
  const routeQuery = useMemo(() => parseRouteQuery(query), [query]);

  const initQuery = {
    categoryId: data.categoryId ?? (params.categoryId && decodeLeniently(params.categoryId)),
    ...handleStyleRefinementQuery(routeQuery, stylePreferences),
    ...data.productQuery,
  };

  return (
    <PIPProvider
      // A listing at the root of a tab stays mounted when the tab is opened with another query.
      key={JSON.stringify([initQuery.categoryId, params.refinementFilter, routeQuery, data.productQuery])}
      initQuery={initQuery}
      categoryDetails={data.categoryDetails}
      initViewAllDynatraceAction={data.viewAllDynatraceAction}
    >
      <ProductIndexComponent componentId={componentId} routeQuery={routeQuery} />
    </PIPProvider>
  );
}
