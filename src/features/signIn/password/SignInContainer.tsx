/*
 * Connects the sign-in form to the login flow, the password reset and the social logins. Layout
 * props go to the form, while the remaining options go whole to useLogin and to the reset
 * destination. The social section shares the same success override, so a host that replaces the
 * ending does so for both ways of signing in.
 */
import { forgotPasswordAnalyticsEvent } from '@/analytics/events/signIn';
import { SocialLoginSection } from '@/features/signIn/social/SocialLoginSection';
import type { FormLayoutProps } from '@/features/signIn/types';
import { toResetPassword } from '@/foundation/destinations/signIn';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { SignInComponent } from './SignInComponent';
import { type LoginOptions, useLogin } from './useLogin';

interface SignInContainerProps extends LoginOptions, FormLayoutProps {
  /**
   * Replaces only the navigation to the reset screen; the analytics event is sent either way.
   */
  overrideForgotPassword?: () => void;
}

/** The sign-in form with its flows. It navigates by itself wherever its host gives no override. */
export function SignInContainer({
  overrideForgotPassword,
  useModalLayout,
  mainContentProps,
  formStyles,
  ...options
}: SignInContainerProps) {
  const navigator = useNavigator();
  // These three are taken out so that they don't reach the social section through the spread. Two
  // of them are handed to it under other prop names, and overrideEmployeeLogin is not handed on.
  const { pageLocation, overrideEmployeeLogin, overrideLoginSuccess, ...origin } = options;
  const { login, loading } = useLogin(options);

  function onForgotPassword() {
    if (overrideForgotPassword) overrideForgotPassword();
    else void navigator.open(...toResetPassword(options));
    forgotPasswordAnalyticsEvent();
  }

  return (
    <SignInComponent
      login={login}
      loading={loading}
      onForgotPassword={onForgotPassword}
      useModalLayout={useModalLayout}
      mainContentProps={mainContentProps}
      formStyles={formStyles}
      socialLogin={
        <SocialLoginSection
          {...origin}
          trackSignInPageLocation={pageLocation}
          overrideSocialLoginSuccess={overrideLoginSuccess}
          useModalLayout={useModalLayout}
        />
      }
    />
  );
}
