/*
 * Works out the bottom bar's height from the root insets, behind a promise.
 */
import { bottomBarHeightOf } from '@/foundation/utils/deviceBarHeights';
import { getRootInsets } from '@/platform/safeArea/safeArea';

export const getDeviceBottomBarHeight = async (): Promise<number> => bottomBarHeightOf(getRootInsets());
