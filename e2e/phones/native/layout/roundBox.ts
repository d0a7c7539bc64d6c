export interface Corner {
  left: number;
  top: number;
}

export interface Box extends Corner {
  width: number;
  height: number;
}

/** In pixels: what Yoga takes for a fault of its arithmetic. */
const TOLERANCE = 0.0001;

const nearest = (pixels: number) => Math.floor(pixels + 0.5 + TOLERANCE);
const down = (pixels: number) => Math.floor(pixels + TOLERANCE);
const up = (pixels: number) => Math.ceil(pixels - TOLERANCE);
const isWhole = (pixels: number) => Math.abs(Math.round(pixels) - pixels) < TOLERANCE;

/**
 * Puts a box on whole pixels, as Yoga itself would. But Yoga rounds what it keeps, and so a later layout would begin with the
 * rounded boxes. What has a size of its own, such as a text, never gets smaller.
 */
export function roundBox(
  { left, top, width, height }: Box,
  origin: Corner,
  scale: number,
  hasOwnSize: boolean,
) {
  const toPoints = (pixels: number) => Math.fround(pixels / scale);
  const roundStart = (start: number) => toPoints((hasOwnSize ? down : nearest)(start * scale));
  const roundSize = (start: number, size: number) => {
    const roundOwn = isWhole(size * scale) ? down : up;
    const end = toPoints((hasOwnSize ? roundOwn : nearest)((start + size) * scale));
    return Math.fround(end - roundStart(start));
  };
  return {
    x: roundStart(left),
    y: roundStart(top),
    width: roundSize(origin.left + left, width),
    height: roundSize(origin.top + top, height),
  };
}
