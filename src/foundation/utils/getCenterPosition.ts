import { SCREEN_WIDTH } from '@/foundation/constants/layout';

const PAGE_MARGIN = 20;

/** The left edge that centres a box on the screen, measured from the page margin unless `withoutMargin` is set. */
export const getCenterPosition = (width: number, withoutMargin = false): number =>
  (SCREEN_WIDTH - width) / 2 - (withoutMargin ? 0 : PAGE_MARGIN);
