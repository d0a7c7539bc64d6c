/*
 * Tells kinds of product apart by id, category prefix or flag.
 */
import { isGiftCard } from '@/commerce/products/isGiftCard';
import type { NormalizedProduct } from '@/commerce/records/product';
import { VIRTUAL_GIFT_CARD_ID, VIRTUAL_GIFT_CARD_MASTER_ID } from '@/foundation/constants/commerce';

/**
 * A missing code counts as no home category. Only the start is compared: `home-bath` passes,
 * `bath-home` does not.
 */
export const isHomeCategory = (categoryCode = ''): boolean => categoryCode.startsWith('home');

export const isVirtualGiftCardId = (productId: string): boolean =>
  productId === VIRTUAL_GIFT_CARD_MASTER_ID || productId === VIRTUAL_GIFT_CARD_ID;

/** Gift cards and donations, which are bought by amount. */
export const isAmountProduct = (product: NormalizedProduct): boolean =>
  Boolean(isGiftCard(product) || isVirtualGiftCardId(product.id) || product.c_isDonationProduct);
