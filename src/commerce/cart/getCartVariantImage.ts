/*
 * Picks a bag line's picture from several sources in a fixed order.
 */
import type { CartItem } from '@/commerce/records/cart';
import type { ProductImage } from '@/commerce/records/product';
import { assetsImages } from '@/foundation/theme/images/assetsImages';

/** A line's picture. A customised product shows the shopper's own design. */
export function getCartVariantImage(
  line: CartItem,
  virtualGiftCardUri?: string,
): Partial<ProductImage> | typeof assetsImages.imagePlaceholder {
  // An e-gift card ends here, without a try at the stock images.
  if (line.c_isVirtualGiftCard) return { uri: virtualGiftCardUri || line.c_IMAGE_URL };
  // An empty URL is passed over like a missing one.
  const uri = line.c_unmadeImageURL || line.c_fluidImageURL || line.c_IMAGE_URL;
  return uri ? { uri } : (line.images?.[0] ?? assetsImages.imagePlaceholder);
}
