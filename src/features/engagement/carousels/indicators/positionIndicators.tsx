/*
 * Draws three indicators of a carousel's position: dashes, a growing bar and a sliding knob. Each
 * reads the current slide and the total from the carousel context, turns them into a share or an
 * offset, and has `useEasedValue` animate towards it. Rail supplies the line beneath and draws
 * nothing for an empty carousel, but the sums above it still run then and have to cope with a
 * total of 0.
 */
import { range } from 'es-toolkit/math/range';
import { useState } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsUnderSplash } from '@/components/SplashLottie/UnderSplash';
import { useCarouselContext } from '@/features/engagement/carousels/frame/CarouselContext';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { useEasedValue } from '@/foundation/hooks/useEasedValue';
import { palette } from '@/foundation/theme/palette';
import { Fill, Rail, useIndicatorColors } from './Rail';
import type { IndicatorProps } from './types';

/**
 * Half a `DASH_GAP` of padding on either side leaves 150 of this for the dashes and their gaps.
 */
const DASHES_WIDTH = 160;
/**
 * The widest gap. Beyond eight slides it shrinks: with 20 it is 160 / 20 / 2 = 4.
 */
const DASH_GAP = 10;

function DashFill({ isFilled, style }: { isFilled: boolean; style: ViewStyle }) {
  const target = isFilled ? 1 : 0;
  // Under the splash the fill starts at its target, so there is nothing to animate; otherwise a
  // newly mounted one grows from 0.
  const share = useEasedValue(target, { from: useIsUnderSplash() ? target : 0 });
  return <Fill share={share} style={style} />;
}

/** One dash for each slide, filled up to the current one. */
export function Dashes({ baseColor, style }: IndicatorProps) {
  const { currentItem, totalItems } = useCarouselContext();
  const { knob, track } = useIndicatorColors(baseColor);
  // Dashes up to here keep their fill mounted, so that one can shrink when the carousel goes back.
  // From slide 3 to 2, the third dash stays mounted and eases to 0.
  const [furthest, setFurthest] = useState(currentItem);
  // Setting state while rendering makes React render again at once; the condition ends that, as
  // the two are then equal.
  if (currentItem > furthest) setFurthest(currentItem);
  // Many dashes move closer together, or nothing would be left of them.
  const gap = Math.min(DASH_GAP, DASHES_WIDTH / totalItems / 2);
  return (
    <Rail style={[styles.dashes, { gap }, style]}>
      {range(totalItems).map((slide) => (
        <View key={slide} style={[styles.dash, track]}>
          {slide < furthest ? <DashFill isFilled={slide < currentItem} style={knob} /> : null}
        </View>
      ))}
    </Rail>
  );
}

/** A bar that grows with each slide. */
export function ProgressBar({ baseColor, style, knobStyle }: IndicatorProps) {
  const { currentItem, totalItems } = useCarouselContext();
  const { knob, track } = useIndicatorColors(baseColor, palette.systemBackgroundPrimary);
  // The second of four slides fills half, the last one the whole bar. The check avoids a division
  // by 0.
  const share = useEasedValue(totalItems ? currentItem / totalItems : 0);
  return (
    <Rail style={[track, style]}>
      <Fill share={share} style={[knob, knobStyle]} />
    </Rail>
  );
}

/** A knob that slides along its track. */
export function Track({ baseColor, style }: IndicatorProps) {
  const { currentItem, totalItems } = useCarouselContext();
  const { knob, track } = useIndicatorColors(baseColor);
  // The style can be a nested list, and its width decides how far the knob travels.
  const givenWidth = StyleSheet.flatten(style)?.width;
  // A width that is not a number, such as a percentage, counts as 80% of the screen, the rail's
  // own share. With a track of 300 and three slides the knob is 100 wide and lies at 200 on the
  // last.
  const width = (typeof givenWidth === 'number' ? givenWidth : SCREEN_WIDTH * 0.8) / (totalItems || 1);
  const translateX = useEasedValue(width * (currentItem - 1));
  return (
    <Rail style={[styles.track, track, style]}>
      <Animated.View style={[styles.knob, knob, { width, transform: [{ translateX }] }]} />
    </Rail>
  );
}

const styles = StyleSheet.create({
  dashes: { flexDirection: 'row', width: DASHES_WIDTH, marginVertical: 20, paddingHorizontal: DASH_GAP / 2 },
  dash: { flex: 1 },
  track: { marginVertical: 20, overflow: 'hidden' },
  knob: { height: 2 },
});
