import { useEffect, useState } from 'react';
import { toCart } from '@/foundation/destinations/checkout';
import { Notification } from '@/foundation/toast/Notification';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { during } from '@/platform/events/during';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { resumeMemberSession } from '@/state/launch/resumeMemberSession';
import { getIsLoggedIn } from '@/state/selectors/account';
import { getCart, getHasNotOrderableLines } from '@/state/selectors/cart';
import type { PaymentLock } from './types';

interface CheckoutState {
  lock: PaymentLock;
  /** Until then the store holds an earlier one. */
  isBagRead: boolean;
  /** The bag has something to say first. */
  isBagDue: boolean;
}

const [BAG] = toCart();

/**
 * Leads to the bag when that is due, when there is nothing to buy, or no telling who buys: a link can open checkout at
 * any time, and another tab can empty the bag. Tells whether the steps may be shown.
 */
export function useCheckoutGuard({ lock, isBagRead, isBagDue }: CheckoutState): boolean {
  const store = useAppStore();
  const navigator = useNavigator();
  const closeScreen = useCloseScreen();
  const isBagEmpty = useAppSelector((state) => getCart(state)?.items.length === 0);
  // They came with a sign-in or from another device, or have sold out. The bag takes them out, and says so.
  const hasNotOrderableLines = useAppSelector(getHasNotOrderableLines);
  const [isShopperKnown, setShopperKnown] = useState<boolean | undefined>(
    () => getIsLoggedIn(store.getState()) || undefined,
  );

  useEffect(() => void resumeMemberSession(store).then(setShopperKnown), [store]);

  const isOver = !lock.running && (isBagDue || isShopperKnown === false);
  const mustLeave = isOver || (isBagRead && (isBagEmpty || hasNotOrderableLines));
  useWhenInView(mustLeave && !lock.running, () => {
    if (lock.notices.length > 0) Notification.showToast(lock.notices.join('\n'), { type: 'error' });
    void navigator.open(...toCart());
  });

  // A shopper who finds the bag without being led there starts anew from it.
  useEffect(
    () =>
      isOver
        ? during(
            () => navigator.location.pathname === BAG,
            navigator.listen,
            () => void closeScreen(),
          )
        : undefined,
    [isOver, navigator, closeScreen],
  );

  return Boolean(isShopperKnown);
}
