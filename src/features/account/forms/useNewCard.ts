import { newCardRequest } from '@/commerce/payments/cardRequests';
import { useCardForm } from '@/features/payment/CreditCardForm/useCardForm';
import { checkForm } from '@/foundation/forms/checkForm';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { doNothing } from '@/foundation/utils/noop';
import { addSavedPayment, fetchSavedPayments } from '@/state/account/savedPayments';
import { useAppDispatch } from '@/state/hooks';
import { useUnlessClosed } from './useUnlessClosed';

/** A card form that saves to the account. The card leaves the phone encrypted. */
export function useNewCard(onSaved: () => void) {
  const dispatch = useAppDispatch();
  const form = useCardForm();
  const [hasFailed, setFailed] = useTimedFlag();
  const finish = useUnlessClosed(onSaved);

  async function save() {
    if (!(await checkForm(form))) return;
    setFailed(false);
    try {
      await addSavedPayment(dispatch, await newCardRequest(form.values));
      finish();
    } catch {
      setFailed(true);
      // Only the answer may have been lost, and then the list behind the form should show the card.
      fetchSavedPayments(dispatch).catch(doNothing);
    }
  }

  return { form, hasFailed, save };
}
