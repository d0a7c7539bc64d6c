import { isGiftCard } from '@/commerce/products/isGiftCard';
import type { ProductListItem } from '@/commerce/records/productList';
import {
  CUSTOM_GIFT_CARD_ID,
  TRADITIONAL_GIFT_CARD_ID,
  VIRTUAL_GIFT_CARD_ID,
  VIRTUAL_GIFT_CARD_MASTER_ID,
} from '@/foundation/constants/commerce';

type Item = Pick<ProductListItem, 'productId' | 'product' | 'c_customPrice'>;

export interface GiftCardTypeFlags {
  isGiftCardProduct: boolean;
  isVirtualGiftCard: boolean;
}

/** The id that can go straight into the bag, or null when the shopper still has something to choose. */
export function getProductIdForAddingToCart({ productId, product, c_customPrice }: Item): string | null {
  const isPhysicalCard = productId === TRADITIONAL_GIFT_CARD_ID || productId === CUSTOM_GIFT_CARD_ID;
  if (isPhysicalCard) return Number(c_customPrice) > 0 ? CUSTOM_GIFT_CARD_ID : null;

  if (!product || productId === VIRTUAL_GIFT_CARD_ID) return null;
  if (product.c_isDonationProduct || isGiftCard(product)) return null;
  if (productId && product.type?.variant) return productId;

  const [variant, ...others] = product.type?.master && !product.c_ProductSet ? product.variants : [];
  return variant?.available && others.length === 0 ? variant.id : null;
}

/** What a wish for a product is saved under. A listing shows the e-gift card by its master, and its own page by its variant. */
export const getWishedId = (productId: string): string =>
  productId === VIRTUAL_GIFT_CARD_MASTER_ID ? VIRTUAL_GIFT_CARD_ID : productId;

export function getGiftCardType({ productId, product }: Item): GiftCardTypeFlags {
  return {
    isGiftCardProduct: Boolean(product?.c_isGiftCardProduct) || productId === CUSTOM_GIFT_CARD_ID,
    isVirtualGiftCard: Boolean(product?.c_isVirtualGiftCard) || productId === VIRTUAL_GIFT_CARD_MASTER_ID,
  };
}

/** Whether an entry of the account's wishlist carousel draws itself, in place of a product tile. */
export function isCustomItemAccountWishlistCarousel(entry: object): entry is { isCustomItem: true } {
  return 'isCustomItem' in entry && Boolean(entry.isCustomItem);
}
