import { useEffect } from 'react';
import { brandRules } from '@/foundation/brand/brandRules';
import { logError } from '@/foundation/errors/logError';
import { asyncAction } from '@/state/async/asyncAction';
import { cartActions } from '@/state/cart/cartActions';
import { removeNotOrderableItems } from '@/state/cart/removeNotOrderableItems';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getCartId, getUncheckedLines } from '@/state/selectors/cart';

/**
 * Products that join the order here, as a member's do at sign-in or all do after a link, have not been through the
 * bag's check. Only the backend can tell those that the second brand does not sell. When it takes any out, the bag
 * says so.
 */
export function useArrivedLines(askForBag: () => void): void {
  const store = useAppStore();
  const uncheckedLines = useAppSelector(getUncheckedLines);

  useEffect(() => {
    if (!brandRules.sellsPartOfTheShop || !uncheckedLines) return;
    const check = removeNotOrderableItems(store, getCartId(store.getState()));
    asyncAction(check, cartActions.check, store.dispatch)
      .then(({ nonTamselItems }) => {
        if (nonTamselItems?.productIDs.length) askForBag();
      })
      .catch(logError);
  }, [askForBag, uncheckedLines, store]);
}
