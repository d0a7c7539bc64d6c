import { toCart } from '@/foundation/destinations/checkout';
import { handOver } from '@/foundation/utils/handOver';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { Navigation } from '@/platform/navigation/Navigation';
import { useAppDispatch } from '@/state/hooks';
import { askForBag } from './askForBag';

/**
 * The bag is asked for at the press, so that it arrives while its screen is being drawn. A modal that the button stands
 * in, such as the search, makes way.
 */
export function useOpenBag(): () => void {
  const dispatch = useAppDispatch();
  const navigator = useNavigator();
  return () => {
    void navigator.open(...toCart({ takeRequests: handOver(askForBag(dispatch)) }));
    void Navigation.dismissAllModals();
  };
}
