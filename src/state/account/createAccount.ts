import type { Dispatch } from 'redux';
import { afLogRegistration } from '@/analytics/attribution/AfLogEvents';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { newAccountCreationsAnalyticsEvent } from '@/analytics/events/signIn';
import { faultOf, isRefusal } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CustomerAccount } from '@/commerce/records/customer';
import { untilGuestIsMade } from '@/commerce/tokens/createGuestToken';
import type { CreateAccountForm } from '@/commerce/types';
import { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { recordFailure } from '@/platform/failures/recordFailure';
import { type LoginOptions, login } from './login';
import { beginSignIn } from './memberSession';
import { obtainMemberToken } from './obtainMemberToken';

export interface RegistrationForm extends CreateAccountForm {
  useBiometrics?: boolean;
}

/** When only the answer was lost, the account is there and takes the password. */
async function makeAccount(form: RegistrationForm, fromOrderConfirmation: boolean) {
  try {
    return await commerceDataSource.createAccount(form, fromOrderConfirmation);
  } catch (error) {
    if (isRefusal(error) || !(await obtainMemberToken(form))) throw error;
    return undefined;
  }
}

/**
 * Makes the account and signs in to it. When the backend refuses the form, it rejects with the
 * text of the refusal; for every other failure, with nothing.
 */
export async function createAccount(
  dispatch: Dispatch,
  form: RegistrationForm,
  options: LoginOptions = {},
): Promise<CustomerAccount> {
  const { pageLocation } = options;
  const isOvertaken = beginSignIn();
  try {
    await untilGuestIsMade();
    const account = await makeAccount(form, pageLocation === PageLocationType.OrderConfirmation);

    newAccountCreationsAnalyticsEvent(pageLocation);
    BrazeAnalyticsSingleton.getInstance()?.logCreateAccount(account?.customerNumber, Boolean(form.subscribe));
    await setStorageValue(AsyncStorageKeys.FirstTimeSignIn, 'Y');

    // AppsFlyer learns from the sign-in whose registration it is.
    return await login(dispatch, { ...form, isOvertaken }, options).finally(afLogRegistration);
  } catch (error) {
    recordFailure(error);
    return Promise.reject(isRefusal(error) ? faultOf(error)?.message : undefined);
  }
}
