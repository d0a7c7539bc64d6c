import { clamp } from 'es-toolkit/math/clamp';
import { PixelRatio } from 'react-native';

export interface PagingOptions {
  /** A number may be a fraction; "auto" fits as many items of `itemWidth` as the width allows. */
  itemsPerPage?: number | 'auto';
  itemWidth?: number;
  /** The width left for the next page's edge; with `centerMode`, for the previous page's too. */
  peekSize?: number;
  centerMode?: boolean;
}

export interface Paging {
  itemWidth: number;
  /** A whole number, by which the pages turn. */
  itemsPerPage: number;
  pageWidth: number;
  pageCount: number;
  peek: number;
}

export function getPaging(
  width: number,
  itemCount: number,
  { itemsPerPage = 'auto', itemWidth, peekSize = 0, centerMode }: PagingOptions,
): Paging {
  const isAuto = itemsPerPage === 'auto';
  const autoWidth = itemWidth ?? 175;
  const asked = isAuto ? Math.floor(width / autoWidth) : itemsPerPage;
  const perPage = asked > 0 ? asked : 1;
  const wholePerPage = Math.max(1, Math.floor(perPage));
  const measured = Math.max(0, width - peekSize * (centerMode ? 2 : 1)) / perPage;
  // Before the first layout, the items are as wide as the caller expects them to be. A measured width differs from
  // that by a rounding, for which they need not be drawn again.
  const slot = isAuto ? autoWidth : PixelRatio.roundToNearestPixel(measured || (itemWidth ?? 0));
  const pageWidth = slot * wholePerPage;

  return {
    itemWidth: slot,
    itemsPerPage: wholePerPage,
    pageWidth,
    pageCount: Math.ceil(itemCount / wholePerPage),
    // Nothing is left over where one item is wider, if only by the rounding of a measured width.
    peek: isAuto ? Math.max(0, width - pageWidth) : peekSize,
  };
}

export const clampPage = (page: number, pageCount: number) => clamp(page, 0, Math.max(0, pageCount - 1));

export function pageAt(offset: number, contentWidth: number, { pageWidth, pageCount, peek }: Paging): number {
  if (pageWidth === 0 || offset <= 0) return 0;
  // The last page may be too short to scroll to its own start.
  const isAtEnd = Math.round(offset + pageWidth + peek) >= Math.round(contentWidth);
  return clampPage(isAtEnd ? pageCount - 1 : Math.round(Math.round(offset) / pageWidth), pageCount);
}

/** The pages that a released drag moves on Android, whose own snapping would ask for a longer drag. */
export function pagesDragged(distance: number, velocity: number): -1 | 0 | 1 {
  if (distance > 80 || velocity < -0.5) return 1;
  return distance < -80 || velocity > 0.5 ? -1 : 0;
}
