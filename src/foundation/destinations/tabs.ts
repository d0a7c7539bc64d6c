import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { getDefaultShopPath } from '@/foundation/navigation/shopPaths';

/** The path of each tab's first screen, in the order of the bar. */
export const TAB_ROOTS = getBrandObject({
  vevozadurodu: ['/for-you', '/shop', '/discover', '/stores', '/account'],
  tamsel: ['/feed', getDefaultShopPath(true), '/calendar', '/account'],
});
