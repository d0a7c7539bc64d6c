/*
 * Draws the create-account form and wires its fields to a single form state. Values and errors
 * come from useJoinForm, which also submits; the biometric switch writes to that state through the
 * enrolment hook, the subscribe box directly. The refs made from the form's keys let the keyboard
 * move the focus on from email and from password. Props that the form doesn't take for itself go
 * on to the social login section.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CTAButton } from '@/components/CTAButton/CTAButton';
import { FormTextInput } from '@/components/FormTextInput/FormTextInput';
import { formikField } from '@/components/FormTextInput/formikField';
import { TextLink } from '@/components/TextLink/TextLink';
import { AuthFormLayout } from '@/features/signIn/fields/AuthFormLayout';
import { BiometricsError, BiometricsSwitch } from '@/features/signIn/fields/BiometricsSwitch';
import { bindField } from '@/features/signIn/fields/bindField';
import { EmailField } from '@/features/signIn/fields/EmailField';
import { FormError } from '@/features/signIn/fields/FormError';
import { PasswordField } from '@/features/signIn/fields/PasswordField';
import { SignInAndCreateAccountStyles } from '@/features/signIn/SignInAndCreateAccountStyles';
import { SocialLoginSection } from '@/features/signIn/social/SocialLoginSection';
import type { SocialLoginOptions } from '@/features/signIn/social/useSocialLogin';
import type { FormLayoutProps } from '@/features/signIn/types';
import { logError } from '@/foundation/errors/logError';
import { focusNextField } from '@/foundation/forms/focusNextField';
import { getInputRefs } from '@/foundation/forms/getInputRefs';
import { keys, string } from '@/foundation/i18n/i18n';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { joinNowPasswordRules } from '@/foundation/validation/patterns';
import { env } from '@/framework/env/env';
import { inAppBrowser } from '@/platform/inAppBrowser/inAppBrowser';
import { useTextGrowth } from '@/platform/text/useTextGrowth';
import { formKeys } from './joinFormConfig';
import { PasswordAcceptance } from './PasswordAcceptance';
import { SubscribeRow } from './SubscribeRow';
import { useBiometricEnrolment } from './useBiometricEnrolment';
import { type JoinFormOptions, useJoinForm } from './useJoinForm';

const { inputTitles } = keys.joinNowForm;

/** The password's field and its rules. */
const PASSWORD_HEIGHT = 190;

// Over the form. Android would hand the shop's address back to the app, which would leave the form for it.
const openPrivacyNotice = () => inAppBrowser.open(env.app.privacyNoticeUrl).catch(logError);

/**
 * A host gives one pageLocation, and the form passes it to the social logins as the join location.
 * That is why their two tracking props are left out here.
 */
export interface JoinNowFormProps
  extends JoinFormOptions,
    FormLayoutProps,
    Omit<SocialLoginOptions, 'trackJoinPageLocation' | 'trackSignInPageLocation'> {
  submitButtonTitle?: string;
  /**
   * Hides the biometric switch even where a sensor was found. Nothing else turns useBiometrics on,
   * so it then keeps its initial false.
   */
  hideFaceCheck?: boolean;
  /** Called whenever a text field changes. */
  onClearError?: () => void;
  pageLocation?: PageLocationType;
}

export function JoinNowForm({
  createAccount,
  handleCreateAccountError,
  submitButtonTitle = string(keys.joinNowForm.createAccount),
  hideFaceCheck,
  onClearError,
  pageLocation,
  useModalLayout,
  mainContentProps,
  formStyles,
  ...socialLogin
}: JoinNowFormProps) {
  const { form, formError, clearFormError } = useJoinForm({
    createAccount,
    handleCreateAccountError,
  });
  // The hook gets a setter and not the value, so the form state stays the one source of the
  // switch's position.
  const { biometryType, ...enrolment } = useBiometricEnrolment((isOn) =>
    form.setFieldValue('useBiometrics', isOn),
  );
  // Built from formKeys, so a field has a ref here only if it is listed there. The order of that
  // list decides where the next key goes.
  const inputs = getInputRefs(formKeys);
  // Kept beside the value so that the checklist can appear before the first character. Focusing
  // the empty field shows it; leaving with "Ab1" typed keeps it; leaving the field empty hides it
  // again.
  const [isPasswordFocused, setIsPasswordFocused] = useState(false);
  const { values, touched, errors } = form;

  // biometryType is undefined until the query answers and null when no sensor was reported, and
  // both leave the switch out. The error below the row does not depend on the switch being shown.
  const footer = (
    <>
      <View style={SignInAndCreateAccountStyles.footerRow}>
        <TextLink text={string(keys.joinNowForm.privacyPolicy)} onPress={openPrivacyNotice} />
        {biometryType && !hideFaceCheck ? (
          <BiometricsSwitch
            type={biometryType}
            value={values.useBiometrics}
            onValueChange={(turnOn) => enrolment.toggle(biometryType, turnOn)}
          />
        ) : null}
      </View>
      {enrolment.hasError ? <BiometricsError /> : null}
      <CTAButton text={submitButtonTitle} enableLoading handleOnPress={form.submitForm} />
    </>
  );

  // The least room is 190 plus what useTextGrowth returns for that height. It is a hook called
  // inside the JSX, so this return must not come after an early one. The form error goes to the
  // email field as well as to FormError, and focusing that field clears it.
  return (
    <AuthFormLayout
      title={string(keys.account.createAccount)}
      footer={footer}
      leastRoom={PASSWORD_HEIGHT + useTextGrowth(PASSWORD_HEIGHT)}
      useModalLayout={useModalLayout}
      mainContentProps={mainContentProps}
      formStyles={formStyles}
    >
      <SocialLoginSection
        {...socialLogin}
        trackJoinPageLocation={pageLocation}
        useModalLayout={useModalLayout}
      />
      <FormError message={formError} />
      <EmailField
        {...bindField(form, 'email', formError)}
        ref={inputs.email}
        title={string(inputTitles.email)}
        isClearable
        onFocus={clearFormError}
        clearErrorMessage={onClearError}
        submitBehavior="submit"
        onSubmitEditing={() => focusNextField(inputs, 'email')}
      />
      <PasswordField
        {...formikField(form, 'password')}
        ref={inputs.password}
        title={string(inputTitles.password)}
        autoComplete="new-password"
        passwordRules={joinNowPasswordRules}
        onFocus={() => setIsPasswordFocused(true)}
        onBlur={() => {
          setIsPasswordFocused(false);
          // This onBlur stands after the spread and so wins over one that formikField may return;
          // the password has to be marked as touched by hand. The checklist shows unmet rules as
          // errors only when that mark and an error are both there.
          void form.setFieldTouched('password');
        }}
        clearErrorMessage={onClearError}
        submitBehavior="submit"
        onSubmitEditing={() => focusNextField(inputs, 'password')}
      />
      {values.password || isPasswordFocused ? (
        <PasswordAcceptance
          password={values.password}
          showError={Boolean(touched.password && errors.password)}
          containerStyles={styles.checklist}
        />
      ) : null}
      <FormTextInput
        {...formikField(form, 'firstName')}
        ref={inputs.firstName}
        title={string(inputTitles.firstName)}
        trimValueOnEventChangText
        textContentType="givenName"
        autoComplete="name"
        clearErrorMessage={onClearError}
      />
      <SubscribeRow
        checked={values.subscribe}
        onChange={(checked) => form.setFieldValue('subscribe', checked)}
      />
    </AuthFormLayout>
  );
}

/**
 * The negative margin pulls the checklist up towards the password field it belongs to.
 */
const styles = StyleSheet.create({
  checklist: { marginTop: -8, marginBottom: 18 },
});
