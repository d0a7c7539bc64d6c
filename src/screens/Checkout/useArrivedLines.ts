import { useEffect } from 'react';
import { logError } from '@/foundation/errors/logError';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { checkBag } from '@/state/cart/checkBag';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { getUncheckedLines } from '@/state/selectors/cart';

/**
 * Products that join the order here, as a member's do at sign-in or all do after a link, have not been through the
 * bag's check. When it takes any out, the bag says so.
 */
export function useArrivedLines(sendToBag: () => void, isPaying: boolean): void {
  const store = useAppStore();
  const isReady = useIsInView() && !isPaying;
  const newLines = useAppSelector((state) => isReady && getUncheckedLines(state));

  useEffect(() => {
    if (!newLines) return;
    checkBag(store).then((isBagDue) => {
      if (isBagDue) sendToBag();
    }, logError);
  }, [sendToBag, newLines, store]);
}
