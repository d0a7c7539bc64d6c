/*
 * Carries the shopper's place through a "view all" load. `onLoadAll` stores the number of rows
 * already shown and either raises the limit of the current query or, for a section, opens a route
 * with that number in its data. When a grid has loaded, `onGridLoaded` closes the monitoring
 * action, uses up the stored number and sets `returnTo`. The number lies in a ref, as changing it
 * need not draw anything.
 */
import { stringify } from 'qs';
import { useCallback, useRef, useState } from 'react';
import type { ProductIndex, ProductQuery, SelectedRefinements } from '@/commerce/records/listing';
import { GRID_NUMBER_OF_COLUMNS, MAX_PRODUCTS_COUNT_LIMIT } from '@/commerce/requests/paging';
import type { ListingRouteData } from '@/foundation/destinations/browsing';
import { toListing } from '@/foundation/destinations/browsing';
import { useRouteData, useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useLatest } from '@/platform/utils/useLatest';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import { usePIPProvider } from '@/screens/ProductIndex/provider/usePIPProvider';
import type { GridRow } from '@/screens/ProductIndex/useGrids';
import type { ProductIndexProvider } from './ProductIndexProvider';
import { isViewAllListing } from './pages';

/** The path of the listing that shows one section in full. */
function getSectionPath(routePath: string, query: ProductQuery, refinements: SelectedRefinements) {
  // Cuts the path at the first "/r/", "?" or "#", so "/men/r/blue?x=1" gives "/men" and the old
  // filters do not join the new ones.
  const [listingPath] = routePath.split(/\/r\/|[?#]/);
  return `${listingPath}?${stringify({ ...query, gridBreak: true, limit: MAX_PRODUCTS_COUNT_LIMIT, refinements })}`;
}

/** "View all" reloads a grid with the largest page size, loads the pages after it and returns to the shopper's row. */
export function useViewAll() {
  const navigator = useNavigator();
  const routePath = useRoutePath() ?? '';
  const { routeProductsRowsOffset = 0 } = useRouteData<ListingRouteData>();
  const provider = useLatest(usePIPProvider());
  const productsRowsOffset = useRef(routeProductsRowsOffset);
  /** The row of products to scroll back to, in the grid that has just loaded. */
  const [returnTo, setReturnTo] = useState<{ store: ProductIndexProvider; productRow: number }>();

  const onLoadAll = useCallback(
    (displayedCount: number, section?: SelectedRefinements) => {
      const { query, setQuery, setViewAllDynatraceAction } = provider.current;
      // Rounds up so that a partly filled row counts: 31 products in 2 columns are 16 rows.
      const rowsSeen = Math.ceil(displayedCount / GRID_NUMBER_OF_COLUMNS);
      const action = Dynatrace.enterManualAction('View All');

      // A section leaves this screen's query alone. The new route's data brings the row count and
      // the open action, which is closed there once a grid loads.
      if (section) {
        void navigator.push(
          ...toListing(getSectionPath(routePath, query, section), {
            routeProductsRowsOffset: rowsSeen,
            viewAllDynatraceAction: action,
          }),
        );
        return;
      }
      productsRowsOffset.current = rowsSeen;
      setViewAllDynatraceAction(action);
      setQuery((held) => ({ ...held, limit: MAX_PRODUCTS_COUNT_LIMIT }));
    },
    [navigator, provider, routePath],
  );

  const onGridLoaded = (store: ProductIndexProvider, row: GridRow, page: ProductIndex) => {
    provider.current.viewAllDynatraceAction?.leaveAction();
    provider.current.setViewAllDynatraceAction(undefined);

    const rowsSeen = productsRowsOffset.current;
    // Cleared before the checks below, so a later load, such as one after a filter, does not
    // scroll back to an old row.
    productsRowsOffset.current = 0;
    if (rowsSeen <= 0 || !isViewAllListing(page)) return;
    // Rows are counted from zero here: 16 rows seen give row 15, the last one seen.
    setReturnTo({ store, productRow: rowsSeen - 1 });
    if (page.hasNextPage) void store.loadAllRecursive(row);
  };

  return { onLoadAll, onGridLoaded, returnTo };
}
