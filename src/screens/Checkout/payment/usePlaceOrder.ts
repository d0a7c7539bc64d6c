/*
 * Turns a press into a purchase for placeOrder: prepare writes the billing and the payment to the
 * basket, and submit sends the order. A new card and a saved one take the same path and differ in
 * the request that they start from; an order that gift cards cover in full has no card request.
 * What fails becomes an error of the credit card type, unless the order itself was refused.
 */
import { reportPaymentMethod } from '@/analytics/monitoring/reporters';
import type { OrderParts } from '@/commerce/orders/orderParts';
import { normalizeCreditCardDataToAddPayment, savedCardRequest } from '@/commerce/payments/cardRequests';
import {
  type PaymentInstrumentRequest,
  PaymentInstruments,
  type SavedPaymentMethod,
} from '@/commerce/records/payment';
import { type PaymentError, PaymentErrorStatuses, PaymentErrorTypes } from '@/features/payment/types';
import type { Purchases } from '@/features/payment/usePurchase';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import type { CardFormValues } from '@/foundation/validation/cardRules';
import { addSavedPayment } from '@/state/account/savedPayments';
import type { Purchase } from '@/state/cart/placeApprovedOrder';
import { BillingRefusedError, payBesideGiftCards, storeBillingAddress } from '@/state/cart/prepareOrder';
import { useAppStore } from '@/state/hooks';
import { getBopisShipment, getCart, getIsCartBopisOnly, getRemainingBalance } from '@/state/selectors/cart';
import type { GiftCards } from './giftCards/useGiftCards';
import type { CardOrder } from './types';

const { CREDIT_CARD, GIFT_CERTIFICATE } = PaymentInstruments;
const { GLOBAL, SELECTED } = PaymentErrorStatuses;

const cardError = (text: TranslationKey, status: PaymentErrorStatuses): PaymentError => ({
  type: PaymentErrorTypes.CREDIT_CARD,
  status,
  error: string(text),
});

/** Placing an order that cards and gift cards pay. */
export function usePlaceOrder(
  { attempt, placeOrder }: Purchases,
  { explainRefusal }: Pick<GiftCards, 'explainRefusal'>,
) {
  const { dispatch, getState } = useAppStore();

  // The method is fixed while the purchase is put together; basket and cart come at the submit.
  // The refusal handler is made from the very cart that is sent, so it explains that one and not a
  // later state.
  const submitBy =
    (method: PaymentInstruments): Purchase['submit'] =>
    (basket, cart) => {
      reportPaymentMethod(method);
      return basket.submitOrder(cart.id).catch(explainRefusal(cart));
    };

  async function payWithCard(
    { approved, billing }: CardOrder,
    encrypting: Promise<PaymentInstrumentRequest>,
    toSave?: CardFormValues,
  ) {
    const card = await attempt(
      () => encrypting,
      () => cardError(keys.errors.paymentAvailable, GLOBAL),
    );
    // Without a card request there is nothing to pay with, so the order is not begun.
    if (!card) return;

    await placeOrder(
      {
        approved,
        async prepare(basket) {
          // The amount is filled in this late because it depends on the gift cards: of $127.76, a
          // gift card of $25.00 leaves $102.76 for the card.
          const cart = await payBesideGiftCards(basket, { billing, pay: (amount) => ({ ...card, amount }) });
          // Comes after the payment, so a card is not saved to the account if writing the payment
          // throws.
          if (toSave) await addSavedPayment(dispatch, toSave, card);
          return cart;
        },
        submit: submitBy(CREDIT_CARD),
      },
      (cause, isOrderRefused) => {
        // A refused order is not the card's doing, so the card gets no error.
        if (isOrderRefused) return undefined;
        return cause instanceof BillingRefusedError
          ? cardError(keys.errors.addressVerify, GLOBAL)
          : cardError(keys.errors.paymentProcess, SELECTED);
      },
    );
  }

  async function handlePlaceWithGiftCard(approved: OrderParts) {
    const state = getState();
    // Gift cards have to cover the whole total here; with anything left to pay, the press does
    // nothing.
    if (!getRemainingBalance(state).value.isZero()) return;
    // There is no form in which to say whom to bill.
    const billing = getIsCartBopisOnly(state) ? storeBillingAddress(getBopisShipment(state)) : undefined;
    await placeOrder(
      {
        approved,
        prepare: (basket) => payBesideGiftCards(basket, { billing }),
        submit: submitBy(GIFT_CERTIFICATE),
      },
      (_, isOrderRefused) => (isOrderRefused ? undefined : cardError(keys.errors.orderSubmit, SELECTED)),
    );
  }

  return {
    handlePlaceWithGiftCard,
    handlePlaceWithCard: (order: CardOrder, card: CardFormValues, needSave: boolean) =>
      payWithCard(order, normalizeCreditCardDataToAddPayment(card), needSave ? card : undefined),
    placeOrderWithToken: (order: CardOrder, payment: SavedPaymentMethod, cvv: string) =>
      payWithCard(order, savedCardRequest(payment, cvv, getCart(getState())?.customerInfo?.customerNumber)),
  };
}
