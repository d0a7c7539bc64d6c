import { string as text } from 'yup';
import { isRefusal } from '@/commerce/client/errors';
import { logError } from '@/foundation/errors/logError';
import { useForm } from '@/foundation/forms/useForm';
import { useFormError } from '@/foundation/forms/useFormError';
import { keys, string } from '@/foundation/i18n/i18n';
import { defineSchema } from '@/foundation/validation/fieldRules';
import type { GiftCards } from './useGiftCards';

const initialValues = { giftCardNumber: '', pin: '' };

const validationSchema = defineSchema({
  giftCardNumber: text().required(string(keys.giftCardCheckout.giftCardNumberError)),
  pin: text().required(string(keys.giftCardCheckout.giftCardPinError)),
});

/** The form whose submit puts a gift card towards the order, for as much as it holds and is still due. */
export function useGiftCardFormController(
  runAlone: (apply: () => Promise<void>) => Promise<void>,
  enter: GiftCards['enter'],
) {
  const form = useForm({
    initialValues,
    validationSchema,
    onSubmit: (values, { resetForm }) =>
      runAlone(async () => {
        setError('', values);
        try {
          const { giftCardNumber: number, pin } = values;
          if (await enter({ number, pin })) resetForm();
          else setError(string(keys.errors.giftCardBalanceIncorrect), values);
        } catch (failure) {
          logError(failure);
          // An outage says nothing about the card, which may well be good.
          setError(
            string(isRefusal(failure) ? keys.errors.giftCardBalanceIncorrect : keys.errors.common),
            values,
          );
        }
      }),
  });

  const [error, setError] = useFormError(form.values);

  return { form, error };
}
