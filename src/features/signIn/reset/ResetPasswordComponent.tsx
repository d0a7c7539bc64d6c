import { toReceivedPassword } from '@/foundation/destinations/signIn';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useAppSelector } from '@/state/hooks';
import { getEmail } from '@/state/selectors/account';
import { ResetPasswordEnterEmail } from './ResetPasswordEnterEmail';

export function ResetPasswordComponent({ handleResetPassword }: { handleResetPassword?: () => void }) {
  const navigator = useNavigator();
  const userEmail = useAppSelector(getEmail);
  const handleSuccessfulResetPassword =
    handleResetPassword ?? (() => navigator.open(...toReceivedPassword()));

  return <ResetPasswordEnterEmail userEmail={userEmail} onNextStep={handleSuccessfulResetPassword} />;
}
