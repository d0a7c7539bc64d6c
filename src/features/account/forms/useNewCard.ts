/*
 * Connects the card form to the account's saved payments. `save` checks the form, turns its values
 * into a request, adds the card and then closes the screen, while a rejection on the way is
 * recorded and shown through the flag.
 */
import { normalizeCreditCardDataToAddPayment } from '@/commerce/payments/cardRequests';
import { useCardForm } from '@/features/payment/CreditCardForm/useCardForm';
import { checkForm } from '@/foundation/forms/checkForm';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { addSavedPayment } from '@/state/account/savedPayments';
import { useAppDispatch } from '@/state/hooks';

/** A card form that saves to the account, and closes its screen. The card leaves the phone encrypted. */
export function useNewCard() {
  const form = useCardForm();
  const [hasFailed, setFailed] = useTimedFlag();
  const closeScreen = useCloseScreen();
  const dispatch = useAppDispatch();

  async function save() {
    // An invalid form stops here, before an earlier failure message is cleared.
    if (!(await checkForm(form))) return;
    setFailed(false);
    try {
      // The request is built before `addSavedPayment` is called, so if building it fails, nothing
      // is added.
      await addSavedPayment(dispatch, form.values, await normalizeCreditCardDataToAddPayment(form.values));
      await closeScreen();
    } catch (error) {
      recordFailure(error);
      setFailed(true);
    }
  }

  return { form, hasFailed, save };
}
