import { useRef } from 'react';
import { newCardRequest } from '@/commerce/payments/cardRequests';
import type { SavedPaymentMethod } from '@/commerce/records/payment';
import { useCardForm } from '@/features/payment/CreditCardForm/useCardForm';
import { checkForm } from '@/foundation/forms/checkForm';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import type { CardFormValues } from '@/foundation/validation/cardRules';
import { addSavedPayment, fetchSavedPayments } from '@/state/account/savedPayments';
import { useAppStore } from '@/state/hooks';
import { getSavedPayments } from '@/state/selectors/account';
import { useUnlessClosed } from './useUnlessClosed';

/** Whether a saved card is the typed one, as far as the backend still shows it. */
const isTyped =
  ({ cardNumber, name, expMonth, expYear }: CardFormValues) =>
  ({ paymentCard }: SavedPaymentMethod) =>
    paymentCard?.numberLastDigits === cardNumber.replace(/\D/g, '').slice(-4) &&
    paymentCard.holder === name &&
    paymentCard.expirationMonth === Number(expMonth) &&
    paymentCard.expirationYear === Number(`20${expYear}`);

/** A card form that saves to the account. The card leaves the phone encrypted. */
export function useNewCard(onSaved: () => void) {
  const { dispatch, getState } = useAppStore();
  const form = useCardForm();
  const [hasFailed, setFailed] = useTimedFlag();
  const finish = useUnlessClosed(onSaved);
  const hasSent = useRef(false);

  async function send(card: CardFormValues) {
    const isSameCard = isTyped(card);
    if (hasSent.current) {
      // The backend takes a card as often as it is sent, and an earlier attempt may have lost only its answer.
      await fetchSavedPayments(dispatch);
      if (getSavedPayments(getState()).some(isSameCard)) return;
    }
    const request = await newCardRequest(card);
    hasSent.current = true;
    await addSavedPayment(dispatch, request, isSameCard);
  }

  async function save() {
    if (!(await checkForm(form))) return;
    setFailed(false);
    try {
      await send(form.values);
      finish();
    } catch {
      setFailed(true);
    }
  }

  return { form, hasFailed, save };
}
