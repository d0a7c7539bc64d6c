/*
 * Shows the reset-password form in a modal and swaps it for a message once a reset has been
 * requested. The close button and the message's way back both end the modal by resolving it, so
 * leaving is not a failure to the opener.
 */
import { useState } from 'react';
import { ResetPasswordComponent } from '@/features/signIn/reset/ResetPasswordComponent';
import { ResetPasswordGetMessage } from '@/features/signIn/reset/ResetPasswordGetMessage';
import { FormScrollView } from '@/foundation/forms/FormScrollView';
import { keys, string } from '@/foundation/i18n/i18n';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { PlainModalFrame } from './PlainModalFrame';

const title = string(keys.screenTitles.resetPassword);

function ResetPasswordModalContent({ resolve }: ModalProps) {
  // Nothing here sets it back, so the form does not return while this content stays mounted.
  const [isRequested, setIsRequested] = useState(false);

  return (
    <PlainModalFrame title={title} onClose={() => resolve()}>
      <FormScrollView automaticallyAdjustKeyboardInsets>
        {isRequested ? (
          <ResetPasswordGetMessage handleBackToSignIn={resolve} />
        ) : (
          <ResetPasswordComponent handleResetPassword={() => setIsRequested(true)} />
        )}
      </FormScrollView>
    </PlainModalFrame>
  );
}

export const ResetPasswordModal = makeModal(ResetPasswordModalContent, {
  presentationStyle: 'fullScreen',
  accessibilityLabel: title,
});
