import { useEffect, useState } from 'react';
import type { CheckoutRouteData } from '@/foundation/destinations/checkout';
import { logError } from '@/foundation/errors/logError';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { readBagAtRest } from '@/state/cart/changeBasket';
import { fetchCart } from '@/state/cart/fetchCart';
import { noteBagIsSeen } from '@/state/cart/noteBagIsSeen';
import { useAppStore } from '@/state/hooks';

/**
 * A link leads past the bag, which would have read its lines anew. Tells when that has been made up for. A bag that
 * cannot be read must be seen first.
 */
export function useBagPassedBy(sendToBag: () => void): boolean {
  const store = useAppStore();
  const { comesFromBag = false } = useRouteData<CheckoutRouteData>();
  const [isRead, setRead] = useState<boolean>(comesFromBag);

  useEffect(() => {
    if (comesFromBag) return;
    fetchCart(store.dispatch, true)
      .then(() => {
        noteBagIsSeen(store.dispatch);
        return readBagAtRest(store);
      })
      .then((bag) => (bag ? setRead(true) : sendToBag()))
      .catch((error) => {
        logError(error);
        sendToBag();
      });
  }, [sendToBag, comesFromBag, store]);

  return isRead;
}
