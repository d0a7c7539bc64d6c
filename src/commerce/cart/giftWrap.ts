import type { CartItem, CartItemRecord } from '@/commerce/records/cart';
import { CART_GIFT_BOX_ID } from '@/foundation/constants/commerce';

type Line = Pick<CartItemRecord, 'itemId' | 'productId' | 'quantity'>;

/** Whether a product is the gift boxes, also where no record of it is at hand. */
export const isGiftBoxId = (productId?: string): boolean => productId === CART_GIFT_BOX_ID;

export const isGiftWrapItem = (line: Pick<CartItem, 'isGiftWrapProduct'>): boolean =>
  Boolean(line.isGiftWrapProduct);

// All the gift boxes of a bag are one line, whose quantity is the number of boxed units.
const findGiftBoxLine = (lines: Line[]) => lines.find(({ productId }) => isGiftBoxId(productId));

export const getCurrentNumberOfGiftWrappedItems = (lines: Line[]): number =>
  findGiftBoxLine(lines)?.quantity ?? 0;

export const getItemIdOfGiftWrap = (lines: Line[]): string | undefined => findGiftBoxLine(lines)?.itemId;

/** How many boxes more (or fewer) a boxed line needs at its new quantity. */
export const getDeltaForGiftWrap = (line: Pick<Line, 'quantity'>, quantity: number): number =>
  quantity - line.quantity;
