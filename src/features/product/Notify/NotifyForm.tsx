import { useFormik } from 'formik';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { string as text } from 'yup';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { TextInputError } from '@/components/FormTextInput/TextInputError';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue } from '@/foundation/storage/storageValues';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { useAppSelector } from '@/state/hooks';
import { getEmail } from '@/state/selectors/account';

const validationSchema = defineSchema({
  email: text()
    .email(string(keys.errors.email))
    .required(`${string(keys.joinNowForm.inputTitles.email)} ${string(keys.errors.required)}`),
});

interface Props {
  onSubmit: (email: string) => Promise<void>;
  errorSubmitting?: string;
  textInputContainerStyles?: StyleProp<ViewStyle>;
}

export function NotifyForm({ onSubmit, errorSubmitting, textInputContainerStyles }: Props) {
  const accountEmail = useAppSelector(getEmail);
  const form = useFormik({
    initialValues: { email: accountEmail },
    validationSchema,
    onSubmit: ({ email }) => onSubmit(email),
  });
  const { setValues } = form;

  useEffect(() => {
    // What the shopper has typed in the meantime stays.
    const offer = (known: string) => void setValues(({ email }) => ({ email: email || known }));
    if (accountEmail) offer(accountEmail);
    else
      getStorageValue(AsyncStorageKeys.NotifyGuestEmail).then((stored) => stored && offer(stored), logError);
  }, [accountEmail, setValues]);

  return (
    <View>
      <FormTextInput
        {...formikField(form, 'email')}
        title={string(keys.inputTitles.emailAddress)}
        required
        trimValueOnEventChangText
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
