import { useState } from 'react';
import type { PaymentError } from '@/features/payment/types';
import { logError } from '@/foundation/errors/logError';
import type { PaymentFlow, PaymentLock } from '@/screens/Checkout/types';
import { useAppSelector } from '@/state/hooks';
import { getIsCartLoading } from '@/state/selectors/cart';

const NO_ERROR: PaymentError = { error: '' };

/** Runs the ways to pay under the checkout's lock, and holds the one error that they all report into. */
export function usePaymentFlows({ running, runAlone }: PaymentLock) {
  const [paymentError, setPaymentError] = useState(NO_ERROR);
  const isBasketChanging = useAppSelector(getIsCartLoading);

  const clearError = () => setPaymentError(NO_ERROR);

  const run = (flow: PaymentFlow, task: () => Promise<unknown> | undefined) =>
    runAlone(flow, async () => {
      clearError();
      await task();
    }).catch(logError);

  return {
    paymentError,
    setPaymentError,
    clearError,
    runningFlow: running,
    /** Nothing is paid while the total on screen is about to change, such as for another delivery. */
    isHeldBack: running !== undefined || isBasketChanging,
    run,
  };
}
