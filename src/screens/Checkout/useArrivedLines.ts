import { logError } from '@/foundation/errors/logError';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { checkBag } from '@/state/cart/checkBag';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getUncheckedLines } from '@/state/selectors/cart';

/**
 * Products that join the order here, as a member's do at sign-in or all do after a link, have not been through the
 * bag's check. When it takes any out, the bag says so.
 */
export function useArrivedLines(sendToBag: () => void, isPaying: boolean): void {
  const store = useAppStore();
  const newLines = useAppSelector((state) => !isPaying && getUncheckedLines(state));

  useWhenInView(newLines, () =>
    checkBag(store).then((isBagDue) => {
      if (isBagDue) sendToBag();
    }, logError),
  );
}
