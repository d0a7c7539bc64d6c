/*
 * Shows the form that asks for a password reset, while `useResetPassword` holds its values,
 * validation and request. The same `formError` goes to the message at the top and to the e-mail
 * field's binding. The button submits through Formik, so an address that fails validation sends no
 * request.
 */
import { StyleSheet, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { bindField } from '@/features/signIn/fields/bindField';
import { EmailField } from '@/features/signIn/fields/EmailField';
import { FormError } from '@/features/signIn/fields/FormError';
import { SignInAndCreateAccountStyles } from '@/features/signIn/SignInAndCreateAccountStyles';
import { keys, string } from '@/foundation/i18n/i18n';
import { BalancedText } from '@/platform/text/BalancedText';
import { useResetPassword } from './useResetPassword';

interface ResetPasswordEnterEmailProps {
  userEmail?: string;
  /** Called once the backend has accepted the request. */
  onNextStep: () => void;
}

/**
 * `userEmail` only seeds the field. Formik is not told to reinitialize, so a later change of the
 * prop does not overwrite what the shopper has typed.
 */
export function ResetPasswordEnterEmail({ userEmail = '', onNextStep }: ResetPasswordEnterEmailProps) {
  const { form, formError } = useResetPassword(userEmail, onNextStep);

  return (
    <View style={styles.form}>
      <FormError message={formError} />
      <BalancedText style={[SignInAndCreateAccountStyles.paragraph, styles.instruction]}>
        {string(keys.resetPasswordSection.enterYourEmail)}
      </BalancedText>
      <EmailField
        {...bindField(form, 'email', formError)}
        title={string(keys.resetPasswordSection.email)}
        returnKeyType="done"
      />
      <CTAButton text={string(keys.resetPasswordSection.submit)} handleOnPress={form.submitForm} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { padding: 20, paddingTop: 32 },
  instruction: { marginBottom: 28, paddingHorizontal: 20, textAlign: 'center' },
});
