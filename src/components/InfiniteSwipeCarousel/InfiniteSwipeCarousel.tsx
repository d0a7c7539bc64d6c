import { range } from 'es-toolkit/math/range';
import { useDeferredValue, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { plpImageSwipeAnalyticsEvent } from '@/analytics/events/listing';
import { palette } from '@/foundation/theme/palette';
import { useReconnection } from '@/platform/network/useReconnection';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { InfiniteSwipeCarouselItem } from './InfiniteSwipeCarouselItem';
import type { CarouselItem, ItemDimensions } from './types';
import { useEndlessPaging } from './useEndlessPaging';
import { usePeek } from './usePeek';

/** How many pages are drawn on each side of the current one, once the shopper has touched the strip. */
const REACH = 2;

export interface InfiniteSwipeCarouselProps<Item extends CarouselItem> {
  /** The lead image comes first. */
  data: readonly Item[];
  itemDimensions: ItemDimensions;
  containerStyle?: StyleProp<ViewStyle>;
  shouldPeek?: boolean;
  /** Turning true plays the peek again. */
  triggerPeek?: boolean;
  /** Is given the lead image, whichever page was pressed. */
  onPress?: (event: GestureResponderEvent, item: Item) => void;
  productId?: string;
  accessibilityHint?: string;
  onImageLayout?: (event: LayoutChangeEvent) => void;
}

/**
 * A tile's image strip. Listings hold hundreds, so it is a plain scroll view that draws only the pages around
 * the current one and always ends a few pages further on.
 */
export function InfiniteSwipeCarousel<Item extends CarouselItem>({
  data,
  itemDimensions,
  containerStyle,
  shouldPeek = false,
  triggerPeek = false,
  onPress,
  productId = '',
  accessibilityHint,
  onImageLayout,
}: InfiniteSwipeCarouselProps<Item>) {
  const { width, height } = itemDimensions;
  const { scrollView, page, isTouched, ...scrollHandlers } = useEndlessPaging(data, width, () =>
    plpImageSwipeAnalyticsEvent(productId),
  );
  // Android would scroll a strip that gets shorter to its new end, and not to the first page.
  const [furthest, setFurthest] = useState(page);
  if (page > furthest) setFurthest(page);
  const peekOffset = usePeek(shouldPeek, triggerPeek);
  const [failedUris, setFailedUris] = useState<readonly string[]>([]);

  const items = data.filter(({ uri }) => !failedUris.includes(uri));
  // Once the shopper has swiped, bringing back single ones would shift those in view.
  const mayBringBack = failedUris.length > 0 && (items.length === 0 || !isTouched);
  useReconnection(mayBringBack, () => setFailedUris([]));
  // Until then the other pages are out of sight, but for the next one where the strip peeks.
  const reach = useDeferredValue(isTouched ? REACH : Number(shouldPeek));

  const handleLoadError = ({ uri }: CarouselItem) =>
    setFailedUris((failed) => (failed.includes(uri) ? failed : [...failed, uri]));

  const handlePressItem = (event: GestureResponderEvent, pressed: CarouselItem) => {
    const lead = pressed.isVideo ? data.find(({ isVideo }) => !isVideo) : data[0];
    if (lead) onPress?.(event, lead);
  };

  const pages = range(Math.max(0, page - reach), page + reach + 1).map((position) => {
    const item = items[position % items.length];
    return (
      item && (
        <InfiniteSwipeCarouselItem
          // A page that falls behind is used again in front, so it keeps its views and the keyboard's focus.
          key={position % (2 * REACH + 1)}
          item={item}
          itemIndex={position}
          accessibilityHint={accessibilityHint}
          isCurrent={position === page}
          itemDimensions={itemDimensions}
          handleLoadError={handleLoadError}
          handlePressItem={handlePressItem}
        />
      )
    );
  });

  return (
    <ScrollView
      {...scrollHandlers}
      ref={scrollView}
      testID="image-strip"
      horizontal
      pagingEnabled
      scrollEnabled={items.length > 0}
      scrollEventThrottle={32}
      showsHorizontalScrollIndicator={false}
      style={[styles.strip, containerStyle, { width, height }]}
      contentContainerStyle={{ width: (furthest + REACH + 1) * width, height }}
      onLayout={onImageLayout}
    >
      {shouldPeek ? (
        <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateX: peekOffset }] }]}>
          {pages}
        </Animated.View>
      ) : (
        pages
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // The strip's ground shows where no picture could be loaded.
  strip: { flexGrow: 0, flexShrink: 0, backgroundColor: palette.imageBackground },
});
