import { type SignInRouteData, toReceivedPassword } from '@/foundation/destinations/signIn';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { useAppSelector } from '@/state/hooks';
import { getEmail } from '@/state/selectors/account';
import { ResetPasswordEnterEmail } from './ResetPasswordEnterEmail';

export function ResetPasswordComponent({ handleResetPassword }: { handleResetPassword?: () => void }) {
  const navigator = useNavigator();
  const userEmail = useAppSelector(getEmail);
  const data = useRouteData<SignInRouteData>();
  const hasLeft = useHasLeft();
  const showReceived = () => (hasLeft() ? undefined : navigator.open(...toReceivedPassword(data)));
  const handleSuccessfulResetPassword = handleResetPassword ?? showReceived;

  return <ResetPasswordEnterEmail userEmail={userEmail} onNextStep={handleSuccessfulResetPassword} />;
}
