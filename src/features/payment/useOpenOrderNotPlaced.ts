import { type OrderNotPlacedRouteData, toOrderNotPlaced } from '@/foundation/destinations/checkout';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { setForceRefreshBasket } from '@/state/global/setters';
import { useAppDispatch } from '@/state/hooks';

/** Gives the function that tells the shopper why their order is not confirmed. */
export function useOpenOrderNotPlaced() {
  const dispatch = useAppDispatch();
  const { open } = useNavigator();

  return (reason: OrderNotPlacedRouteData = {}): void => {
    if (reason.mayBePlaced || reason.isItemNotAvailable) setForceRefreshBasket(dispatch, true);
    void open(...toOrderNotPlaced(reason));
  };
}
