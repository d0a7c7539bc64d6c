/*
 * Puts the create-account form into the modal frame and turns its outcome into the modal's result.
 * The form's success goes through useAuthModalSuccess before the modal resolves, and the same hook
 * supplies what covers the form. One content serves both presentations.
 */
import { JoinNowContainer } from '@/features/signIn/join/JoinNowContainer';
import type { AuthModalOptions, AuthModalResult } from '@/features/signIn/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { AuthModalFrame } from './AuthModalFrame';
import { useAuthModalSuccess } from './useAuthModalSuccess';

const title = string(keys.account.createAccount);

function JoinNowModalContent({
  resolve,
  reject,
  ...options
}: AuthModalOptions & ModalProps<AuthModalResult>) {
  const { handleSuccess, quizDrawer } = useAuthModalSuccess(options, () =>
    resolve({ successCreateAccount: true }),
  );

  // Closing rejects without a reason, so openers have to expect a rejection. Because handleSuccess
  // takes over the ending, endSignIn neither closes screens nor navigates, and the disabled quiz
  // option keeps it from opening the quiz modal.
  return (
    <AuthModalFrame title={title} options={options} cover={quizDrawer} onClose={() => reject()}>
      {(layout) => (
        <JoinNowContainer
          {...layout}
          disableOpeningStyleQuizModal
          submitButtonTitle={title}
          fromCheckout={options.fromCheckout}
          fromFilterModal={options.fromFilterModal}
          pageLocation={options.pageLocation}
          overrideSuccessCreateAccount={handleSuccess}
        />
      )}
    </AuthModalFrame>
  );
}

export const JoinNowFullScreenModal = makeModal<AuthModalResult, AuthModalOptions>(JoinNowModalContent, {
  presentationStyle: 'fullScreen',
  accessibilityLabel: title,
});

export const JoinNowPageSheetModal = makeModal<AuthModalResult, AuthModalOptions>(JoinNowModalContent, {
  presentationStyle: 'pageSheet',
  accessibilityLabel: title,
});
