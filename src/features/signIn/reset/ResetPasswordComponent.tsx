/*
 * Joins the e-mail form to the step after it. A caller's `handleResetPassword` replaces the
 * default step, which opens the received page with this route's data, so the details of the
 * pending sign-in travel along.
 */
import { type SignInRouteData, toReceivedPassword } from '@/foundation/destinations/signIn';
import { useRouteData } from '@/framework/navigator/routeHooks';
import { useOpenOver } from '@/framework/navigator/useOpenOver';
import { useAppSelector } from '@/state/hooks';
import { getEmail } from '@/state/selectors/account';
import { ResetPasswordEnterEmail } from './ResetPasswordEnterEmail';

export function ResetPasswordComponent({ handleResetPassword }: { handleResetPassword?: () => void }) {
  const openOver = useOpenOver();
  const userEmail = useAppSelector(getEmail);
  const data = useRouteData<SignInRouteData>();
  const showReceived = () => void openOver(...toReceivedPassword(data));

  return <ResetPasswordEnterEmail userEmail={userEmail} onNextStep={handleResetPassword ?? showReceived} />;
}
