import { useRef } from 'react';
import { reportPaymentMethod } from '@/analytics/monitoring/reporters';
import { giftCardsTotal } from '@/commerce/payments/amountDue';
import { normalizeCreditCardDataToAddPayment, savedCardRequest } from '@/commerce/payments/cardRequests';
import {
  type PaymentInstrumentRequest,
  PaymentInstruments,
  type SavedPaymentMethod,
} from '@/commerce/records/payment';
import {
  type OrderReviewOptions,
  PaymentErrorStatuses,
  PaymentErrorTypes,
  type SetPaymentError,
} from '@/features/payment/types';
import { useOpenOrderNotPlaced } from '@/features/payment/useOpenOrderNotPlaced';
import { useOpenOrderReview } from '@/features/payment/useOpenOrderReview';
import { useSaveCard } from '@/features/payment/useSaveCard';
import { whyNotPlaced } from '@/features/payment/whyNotPlaced';
import { CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR } from '@/foundation/constants/commerce';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { sleep } from '@/foundation/utils/sleep';
import type { CardFormValues } from '@/foundation/validation/cardRules';
import { getSessionId } from '@/framework/session/session';
import { recordFailure } from '@/platform/failures/recordFailure';
import { submitOrder } from '@/state/cart/placeOrder';
import { payBesideGiftCards, storeBillingAddress, updateBilling } from '@/state/cart/prepareOrder';
import { useAppSelector, useAppStore } from '@/state/hooks';
import {
  getAmountDue,
  getBopisShipment,
  getCart,
  getCartId,
  getIsCartBopisOnly,
  getIsGiftCardOnlyPaymentMethod,
  getIsPaidByGiftCards,
} from '@/state/selectors/cart';

/** The button stays busy while the next screen slides over it. */
const NEXT_SCREEN_TIME = 1000;

interface PlaceOrderOptions {
  orderReview: OrderReviewOptions;
  setPaymentError: SetPaymentError;
}

/** Placing an order that cards and gift cards pay. A failure ends in the step's error or on a screen of its own. */
export function usePlaceOrder({ orderReview, setPaymentError }: PlaceOrderOptions) {
  const { dispatch, getState } = useAppStore();
  const openOrderReview = useOpenOrderReview(orderReview);
  const openOrderNotPlaced = useOpenOrderNotPlaced();
  const saveCard = useSaveCard();
  const isPlaced = useRef(false);
  // As drawn, so that a handler keeps the amount that was on screen at its press.
  const shownDue = useAppSelector(getAmountDue);

  function showError(text: TranslationKey, status: PaymentErrorStatuses, cause: unknown) {
    logError(cause);
    setPaymentError({ type: PaymentErrorTypes.CREDIT_CARD, status, error: string(text) });
  }

  const showTotalChanged = () =>
    showError(keys.errors.totalChanged, PaymentErrorStatuses.GLOBAL, new Error('The total has changed'));

  async function placeOrder() {
    const state = getState();
    const cartId = getCartId(state);
    const hasNoBillingForm = getIsCartBopisOnly(state) && getIsGiftCardOnlyPaymentMethod(state);
    const storeAddress = hasNoBillingForm && storeBillingAddress(getBopisShipment(state));
    if (storeAddress) await updateBilling(dispatch, cartId, storeAddress);

    const session = getSessionId();
    try {
      const order = await submitOrder(cartId);
      isPlaced.current = true;
      openOrderReview(order, getCart(state));
    } catch (error) {
      // The basket has moved to a new guest, and the checkout goes back to the bag by itself.
      if (error === CUSTOM_UPDATING_REFERENCE_GUEST_BASKET_ERROR) return;
      recordFailure(error);
      const reason = whyNotPlaced(error);
      // The member's session was refused, which has closed the checkout: there is no order to send again.
      if (getSessionId() !== session && !reason?.mayBePlaced) return;
      openOrderNotPlaced(reason);
    }
    await sleep(NEXT_SCREEN_TIME);
  }

  /** Tells whether the order has been placed, after which the card's secrets have no more use. */
  async function placeWithCard(encrypting: Promise<PaymentInstrumentRequest>, toSave?: CardFormValues) {
    await payWithCard(encrypting, toSave);
    return isPlaced.current;
  }

  async function payWithCard(encrypting: Promise<PaymentInstrumentRequest>, toSave?: CardFormValues) {
    const card = await encrypting.catch((error) =>
      showError(keys.errors.paymentAvailable, PaymentErrorStatuses.GLOBAL, error),
    );
    if (!card) return;
    try {
      await payBesideGiftCards(dispatch, getCartId(getState()), (amount) =>
        amount.value.isZero() || !amount.value.equals(shownDue.value) ? undefined : { ...card, amount },
      );
      if (!getAmountDue(getState()).value.equals(shownDue.value)) return showTotalChanged();
      if (toSave) await saveCard(toSave, card);
      reportPaymentMethod(PaymentInstruments.CREDIT_CARD);
      await placeOrder();
    } catch (error) {
      showError(keys.errors.paymentProcess, PaymentErrorStatuses.SELECTED, error);
    }
  }

  async function handlePlaceWithGiftCard() {
    if (!getIsPaidByGiftCards(getState())) return;
    try {
      // Another device may have changed the bag, and with it the total that the gift cards were to pay.
      const cart = await payBesideGiftCards(dispatch, getCartId(getState()), () => undefined);
      if (!cart.total?.value.equals(giftCardsTotal(cart))) return showTotalChanged();
      reportPaymentMethod(PaymentInstruments.GIFT_CERTIFICATE);
      await placeOrder();
    } catch (error) {
      showError(keys.errors.orderSubmit, PaymentErrorStatuses.SELECTED, error);
    }
  }

  return {
    isOrderPlaced: () => isPlaced.current,
    handlePlaceWithGiftCard,
    handlePlaceWithCard: (card: CardFormValues, needSave: boolean) =>
      placeWithCard(normalizeCreditCardDataToAddPayment(card), needSave ? card : undefined),
    placeOrderWithToken: (payment: SavedPaymentMethod, cvv: string) =>
      placeWithCard(savedCardRequest(payment, cvv, getCart(getState())?.customerInfo?.customerNumber)),
  };
}
