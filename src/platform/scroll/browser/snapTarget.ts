import type { ScrollViewProps } from 'react-native';

export type SnapProps = Pick<
  ScrollViewProps,
  'pagingEnabled' | 'snapToInterval' | 'snapToOffsets' | 'snapToAlignment'
>;

interface Extent {
  viewport: number;
  maxOffset: number;
}

/** A swipe at least this long goes on to the next stop, even when the last one is nearer. */
const SWIPE_DISTANCE = 30;
const ALIGNMENT_SHARE = { start: 0, center: 0.5, end: 1 };

export const snaps = (props: SnapProps): boolean =>
  Boolean(props.pagingEnabled || props.snapToInterval || props.snapToOffsets?.length);

function stopsOf(props: SnapProps, { viewport, maxOffset }: Extent): number[] {
  if (props.snapToOffsets?.length) return props.snapToOffsets;
  const interval = props.snapToInterval || viewport;
  if (interval <= 0) return [];
  const shift = (viewport - interval) * ALIGNMENT_SHARE[props.snapToAlignment ?? 'start'];
  return Array.from(
    { length: Math.ceil((maxOffset + viewport) / interval) },
    (_, index) => index * interval - shift,
  );
}

/** Where a scroll that the user moved `from` one offset `to` another comes to rest. */
export function snapTarget(props: SnapProps, extent: Extent, from: number, to: number): number {
  if (!snaps(props)) return to;
  const stops = [
    0,
    // The end is known in whole pixels only, and must not count as a second stop beside the last.
    ...stopsOf(props, extent).filter((stop) => stop > 0 && stop < extent.maxOffset - 1),
    extent.maxOffset,
  ];
  const nearest = (offset: number) =>
    stops.reduce((best, stop) => (Math.abs(stop - offset) < Math.abs(best - offset) ? stop : best));

  const target = nearest(to);
  if (target !== nearest(from) || Math.abs(to - from) < SWIPE_DISTANCE) return target;
  return stops[stops.indexOf(target) + Math.sign(to - from)] ?? target;
}
