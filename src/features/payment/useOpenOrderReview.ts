/*
 * Binds the navigator, the store and the caller's options to `openOrderReview`, so that whoever
 * places an order passes only the order and its bag.
 */
import type { NormalizedCart } from '@/commerce/records/cart';
import type { PlacedOrder } from '@/commerce/records/order';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useAppStore } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';
import { openOrderReview } from './openOrderReview';
import type { OrderReviewOptions } from './types';

/** Gives the function that opens an order's confirmation. Its `cart` is the bag that became the order. */
export function useOpenOrderReview(options?: OrderReviewOptions) {
  const navigator = useNavigator();
  const store = useAppStore();

  // The customer id is read from the store at the call, not at render. Without a cart, the
  // confirmation gets an empty product list.
  return (order: PlacedOrder, cart?: Pick<NormalizedCart, 'productDetails'> | null): Promise<void> =>
    openOrderReview(navigator, {
      ...options,
      order,
      productDetails: cart?.productDetails ?? [],
      customerIdFromProps: getCustomerId(store.getState()),
    });
}

export type OpenOrderReview = ReturnType<typeof useOpenOrderReview>;
