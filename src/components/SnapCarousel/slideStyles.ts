/*
 * Turns the scroll offset into a slide's position, and the position into its style. Position 0 is
 * the current slide, 1 the next and -1 the one before. The interpolators give the ranges for the
 * first step, and the stylers build on the outcome with further interpolations, so the motion
 * needs no redraw.
 */
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import type { CarouselSettings, ScrollInterpolator, SlidePosition, SlideStyle, SlideStyler } from './types';

/** How far a shrunken neighbour is drawn towards the current slide. */
const SIDE_SHIFT = Math.round((SCREEN_WIDTH * 0.3) / 2.5);
const AROUND = [-1, 0, 1];
const STACK_GAP = 15;
const UNSET_STACK_GAP = 18;

const sizeOf = ({ vertical, itemWidth, itemHeight }: CarouselSettings) =>
  (vertical ? itemHeight : itemWidth) ?? 0;

const along = ({ vertical }: CarouselSettings, distance: SlidePosition) =>
  vertical ? { translateY: distance } : { translateX: distance };

/**
 * Positions are listed from high to low because an input range must rise. For index 2 and a size
 * of 100, [1, 0, -1] gives the offsets [100, 200, 300].
 */
const through =
  (outputRange: number[]): ScrollInterpolator =>
  (index, settings) => ({
    inputRange: outputRange.map((position) => (index - position) * sizeOf(settings)),
    outputRange,
  });

const dip = (position: SlidePosition, inactive: number) =>
  position.interpolate({ inputRange: AROUND, outputRange: [inactive, 1, inactive] });

export const scrollInterpolator = through([1, 0, -1]);
export const stackScrollInterpolator = through([3, 2, 1, 0, -1]);

/** The neighbours fade and shrink where they stand. */
export const plainAnimatedStyles: SlideStyler = (_index, position, settings) => {
  // A setting of 1 adds no key, so a slide that neither fades nor shrinks gets an empty style.
  const { inactiveSlideOpacity: opacity, inactiveSlideScale: scale } = settings;
  return {
    ...(opacity < 1 && { opacity: dip(position, opacity) }),
    ...(scale < 1 && { transform: [{ scale: dip(position, scale) }] }),
  };
};

/** The neighbours fade, shrink and close the gap that shrinking leaves. */
export const animatedStyles: SlideStyler = (index, position, settings) => {
  const { inactiveSlideScale: scale } = settings;
  const shift = position.interpolate({
    inputRange: AROUND,
    outputRange: [SIDE_SHIFT * scale, 1, -SIDE_SHIFT * scale],
  });
  // The transform must follow the spread, since it replaces the plain one, which has no shift.
  return {
    ...plainAnimatedStyles(index, position, settings),
    ...(scale < 1 && { transform: [{ scale: dip(position, scale) }, along(settings, shift)] }),
  };
};

/** The next two cards lie behind the front one, and each shows `cardGap` beyond its edge. */
export function stackAnimatedStyles(
  index: number,
  position: SlidePosition,
  settings: CarouselSettings,
  cardGap: number | null = STACK_GAP,
): SlideStyle {
  const size = sizeOf(settings);
  const gap = cardGap ?? UNSET_STACK_GAP;
  // The shift comes after the scale in the transform and is shrunk with it, so distances are
  // divided by the scale. For a size of 281, one place, scale 0.9 and gap 15: -312 + 14 + 17 =
  // -281.
  const behind = (places: number, scale: number) =>
    -Math.round((size * places) / scale) +
    Math.round((size - size * scale) / 2) +
    Math.round((gap * places) / scale);
  // The first output belongs to position -1, the second to 0, and so on; beyond the ends the outer
  // values hold.
  const curve = (outputRange: number[]) =>
    position.interpolate({
      inputRange: outputRange.map((_, at) => at - 1),
      outputRange,
      extrapolate: 'clamp',
    });

  // Earlier cards lie on top: index 1 of 4 gets a `zIndex` of 3.
  return {
    zIndex: settings.data.length - index,
    opacity: curve(settings.inactiveSlideOpacity === 1 ? [0, 1, 1, 1, 0] : [0, 1, 0.75, 0.25, 0]),
    transform: [
      { scale: curve([0.9, 1, 0.9, 0.8]) },
      along(settings, curve([-size / 2, 0, behind(1, 0.9), behind(2, 0.8)])),
    ],
  };
}
