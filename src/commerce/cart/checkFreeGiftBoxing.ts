import { brandRules } from '@/foundation/brand/brandRules';

/** Gift boxing is free for members who are not employees, in the main brand's app only. */
export const checkFreeGiftBoxing = (isSignedIn?: boolean, isEmployee?: boolean): boolean =>
  Boolean(isSignedIn) && !isEmployee && brandRules.hasFreeGiftBoxes;
