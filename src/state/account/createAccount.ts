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
import { recordFailure } from '@/platform/failures/recordFailure';
import type { SignIn } from './getLoggedInUserData';
import { type LoginOptions, login } from './login';
import { beginSignIn } from './memberSession';
import { obtainMemberToken } from './obtainMemberToken';

export interface RegistrationForm extends CreateAccountForm, Pick<SignIn, 'useBiometrics' | 'isOvertaken'> {}

/** Whether an attempt that lost its answer, or was given up, has made the account. Employees have terms to accept first. */
async function isMade(form: RegistrationForm): Promise<boolean> {
  const member = await obtainMemberToken(form).catch(recordFailure);
  return Boolean(member && !member.token.c_activeEmployee);
}

/** Tells whether the account is new. */
async function makeAccount(form: RegistrationForm, pageLocation?: PageLocationType): Promise<boolean> {
  let account: CustomerAccount | undefined;
  try {
    const isFromOrder = pageLocation === PageLocationType.OrderConfirmation;
    account = await commerceDataSource.createAccount(form, isFromOrder);
  } catch (error) {
    if (!(await isMade(form))) throw error;
    if (isRefusal(error)) return false;
  }
  newAccountCreationsAnalyticsEvent(pageLocation);
  BrazeAnalyticsSingleton.getInstance()?.logCreateAccount(account?.customerNumber, Boolean(form.subscribe));
  return true;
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
    const isNew = await makeAccount(form, options.pageLocation);
    const signIn = login(dispatch, { ...form, isOvertaken, isNew }, options);
    // AppsFlyer learns from the sign-in whose registration it is.
    return await (isNew ? signIn.finally(afLogRegistration) : signIn);
  } catch (error) {
    recordFailure(error);
    return Promise.reject(isRefusal(error) ? faultOf(error)?.message : undefined);
  }
}
