import type { NormalizedProduct } from '@/commerce/records/product';

/** Whether a product or a line is a gift card, be it posted or sent by e-mail. */
export const isGiftCard = (
  item: Pick<NormalizedProduct, 'c_isGiftCardProduct' | 'c_isVirtualGiftCard'>,
): boolean => Boolean(item.c_isGiftCardProduct || item.c_isVirtualGiftCard);
