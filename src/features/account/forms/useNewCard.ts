import { normalizeCreditCardDataToAddPayment } from '@/commerce/payments/cardRequests';
import { useCardForm } from '@/features/payment/CreditCardForm/useCardForm';
import { useSaveCard } from '@/features/payment/useSaveCard';
import { checkForm } from '@/foundation/forms/checkForm';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useUnlessClosed } from './useUnlessClosed';

/** A card form that saves to the account. The card leaves the phone encrypted. */
export function useNewCard(onSaved: () => void) {
  const form = useCardForm();
  const [hasFailed, setFailed] = useTimedFlag();
  const finish = useUnlessClosed(onSaved);
  const saveCard = useSaveCard();

  async function save() {
    if (!(await checkForm(form))) return;
    setFailed(false);
    try {
      await saveCard(form.values, await normalizeCreditCardDataToAddPayment(form.values));
      finish();
    } catch (error) {
      recordFailure(error);
      setFailed(true);
    }
  }

  return { form, hasFailed, save };
}
