/*
 * Asks for one e-mail address, checks it and hands it to the caller. The field starts with the
 * account's address or, failing that, the one last kept for a guest in storage. The caller does
 * the sending, and gives any failure text back as a prop that is shown under the button.
 */
import { useQuery } from '@tanstack/react-query';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { string as text } from 'yup';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import { useRecordForm } from '@/features/address/useRecordForm';
import { keys, string } from '@/foundation/i18n/i18n';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue } from '@/foundation/storage/storageValues';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { useAppSelector } from '@/state/hooks';
import { getEmail } from '@/state/selectors/account';

/**
 * An empty field breaks just the `required` rule, as yup's e-mail check lets an empty string pass.
 * Its message is put together from two texts, such as "Email Address" and "This field is
 * required".
 */
const validationSchema = defineSchema({
  email: text()
    .email(string(keys.errors.email))
    .required(`${string(keys.joinNowForm.inputTitles.email)} ${string(keys.errors.required)}`),
});

interface Props {
  /**
   * The form catches nothing from this promise itself; a failure is shown by setting
   * `errorSubmitting`.
   */
  onSubmit: (email: string) => Promise<void>;
  errorSubmitting?: string;
  textInputContainerStyles?: StyleProp<ViewStyle>;
}

export function NotifyForm({ onSubmit, errorSubmitting, textInputContainerStyles }: Props) {
  const accountEmail = useAppSelector(getEmail);
  // Until storage has answered, the address counts as empty.
  const { data: lastEmail = '' } = useQuery({
    queryKey: ['notifyGuestEmail'],
    // The fallback to an empty string is needed because a query function may not resolve to
    // undefined.
    queryFn: async () => (await getStorageValue(AsyncStorageKeys.NotifyGuestEmail)) ?? '',
    // It may have been left on the page before, which has asked for it as well.
    staleTime: 0,
  });
  // With `||`, an empty account address also gives way to the guest's. The starting value can
  // change after the first render, when storage answers or the account changes.
  const form = useRecordForm({ email: accountEmail || lastEmail }, validationSchema, (_typed, { email }) =>
    onSubmit(email),
  );

  return (
    <View>
      <FormTextInput
        {...formikField(form, 'email')}
        title={string(keys.inputTitles.emailAddress)}
        required
        kind="email"
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        textContentType="emailAddress"
        returnKeyType="done"
        textInputContainerStyles={textInputContainerStyles}
      />
      <CTAButton text={string(keys.pdp.notifyButton)} enableLoading handleOnPress={form.submitForm} />
      {errorSubmitting && (
        <TextInputError errorsMessage={errorSubmitting} errorContainerStyle={styles.error} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  error: { justifyContent: 'center', marginTop: 12 },
});
