/*
 * Puts the sign-in form into the modal frame and opens the password reset and the employee sign-in
 * as further modals. The form's own success and that of the employee modal meet in one handler,
 * which comes before the modal resolves. Closing rejects instead.
 */
import { SignInContainer } from '@/features/signIn/password/SignInContainer';
import type { AuthModalOptions, AuthModalResult } from '@/features/signIn/types';
import type { EmployeeSignInRouteData } from '@/foundation/destinations/signIn';
import { keys, string } from '@/foundation/i18n/i18n';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { useModals } from '@/framework/modals/useModals';
import { AuthModalFrame } from './AuthModalFrame';
import { EmployeeSignInModal } from './EmployeeSignInModal';
import { ResetPasswordModal } from './ResetPasswordModal';
import { useAuthModalSuccess } from './useAuthModalSuccess';

const title = string(keys.account.signIn);

function SignInModalContent({ resolve, reject, ...options }: AuthModalOptions & ModalProps<AuthModalResult>) {
  const { showModal } = useModals();
  // The callback runs when useAuthModalSuccess decides, not directly on the sign-in, and
  // quizDrawer covers the form when there is one.
  const { handleSuccess: handleLoginSuccess, quizDrawer } = useAuthModalSuccess(options, () =>
    resolve({ successSignIn: true }),
  );

  // The reset hands nothing back to this modal, which stays unsettled.
  const openResetPasswordModal = () => showModal(ResetPasswordModal);
  // The handler stands after the spread, so the data can't replace it. It is called a second after
  // the employee modal has closed, so this modal must not be settled before then.
  const openEmployeeSignInModal = (data: EmployeeSignInRouteData) =>
    showModal(EmployeeSignInModal, { ...data, handleEmployeeLoginSuccess: handleLoginSuccess });

  return (
    <AuthModalFrame title={title} options={options} cover={quizDrawer} onClose={() => reject()}>
      {(layout) => (
        <SignInContainer
          {...layout}
          disableOpeningStyleQuizModal
          fromCheckout={options.fromCheckout}
          fromFilterModal={options.fromFilterModal}
          pageLocation={options.pageLocation}
          overrideForgotPassword={openResetPasswordModal}
          overrideEmployeeLogin={openEmployeeSignInModal}
          overrideLoginSuccess={handleLoginSuccess}
        />
      )}
    </AuthModalFrame>
  );
}

/**
 * Differs from the page sheet in presentation alone; a change to the content reaches both.
 */
export const SignInFullScreenModal = makeModal<AuthModalResult, AuthModalOptions>(SignInModalContent, {
  presentationStyle: 'fullScreen',
  accessibilityLabel: title,
});

export const SignInPageSheetModal = makeModal<AuthModalResult, AuthModalOptions>(SignInModalContent, {
  presentationStyle: 'pageSheet',
  accessibilityLabel: title,
});
