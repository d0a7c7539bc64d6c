import Decimal from 'decimal.js';
import { useFormik } from 'formik';
import { string as text } from 'yup';
import { isRefusal } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import { PaymentInstruments } from '@/commerce/records/payment';
import { logError } from '@/foundation/errors/logError';
import { useFormError } from '@/foundation/forms/useFormError';
import { keys, string } from '@/foundation/i18n/i18n';
import type { Currency } from '@/foundation/money/types';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { changeBasket } from '@/state/cart/changeBasket';
import { payBesideGiftCards } from '@/state/cart/prepareOrder';
import { useAppDispatch } from '@/state/hooks';

const initialValues = { giftCardNumber: '', pin: '' };

const validationSchema = defineSchema({
  giftCardNumber: text().required(string(keys.giftCardCheckout.giftCardNumberError)),
  pin: text().required(string(keys.giftCardCheckout.giftCardPinError)),
});

/** The form whose submit puts a gift card towards the order, for as much as it holds and is still due. */
export function useGiftCardFormController(runAlone: (apply: () => Promise<void>) => Promise<void>) {
  const dispatch = useAppDispatch();

  /** Tells whether the card has any money. */
  async function applyGiftCard({ giftCardNumber, pin }: typeof initialValues): Promise<boolean> {
    const { Status, Balance } = await commerceDataSource.checkGiftCardBalance(giftCardNumber, pin);
    const balance = Number(Balance);
    if (Status === 'error' || !(balance > 0)) return false;

    // Alone beside other gift cards: else those that cover the total would not count as paying alone.
    const pay = (due: Currency) => ({
      paymentMethodId: PaymentInstruments.GIFT_CERTIFICATE,
      amount: { ...due, value: Decimal.min(balance, due.value) },
      paymentCard: {},
      giftCertificateCode: giftCardNumber,
      giftCertificatePin: pin,
    });
    await changeBasket(dispatch, (basket) => payBesideGiftCards(basket, { pay }));
    return true;
  }

  const form = useFormik({
    initialValues,
    validationSchema,
    onSubmit: (values, { resetForm }) =>
      runAlone(async () => {
        setError('', values);
        try {
          if (await applyGiftCard(values)) resetForm();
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
