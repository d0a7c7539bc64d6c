import { getUnAvailableItems } from '@/commerce/cart/lines';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { keys, string } from '@/foundation/i18n/i18n';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { removeUnAvailableItems } from '@/state/cart/removeUnAvailableItems';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getCartItems } from '@/state/selectors/cart';
import { BagBanner } from './BagBanner';

/** Takes sold-out lines out of the bag, and says so for a few seconds. */
export function OutOfStockNotice() {
  const dispatch = useAppDispatch();
  const [isShown, setIsShown] = useTimedFlag();
  const hasLeft = useHasLeft();
  // As a text: a failed removal leads to a read that brings the same lines back, and trying again would never end.
  const soldOut = useAppSelector((state) =>
    getUnAvailableItems(getCartItems(state))
      .map(({ itemId }) => itemId)
      .join(),
  );

  // Under the checkout, a removal would change the order that the shopper is paying for.
  useWhenInView(soldOut, () =>
    // What an earlier removal has told stays, whatever becomes of this one.
    removeUnAvailableItems(dispatch, hasLeft, (isTold) => setIsShown(isTold || isShown)),
  );

  return isShown ? <BagBanner text={string(keys.cart.outOfStockItems)} /> : null;
}
