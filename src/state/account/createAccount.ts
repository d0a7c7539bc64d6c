import type { Dispatch } from 'redux';
import { afLogRegistration } from '@/analytics/attribution/AfLogEvents';
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { newAccountCreationsAnalyticsEvent } from '@/analytics/events/signIn';
import { faultOf, isRefusal } from '@/commerce/client/errors';
import { commerceDataSource } from '@/commerce/dataSource';
import type { CustomerAccount } from '@/commerce/records/customer';
import { untilGuestIsMade } from '@/commerce/tokens/createGuestToken';
import type { CommerceToken } from '@/commerce/tokens/types';
import type { CreateAccountForm } from '@/commerce/types';
import { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { recordFailure } from '@/platform/failures/recordFailure';
import type { SignIn } from './getLoggedInUserData';
import { type LoginOptions, login } from './login';
import { beginSignIn } from './memberSession';
import { obtainMemberToken } from './obtainMemberToken';

export interface RegistrationForm extends CreateAccountForm, Pick<SignIn, 'useBiometrics' | 'isOvertaken'> {}

/** The token of an account that an attempt has made whose answer was lost, or which was given up. Employees have terms to accept first. */
async function findAccount(form: RegistrationForm): Promise<CommerceToken | undefined> {
  const userToken = await obtainMemberToken(form).catch(recordFailure);
  return userToken?.token.c_activeEmployee ? undefined : userToken;
}

/** Tells whether the account is new. One that was there already has been signed in to. */
async function makeAccount(form: RegistrationForm, pageLocation?: PageLocationType) {
  let account: CustomerAccount | undefined;
  let userToken: CommerceToken | undefined;
  try {
    const isFromOrder = pageLocation === PageLocationType.OrderConfirmation;
    account = await commerceDataSource.createAccount(form, isFromOrder);
  } catch (error) {
    userToken = await findAccount(form);
    if (!userToken) throw error;
    if (isRefusal(error)) return { isNew: false, userToken };
  }
  newAccountCreationsAnalyticsEvent(pageLocation);
  BrazeAnalyticsSingleton.getInstance()?.logCreateAccount(account?.customerNumber, Boolean(form.subscribe));
  return { isNew: true, userToken };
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
  const { isOvertaken = beginSignIn() } = form;
  try {
    await untilGuestIsMade();
    const { isNew, userToken } = await makeAccount(form, options.pageLocation);
    const signIn = login(dispatch, { ...form, isOvertaken, isNew, userToken }, options);
    // AppsFlyer learns from the sign-in whose registration it is.
    return await (isNew ? signIn.finally(afLogRegistration) : signIn);
  } catch (error) {
    recordFailure(error);
    return Promise.reject(isRefusal(error) ? faultOf(error)?.message : undefined);
  }
}
