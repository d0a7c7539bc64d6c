import { useEffect, useRef } from 'react';
import { brandRules } from '@/foundation/brand/brandRules';
import type { CheckoutRouteData } from '@/foundation/destinations/checkout';
import { logError } from '@/foundation/errors/logError';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { removeNotOrderableItems } from '@/state/cart/calculateBasket';
import { addNonTamselItems } from '@/state/cart/notices';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getCartId, getCartItems } from '@/state/selectors/cart';

/**
 * Products that join the order here, as a member's do at sign-in or all do after a link, have not been through the
 * bag's check. Only the backend can tell those that the second brand does not sell. When it takes any out, the bag
 * says so.
 */
export function useArrivedLines(askForBag: () => void): void {
  const { dispatch, getState } = useAppStore();
  const productIds = useAppSelector((state) =>
    getCartItems(state)
      .map(({ productId }) => productId)
      .join(),
  );
  const { comesFromBag } = useRouteData<CheckoutRouteData>();
  const checked = useRef(comesFromBag ? productIds.split(',') : []);

  useEffect(() => {
    if (!productIds) return;
    const before = checked.current;
    checked.current = productIds.split(',');
    if (!brandRules.sellsPartOfTheShop || checked.current.every((id) => before.includes(id))) return;

    removeNotOrderableItems(dispatch, getCartId(getState()))
      .then(({ nonTamselItems }) => {
        if (!nonTamselItems?.productIDs.length) return;
        addNonTamselItems(dispatch, nonTamselItems);
        askForBag();
      })
      .catch(logError);
  }, [askForBag, dispatch, getState, productIds]);
}
