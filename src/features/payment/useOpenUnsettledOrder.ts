import { toOrderNotPlaced } from '@/foundation/destinations/checkout';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { setForceRefreshBasket } from '@/state/global/setters';
import { useAppDispatch } from '@/state/hooks';

/** Gives the function that tells the shopper that their order may have been placed. */
export function useOpenUnsettledOrder() {
  const dispatch = useAppDispatch();
  const { open } = useNavigator();

  return (): void => {
    setForceRefreshBasket(dispatch, true);
    void open(...toOrderNotPlaced({ mayBePlaced: true }));
  };
}
