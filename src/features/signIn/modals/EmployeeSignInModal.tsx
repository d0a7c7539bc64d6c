/*
 * Shows the employee sign-in in a modal that resolves without a value, so the account travels
 * through a callback instead. On success the modal closes first and the callback follows after a
 * delay. The close button and the "no thanks" press close it without calling back.
 */
import type { CustomerAccount } from '@/commerce/records/customer';
import { EmployeeSignInComponent } from '@/features/signIn/employee/EmployeeSignInComponent';
import type { AccountHandler } from '@/features/signIn/types';
import type { EmployeeSignInRouteData } from '@/foundation/destinations/signIn';
import { keys, string } from '@/foundation/i18n/i18n';
import { type ModalProps, makeModal } from '@/framework/modals/makeModal';
import { PlainModalFrame } from './PlainModalFrame';

// The sign-in modal underneath goes on once this one has slid away.
const CLOSING_MS = 1000;

const title = string(keys.screenTitles.employee);

interface EmployeeSignInModalProps extends EmployeeSignInRouteData {
  handleEmployeeLoginSuccess?: AccountHandler;
}

function EmployeeSignInModalContent({
  resolve,
  handleEmployeeLoginSuccess,
  ...data
}: EmployeeSignInModalProps & ModalProps) {
  // Wrapped so that no argument of a caller reaches resolve.
  const close = () => resolve();

  function handleLoginSuccess(account: CustomerAccount) {
    close();
    // The timer has to outlive this content, which may be gone by then; clearing it on unmount
    // would lose the account.
    setTimeout(() => handleEmployeeLoginSuccess?.(account), CLOSING_MS);
  }

  return (
    <PlainModalFrame title={title} onClose={close}>
      <EmployeeSignInComponent
        {...data}
        overridePressNoThanks={close}
        overrideLoginSuccess={handleLoginSuccess}
      />
    </PlainModalFrame>
  );
}

export const EmployeeSignInModal = makeModal<void, EmployeeSignInModalProps>(EmployeeSignInModalContent, {
  presentationStyle: 'fullScreen',
  accessibilityLabel: title,
});
