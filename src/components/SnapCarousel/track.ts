import { clamp } from 'es-toolkit/math/clamp';

/** Enough for a stack, which shows three cards behind the front one. */
const LOOP_CLONES_PER_SIDE = 3;

export type Track = ReturnType<typeof createTrack>;

/**
 * The row of places that a carousel scrolls through. Slide `index` has one place of its own; a loop has
 * copies of the last slides before them, and of the first ones after.
 */
export function createTrack(count: number, itemWidth: number, loop: boolean) {
  const clones = loop && count > 1 ? LOOP_CLONES_PER_SIDE : 0;
  const length = count + 2 * clones;
  const within = (place: number) => clamp(place, 0, Math.max(0, length - 1));

  return {
    count,
    length,
    loops: clones > 0,
    placeOf: (index: number) => clamp(index, 0, Math.max(0, count - 1)) + clones,
    indexAt: (place: number) => (count ? (place + clones * (count - 1)) % count : 0),
    offsetOf: (place: number) => place * itemWidth,
    nearest: (offset: number) => within(Math.round(offset / itemWidth) || 0),
  };
}
