import { BagLostError, UnsettledOrderError } from '@/commerce/client/errors';
import { isItemNotAvailable } from '@/commerce/payments/isItemNotAvailable';
import type { OrderNotPlacedRouteData } from '@/foundation/destinations/checkout';

/** What a screen of its own has to tell the shopper. Nothing for a failure that the payment step explains. */
export function whyNotPlaced(error: unknown): OrderNotPlacedRouteData | undefined {
  if (error instanceof UnsettledOrderError) return { mayBePlaced: true };
  if (error instanceof BagLostError) return { isBagLost: true };
  return isItemNotAvailable(error) ? { isItemNotAvailable: true } : undefined;
}
