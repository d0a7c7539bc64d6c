import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { PageSpinner } from '@/components/Loading/PageSpinner';
import { useOpenSignInModal } from '@/features/signIn/useOpenSignInModal';
import { keys, string } from '@/foundation/i18n/i18n';
import { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { PageNotice } from '@/foundation/navigation/PageNotice';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useAppSelector } from '@/state/hooks';
import { getIsAccountKnown, getIsLoggedIn } from '@/state/selectors/account';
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

/** The content of a member's screen. A link can open it for a guest, who is asked to sign in instead. */
export function MembersOnly({ children }: { children: ReactNode }) {
  const isLoggedIn = useAppSelector(getIsLoggedIn);
  const isAccountKnown = useAppSelector(getIsAccountKnown);
  if (isLoggedIn) return children;
  return isAccountKnown ? <SignInRequest /> : <PageSpinner style={styles.spinner} />;
}

const styles = StyleSheet.create({ spinner: { flex: 1 } });
