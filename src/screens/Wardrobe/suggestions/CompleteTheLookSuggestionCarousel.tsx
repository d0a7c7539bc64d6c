/*
 * Shows suggested products in a sliding row, each with a photo, its details and a wishlist heart.
 * The products first pass through processDataForCarousels, which drops those without a suitable
 * image group, so the row can be shorter than the data. Clicks and swipes are reported with events
 * of this carousel.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  wardrobeWeLoveThisCarouselClickAnalyticsEvent as reportClick,
  wardrobeWeLoveThisCarouselSwipeAnalyticsEvent as reportSwipe,
} from '@/analytics/events/wardrobe';
import type { NormalizedProduct } from '@/commerce/records/product';
import { SnapCarousel } from '@/components/SnapCarousel/SnapCarousel';
import type { RenderSlide } from '@/components/SnapCarousel/types';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { type CarouselProduct, processDataForCarousels } from './lookUps';
import { ItemInformation, SuggestionPhoto } from './suggestionParts';
import { WishlistHeart } from './WishlistHeart';

const STEP = 256;
const PHOTO_HEIGHT = 344;

/**
 * It needs nothing from the component, so it stays the same function in every render.
 */
const renderItem: RenderSlide<CarouselProduct> = ({ item }) => (
  <View style={styles.entry}>
    <SuggestionPhoto
      item={item}
      uri={item.imageForCarousel?.uri}
      height={PHOTO_HEIGHT}
      reportClick={reportClick}
    />
    <ItemInformation item={item} reportClick={reportClick} />
    <WishlistHeart item={item} />
  </View>
);

export function CompleteTheLookSuggestionCarousel({ data }: { data: NormalizedProduct[] }) {
  // Each call builds new objects, so the result is kept until the data changes.
  const products = useMemo(() => processDataForCarousels(data), [data]);
  return (
    <SnapCarousel
      data={products}
      renderItem={renderItem}
      sliderWidth={SCREEN_WIDTH}
      itemWidth={STEP}
      onSnapToItem={() => reportSwipe()}
    />
  );
}

const styles = StyleSheet.create({ entry: { marginHorizontal: 5 } });
