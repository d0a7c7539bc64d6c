import range from 'lodash/range';
import { memo, useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { STYLE_QUIZ_IMAGE_URLS } from '@/foundation/constants/styleQuiz';
import { useAnimatedValue } from '@/foundation/hooks/useAnimatedValue';
import { useMayMove } from '@/platform/accessibility/useMayMove';
import { Image } from '@/platform/image/Image';
import {
  calculateBaseItemWidth,
  calculateCarouselHeight,
  calculateFrameIndex,
  getItemPositionHelper,
  getItemScaleHelper,
  getItemZIndexHelper,
  SLOT_COUNT,
} from './loopGeometry';

const STEP_MS = 4000;
const LOOP_HEIGHT = calculateCarouselHeight(SCREEN_WIDTH);
const TILE_WIDTH = calculateBaseItemWidth(SCREEN_WIDTH);
const PICTURES = STYLE_QUIZ_IMAGE_URLS.slice(1);
const STEPS = range(SLOT_COUNT + 1);

/** An item's way round the slots, from its own back to its own, as `steps` runs from 0 to 8. */
function transformOf(item: number, steps: Animated.Value) {
  const slots = STEPS.map((step) => calculateFrameIndex(item + step - 1));
  const positions = slots.map((slot) => getItemPositionHelper(slot, LOOP_HEIGHT, SCREEN_WIDTH));
  const through = (outputRange: number[]) => steps.interpolate({ inputRange: STEPS, outputRange });
  return [
    { translateX: through(positions.map(({ x }) => x)) },
    { translateY: through(positions.map(({ y }) => y)) },
    { scale: through(slots.map(getItemScaleHelper)) },
  ];
}

/** Eight pictures that drift from slot to slot without end. */
export const LoopCarousel = memo(function LoopCarousel() {
  const mayMove = useMayMove();
  const steps = useAnimatedValue(0);
  const [frame, setFrame] = useState(1);
  const [tiles] = useState(() =>
    [...PICTURES, ...PICTURES].map((picture, index) => ({
      item: index + 1,
      picture,
      transform: transformOf(index + 1, steps),
    })),
  );

  useEffect(() => {
    if (!mayMove) return;
    const step = Animated.timing(steps, {
      toValue: frame,
      duration: STEP_MS,
      useNativeDriver: true,
      isInteraction: false,
    });
    step.start(({ finished }) => {
      if (!finished) return;
      if (frame === SLOT_COUNT) steps.setValue(0);
      setFrame(calculateFrameIndex(frame));
    });
    return () => step.stop();
  }, [steps, frame, mayMove]);

  return (
    <View style={styles.carousel}>
      {tiles.map(({ item, picture, transform }) => (
        <Animated.View
          key={item}
          style={[styles.tile, { zIndex: getItemZIndexHelper(item, frame), transform }]}
        >
          <Image source={picture} contentFit="cover" style={StyleSheet.absoluteFill} />
        </Animated.View>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  carousel: { width: SCREEN_WIDTH, height: LOOP_HEIGHT },
  tile: { position: 'absolute', top: 0, left: 0, width: TILE_WIDTH, height: TILE_WIDTH / 0.8 },
});
