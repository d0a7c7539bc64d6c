/*
 * Wraps SnapCarousel with a start-aligned slide and a slider narrowed by the same mask width that
 * the row's left margin takes up, so both together fill the screen.
 */
import { StyleSheet } from 'react-native';
import { SnapCarousel } from '@/components/SnapCarousel/SnapCarousel';
import type { SnapCarouselProps } from '@/components/SnapCarousel/types';
import { CARD_CLIPPING_MASK_WIDTH } from '@/features/engagement/carousels/cardSizes';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';

/** Equal cards side by side, the current one at the page's left margin. */
export function CardRow<Item>(props: Omit<SnapCarouselProps<Item>, 'sliderWidth'>) {
  // Props are spread last, so a caller's style replaces the row's margin.
  return (
    <SnapCarousel
      activeSlideAlignment="start"
      sliderWidth={SCREEN_WIDTH - CARD_CLIPPING_MASK_WIDTH}
      style={styles.row}
      {...props}
    />
  );
}

const styles = StyleSheet.create({
  row: { marginLeft: CARD_CLIPPING_MASK_WIDTH },
});
