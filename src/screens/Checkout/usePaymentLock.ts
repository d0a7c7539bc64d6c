import { useState } from 'react';
import { useSystemBack } from '@/foundation/hooks/useSystemBack';
import { useTaskLock } from '@/foundation/hooks/useTaskLock';
import { doNothing } from '@/foundation/utils/noop';
import { Navigation } from '@/platform/navigation/Navigation';
import type { PaymentFlow, PaymentLock } from './types';

/** Lets one way to pay run at a time, and keeps what it has to say until the next. */
export function useNotedLock(): PaymentLock {
  const { running, runAlone } = useTaskLock<PaymentFlow>();
  const [notice, setNotice] = useState('');

  return {
    running,
    notice,
    setNotice,
    runAlone: (flow, task) =>
      runAlone(flow, () => {
        setNotice('');
        return task();
      }),
  };
}

/** Keeps the shopper on the screen until the payment has ended. */
export function usePaymentLock(componentId: string): PaymentLock {
  const lock = useNotedLock();
  useSystemBack(componentId, lock.running && doNothing);

  return {
    ...lock,
    async runAlone(flow, task) {
      // "Place Order" acts half a second after its press, by when the shopper may have gone back.
      if (Navigation.isVisible(componentId)) await lock.runAlone(flow, task);
    },
  };
}
