import { meanBy } from 'es-toolkit/math/meanBy';

const DEFAULT_SIZE = { width: 180, height: 225 };
/** The bars above and below a story, which hide that much of it. */
const BARS_HEIGHT = 182;
const ROW_GAP = 30;
const END_DRIFT = -150;

interface Sized {
  size?: { width?: number; height?: number };
}

export const gridImageSize = ({ size }: Sized) => ({
  width: size?.width || DEFAULT_SIZE.width,
  height: size?.height || DEFAULT_SIZE.height,
});

/** How a grid's pictures lie and move with the scroll offset. Each row starts halfway down the one before. */
export function parallaxGeometry(items: Sized[], box: { y: number; height: number }, windowHeight: number) {
  const step = meanBy(items, (item) => gridImageSize(item).height) / 2;
  const start = box.y + BARS_HEIGHT - windowHeight;

  return {
    rowHeight: step + ROW_GAP,
    backgroundHeight: windowHeight - step,
    drift: { inputRange: [start, start + box.height + windowHeight], outputRange: [step / 2, END_DRIFT] },
    fadeOf: (index: number, height: number) => ({
      inputRange: [0, height / 3, height / 2, height].map((offset) => start + step * index + offset),
      outputRange: [0, 0.1, 0.25, 1],
    }),
  };
}
