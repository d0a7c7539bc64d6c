import { isDesign } from '@/commerce/cart/lines';
import { isCustomizable } from '@/commerce/products/isCustomizable';
import { isGiftCard } from '@/commerce/products/isGiftCard';
import { stockOf } from '@/commerce/products/stockOf';
import type { CartItem } from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import { LOW_STOCK_LEVEL } from '@/foundation/constants/commerce';

const isGiftOrDonation = (line: CartItem): boolean => isGiftCard(line) || Boolean(line.c_isDonationProduct);

/** The line knows its design also when its product could not be read. */
export const isCustomised = (line: CartItem, product?: NormalizedProduct): boolean =>
  isDesign(line) || Boolean(product && isCustomizable(product));

export const hasStepper = (line: CartItem, product?: NormalizedProduct): boolean =>
  !isGiftOrDonation(line) && !isCustomised(line, product);

/** The wishlist keeps a product, but no amount, monogram or design. */
export const canMove = (line: CartItem, product?: NormalizedProduct): boolean =>
  hasStepper(line, product) && !(line.c_isMonogramProduct || line.c_fluidImageURL || line.c_unmadeImageURL);

/** The product page can change no more than that, nor a set of sheets. */
export const canEdit = (line: CartItem, product?: NormalizedProduct): boolean =>
  canMove(line, product) && !product?.c_sheetingPDP;

export const isPickUpBlocked = ({ c_isMonogramProduct, c_CategoryCode = '' }: CartItem): boolean =>
  Boolean(c_isMonogramProduct) ||
  c_CategoryCode === 'home-rugs' ||
  c_CategoryCode.startsWith('home-lighting-');

/** A level of 0 means that the backend gave none. */
export function isLowStock(line: CartItem, product?: NormalizedProduct): boolean {
  const level = stockOf(product, line.c_fromStoreId) ?? 0;
  return level !== 0 && level < LOW_STOCK_LEVEL;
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
