import { useState } from 'react';
import { type OrderParts, orderParts } from '@/commerce/orders/orderParts';
import { giftCardShares, isPaidByGiftCards } from '@/commerce/payments/giftCardShares';
import { type PaymentError, PaymentErrorTypes } from '@/features/payment/types';
import { useOpenOrderNotPlaced } from '@/features/payment/useOpenOrderNotPlaced';
import type { OpenOrderReview } from '@/features/payment/useOpenOrderReview';
import { whyNotPlaced } from '@/features/payment/whyNotPlaced';
import { explainFailure } from '@/foundation/errors/explainFailure';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { isEqual } from '@/foundation/utils/isEqual';
import { recordFailure } from '@/platform/failures/recordFailure';
import type { CheckoutPaymentProps, PaymentFlow } from '@/screens/Checkout/types';
import { GiftCardRefusedError } from '@/state/cart/giftCards';
import { findOrderOfBag } from '@/state/cart/placeApprovedOrder';
import { useAppSelector } from '@/state/hooks';
import { getIsCartLoading } from '@/state/selectors/cart';
import type { GiftCards } from './giftCards/useGiftCards';

const NO_ERROR: PaymentError = { error: '' };

export interface PaymentFlowsProps extends Pick<CheckoutPaymentProps, 'cart' | 'lock' | 'openEdit'> {
  /** What the shopper has typed to pay, to compare. */
  typed: unknown[];
  giftCards: GiftCards;
}

/** Runs the ways to pay under the checkout's lock, and holds the one error that they all report into. */
export function usePaymentFlows(
  { cart, lock, openEdit, typed, giftCards }: PaymentFlowsProps,
  openOrderReview: OpenOrderReview,
) {
  const [failure, setFailure] = useState({ error: NO_ERROR, typed });
  const openOrderNotPlaced = useOpenOrderNotPlaced();
  const isBasketChanging = useAppSelector(getIsCartLoading);

  // It is about what was typed at the press.
  const paymentError = isEqual(failure.typed, typed) ? failure.error : NO_ERROR;
  const setPaymentError = (error: PaymentError) => setFailure({ error, typed });
  const clearError = () => setPaymentError(NO_ERROR);

  /** Runs a task that is about the bag on screen. */
  const runAlone = (flow: PaymentFlow, task: (approved: OrderParts) => Promise<unknown> | undefined) =>
    lock
      .runAlone(flow, async () => {
        clearError();
        try {
          // The press before may have placed the order, although its answer was lost.
          const placed = await findOrderOfBag(cart.id);
          if (placed) return await openOrderReview(placed, cart);
        } catch (error) {
          recordFailure(error);
          const reason = whyNotPlaced(error);
          if (reason) return await openOrderNotPlaced(reason);
        }
        await task(orderParts(cart));
      })
      .catch(logError);

  /** What the gift cards pay is written first, where that has failed before, and is for the shopper to see. */
  async function shareFirst(): Promise<boolean> {
    try {
      const isDue = await giftCards.share();
      if (isDue) lock.addChanges(['giftCards']);
      return isDue;
    } catch (error) {
      recordFailure(error);
      const reason = explainFailure(error, string(keys.errors.orderSubmit));
      if (error instanceof GiftCardRefusedError) lock.addNotice(reason);
      else setPaymentError({ type: PaymentErrorTypes.CREDIT_CARD, error: reason });
      return true;
    }
  }

  return {
    paymentError,
    /** The message for one place of the step. */
    errorAt: (place: PaymentErrorTypes) => (paymentError.type === place ? paymentError.error : ''),
    setPaymentError,
    clearError,
    runningFlow: lock.running,
    openEdit,
    total: cart.total,
    /** Drops a press, also one that enters a gift card. */
    isLocked: lock.isHeldBack,
    /** Nothing is paid while what is on screen is about to change, such as for another delivery. */
    isHeldBack: lock.isHeldBack || isBasketChanging || openEdit !== undefined,
    isPaidByGiftCards: isPaidByGiftCards(cart, giftCards.entered),
    /** A gift card pays, even if the basket has yet to take it. */
    hasGiftCard: giftCardShares(cart, giftCards.entered).some(({ amount }) => !amount.isZero()),
    enterGiftCard: (task: () => Promise<unknown>) => runAlone('giftCard', task),
    /** Runs one of the ways to pay. */
    run: (flow: PaymentFlow, pay: (approved: OrderParts) => Promise<unknown> | undefined) =>
      runAlone(flow, async (approved) => (await shareFirst()) || pay(approved)),
  };
}
