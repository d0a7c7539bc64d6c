/*
 * Draws a titled row of slides in a frame that counts them. The caller supplies the items and the
 * function that draws one; CardRow reports each snap, which moves the current position, and that
 * position feeds both the count in the header and the optional page indicator. The position lives
 * in here, so a caller that needs it has to follow onSlideChange.
 */
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { RenderSlide } from '@/components/SnapCarousel/types';
import { CARD_CLIPPING_MASK_WIDTH } from '@/features/engagement/carousels/cardSizes';
import { CardRow } from '@/features/engagement/carousels/frame/CardRow';
import { CarouselFrame } from '@/features/engagement/carousels/frame/CarouselFrame';
import { useCurrentItem } from '@/features/engagement/carousels/frame/useCurrentSlide';
import { PageIndicatorComponent } from '@/features/tiles/Recommendations/PageIndicatorComponent';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { palette } from '@/foundation/theme/palette';

interface Props<Item> {
  items: readonly Item[];
  renderCustomItem: RenderSlide<Item>;
  title: string;
  /** The colour of the title, its rule, the count and the page indicator. */
  cmsContentColor?: string;
  /** The width that is left for the next slide. */
  peekSize?: number;
  itemsPerPage?: number;
  hidePaginationCount?: boolean;
  withPageIndicator?: boolean;
  onSlideChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** A titled row of slides that the caller draws. */
export function PresentationCarousel<Item>({ items, cmsContentColor, ...props }: Props<Item>) {
  // Without these two props a slide takes the whole width left beside the clipping mask. On a
  // screen 390 wide with a mask of 20, a peek of 110 would give slides of 260, and two to a page
  // without a peek would give 185 each.
  const { peekSize = 0, itemsPerPage = 1 } = props;
  // The value read is one-based, as the header counts, while the setter takes the zero-based index
  // of the row. That is why the page indicator gets currentItem - 1.
  const [currentItem, setIndex] = useCurrentItem(items.length);

  return (
    <CarouselFrame
      testID="presentation-carousel"
      currentItem={currentItem}
      totalItems={items.length}
      style={props.style}
      options={{
        showHeader: true,
        headerValue: props.title,
        headerColor: cmsContentColor || palette.textPrimary,
        pageIndicator: !props.hidePaginationCount,
      }}
    >
      <CardRow
        data={items}
        renderItem={props.renderCustomItem}
        itemWidth={(SCREEN_WIDTH - CARD_CLIPPING_MASK_WIDTH - peekSize) / itemsPerPage}
        onSnapToItem={(index) => {
          // The caller gets the same zero-based index that is stored here, so both positions stay
          // in step.
          props.onSlideChange?.(index);
          setIndex(index);
        }}
      />
      {props.withPageIndicator ? (
        <PageIndicatorComponent
          currentIndex={currentItem - 1}
          itemsCount={items.length}
          activeIndicatorColor={cmsContentColor}
          backgroundIndicatorColor={palette.faintTrack}
          containerStyle={styles.indicator}
        />
      ) : null}
    </CarouselFrame>
  );
}

const styles = StyleSheet.create({ indicator: { marginHorizontal: 20, paddingTop: 10 } });
