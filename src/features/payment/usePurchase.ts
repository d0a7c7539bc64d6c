import { isBasketGone } from '@/commerce/client/errors';
import { OrderChangedError } from '@/commerce/orders/orderParts';
import { CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR } from '@/foundation/constants/commerce';
import { keys, string } from '@/foundation/i18n/i18n';
import { getSessionId } from '@/framework/session/session';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { OrderRefusedError, type Purchase, placeApprovedOrder } from '@/state/cart/placeOrder';
import { useAppStore } from '@/state/hooks';
import { showAboveAll, showOrderChanges } from './showOrderChanges';
import type { PaymentError, SetPaymentError } from './types';
import { useOpenOrderNotPlaced } from './useOpenOrderNotPlaced';
import type { OpenOrderReview } from './useOpenOrderReview';
import { whyNotPlaced } from './whyNotPlaced';

interface PurchaseOptions {
  openOrderReview: OpenOrderReview;
  setPaymentError: SetPaymentError;
}

/** Gives the payment step's message for a failure. Without one, the order has not been placed for no known reason. */
type Explain = (cause: unknown, isOrderRefused: boolean) => PaymentError | undefined;

export type Purchases = ReturnType<typeof usePurchase>;

/** What all ways to pay have in common: how the order is placed, and how the shopper hears of its end. */
export function usePurchase({ openOrderReview, setPaymentError }: PurchaseOptions) {
  const { dispatch } = useAppStore();
  const openOrderNotPlaced = useOpenOrderNotPlaced();
  const hasLeft = useHasLeft();

  async function tell(error: unknown, explain: Explain) {
    const isOrderRefused = error instanceof OrderRefusedError;
    const cause = isOrderRefused ? error.cause : error;
    // The basket has moved to a new guest, and the checkout goes back to the bag by itself.
    if (cause === CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR)
      return showAboveAll(string(keys.errors.orderSubmit));
    if (cause instanceof OrderChangedError) return showOrderChanges(cause);
    // Another device has ordered it. If it was another tab, the confirmation has closed this checkout.
    if (isBasketGone(cause) && !hasLeft()) return showOrderChanges(new OrderChangedError(['items']));

    const reason = whyNotPlaced(cause);
    const paymentError = reason ? undefined : explain(cause, isOrderRefused);
    if (paymentError) return setPaymentError(paymentError);
    await openOrderNotPlaced(reason);
  }

  /** Gives nothing when the task has failed, which the shopper has been told by then. */
  async function attempt<Result>(task: () => Promise<Result>, explain: Explain): Promise<Result | undefined> {
    const session = getSessionId();
    try {
      return await task();
    } catch (error) {
      recordFailure(error);
      // The member's session was refused, which has closed the checkout: there is no order to send again.
      if (getSessionId() === session) await tell(error, explain);
      return undefined;
    }
  }

  return {
    attempt,

    placeOrder: (purchase: Purchase, explain: Explain) =>
      attempt(async () => {
        const { order, cart } = await placeApprovedOrder(dispatch, purchase);
        await openOrderReview(order, cart);
      }, explain),
  };
}
