import { os } from '@/platform/device/device';
import { getRootInsets } from '@/platform/safeArea/safeArea';
import type { NavigationConstants } from './types';

/** The id that `buttonPressed` reports for a top bar's own back button. */
export const BACK_BUTTON_ID = 'navigation-back-button';

export const TOP_BAR_HEIGHT = 50;

/** The row of tabs, without the device's bottom inset under it. */
export const TAB_ROW_HEIGHT = os === 'ios' ? 46 : 50;

export function getNavigationConstants(): NavigationConstants {
  const { top, bottom } = getRootInsets();
  // On Android the whole app ends above the system's navigation bar.
  const bottomTabsHeight = TAB_ROW_HEIGHT + (os === 'ios' ? bottom : 0);
  return { statusBarHeight: top, topBarHeight: TOP_BAR_HEIGHT, bottomTabsHeight };
}
