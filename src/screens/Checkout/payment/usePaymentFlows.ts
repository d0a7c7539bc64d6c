import { useState } from 'react';
import { type OrderParts, orderParts } from '@/commerce/orders/orderParts';
import type { PaymentError } from '@/features/payment/types';
import { logError } from '@/foundation/errors/logError';
import type { CheckoutPaymentProps, PaymentFlow } from '@/screens/Checkout/types';
import { useAppSelector } from '@/state/hooks';
import { getCart, getIsCartLoading } from '@/state/selectors/cart';

const NO_ERROR: PaymentError = { error: '' };

/** Runs the ways to pay under the checkout's lock, and holds the one error that they all report into. */
export function usePaymentFlows({ lock, openEdit }: Pick<CheckoutPaymentProps, 'lock' | 'openEdit'>) {
  const [paymentError, setPaymentError] = useState(NO_ERROR);
  const isBasketChanging = useAppSelector(getIsCartLoading);
  // As drawn, so that a handler knows what was on screen at its press.
  const shown = useAppSelector(getCart);

  const clearError = () => setPaymentError(NO_ERROR);

  const run = async (flow: PaymentFlow, task: (approved: OrderParts) => Promise<unknown> | undefined) => {
    if (!shown) return;
    const approved = orderParts(shown);
    await lock
      .runAlone(flow, async () => {
        clearError();
        await task(approved);
      })
      .catch(logError);
  };

  return {
    paymentError,
    setPaymentError,
    clearError,
    runningFlow: lock.running,
    openEdit,
    /** Nothing is paid while what is on screen is about to change, such as for another delivery. */
    isHeldBack: lock.running !== undefined || isBasketChanging || openEdit !== undefined,
    run,
  };
}
