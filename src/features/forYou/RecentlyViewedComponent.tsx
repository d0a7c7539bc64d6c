/*
 * Shows the products the shopper viewed as a carousel of picture tiles, two to a page, and draws
 * nothing when there are none. The list comes from useRecentlyViewed, PresentationCarousel lays it
 * out, and pressing a tile opens its product.
 */
import { memo } from 'react';
import { Pressable, StyleSheet } from 'react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { RenderSlide } from '@/components/SnapCarousel/types';
import { useRecentlyViewed } from '@/features/tiles/Recommendations/useRecentlyViewed';
import { useOpenProduct } from '@/features/tiles/useOpenProduct';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import { keys, string } from '@/foundation/i18n/i18n';
import { palette } from '@/foundation/theme/palette';
import { Image } from '@/platform/image/Image';
import type { CustomCardProps } from './cardParts';
import { PresentationCarousel } from './PresentationCarousel';

/**
 * Taken from the screen and not from the width the carousel works out for itemsPerPage, so a
 * change to one calls for a look at the other. A screen 390 wide gives a tile about 173 wide and,
 * divided by 0.74, 233 high.
 */
const TILE_WIDTH = 0.4426 * SCREEN_WIDTH;

function Tile({ product }: { product: NormalizedProduct }) {
  const openProduct = useOpenProduct();
  return (
    <Pressable
      role="button"
      aria-label={string(keys.accessibilityLabels.recentlyViewedProductImage)}
      accessibilityHint={product.title}
      onPress={() => openProduct(product)}
      style={styles.tile}
    >
      <Image source={product.images?.[0]?.uri} style={StyleSheet.absoluteFill} />
    </Pressable>
  );
}

/**
 * Kept outside the component, so the carousel gets the same function on each render.
 */
const renderTile: RenderSlide<NormalizedProduct> = ({ item }) => <Tile product={item} />;

export const RecentlyViewedComponent = memo(function RecentlyViewedComponent({ options }: CustomCardProps) {
  const viewed = useRecentlyViewed();
  // Covers both a list that is not there yet and an empty one; the title goes too.
  if (!viewed?.length) return null;
  return (
    <PresentationCarousel
      items={viewed}
      renderCustomItem={renderTile}
      itemsPerPage={2}
      hidePaginationCount
      title={string(keys.forYou.recently.title)}
      cmsContentColor={options?.headerColor}
      style={styles.card}
    />
  );
});

const styles = StyleSheet.create({
  card: { marginBottom: 65 },
  tile: { width: TILE_WIDTH, height: TILE_WIDTH / 0.74, backgroundColor: palette.imageBackground },
});
