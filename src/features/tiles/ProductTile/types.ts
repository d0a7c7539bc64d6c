/*
 * Describes what a tile is given and what its controller passes on to be drawn, so that both sides
 * agree on the press handlers.
 */
import type { GestureResponderEvent } from 'react-native';
import type { PipCarouselImage } from '@/commerce/products/pipProduct';
import type { GiftCardSettings } from '@/commerce/records/content';
import type { NormalizedProduct, ProductOptionValue } from '@/commerce/records/product';
import type { ItemDimensions } from '@/components/InfiniteSwipeCarousel/types';

/**
 * Called in two steps: the product, picture and colour first, then the press event on the function
 * it returns.
 */
export type OpenProductDetailsPage = (
  product: NormalizedProduct,
  image: PipCarouselImage,
  colorValue: string | undefined,
) => (event: GestureResponderEvent) => void;

export interface ProductTileProps {
  /**
   * Picked colours are stored against this object itself, so pass the same object for as long as a
   * pick should last.
   */
  item: NormalizedProduct;
  gridItemDimensions: ItemDimensions;
  plpItemsCanPeek?: boolean;
  plpItemsTriggerPeek?: boolean;
  openProductDetailsPage: OpenProductDetailsPage;
}

/** What a tile shows and what its presses do, as its controller decides. */
export interface ProductTileValues {
  productCarouselImages: readonly PipCarouselImage[];
  colorSwatches?: ProductOptionValue[];
  selectedColor?: string;
  calloutMessage?: string;
  productGiftCardsContent?: GiftCardSettings;
  showMoreColorsMessage?: boolean;
  onImagePress: (event: GestureResponderEvent, image: PipCarouselImage) => void;
  /**
   * Carries no picture, unlike onImagePress; the controller works out the picture for the selected
   * colour.
   */
  onTitlePress: (event: GestureResponderEvent) => void;
  onColorSwatchPress: (colorValue: string) => void;
  onColorSwatchesPlusPress: (event: GestureResponderEvent) => void;
}
