import { type OrderNotPlacedRouteData, toCart, toOrderNotPlaced } from '@/foundation/destinations/checkout';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useOpenOver } from '@/framework/navigator/useOpenOver';
import { catchUpWithBasket } from '@/state/cart/changeBasket';
import { forgetCheck } from '@/state/cart/checkBag';
import { useAppDispatch } from '@/state/hooks';

/** Gives the function that tells the shopper why their order is not confirmed: where they can send it again. */
export function useOpenOrderNotPlaced() {
  const dispatch = useAppDispatch();
  const { open } = useNavigator();
  const openOver = useOpenOver();

  return async (reason: OrderNotPlacedRouteData = {}): Promise<void> => {
    if (reason.isItemNotAvailable) forgetCheck(dispatch);
    // A new bag would tell that the old one has been ordered after all.
    if (reason.mayBePlaced || reason.isBagLost) void catchUpWithBasket(dispatch);
    if (await openOver(...toOrderNotPlaced(reason))) return;
    await open(...toCart());
    await open(...toOrderNotPlaced(reason));
  };
}
