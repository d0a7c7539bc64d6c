import { findVariant } from '@/sandbox/catalogue/catalogue';
import { BRANDS } from '@/sandbox/catalogue/range/makeProduct';
import { samples } from '@/sandbox/catalogue/samples';
import type { Product } from '@/sandbox/catalogue/types';
import type { Line } from '@/sandbox/shop/types';
import { Fault } from '@/sandbox/shopApi/Fault';

export const GIFT_BOX_ID = samples.giftBox.variantId;

export function requireVariant(productId: string) {
  const found = findVariant(productId);
  if (!found) {
    throw new Fault(400, 'InvalidProductItemException', `'${productId}' cannot be ordered.`, {
      productId,
    });
  }
  return found;
}

export const productOf = (line: Line) => requireVariant(line.variantId).product;

/** Gift cards and donations are money, not goods: they are neither discounted nor taxed. */
export const isMoney = ({ kind }: Product) =>
  ['giftCard', 'virtualGiftCard', 'customGiftCard', 'donation'].includes(kind);

export const isMerchandise = (product: Product) => !isMoney(product) && product.kind !== 'giftBox';

/** Furniture that only the web site sells, because its delivery is booked by appointment. */
export const isWhiteGlove = (product: Product) => product.custom.c_whiteGloveRequired === true;

/** What the Tamsel app does not sell. */
export const isOtherBrand = (product: Product) => isMerchandise(product) && product.brand === BRANDS.main;

export const isSoldTo = (isTamsel: boolean) => (product: Product) => !(isTamsel && isOtherBrand(product));

export const isShipped = (line: Line) =>
  !line.storeId && !['virtualGiftCard', 'donation', 'giftBox'].includes(productOf(line).kind);
