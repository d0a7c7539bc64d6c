import { rulesOf } from '@/commerce/cart/lineKinds';
import { isShortOf, stockOf } from '@/commerce/products/stockOf';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import { LOW_STOCK_LEVEL } from '@/foundation/constants/commerce';
import { describeStock } from '@/state/cart/shortage';

/** The product's page cannot change a set of sheets. */
export const canEdit = (line: CartItem, product?: NormalizedProduct): boolean =>
  rulesOf(line).isPlain && !product?.c_sheetingPDP;

export const isPickUpBlocked = ({ c_isMonogramProduct, c_CategoryCode = '' }: CartItem): boolean =>
  Boolean(c_isMonogramProduct) ||
  c_CategoryCode === 'home-rugs' ||
  c_CategoryCode.startsWith('home-lighting-');

/** A level of 0 means that the backend gave none. */
export function isLowStock(line: CartItem, product?: NormalizedProduct): boolean {
  const level = stockOf(product, line.c_fromStoreId) ?? 0;
  return level !== 0 && level < LOW_STOCK_LEVEL;
}

/** Says how many there are where the line comes from, when it asks for more. */
export function describeShortage(line: CartItem, product?: NormalizedProduct): string | undefined {
  const { c_fromStoreId: storeId, quantity } = line;
  return product && isShortOf(product, quantity, storeId) ? describeStock(product, storeId) : undefined;
}

/** The product whose page shows the line. */
export const getPageProductId = (line: CartItem): string =>
  line.c_tamselProductSetID || line.c_masterProdId || line.productId;

export const getProductIdsForFindInStore = (lines: CartItem[] = []): string[] =>
  lines.filter((line) => !line.c_isMonogramProduct).map(({ productId }) => productId);

export const getPickUpProductIds = (lines: CartItem[]): string[] =>
  lines.filter((line) => line.bopis).map(({ productId }) => productId);

export const getVirtualGiftCardImage = (lines: CartItem[]): string | undefined =>
  lines.find((line) => line.c_isVirtualGiftCard && line.c_IMAGE_URL)?.c_IMAGE_URL;
