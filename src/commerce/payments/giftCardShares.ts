import { Decimal } from 'decimal.js';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { NormalizedPayment } from '@/commerce/records/payment';
import { isGiftCardPayment } from './amountDue';

export const MAX_GIFT_CARDS = 3;

/** What the basket cannot tell of a gift card. Nothing of it may be stored, logged or reported. */
export interface EnteredGiftCard {
  number: string;
  pin: string;
  balance: Decimal;
}

type PaidCart = Pick<NormalizedCart, 'payments' | 'total'>;

/** What a gift card is to pay. It has a payment while it is in the basket, and a card if it was entered here. */
interface GiftCardShare {
  payment?: NormalizedPayment;
  card?: EnteredGiftCard;
  amount: Decimal;
}

export const lastFourOf = ({ maskedGiftCertificateCode = '' }: NormalizedPayment): string =>
  maskedGiftCertificateCode.slice(-4);

/**
 * Has each gift card pay what it can of the total: first those that were entered elsewhere, as on another device, of which
 * only what they pay already is known, and then those entered here, in their order.
 */
export function giftCardShares({ payments, total }: PaidCart, entered: EnteredGiftCard[]): GiftCardShare[] {
  if (!total) return [];
  const others = payments.filter(isGiftCardPayment);
  const own = entered.map((card) => {
    const place = others.findIndex((payment) => card.number.endsWith(lastFourOf(payment)));
    const [payment] = place < 0 ? [] : others.splice(place, 1);
    return { card, payment, limit: card.balance };
  });

  let due = total.value;
  let places = MAX_GIFT_CARDS;
  return [...others.map((payment) => ({ payment, limit: payment.amount?.value ?? due })), ...own].map(
    ({ limit, ...giftCard }) => {
      const amount = places > 0 ? Decimal.min(limit, due) : new Decimal(0);
      due = due.minus(amount);
      if (!amount.isZero()) places -= 1;
      return { ...giftCard, amount };
    },
  );
}

/** The shares that the basket does not have as they are by now. */
export const openShares = (cart: PaidCart, entered: EnteredGiftCard[]): GiftCardShare[] =>
  giftCardShares(cart, entered).filter(({ payment, amount }) => !amount.equals(payment?.amount?.value ?? 0));

/** The cards after their shares have been written: where the shop has taken less than it was asked to, that is all they hold. */
export const asTaken = (cart: PaidCart, entered: EnteredGiftCard[]): EnteredGiftCard[] =>
  giftCardShares(cart, entered).flatMap(({ card, payment, amount }) => {
    const taken = payment?.amount?.value;
    return card ? [taken?.lessThan(amount) ? { ...card, balance: taken } : card] : [];
  });

/** Whether nothing is left for another way to pay. */
export const isPaidByGiftCards = (cart: PaidCart, entered: EnteredGiftCard[]): boolean =>
  Boolean(
    cart.total?.value.equals(Decimal.sum(0, ...giftCardShares(cart, entered).map(({ amount }) => amount))),
  );
