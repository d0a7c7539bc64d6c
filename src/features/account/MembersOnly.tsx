import type { ReactNode } from 'react';
import { ReadState } from '@/components/ReadState/ReadState';
import { useAccountRead } from '@/features/signIn/useAccountRead';
import { useOpenSignInModal } from '@/features/signIn/useOpenSignInModal';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { PageNotice } from '@/foundation/navigation/PageNotice';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useAppSelector } from '@/state/hooks';
import { getIsGuest, getIsLoggedIn } from '@/state/selectors/account';
import { FormFooter } from './forms/FormFooter';

/** The sign-in lies over the page, which then shows what the shopper came for. */
function SignInRequest() {
  const currentScreenRoutePath = useRoutePath();
  const openSignIn = useOpenSignInModal({ currentScreenRoutePath, pageLocation: PageLocationType.Account });

  return (
    <>
      <PageNotice message={string(keys.welcome.description)} />
      <FormFooter text={string(keys.welcome.signIn)} handleOnPress={() => openSignIn()} />
    </>
  );
}

/** Stands in until it is known who shops. */
export const UnknownMember = () => <ReadState read={useAccountRead()}>{() => null}</ReadState>;

/** The content of a member's screen. A link can open it for a guest, who is asked to sign in instead. */
export function MembersOnly({ children }: { children: ReactNode }) {
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  const isGuest = useAppSelector(getIsGuest);
  if (isLoggedIn) return children;
  return isGuest ? <SignInRequest /> : <UnknownMember />;
}
