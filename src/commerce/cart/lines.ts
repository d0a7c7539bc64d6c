import compact from 'lodash/compact';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';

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

/** Whether a line is the shopper's own design, also while its product is not known. */
export const isDesign = (
  line: Pick<CartItem, 'c_cyoProductId' | 'c_fluidRecipeId' | 'c_unmadeRecipeId'>,
): boolean => Boolean(line.c_cyoProductId || line.c_fluidRecipeId || line.c_unmadeRecipeId);

/** White-glove products cannot be ordered in the app. */
export const extractNotOrderableCartItems = (cart?: NormalizedCart): CartItem[] =>
  cart?.items.filter((line) => line.c_iswgproduct) ?? [];

export const isGiftWrapItem = (line: Pick<CartItem, 'isGiftWrapProduct'>): boolean =>
  Boolean(line.isGiftWrapProduct);

export const removeGiftWrapItems = (lines: CartItem[]): CartItem[] =>
  lines.filter((line) => !isGiftWrapItem(line));

const isIntangible = (line: CartItem) => line.c_isVirtualGiftCard || line.c_isDonationProduct;

function holdsOnly(lines: CartItem[], test: (line: CartItem) => boolean | undefined): boolean {
  const goods = removeGiftWrapItems(lines);
  return goods.length > 0 && goods.every(test);
}

/** Only a bag of e-gift cards, donations and pick-up lines can do without a shipping address. */
export const checkShippingAddressIsRequired = (lines: CartItem[] = []): boolean =>
  !holdsOnly(lines, (line) => isIntangible(line) || line.bopis);

export const checkIsVGCAndDonationOnlyCart = (lines: CartItem[] = []): boolean =>
  holdsOnly(lines, isIntangible);
