/*
 * Hooks that send a listing's analytics, fed by the provider's category, query and details and by
 * the route data. The screen view can be sent again on a later appearance, while the result count
 * and the search events go through useFirstDetails, which waits for the details. Both view events
 * read the shared previousRoute, and the screen view report also moves it on to the current path.
 */
import { useRef } from 'react';
import { afLogPLPView } from '@/analytics/attribution/AfLogEvents';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import {
  nullSearchesAnalyticsEvent,
  plpScreenViewEvent,
  searchResultsScreenViewEvent,
} from '@/analytics/events/listing';
import { reportPlpResultCount } from '@/analytics/monitoring/reporters';
import type { FiltersAvailability } from '@/commerce/records/listing';
import type { ListingRouteData } from '@/foundation/destinations/browsing';
import { previousRoute } from '@/foundation/navigation/previousRoute';
import { useRouteData, useRoutePath } from '@/framework/navigator/routeHooks';
import { useOnceInView } from '@/platform/navigation/useOnceInView';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { useWhileInView } from '@/platform/navigation/useWhileInView';
import { useAppSelector } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { usePIPProvider } from './provider/usePIPProvider';
import type { ListingRow } from './useGrids';

/** Reports the listing each time it comes into view, as soon as its category is known and no product covers it. */
export function useScreenViewReport(rows: ListingRow<unknown>[], isCovered: boolean) {
  const { category, query } = usePIPProvider();
  const path = useRoutePath() ?? '';
  const customerId = useAppSelector(getCustomerId);
  const isReported = useRef(false);

  // The callback does nothing on entry and returns a function that clears the flag, so that the
  // next appearance can report again.
  useWhileInView(true, () => () => {
    isReported.current = false;
  });
  useWhenInView(category !== undefined && !isCovered, () => {
    // A product that opens and closes over the listing turns the condition off and on within one
    // appearance; the flag stops a second report.
    if (isReported.current) return;
    isReported.current = true;
    const breadcrumbs = category?.parentCategoryTree;
    void plpScreenViewEvent(rows, query.categoryId, breadcrumbs, path, previousRoute.value, customerId);
    afLogPLPView(breadcrumbs, query.categoryId);
    BrazeAnalyticsSingleton.getInstance()?.plpView();
    // Must come after the event above, which takes the old value as its argument. Set earlier, the
    // listing would be named as its own predecessor.
    previousRoute.value = path;
  });
}

/**
 * The details are tested again inside the callback because the condition outside doesn't narrow
 * their type.
 */
function useFirstDetails(report: (details: FiltersAvailability) => void) {
  const { details } = usePIPProvider();
  useOnceInView(details !== undefined, () => details && report(details));
}

export function useDynatraceViewEvents() {
  const { fromSearch, routeProductsRowsOffset } = useRouteData<ListingRouteData>();
  useFirstDetails(({ total }) => {
    // A section's "View all" continues a listing that has been counted.
    if (!routeProductsRowsOffset) reportPlpResultCount(total, fromSearch);
  });
}

export function useSearchAnalyticsEvents() {
  const { keyword } = usePIPProvider().query;
  const { fromSearch } = useRouteData<ListingRouteData>();
  const path = useRoutePath() ?? '';
  const customerId = useAppSelector(getCustomerId);

  useFirstDetails((details) => {
    if (!fromSearch) return;
    void searchResultsScreenViewEvent(details, path, previousRoute.value, customerId);
    // An empty result counts as a null search only with a keyword, and only when the total is
    // exactly 0.
    if (keyword && details.total === 0) nullSearchesAnalyticsEvent(keyword);
  });
}
