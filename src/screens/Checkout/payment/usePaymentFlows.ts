import { useRef, useState } from 'react';
import { logError } from '@/foundation/errors/logError';
import type { PaymentError } from '@/src/components/Payment/types';
import type { PaymentFlow } from './types';

const NO_ERROR: PaymentError = { error: '' };

/** Lets one way to pay run at a time, and holds the one error that they all report into. */
export function usePaymentFlows() {
  const [paymentError, setPaymentError] = useState(NO_ERROR);
  const [runningFlow, setRunningFlow] = useState<PaymentFlow>();
  // A second press can arrive before the buttons have been redrawn as disabled.
  const isRunning = useRef(false);

  const clearError = () => setPaymentError(NO_ERROR);

  async function run(flow: PaymentFlow, task: () => Promise<unknown> | undefined): Promise<void> {
    if (isRunning.current) return;
    isRunning.current = true;
    setRunningFlow(flow);
    clearError();
    try {
      await task();
    } catch (error) {
      logError(error);
    } finally {
      isRunning.current = false;
      setRunningFlow(undefined);
    }
  }

  return { paymentError, setPaymentError, clearError, runningFlow, run };
}
