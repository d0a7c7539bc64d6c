/*
 * Renders the form for changing a password, with the current one, the new one and its
 * confirmation. Values, errors and submission come from useManagePassword, which also gets
 * `onSaved`; this component only binds them to inputs. A failure from the hook shows as a banner
 * above the form, and the first input is given the function that clears it.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import type { FormTextInputProps } from '@/components/FormTextInput/types';
import { Banner } from '@/features/account/forms/Banner';
import { FormBody } from '@/features/account/forms/FormBody';
import { PasswordAcceptance } from '@/features/signIn/join/PasswordAcceptance';
import { isPasswordAccepted } from '@/features/signIn/join/passwordRules';
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { useReturnKeys } from '@/foundation/forms/useReturnKeys';
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { useManagePassword } from './useManagePassword';

const texts = keys.managePassword;

export function ManagePasswordComponent({ onSaved }: { onSaved: () => void }) {
  const { form, failure, clearFailure } = useManagePassword(onSaved);
  // The names stand in the order of the inputs below; keep both in step when a field is added or
  // moved.
  const returnKeyOf = useReturnKeys(['currentPassword', 'newPassword', 'confirmation']);
  const { newPassword } = form.values;

  // Gives the props that the three inputs share, with autofill set for a new password. Props
  // written after the spread win, which is how the current password asks for the stored one
  // instead.
  const field = (name: keyof typeof form.values, label: TranslationKey): FormTextInputProps => ({
    ...formikField(form, name),
    ...returnKeyOf(name),
    title: string(label).toUpperCase(),
    required: true,
    secureTextEntry: true,
    autoCapitalize: 'none',
    autoCorrect: false,
    autoComplete: 'new-password',
    textContentType: 'newPassword',
  });

  // While the banner shows, the current password hides its own error message. The rules turn to
  // their error state only once the new password was touched and is invalid. The button depends on
  // those rules alone, so a differing confirmation doesn't disable it.
  return (
    <>
      {!!failure && <Banner message={failure} />}
      <FormBody>
        <FormTextInput
          {...field('currentPassword', texts.currentPassword)}
          autoComplete="current-password"
          textContentType="password"
          hideErrorsMessage={!!failure}
          clearErrorMessage={clearFailure}
        />
        <FormTextInput {...field('newPassword', texts.newPassword)} />
        <PasswordAcceptance
          password={newPassword}
          showError={form.touched.newPassword && !!form.errors.newPassword}
          containerStyles={styles.rules}
        />
        <FormTextInput {...field('confirmation', texts.confirmNewPassword)} />
        <View style={styles.button}>
          <CTAButton
            text={string(texts.updatePassword)}
            disabled={!isPasswordAccepted(newPassword)}
            activeDisabledStyles
            enableLoading
            handleOnPress={form.submitForm}
          />
        </View>
      </FormBody>
    </>
  );
}

/**
 * For tamsel the automatic top margin takes up the free height and pushes the button to the bottom
 * of its column; the other brand leaves it right after the inputs.
 */
const styles = StyleSheet.create({
  rules: { marginBottom: 24 },
  button: getBrandObject<ViewStyle>({ vevozadurodu: {}, tamsel: { marginTop: 'auto', marginBottom: 5 } }),
});
