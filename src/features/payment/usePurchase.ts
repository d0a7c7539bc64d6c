import { isBasketGone } from '@/commerce/client/errors';
import { OrderChangedError, type OrderPart } from '@/commerce/orders/orderParts';
import { CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR } from '@/foundation/constants/commerce';
import { keys, string } from '@/foundation/i18n/i18n';
import { getSessionId } from '@/framework/session/session';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useHasClosed } from '@/platform/navigation/useHasClosed';
import { GiftCardRefusedError } from '@/state/cart/giftCards';
import { OrderRefusedError, type Purchase, placeApprovedOrder } from '@/state/cart/placeApprovedOrder';
import { useAppStore } from '@/state/hooks';
import type { PaymentError, SetPaymentError } from './types';
import { useOpenOrderNotPlaced } from './useOpenOrderNotPlaced';
import type { OpenOrderReview } from './useOpenOrderReview';
import { whyNotPlaced } from './whyNotPlaced';

interface PurchaseOptions {
  openOrderReview: OpenOrderReview;
  setPaymentError: SetPaymentError;
  /** `addNotice` and `addChanges` speak in the checkout itself: what keeps the order back can close the payment step. */
  addNotice: (notice: string) => void;
  addChanges: (changes: OrderPart[]) => void;
}

/** Gives the payment step's message for a failure. Without one, the order has not been placed for no known reason. */
type Explain = (cause: unknown, isOrderRefused: boolean) => PaymentError | undefined;

/** Takes back a payment that is of no use without its order. */
type Withdraw = () => void;

export type Purchases = ReturnType<typeof usePurchase>;

/** What all ways to pay have in common: how the order is placed, and how the shopper hears of its end. */
export function usePurchase({ openOrderReview, setPaymentError, ...checkout }: PurchaseOptions) {
  const { dispatch } = useAppStore();
  const openOrderNotPlaced = useOpenOrderNotPlaced();
  const hasClosed = useHasClosed();

  async function tell(error: unknown, explain: Explain, withdraw?: Withdraw) {
    const isOrderRefused = error instanceof OrderRefusedError;
    const cause = isOrderRefused ? error.cause : error;
    const reason = whyNotPlaced(cause);
    if (!reason?.mayBePlaced) withdraw?.();

    // Another device has ordered it. If it was another tab, the confirmation has closed this checkout.
    if (isBasketGone(cause)) return checkout.addChanges(['items']);
    if (hasClosed()) return openOrderNotPlaced(reason);
    // The basket has moved to a new guest, and the checkout goes back to the bag by itself.
    if (cause === CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR)
      return checkout.addNotice(string(keys.errors.orderSubmit));
    if (cause instanceof OrderChangedError) return checkout.addChanges(cause.changes);
    if (cause instanceof GiftCardRefusedError) return checkout.addNotice(cause.message);

    const paymentError = reason ? undefined : explain(cause, isOrderRefused);
    if (paymentError) return setPaymentError(paymentError);
    await openOrderNotPlaced(reason);
  }

  /** Gives nothing when the task has failed, which the shopper has been told by then. */
  async function attempt<Result>(
    task: () => Promise<Result>,
    explain: Explain,
    withdraw?: Withdraw,
  ): Promise<Result | undefined> {
    const session = getSessionId();
    try {
      return await task();
    } catch (error) {
      recordFailure(error);
      // The member's session was refused, which has closed the checkout: there is no order to send again.
      if (getSessionId() === session) await tell(error, explain, withdraw);
      return undefined;
    }
  }

  return {
    attempt,

    placeOrder: (purchase: Purchase, explain: Explain, withdraw?: Withdraw) =>
      attempt(
        async () => {
          const { order, cart } = await placeApprovedOrder(dispatch, purchase);
          await openOrderReview(order, cart);
        },
        explain,
        withdraw,
      ),
  };
}
