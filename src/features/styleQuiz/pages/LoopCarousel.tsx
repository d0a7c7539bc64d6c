/*
 * Moves a ring of picture tiles through fixed slots, driven by a single frame number held in
 * state. A timer raises the frame, the new frame gives each tile its next place and layer, and
 * Gliding takes it there. As the step and the glide last equally long, one movement runs into the
 * next.
 */
import { memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { STYLE_QUIZ_IMAGE_URLS } from '@/foundation/constants/styleQuiz';
import { useMayMove } from '@/platform/accessibility/useMayMove';
import { Gliding } from '@/platform/animation/Gliding';
import { Image } from '@/platform/image/Image';
import {
  calculateBaseItemWidth,
  calculateCarouselHeight,
  calculateFrameIndex,
  getItemPositionHelper,
  getItemScaleHelper,
  getItemZIndexHelper,
} from './loopGeometry';

const STEP_MS = 4000;
const LOOP_HEIGHT = calculateCarouselHeight(SCREEN_WIDTH);
const TILE_WIDTH = calculateBaseItemWidth(SCREEN_WIDTH);
const PICTURES = STYLE_QUIZ_IMAGE_URLS.slice(1);
/**
 * The list is laid down twice, so each picture has two tiles. Items count from 1, as the slot
 * tables expect.
 */
const TILES = [...PICTURES, ...PICTURES].map((picture, index) => ({ item: index + 1, picture }));

/** Where an item is, or glides to, in a frame. Before the first one it stands in the slot of its own number. */
function placeOf(item: number, frame: number) {
  // In frame 0 item 3 stands in slot 3, in frame 1 it heads for slot 4, and item 8 wraps round to
  // slot 1.
  const slot = calculateFrameIndex(frame + item - 1);
  return { ...getItemPositionHelper(slot, LOOP_HEIGHT, SCREEN_WIDTH), scale: getItemScaleHelper(slot) };
}

/** Eight pictures that drift from slot to slot without end. */
export const LoopCarousel = memo(function LoopCarousel() {
  const mayMove = useMayMove();
  const [frame, setFrame] = useState(0);

  useEffect(() => {
    // Without leave to move no timer is set, and the tiles keep the frame they have.
    if (!mayMove) return;
    // Frame 0 is left at once, so the first glide starts without a wait. From then on frames run
    // from 1 to 8 and back to 1, never to 0.
    const timer = setTimeout(() => setFrame(calculateFrameIndex), frame === 0 ? 0 : STEP_MS);
    return () => clearTimeout(timer);
  }, [frame, mayMove]);

  // The drawing order has no row for frame 0, so the tiles borrow that of frame 1; without this
  // they would all lie on one layer.
  return (
    <View style={styles.carousel}>
      {TILES.map(({ item, picture }) => (
        <Gliding
          key={item}
          place={placeOf(item, frame)}
          glideMs={STEP_MS}
          style={[styles.tile, { zIndex: getItemZIndexHelper(item, Math.max(1, frame)) }]}
        >
          <Image source={picture} contentFit="cover" style={StyleSheet.absoluteFill} />
        </Gliding>
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  carousel: { width: SCREEN_WIDTH, height: LOOP_HEIGHT },
  tile: { position: 'absolute', top: 0, left: 0, width: TILE_WIDTH, height: TILE_WIDTH / 0.8 },
});
