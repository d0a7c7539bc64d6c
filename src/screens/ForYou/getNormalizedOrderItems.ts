/*
 * Maps the items of an order to carousel slides, one for one and in the same order. `colorImageOf`
 * looks for a better picture in the item's product; where the product is missing or has none, the
 * slide keeps the picture from the order.
 */
import { findOwnColorImage } from '@/commerce/products/cardImages';
import type { OrderSummaryItem } from '@/commerce/records/orderHistory';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { CarouselItem } from '@/features/engagement/carousels/types';
import { ProductImageGroupsType } from '@/foundation/constants/product';
import { keys, string } from '@/foundation/i18n/i18n';

function colorImageOf(product: NormalizedProduct | undefined) {
  const uri =
    product?.c_s7_HasAlt10Image && findOwnColorImage(product, ProductImageGroupsType.ALTERNATE10)?.uri;
  // Has to be undefined when there is no address, because the `??` below would accept an object
  // with an empty `uri` and never reach the order's picture.
  return uri ? { uri } : undefined;
}

/** An order's items as slides. Each shows the staged picture of its colour, once its product is known to have one. */
export const getNormalizedOrderItems = (
  items: OrderSummaryItem[] = [],
  products: NormalizedProduct[] = [],
): CarouselItem[] =>
  items.map(({ itemId, productId, image }) => ({
    private_type: 'ImageWithOverlay',
    key: itemId,
    id: productId,
    name: '',
    resizeMode: 'cover',
    source: colorImageOf(products.find(({ id }) => id === productId)) ?? image,
    accessibilityLabel: string(keys.accessibilityLabels.orderProductImage),
  }));
