import { useFormik } from 'formik';
import { useState } from 'react';
import { string as text } from 'yup';
import { PaymentCardType } from '@/foundation/constants/PaymentCardType';
import { doNothing } from '@/foundation/utils/noop';
import { errorMessages } from '@/foundation/validation/errorMessages';
import { atLeast, atMost, defineSchema, inOrder } from '@/foundation/validation/fieldRules';
import { useAppSelector } from '@/state/hooks';
import { getDefaultPaymentInstrument } from '@/state/selectors/account';

export const MAX_CVV_LENGTH = 4;

const cvvSchema = (cardType?: string) =>
  defineSchema({
    cvv: inOrder(text().required(errorMessages.cvvRequired), [
      cardType === PaymentCardType.amex
        ? atLeast(4, errorMessages.cvvMinLengthAmex)
        : atLeast(3, errorMessages.cvvMinLength),
      atMost(MAX_CVV_LENGTH, errorMessages.cvvMaxLength),
    ]),
  });

/**
 * The saved card chosen for this order, with its security code: at first, and whenever another becomes so, the
 * account's default.
 */
export function useSavedCard(isPaying: boolean) {
  const defaultCard = useAppSelector(getDefaultPaymentInstrument);
  const [choice, setChoice] = useState({ defaultId: defaultCard?.id, payment: defaultCard });

  // Saving a new card reloads the list, which must not swap the card that is being charged.
  if (defaultCard && defaultCard.id !== choice.defaultId && !isPaying) {
    setChoice({ defaultId: defaultCard.id, payment: defaultCard });
  }

  const { payment } = choice;
  const code = useFormik({
    // Another card has another code.
    initialValues: { cvv: '', cardId: payment?.id },
    enableReinitialize: true,
    validationSchema: () => cvvSchema(payment?.paymentCard?.cardType),
    onSubmit: doNothing,
  });

  return {
    savedPayment: payment,
    setSavedPayment: (chosen?: typeof payment) => setChoice((current) => ({ ...current, payment: chosen })),
    code,
  };
}
