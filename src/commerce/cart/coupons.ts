import type { CartPromo } from '@/commerce/records/cart';

const AUTOMATIC_CODE = 'implicit';

export const hasCode = ({ code }: CartPromo): boolean => Boolean(code) && code !== AUTOMATIC_CODE;

/** A code that the shopper entered and can take off again. */
export const isCoupon = (promo: CartPromo): boolean => hasCode(promo) && !promo.isGiftBoxPromo;
