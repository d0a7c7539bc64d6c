import { getRootInsets } from '@/platform/safeArea/safeArea';
import { isIos } from './os';

// iOS reports an inset of 0 until the root view is laid out; these are a notched phone's.
const USUAL_TOP_INSET = 44;
const USUAL_BOTTOM_INSET = 34;

export const topBarHeightOf = ({ top }: { top: number }): number => (isIos ? top || USUAL_TOP_INSET : 0);

export const bottomBarHeightOf = ({ bottom }: { bottom: number }): number =>
  isIos ? bottom || USUAL_BOTTOM_INSET : 0;

export const getDeviceTopBarHeight = async (): Promise<number> => topBarHeightOf(getRootInsets());
