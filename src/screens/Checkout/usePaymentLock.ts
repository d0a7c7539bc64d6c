import { compact } from 'es-toolkit/array/compact';
import { union } from 'es-toolkit/array/union';
import { useCallback, useLayoutEffect, useState } from 'react';
import type { OrderPart } from '@/commerce/orders/orderParts';
import { describeOrderChanges } from '@/features/payment/describeOrderChanges';
import { READING_TIME } from '@/foundation/constants/timing';
import { useSystemBack } from '@/foundation/hooks/useSystemBack';
import { useTaskLock } from '@/foundation/hooks/useTaskLock';
import { keys, string } from '@/foundation/i18n/i18n';
import { doNothing } from '@/foundation/utils/noop';
import { sleep } from '@/foundation/utils/sleep';
import { Navigation } from '@/platform/navigation/Navigation';
import { useLatest } from '@/platform/utils/useLatest';
import { noteBagIsSeen } from '@/state/cart/noteBagIsSeen';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getCart, getChangesElsewhere } from '@/state/selectors/cart';
import type { PaymentFlow, PaymentLock } from './types';

/** Lets one way to pay run at a time, and keeps what there is to say until the next. */
export function useNotedLock(): PaymentLock {
  const dispatch = useAppDispatch();
  const lock = useTaskLock<PaymentFlow | 'reading'>();
  const { runAlone } = lock;
  const running = lock.running === 'reading' ? undefined : lock.running;
  const [notices, setNotices] = useState<string[]>([]);
  const [changes, setChanges] = useState<OrderPart[]>([]);
  const allChanges = union(useAppSelector(getChangesElsewhere), changes);
  const isBagEmpty = useAppSelector((state) => getCart(state)?.items.length === 0);
  const whatChanged = isBagEmpty ? string(keys.errors.bagGone) : describeOrderChanges(allChanges);
  const allNotices = compact([allChanges.length > 0 && whatChanged, ...notices]);

  // A press that comes with a message was meant for what was there before.
  const news = running ? '' : allNotices.join('\n');
  const latestNews = useLatest(news);
  useLayoutEffect(() => {
    // What comes up meanwhile has to be read, too.
    async function read(text: string): Promise<void> {
      await sleep(READING_TIME);
      if (latestNews.current !== text) await read(latestNews.current);
    }
    if (news) void runAlone('reading', () => read(news));
  }, [news, latestNews, runAlone]);

  return {
    running,
    isHeldBack: lock.running !== undefined,
    notices: allNotices,
    addNotice: useCallback((notice) => setNotices((earlier) => union(earlier, [notice])), []),
    addChanges: useCallback((parts) => setChanges((earlier) => union(earlier, parts)), []),
    runAlone: (flow, task) =>
      runAlone(flow, () => {
        setNotices([]);
        setChanges([]);
        noteBagIsSeen(dispatch);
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
