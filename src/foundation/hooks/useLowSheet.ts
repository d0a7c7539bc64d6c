import { isIos } from '@/foundation/utils/os';
import { maxGrowth } from '@/platform/text/maxGrowth';
import { useTextGrowth } from '@/platform/text/useTextGrowth';

const HEIGHT = 210;
/** A title, three lines below it, and a button's label. */
const TEXT_HEIGHT = 114;

/** The measures of a sheet of a few words and a button or two, whose texts grow up to `maxGrowth.bar`. */
export function useLowSheet(bottomBarHeight: number) {
  const height = HEIGHT + useTextGrowth(TEXT_HEIGHT, maxGrowth.bar);
  return isIos
    ? { height: height + bottomBarHeight, paddingBottom: bottomBarHeight + 10 }
    : { height, paddingBottom: 20 };
}
