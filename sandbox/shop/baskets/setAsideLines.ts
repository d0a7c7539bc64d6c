import type { Product } from '@/sandbox/catalogue/types';
import { variantImageUrl } from '@/sandbox/images/imageUrl';
import { addToWishlist } from '@/sandbox/shop/customers/wishlist';
import type { Basket, Shop } from '@/sandbox/shop/types';
import { removeLine } from './lines';
import { productOf, requireVariant } from './products';

/**
 * Takes products that an app cannot sell out of the basket, onto a member's wishlist.
 * Gives the JSON text that tells the app about them, if there were any.
 */
export function setAsideLines(
  shop: Shop,
  basket: Basket,
  origin: string,
  cannotSell: (product: Product) => boolean,
) {
  const lines = basket.lines.filter((line) => cannotSell(productOf(line)));
  if (lines.length === 0) return undefined;

  const member = shop.members.get(basket.customerId);
  const productImgURLs: Record<string, string> = {};
  for (const line of lines) {
    const { product, variant } = requireVariant(line.variantId);
    productImgURLs[variant.id] = variantImageUrl(origin, product, variant);
    removeLine(basket, line);
    if (member) addToWishlist(member, variant.id);
  }
  return JSON.stringify({ productIDs: lines.map((line) => line.variantId), productImgURLs });
}
