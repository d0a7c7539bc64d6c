import { type OrderNotPlacedRouteData, toOrderNotPlaced } from '@/foundation/destinations/checkout';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { catchUpWithBasket } from '@/state/cart/changeBasket';
import { forgetCheck } from '@/state/cart/notices';
import { useAppDispatch } from '@/state/hooks';

/** Gives the function that tells the shopper why their order is not confirmed. */
export function useOpenOrderNotPlaced() {
  const dispatch = useAppDispatch();
  const { open } = useNavigator();

  return (reason: OrderNotPlacedRouteData = {}): Promise<void> => {
    if (reason.isItemNotAvailable) forgetCheck(dispatch);
    // A new bag would tell that the old one has been ordered after all.
    if (reason.mayBePlaced) void catchUpWithBasket(dispatch);
    return open(...toOrderNotPlaced(reason));
  };
}
