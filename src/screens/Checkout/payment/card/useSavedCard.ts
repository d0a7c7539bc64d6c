import { useFormik } from 'formik';
import { useState } from 'react';
import { string as text } from 'yup';
import { PaymentCardType } from '@/foundation/constants/PaymentCardType';
import { doNothing } from '@/foundation/utils/noop';
import { errorMessages } from '@/foundation/validation/errorMessages';
import { atLeast, atMost, defineSchema, inOrder } from '@/foundation/validation/fieldRules';
import { useAppSelector } from '@/state/hooks';
import { getDefaultPaymentInstrument, getSavedPayments } from '@/state/selectors/account';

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
 * The saved card that pays, with its security code: the account's default one, until the shopper has chosen otherwise or
 * typed a new card.
 */
export function useSavedCard(isNewCardTyped: boolean) {
  const savedPayments = useAppSelector(getSavedPayments);
  const defaultCard = useAppSelector(getDefaultPaymentInstrument);
  /** The id of a saved card, or null for a new one. */
  const [chosenId, setChosenId] = useState<string | null>();

  const chosen = chosenId ? savedPayments.find(({ id }) => id === chosenId) : undefined;
  const payment = chosenId === undefined && !isNewCardTyped ? defaultCard : chosen;
  const code = useFormik({
    // Another card has another code.
    initialValues: { cvv: '', cardId: payment?.id },
    enableReinitialize: true,
    validationSchema: () => cvvSchema(payment?.paymentCard?.cardType),
    onSubmit: doNothing,
  });

  return {
    savedPayment: payment,
    setSavedPayment: (chosen?: typeof payment) => setChosenId(chosen?.id ?? null),
    /** The chosen card has been deleted from the account. */
    hasCardGone: Boolean(chosenId) && !chosen && !isNewCardTyped,
    code,
  };
}
