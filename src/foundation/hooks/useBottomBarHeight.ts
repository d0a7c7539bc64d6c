import { bottomBarHeightOf } from '@/foundation/utils/deviceBarHeights';
import { Navigation } from '@/platform/navigation/Navigation';
import { useRootInsets } from '@/platform/safeArea/safeArea';

/** The height of the home indicator's area, or with `fromNavigation` of the tab bar. */
export function useBottomBarHeight(fromNavigation = false): number {
  const insets = useRootInsets();
  return fromNavigation ? Navigation.constants().bottomTabsHeight : bottomBarHeightOf(insets);
}
