import { useRef } from 'react';
import type { PaymentInstrumentRequest, SavedPaymentMethod } from '@/commerce/records/payment';
import type { CardFormValues } from '@/foundation/validation/cardRules';
import { addSavedPayment, fetchSavedPayments } from '@/state/account/savedPayments';
import { useAppStore } from '@/state/hooks';
import { getSavedPayments } from '@/state/selectors/account';

/** Whether a saved card is the typed one, as far as the backend still shows it. */
const isTyped =
  ({ cardNumber, name, expMonth, expYear }: CardFormValues) =>
  ({ paymentCard }: SavedPaymentMethod) =>
    paymentCard?.numberLastDigits === cardNumber.replace(/\D/g, '').slice(-4) &&
    paymentCard.holder === name &&
    paymentCard.expirationMonth === Number(expMonth) &&
    paymentCard.expirationYear === Number(`20${expYear}`);

/** Gives the function that saves a typed card to the account. Trying again stores no card twice. */
export function useSaveCard() {
  const { dispatch, getState } = useAppStore();
  const hasSent = useRef(false);

  return async (card: CardFormValues, request: PaymentInstrumentRequest): Promise<void> => {
    const isSameCard = isTyped(card);
    if (hasSent.current) {
      // The backend takes a card as often as it is sent, and an earlier attempt may have lost only its answer.
      await fetchSavedPayments(dispatch);
      if (getSavedPayments(getState()).some(isSameCard)) return;
    }
    hasSent.current = true;
    await addSavedPayment(dispatch, request, isSameCard);
  };
}
