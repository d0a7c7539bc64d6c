import { useEffect, useState } from 'react';
import { BrazeHelper } from '@/analytics/braze/BrazeHelper';
import { ComponentIdKeys } from '@/foundation/navigation/ComponentIdKeys';
import { palette } from '@/foundation/theme/palette';
import { followRequest } from '@/foundation/utils/followRequest';
import { useIsInView } from '@/platform/navigation/InViewContext';
import { Navigation } from '@/platform/navigation/Navigation';
import { Braze } from '@/platform/vendors/braze/braze';
import type { BrazeContentCard } from '@/platform/vendors/braze/types';

/** The SDK may not have its cards yet when the screen is first drawn. */
const RECOUNT_DELAY = 1500;

/** The number of inbox cards that have not been opened. It is also shown on the main brand's account tab. */
export function useUnreadCount(): number {
  const [count, setCount] = useState(0);
  const isInView = useIsInView();

  useEffect(() => {
    let dropLast: (() => void) | undefined;
    function recount(cards?: BrazeContentCard[]) {
      dropLast?.();
      dropLast = followRequest(BrazeHelper.getContentCards(cards), (all) =>
        setCount(all.filter(({ clicked }) => !clicked).length),
      );
    }

    if (isInView) recount();
    const timer = setTimeout(() => recount(), RECOUNT_DELAY);
    const unsubscribe = Braze.onContentCardsUpdated(({ cards = [] }) => recount(cards));
    return () => {
      clearTimeout(timer);
      unsubscribe();
      dropLast?.();
    };
  }, [isInView]);

  useEffect(() => {
    Navigation.mergeOptions(ComponentIdKeys.QM_ACCOUNT_TAB, {
      bottomTab: { badge: count ? String(count) : '', badgeColor: palette.buttonPrimary },
    });
  }, [count]);

  return count;
}
