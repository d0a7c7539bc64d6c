import { compact } from 'es-toolkit/array/compact';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import { isGiftWrapItem } from './giftWrap';
import { rulesOf } from './lineKinds';

export const findLineProduct = (
  line: { productId: string },
  productDetails: NormalizedProduct[] | undefined,
): NormalizedProduct | undefined => productDetails?.find(({ id }) => id === line.productId);

/** Each master once, in the order of the lines. */
export function getCartItemsMasterProductIds(cart?: NormalizedCart): string[] {
  if (!cart) return [];
  return [
    ...new Set(compact(cart.items.map((line) => findLineProduct(line, cart.productDetails)?.master?.id))),
  ];
}

/** The lines that have sold out or been withdrawn. A pick-up of which its store has none can still be delivered. */
export const getUnAvailableItems = (lines: CartItem[]): CartItem[] =>
  lines.filter(({ available, bopis, isWithdrawn }) => isWithdrawn || (available === false && !bopis));

/** White-glove products cannot be ordered in the app. */
export const extractNotOrderableCartItems = (cart?: NormalizedCart): CartItem[] =>
  cart?.items.filter((line) => line.c_iswgproduct) ?? [];

export const removeGiftWrapItems = (lines: CartItem[]): CartItem[] =>
  lines.filter((line) => !isGiftWrapItem(line));

/** Whether all lines are picked up, which is also true of an empty bag. */
export const isPickUpOnly = (lines: CartItem[]): boolean =>
  removeGiftWrapItems(lines).every((line) => line.bopis);

function holdsOnly(lines: CartItem[], test: (line: CartItem) => boolean | undefined): boolean {
  const goods = removeGiftWrapItems(lines);
  return goods.length > 0 && goods.every(test);
}

/** Only a bag of e-gift cards, donations and pick-up lines can do without a shipping address. */
export const checkShippingAddressIsRequired = (lines: CartItem[] = []): boolean =>
  !holdsOnly(lines, (line) => rulesOf(line).isIntangible || line.bopis);

export const checkIsVGCAndDonationOnlyCart = (lines: CartItem[] = []): boolean =>
  holdsOnly(lines, (line) => rulesOf(line).isIntangible);
