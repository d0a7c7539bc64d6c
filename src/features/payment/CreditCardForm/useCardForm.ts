import { lazy } from 'yup';
import { useForm } from '@/foundation/forms/useForm';
import { doNothing } from '@/foundation/utils/noop';
import { type CardFormValues, isExpiryValid, isExpYearValid } from '@/foundation/validation/cardRules';
import { errorMessages } from '@/foundation/validation/errorMessages';
import { check, defineSchema, inOrder } from '@/foundation/validation/fieldRules';
import { regexSchemaPresets } from '@/foundation/validation/regexSchemaPresets';

const initialValues: Required<CardFormValues> = {
  cardNumber: '',
  name: '',
  expMonth: '',
  expYear: '',
  securityCode: '',
};

const presets = regexSchemaPresets();

function generateFormSchema({ cardNumber, expYear = '' }: Partial<CardFormValues>) {
  // A year that has passed has its own message, so only this year's past months are left to find.
  const validateExpDate = (month: string) => !isExpYearValid(expYear) || isExpiryValid(month, expYear);

  return defineSchema({
    cardNumber: presets.creditCardNumber(),
    name: presets.cardName.trim(),
    expMonth: inOrder(presets.expMonth, [check(validateExpDate, errorMessages.expMonth)], 'expiry'),
    expYear: presets.expYear,
    securityCode: presets.cvv(cardNumber),
  });
}

const validationSchema = lazy(generateFormSchema);

/** The state of a `CreditCardForm`. Its owner checks it with `checkForm` and reads its values. */
export const useCardForm = () => useForm({ initialValues, validationSchema, onSubmit: doNothing });

export type CardForm = ReturnType<typeof useCardForm>;
