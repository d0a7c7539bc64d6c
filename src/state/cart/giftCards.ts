import { Decimal } from 'decimal.js';
import type { Dispatch } from 'redux';
import { required } from '@/commerce/client/answers';
import { isRefusal, OrderFailedError } from '@/commerce/client/errors';
import { repeatOnFailure } from '@/commerce/client/repeatOnFailure';
import { unlessMade } from '@/commerce/client/unlessMade';
import { commerceDataSource } from '@/commerce/dataSource';
import { isGiftCardPayment } from '@/commerce/payments/amountDue';
import {
  asTaken,
  type EnteredGiftCard,
  giftCardShares,
  openShares,
} from '@/commerce/payments/giftCardShares';
import type { NormalizedCart } from '@/commerce/records/cart';
import { PaymentInstruments } from '@/commerce/records/payment';
import type { CommerceDataSource } from '@/commerce/types';
import { ExplainedError } from '@/foundation/errors/ExplainedError';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import { makeCurrency } from '@/foundation/money/makeCurrency';
import { recordFailure } from '@/platform/failures/recordFailure';
import { paymentActions } from './cartActions';
import { changeBasket, currentBasket, reportChange, takeTurn } from './changeBasket';

/** What a gift card holds: nothing, when its number or PIN is wrong. */
export async function readGiftCardBalance({
  number,
  pin,
}: Omit<EnteredGiftCard, 'balance'>): Promise<Decimal> {
  const { Status, Balance } = await commerceDataSource.checkGiftCardBalance(number, pin);
  if (Status === 'error') return new Decimal(0);
  // An answer that names no balance says nothing about the card.
  return Decimal.max(0, required(Balance?.toString(), 'The gift card service told no balance'));
}

/** Says why the shop refuses a gift card that it took when it was entered. */
export class GiftCardRefusedError extends ExplainedError {}

/**
 * Has a refusal name the gift cards of which something was spent elsewhere since they were entered. One that the basket has
 * lost and does not take back for another reason counts as empty, too. `learn` is told what the cards hold by now.
 */
export const explainRefusal =
  (cart: NormalizedCart, entered: EnteredGiftCard[], learn: (latest: EnteredGiftCard[]) => void) =>
  async (refusal: unknown): Promise<never> => {
    if (!isRefusal(refusal) && !(refusal instanceof OrderFailedError)) throw refusal;
    const asked = await Promise.all(
      giftCardShares(cart, entered).flatMap(({ card, payment, amount }) => {
        if (!card) return [];
        const balance = readGiftCardBalance(card).catch(recordFailure);
        return balance.then((latest = card.balance) => ({ ...card, balance: latest, payment, amount }));
      }),
    );
    const spent = asked.filter(({ balance, amount }) => amount.greaterThan(balance));
    const lost = spent.length > 0 ? [] : asked.filter(({ payment, amount }) => !payment && !amount.isZero());
    if (spent.length + lost.length === 0) throw refusal;
    learn(
      asked.map((card) => {
        const { number, pin, balance } = card;
        return { number, pin, balance: lost.includes(card) ? new Decimal(0) : balance };
      }),
    );

    const name = ({ number, balance }: EnteredGiftCard) =>
      string(keys.giftCardCheckout.spentElsewhere, {
        lastFour: number.slice(-4),
        balance: getStringPrice(makeCurrency({ value: balance, currencyCode: cart.currency })),
      });
    throw new GiftCardRefusedError(
      spent.length > 0 ? spent.map(name).join(' ') : string(keys.giftCardCheckout.enterAgain),
      { cause: refusal },
    );
  };

async function writeShares(
  basket: CommerceDataSource,
  found: NormalizedCart,
  entered: EnteredGiftCard[],
): Promise<NormalizedCart> {
  let cart = found;
  for (const { payment, card, amount } of openShares(found, entered)) {
    const request = {
      paymentMethodId: PaymentInstruments.GIFT_CERTIFICATE,
      amount: makeCurrency({ value: amount, currencyCode: found.currency }),
    };
    if (!payment)
      cart = await basket.addPayment(found.id, {
        ...request,
        paymentCard: {},
        giftCertificateCode: card?.number,
        giftCertificatePin: card?.pin,
      });
    else if (amount.isZero()) cart = await basket.removePayment(payment.id);
    else cart = await basket.updatePayment(found.id, payment.id, request);
  }
  return cart;
}

/**
 * Has the gift cards pay what they can of the total, as it is when the turn comes, and gives them with what they turn out
 * to hold.
 */
export async function shareTotal(dispatch: Dispatch, entered: EnteredGiftCard[]): Promise<EnteredGiftCard[]> {
  let latest = entered;
  await changeBasket(
    dispatch,
    async (basket) => {
      const found = await basket.calculateBasket();
      const isShared = (cart: NormalizedCart) => openShares(cart, entered).length === 0;
      const shared = await unlessMade(basket, writeShares(basket, found, entered), isShared);
      latest = asTaken({ payments: shared.payments, total: found.total }, entered);
      return shared;
    },
    { types: paymentActions.update },
  );
  return latest;
}

/** Takes the gift cards off the bag, of which `tell` says so, unless they have gone by then, as with an order. */
export const removeGiftCards = (
  dispatch: Dispatch,
  tell: () => void,
  haveGone?: () => boolean,
): Promise<void> =>
  takeTurn(async (basket) => {
    if (haveGone?.()) return;
    tell();
    const { id: cartId } = await currentBasket(basket);
    const isDone = ({ id, payments }: NormalizedCart) => id === cartId && !payments.some(isGiftCardPayment);
    const remove = async () => {
      let cart = await currentBasket(basket);
      for (const { id } of cart.payments.filter(isGiftCardPayment)) cart = await basket.removePayment(id);
      return cart;
    };
    const removal = repeatOnFailure(() => unlessMade(basket, remove(), isDone));
    await reportChange(dispatch, removal, { types: paymentActions.remove });
  });
