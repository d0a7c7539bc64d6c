import type { NormalizedCart } from '@/commerce/records/cart';
import type { PlacedOrder } from '@/commerce/records/order';
import type { OrderReviewRouteData } from '@/foundation/destinations/checkout';
import { toOrderReview } from '@/foundation/destinations/checkout';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useAppStore } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import type { OrderReviewOptions } from './types';

/** Gives the function that opens an order's confirmation. Its `cart` is the bag that became the order. */
export function useOpenOrderReview(options?: OrderReviewOptions) {
  const { open } = useNavigator();
  const store = useAppStore();

  return (order: PlacedOrder, cart?: Pick<NormalizedCart, 'productDetails'> | null): Promise<void> => {
    const data: OrderReviewRouteData = {
      ...options,
      order,
      open,
      productDetails: cart?.productDetails ?? [],
      customerIdFromProps: getCustomerId(store.getState()),
    };
    return open(...toOrderReview(data));
  };
}

export type OpenOrderReview = ReturnType<typeof useOpenOrderReview>;
