/*
 * Draws the inputs for a payment card and leads the shopper through them. Values, errors and
 * touched marks live in the form that the owner passes in. Submitting a field goes to the next
 * one, and a full month or year also goes on by itself and carries surplus digits along, from
 * month to year and from year to security code. The three narrow fields show their messages
 * together under the row.
 */
import { StyleSheet, View } from 'react-native';
import { getCreditCardImageSource } from '@/commerce/payments/getCreditCardImageSource';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import { PaymentCardType } from '@/foundation/constants/PaymentCardType';
import { focusNextField } from '@/foundation/forms/focusNextField';
import { getInputRefs } from '@/foundation/forms/getInputRefs';
import { FormInputsTypes } from '@/foundation/forms/types';
import { keys, string } from '@/foundation/i18n/i18n';
import {
  type CardFormValues,
  getCardType,
  isExpiryValid,
  isExpMonthValid,
} from '@/foundation/validation/cardRules';
import type { CardForm } from './useCardForm';

export interface CreditCardFormProps {
  form: CardForm;
  /** The card as a whole was refused: the fields take the error look, without a message. */
  errorStatus?: boolean;
}

type FieldName = keyof CardFormValues;

const type = FormInputsTypes.input;
const FIELDS = {
  cardNumber: { fieldName: 'cardNumber', type },
  name: { fieldName: 'name', type },
  expMonth: { fieldName: 'expMonth', type },
  expYear: { fieldName: 'expYear', type },
  securityCode: { fieldName: 'securityCode', type },
} as const;

/** The fields that are too narrow for a message each: theirs go under their row. */
const SHORT_FIELDS = ['expMonth', 'expYear', 'securityCode'] as const;

export function CreditCardForm({ form, errorStatus }: CreditCardFormProps) {
  const inputs = getInputRefs<FieldName>(FIELDS);
  const cardType = getCardType(form.values.cardNumber);

  const field = (name: FieldName) => ({
    ...formikField(form, name),
    ref: inputs[name],
    required: true,
    errorsStatus: errorStatus,
    hideErrorsMessage: errorStatus,
  });

  // The 'submit' behavior sends the event without blurring the input, so the keyboard stays up
  // while the focus moves. The security code goes without this, being the last field.
  const goesOn = (name: FieldName) => ({
    submitBehavior: 'submit' as const,
    onSubmitEditing: () => focusNextField(inputs, name),
  });

  // These settings must follow the spread, or errorStatus would decide whether the message is
  // hidden.
  const shortField = (name: FieldName) => ({
    ...field(name),
    keyboardType: 'numeric' as const,
    hideErrorsMessage: true,
    containerStyles: styles.shortField,
  });

  const { expMonth, expYear, securityCode } = form.values;

  // A quick key still lands in the field that is full, and goes along.
  const leaveMonth = async (surplus: string) => {
    if (!isExpMonthValid(expMonth)) return;
    // Separators are dropped, and digits beyond two are not passed on to the security code.
    const year = surplus.replace(/\D/g, '').slice(0, 2);
    // The surplus grows with each key: after month 12, the text 123 gives the year 3, and 1235
    // gives 35, which starts with that 3. A year of 31 is no prefix of a surplus 0, so it is kept
    // and the focus stays.
    if (year.startsWith(expYear)) await form.setFieldValue('expYear', year);
    // Somebody types over the month.
    else if (year) return;
    // The focus goes to the field after the one named here. A month and year that are valid
    // together skip the year; otherwise the year is next.
    focusNextField(inputs, isExpiryValid(expMonth, year) ? 'expYear' : 'expMonth');
  };

  const leaveYear = async (surplus: string) => {
    // In June 2030 a card of 05/30 stops here: the focus stays, and the surplus goes nowhere.
    if (!isExpiryValid(expMonth, expYear)) return;
    // An empty code is a prefix of any surplus, and 7 is one of 73. A full code of 737 is not one
    // of 3, so it is left alone.
    if (surplus.startsWith(securityCode)) await form.setFieldValue('securityCode', surplus);
    else if (surplus) return;
    focusNextField(inputs, 'expYear');
  };

  const trimName = async () => {
    // Marks the field without validating it, as the name still has its blanks. Setting the trimmed
    // value then runs the check.
    await form.setFieldTouched('name', true, false);
    await form.setFieldValue('name', form.values.name.trim());
  };

  // The name's onBlur follows the spread and so replaces any that field gives, which is why
  // trimName sets the touched mark itself. The security code may have 4 digits for Amex and while
  // the card type is unknown, otherwise 3.
  return (
    <View>
      <FormTextInput
        {...field('cardNumber')}
        {...goesOn('cardNumber')}
        title={string(keys.inputTitles.cardNumber)}
        kind="cardNumber"
        maxLength={19}
        keyboardType="numeric"
        autoComplete="cc-number"
        iconUrl={getCreditCardImageSource(cardType)}
        iconAccessibilityLabel={cardType}
        imageStyles={styles.logo}
      />
      <FormTextInput
        {...field('name')}
        {...goesOn('name')}
        title={string(keys.inputTitles.cardName)}
        autoComplete="name"
        textContentType="name"
        autoCorrect={false}
        onBlur={() => void trimName()}
      />
      <View style={styles.row}>
        <FormTextInput
          {...shortField('expMonth')}
          {...goesOn('expMonth')}
          title={string(keys.inputTitles.expMonth)}
          kind="month"
          maxLength={2}
          autoComplete="cc-exp-month"
          onFilled={(surplus) => void leaveMonth(surplus)}
        />
        <FormTextInput
          {...shortField('expYear')}
          {...goesOn('expYear')}
          title={string(keys.inputTitles.expYear)}
          kind="year"
          maxLength={2}
          autoComplete="cc-exp-year"
          onFilled={(surplus) => void leaveYear(surplus)}
        />
        <FormTextInput
          {...shortField('securityCode')}
          title={string(keys.inputTitles.cvv)}
          kind="securityCode"
          maxLength={cardType && cardType !== PaymentCardType.amex ? 3 : 4}
          autoComplete="cc-csc"
          returnKeyType="done"
          secureTextEntry
        />
      </View>
      {SHORT_FIELDS.filter((name) => form.touched[name] && form.errors[name]).map((name) => (
        <TextInputError key={name} errorsMessage={form.errors[name]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  logo: { width: 32, height: 21 },
  row: { flexDirection: 'row', gap: 12 },
  shortField: { flex: 1, width: 'auto', marginBottom: 0 },
});
