import type { Dispatch } from 'redux';
import type { CustomerAccount } from '@/commerce/records/customer';
import {
  getToken,
  removeBiometricsEmailPassword,
  setEmailPassword,
  setToken,
} from '@/commerce/storage/credentials';
import { SLASLogin } from '@/commerce/tokens/SLASLogin';
import { isGuestWithToken } from '@/commerce/tokens/tokenState';
import type { Credentials } from '@/commerce/tokens/types';
import { keys, string } from '@/foundation/i18n/i18n';
import type { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { accountActions } from './accountActions';
import { getLoggedInUserData } from './getLoggedInUserData';
import { reportSignIn } from './reportSignIn';

export interface LoginOptions {
  /** The caller loads the rest itself: see `getLoggedInUserData`. */
  skipAdditionalData?: boolean;
  /** Where the form stands. */
  pageLocation?: PageLocationType;
}

/** Signs in to an account that has just been made, and takes the guest's bag along. */
export async function login(
  dispatch: Dispatch,
  { email, password, useBiometrics }: Credentials & { useBiometrics?: boolean },
  { skipAdditionalData, pageLocation }: LoginOptions = {},
): Promise<CustomerAccount> {
  try {
    const token = await SLASLogin(email, password, await getToken());
    // Nothing is stored after a refusal: the token on the device still owns the guest's bag.
    if (isGuestWithToken(token)) throw new Error('The sign-in was refused');

    await setStorageValue(AsyncStorageKeys.UseBiometrics, useBiometrics ? 'biometrics' : '');
    await removeBiometricsEmailPassword();
    await setEmailPassword(email, password);
    await setToken(token);
    const account = await getLoggedInUserData(dispatch, { skipAdditionalData, waitForCart: true });
    reportSignIn(token, account, pageLocation);
    return account;
  } catch (error) {
    dispatch({ type: accountActions.login.fail, error });
    throw new Error(string(keys.errors.common), { cause: error });
  }
}
