import type { CartPromo } from '@/commerce/records/cart';

const AUTOMATIC_CODE = 'implicit';

export const hasCode = ({ code }: CartPromo): boolean => Boolean(code) && code !== AUTOMATIC_CODE;

/** Whether the promotion takes anything off this bag. A coupon can be valid and not do so. */
export const isInEffect = ({ valid, status }: Pick<CartPromo, 'valid' | 'status'>): boolean =>
  valid && status !== 'no_applicable_promotion';

/** A code that the shopper entered and can take off again. */
export const isCoupon = (promo: CartPromo): boolean => hasCode(promo) && !promo.isGiftBoxPromo;

/** The promotion that a typed code stands for. The shop forgives blanks around it, as one that was pasted can have them. */
export function findByCode(promos: CartPromo[], typed: string): CartPromo | undefined {
  const wanted = typed.trim().toLowerCase();
  return promos.find(({ code }) => code.toLowerCase() === wanted);
}
