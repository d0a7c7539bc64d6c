/*
 * Takes a gift card number and a PIN, validates them, submits them through `onSubmit` and shows
 * the balance or the error that comes back. The parent holds the verdict; the form shows it only
 * while its values equal the ones that were checked, so an edit hides it without any reset.
 */
import { StyleSheet, View } from 'react-native';
import { string as text } from 'yup';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import { useForm } from '@/foundation/forms/useForm';
import { keys, string } from '@/foundation/i18n/i18n';
import { getStringPrice } from '@/foundation/money/getStringPrice';
import type { Currency } from '@/foundation/money/types';
import { AlertText } from '@/foundation/theme/AlertText';
import { fontFamilyDisplay } from '@/foundation/theme/fonts';
import { palette } from '@/foundation/theme/palette';
import { textSize } from '@/foundation/theme/textSize';
import { isEqual } from '@/foundation/utils/isEqual';
import { atLeast, defineSchema, inOrder, matches } from '@/foundation/validation/fieldRules';

const CARD_NUMBER_LENGTH = 16;
/**
 * Both the least length in the schema and the `maxLength` of the input, so a PIN has to be exactly
 * this long.
 */
const PIN_LENGTH = 4;
const SHORT_NUMBER = 'Card number must be at least 16 digits';
const SHORT_PIN = 'Card Pin must be at least 4 digits';

/**
 * An empty value and a short one give the same message. The PIN's length is judged before its
 * characters: '1a' is called too short, '110a' is told to hold only numbers.
 */
const validationSchema = defineSchema({
  cardNumber: inOrder(text().required(SHORT_NUMBER), [atLeast(CARD_NUMBER_LENGTH, SHORT_NUMBER)]),
  cardPin: inOrder(text().required(SHORT_PIN), [
    atLeast(PIN_LENGTH, SHORT_PIN),
    matches(/^\d+$/, 'Must contain only numbers'),
  ]),
});

export interface GiftBalanceFormValues {
  cardNumber: string;
  cardPin: string;
}

/**
 * Both are absent until a card has been checked; after that `checkBalance` fills in one of them.
 */
export interface Verdict {
  error?: string;
  giftBalance?: Currency;
}

interface Props {
  loading: boolean;
  /** The card that the verdict is about. */
  checked?: GiftBalanceFormValues;
  verdict?: Verdict;
  onSubmit: (values: GiftBalanceFormValues) => Promise<unknown>;
}

export function GiftBalanceForm({ loading, checked, verdict = {}, onSubmit }: Props) {
  const form = useForm({ initialValues: { cardNumber: '', cardPin: '' }, validationSchema, onSubmit });
  // Compares by content, since the checked values and the form's are separate objects. Typing the
  // checked card in again brings its verdict back.
  const { error, giftBalance } = isEqual(checked, form.values) ? verdict : {};

  // The card number gets no `maxLength`, because a number pasted in groups is longer than its 16
  // digits and would be cut. An error in the verdict marks both fields but hides their own
  // messages, as it is shown once below them.
  const field = (name: keyof GiftBalanceFormValues, maxLength?: number) => ({
    ...formikField(form, name),
    kind: 'giftCard' as const,
    maxLength,
    required: true,
    keyboardType: 'numeric' as const,
    errorsStatus: !!error,
    hideErrorsMessage: !!error,
  });

  return (
    <View style={styles.form}>
      <FormTextInput {...field('cardNumber')} title={string(keys.giftCardBalance.number)} />
      <FormTextInput {...field('cardPin', PIN_LENGTH)} title={string(keys.giftCardBalance.pin)} />
      {giftBalance && (
        <AlertText style={styles.balance}>
          {string(keys.giftCardBalance.balance, { value: getStringPrice(giftBalance) })}
        </AlertText>
      )}
      {!!error && <TextInputError errorsMessage={error} errorContainerStyle={styles.error} />}
      <CTAButton
        text={string(keys.giftCardBalance.seeBalance)}
        loading={loading}
        handleOnPress={form.submitForm}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { paddingHorizontal: 20, paddingVertical: 30 },
  balance: {
    marginBottom: 20,
    fontFamily: fontFamilyDisplay,
    fontSize: textSize.heading,
    lineHeight: 28,
    textAlign: 'center',
    color: palette.textPrimary,
  },
  error: { justifyContent: 'center', marginTop: 0, marginBottom: 20 },
});
