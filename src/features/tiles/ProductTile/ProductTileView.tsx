/*
 * Lays out a product tile from top to bottom: picture strip, wishlist heart, title, brand,
 * swatches, prices and notes. It holds no state and makes no decisions about presses; handlers and
 * prepared values come in as props, and the heart and swatches arrive as finished nodes. The strip
 * and the title have separate handlers, because a picture press passes on the picture while a
 * title press passes only the event.
 */
import type { ReactNode } from 'react';
import { Pressable, Text, View } from 'react-native';
import { InfiniteSwipeCarousel } from '@/components/InfiniteSwipeCarousel/InfiniteSwipeCarousel';
import { ProductItemPrices } from '@/features/tiles/ProductItemPrices/ProductItemPrices';
import { keys, string } from '@/foundation/i18n/i18n';
import { FlowingText } from '@/platform/text/FlowingText';
import { styles } from './productTileStyles';
import type { ProductTileProps, ProductTileValues } from './types';

/**
 * The colour values and handlers are left out because the view never reads them; whoever builds
 * the swatches node needs them instead. openProductDetailsPage is left out since the press
 * handlers already cover it.
 */
export interface ProductTileViewProps
  extends Omit<ProductTileProps, 'openProductDetailsPage'>,
    Omit<
      ProductTileValues,
      'colorSwatches' | 'selectedColor' | 'onColorSwatchPress' | 'onColorSwatchesPlusPress'
    > {
  /** A direct child of the tile, so that its veil can cover the whole of it. */
  wishlist?: ReactNode;
  /**
   * Drawn between the brand and the prices. Without it the gap between those two closes up.
   */
  swatches?: ReactNode;
}

/**
 * Optional texts are turned into booleans before the && test. An empty string would otherwise be
 * returned as a child of a View, and React Native accepts strings only inside Text.
 */
export function ProductTileView({ item, calloutMessage, ...props }: ProductTileViewProps) {
  return (
    <View style={styles.productItemWrapper}>
      <InfiniteSwipeCarousel
        data={props.productCarouselImages}
        itemDimensions={props.gridItemDimensions}
        productId={item.id}
        accessibilityHint={item.title}
        shouldPeek={props.plpItemsCanPeek}
        triggerPeek={props.plpItemsTriggerPeek}
        onPress={props.onImagePress}
      />
      {props.wishlist}
      <View style={styles.productDetails}>
        <Pressable
          role="button"
          // A label hides the text inside, and a listing of identical buttons tells a listener nothing.
          aria-label={`${string(keys.accessibilityLabels.productTitle)}: ${item.title}`}
          style={({ pressed }) => [styles.productTitleButton, pressed && { opacity: 0.7 }]}
          onPress={props.onTitlePress}
        >
          <FlowingText style={styles.productTitle}>{item.title}</FlowingText>
        </Pressable>
        {!!item.brand && <Text style={styles.productBrand}>{item.brand}</Text>}
        {props.swatches}
        <View>
          <ProductItemPrices
            priceType={item.priceType}
            price={item.price}
            maxPrice={item.price}
            originalPrice={item.originalPrice}
            originalPriceMax={item.originalPriceMax}
            isGiftCardProduct={item.c_isGiftCardProduct}
            isVirtualGiftCard={item.c_isVirtualGiftCard}
            productGiftCardsContent={props.productGiftCardsContent}
            priceStyles={styles.productPrice}
            originalPriceStyles={styles.productPrice}
            salePriceStyles={styles.productPrice}
          />
        </View>
        {!!calloutMessage && <Text style={styles.productPromo}>{calloutMessage}</Text>}
        {!!item.badgeText && <Text style={styles.productBadge}>{item.badgeText}</Text>}
        {props.showMoreColorsMessage && (
          <Text style={styles.productColorCount}>{string(keys.productCarousel.availableMoreColors)}</Text>
        )}
      </View>
    </View>
  );
}
