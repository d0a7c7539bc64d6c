/*
 * Reports a product view to analytics and to attribution, and leaves its path behind for the next
 * report.
 */
import { afLogPDPView } from '@/analytics/attribution/AfLogEvents';
import { pdpScreenViewEvent } from '@/analytics/events/product';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { PDPRouteData } from '@/foundation/destinations/product';
import { previousRoute } from '@/foundation/navigation/previousRoute';
import { useAppStore } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';

type ViewOrigin = Pick<PDPRouteData, 'productFindingMethod' | 'productWebCategory' | 'xSellType'>;

/** Gives the function that reports one view of a product under a route path. */
export function useReportProductView({ productFindingMethod, productWebCategory, xSellType }: ViewOrigin) {
  const store = useAppStore();

  return (product: NormalizedProduct, path: string) => {
    // The customer is read when the view is reported, not when the screen renders.
    void pdpScreenViewEvent(
      product,
      path,
      previousRoute.value,
      getCustomerId(store.getState()),
      productFindingMethod,
      productWebCategory,
      xSellType,
    );
    afLogPDPView(product);
    // Must come last: the event above reads the old value as the page before, and would otherwise
    // get this path twice.
    previousRoute.value = path;
  };
}
