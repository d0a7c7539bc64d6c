import { useEffect } from 'react';
import { useContentCards } from '@/analytics/braze/useContentCards';
import { ComponentIdKeys } from '@/foundation/navigation/ComponentIdKeys';
import { palette } from '@/foundation/theme/palette';
import { Navigation } from '@/platform/navigation/Navigation';

/** The number of inbox cards that have not been opened. It is also shown on the main brand's account tab. */
export function useUnreadCount(): number {
  const count = useContentCards()?.filter(({ clicked }) => !clicked).length ?? 0;

  useEffect(() => {
    Navigation.mergeOptions(ComponentIdKeys.QM_ACCOUNT_TAB, {
      bottomTab: { badge: count ? String(count) : '', badgeColor: palette.buttonPrimary },
    });
  }, [count]);

  return count;
}
