import { useSystemBack } from '@/foundation/hooks/useSystemBack';
import { useTaskLock } from '@/foundation/hooks/useTaskLock';
import { doNothing } from '@/foundation/utils/noop';
import { Navigation } from '@/platform/navigation/Navigation';
import type { PaymentFlow, PaymentLock } from './types';

/** Lets one way to pay run at a time, and keeps the shopper on the screen until it has ended. */
export function usePaymentLock(componentId: string): PaymentLock {
  const { running, runAlone } = useTaskLock<PaymentFlow>();
  useSystemBack(componentId, running && doNothing);

  return {
    running,
    async runAlone(flow, task) {
      // "Place Order" acts half a second after its press, by when the shopper may have gone back.
      if (Navigation.isVisible(componentId)) await runAlone(flow, task);
    },
  };
}
