import { useEffect, useState } from 'react';
import type { CheckoutRouteData } from '@/foundation/destinations/checkout';
import { logError } from '@/foundation/errors/logError';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { fetchCart } from '@/state/cart/fetchCart';
import { useAppDispatch } from '@/state/hooks';

/**
 * A link leads past the bag, which would have read its lines anew. Tells when that has been made up for. A bag that
 * cannot be read must be seen first.
 */
export function useBagPassedBy(askForBag: () => void): boolean {
  const dispatch = useAppDispatch();
  const { comesFromBag = false } = useRouteData<CheckoutRouteData>();
  const [isRead, setRead] = useState<boolean>(comesFromBag);

  useEffect(() => {
    if (comesFromBag) return;
    fetchCart(dispatch, true).then(
      () => setRead(true),
      (error) => {
        logError(error);
        askForBag();
      },
    );
  }, [askForBag, comesFromBag, dispatch]);

  return isRead;
}
