/*
 * Signs in to an account in three steps: a token is taken from the caller or obtained with the
 * credentials, the account's data is loaded with it, and the sign-in is reported. A failure on the
 * way reaches the store as a fail action and the caller as one general error.
 */
import type { Dispatch } from 'redux';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { Credentials } from '@/commerce/tokens/types';
import { keys, string } from '@/foundation/i18n/i18n';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { accountActions } from './accountActions';
import { getLoggedInUserData, type MemberLoadOptions, type SignIn } from './getLoggedInUserData';
import { beginSignIn } from './memberSession';
import { obtainMemberToken } from './obtainMemberToken';
import { reportSignIn } from './reportSignIn';

type LoginForm = Credentials & Partial<Omit<SignIn, 'credentials'>>;

export interface LoginOptions extends MemberLoadOptions {
  /** Where the form stands. */
  pageLocation?: PageLocationType;
}

/** Signs in to an account that has just been made, and takes the guest's bag along. */
export async function login(
  dispatch: Dispatch,
  { email, password, useBiometrics, isOvertaken = beginSignIn(), isNew, userToken: known }: LoginForm,
  { pageLocation, ...loads }: LoginOptions = {},
): Promise<CustomerAccount> {
  // By now the default `beginSignIn()` has run, ahead of the first await, so the attempt counts
  // from the call itself. A caller that passes its own `isOvertaken` starts no second count.
  try {
    const credentials = { email, password };
    const userToken = known ?? (await obtainMemberToken(credentials));
    if (!userToken) throw new Error('The sign-in was refused');

    const signIn = { userToken, credentials, useBiometrics, isOvertaken, isNew };
    const account = await getLoggedInUserData(dispatch, signIn, loads);
    reportSignIn(account, pageLocation);
    return account;
  } catch (error) {
    dispatch({ type: accountActions.login.fail, error });
    // The caller gets a text fit for showing, with the real error kept as its cause.
    throw new Error(string(keys.errors.common), { cause: error });
  }
}
