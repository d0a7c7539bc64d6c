/*
 * Renders the password sign-in form and holds its values, its error and the sign-in remembered on
 * the device. A submit and the biometric switch both go through signIn, which calls the host's
 * login and shows the words it resolves to. On mount the remembered sign-in is read, which decides
 * whether the switch appears and what the e-mail field starts with.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import type { TextInput } from 'react-native';
import type { Credentials } from '@/commerce/tokens/types';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { TextLink } from '@/components/TextLink/TextLink';
import { AuthFormLayout } from '@/features/signIn/fields/AuthFormLayout';
import { BiometricsError, BiometricsSwitch } from '@/features/signIn/fields/BiometricsSwitch';
import { bindField } from '@/features/signIn/fields/bindField';
import { EmailField } from '@/features/signIn/fields/EmailField';
import { FormError } from '@/features/signIn/fields/FormError';
import { PasswordField } from '@/features/signIn/fields/PasswordField';
import { SignInAndCreateAccountStyles as styles } from '@/features/signIn/SignInAndCreateAccountStyles';
import type { FormLayoutProps } from '@/features/signIn/types';
import { logError } from '@/foundation/errors/logError';
import { useForm } from '@/foundation/forms/useForm';
import { useFormError } from '@/foundation/forms/useFormError';
import { keys, string } from '@/foundation/i18n/i18n';
import { defineSchema } from '@/foundation/validation/fieldRules';
import { regexSchemaPresets } from '@/foundation/validation/regexSchemaPresets';
import { keyboard } from '@/platform/keyboard/keyboard';
import { checkBiometricsAvailable, type RememberedSignIn } from './checkBiometricsAvailable';
import { useBiometricSignIn } from './useBiometricSignIn';
import type { LoginAttempt } from './useLogin';

const { email, signInPassword } = regexSchemaPresets();
const validationSchema = defineSchema({ email, password: signInPassword });

interface SignInComponentProps extends FormLayoutProps {
  /** Gives the words for a sign-in that failed. */
  login: (attempt: LoginAttempt) => Promise<string>;
  loading: boolean;
  onForgotPassword: () => void;
  socialLogin: ReactNode;
}

export function SignInComponent({
  login,
  loading,
  onForgotPassword,
  socialLogin,
  ...layout
}: SignInComponentProps) {
  const passwordInput = useRef<TextInput>(null);
  // Starts empty, so the switch stays hidden until the check settles, and remains hidden if the
  // check fails.
  const [{ biometryType, biometricEmail }, setRemembered] = useState<RememberedSignIn>({});

  // handleLoginSubmit is a function declaration, so it can be named before it appears. It reads
  // biometricSwitch only on a submit, when that constant has been set.
  const form = useForm<Credentials>({
    initialValues: { email: '', password: '' },
    validationSchema,
    onSubmit: handleLoginSubmit,
  });
  const [formError, setFormError] = useFormError(form.values);
  // Gets the typed values along with the remembered address, since turning the switch on signs in
  // only while the form still stands for the remembered account; otherwise it just enrols.
  const biometricSwitch = useBiometricSignIn({ biometricEmail, typed: form.values, login: signIn });

  // The values are passed in and not read from the form after the wait, because the shopper can go
  // on typing. If "Wrong#1234" is refused after the field has changed, the error is filed under
  // "Wrong#1234" and is not shown against the new text. The first call takes down the previous
  // error while login runs.
  async function signIn(attempt: LoginAttempt, typed: Credentials): Promise<void> {
    setFormError('', typed);
    setFormError(await login(attempt), typed);
  }

  function handleLoginSubmit(credentials: Credentials): Promise<void> {
    keyboard.dismiss();
    return signIn({ credentials, useBiometrics: biometricSwitch.isOn }, credentials);
  }

  // Taken out of form so that the effect depends on this function alone; depending on the whole
  // form could repeat the device check as the shopper types.
  const { setFormikState } = form;
  useEffect(() => {
    checkBiometricsAvailable().then((remembered) => {
      // The form is then changed through an updater, which sees the values at the moment the check
      // settles and not those of the first render. When an address is filled in, a password
      // already typed is kept.
      setRemembered(remembered);
      // What the shopper has typed in the meantime stays.
      setFormikState((state) =>
        state.values.email || !remembered.email
          ? state
          : { ...state, values: { ...state.values, email: remembered.email } },
      );
    }, logError);
  }, [setFormikState]);

  // The switch needs only a sensor, not a remembered account, so a shopper can enrol from here.
  // The form error goes to both fields as well as to its own message.
  return (
    <AuthFormLayout
      {...layout}
      title={string(keys.account.signIn)}
      footer={
        <>
          {biometryType ? (
            <BiometricsSwitch
              type={biometryType}
              value={biometricSwitch.isOn}
              onValueChange={(value) => biometricSwitch.onUseBiometrics(biometryType, value)}
            />
          ) : null}
          {biometricSwitch.hasError ? <BiometricsError /> : null}
          <CTAButton
            text={string(keys.signInSection.submit)}
            loading={loading}
            handleOnPress={form.submitForm}
          />
        </>
      }
    >
      {socialLogin}
      <FormError message={formError} />
      <EmailField
        {...bindField(form, 'email', formError)}
        title={string(keys.signInSection.emailAddress)}
        submitBehavior="submit"
        onSubmitEditing={() => passwordInput.current?.focus()}
      />
      <PasswordField
        {...bindField(form, 'password', formError)}
        ref={passwordInput}
        title={string(keys.signInSection.password)}
      />
      <TextLink
        text={string(keys.signInSection.forgotPassword)}
        onPress={onForgotPassword}
        style={styles.forgotPasswordRow}
      />
    </AuthFormLayout>
  );
}
