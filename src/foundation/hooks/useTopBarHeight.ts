import { topBarHeightOf } from '@/foundation/utils/deviceBarHeights';
import { useRootInsets } from '@/platform/safeArea/safeArea';

/** The height of the status bar area above a floating top bar. */
export const useTopBarHeight = (): number => topBarHeightOf(useRootInsets());
