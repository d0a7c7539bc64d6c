import { createSelector } from 'reselect';
import type { OrderSummary } from '@/commerce/records/orderHistory';
import type { SavedPaymentMethod } from '@/commerce/records/payment';
import type { AppState } from '@/state/types';
import { NO_ITEMS } from './noItems';

export const getAccount = (state: AppState) => state.account.data?.value ?? null;
export const getEmail = (state: AppState) => getAccount(state)?.email ?? '';
export const getIsLoggedIn = (state: AppState) => Boolean(getEmail(state));
/** Why nobody can tell who the member is. */
export const getAccountError = (state: AppState) =>
  getIsLoggedIn(state) ? undefined : state.account.readError;
/**
 * False while start-up is still finding out who shops, and while the account of a member cannot be read. Until then a member
 * looks like a guest.
 */
export const getIsAccountKnown = (state: AppState) =>
  getIsLoggedIn(state) || !(state.global.accountLoadingDuringAppLaunch || state.account.readError);
export const getIsGuest = (state: AppState) => getIsAccountKnown(state) && !getIsLoggedIn(state);
export const getCustomerId = (state: AppState) => getAccount(state)?.customerId;
export const getCustomerNumber = (state: AppState) => getAccount(state)?.customerNumber;
export const getIsEmployee = (state: AppState) => Boolean(getAccount(state)?.c_activeEmployee);

export const getAccountAddresses = (state: AppState) => getAccount(state)?.addresses;

export const getDefaultAddress = (state: AppState) =>
  getAccountAddresses(state)?.find(({ preferred }) => preferred);

/** The addresses beside the default one. */
export const getSavedAddresses = createSelector(
  [getAccountAddresses],
  (addresses) => addresses?.filter(({ preferred }) => preferred === false) ?? [],
);

export const getSavedPayments = (state: AppState): SavedPaymentMethod[] =>
  getAccount(state)?.paymentInstruments ?? NO_ITEMS;

export const getDefaultPaymentInstrument = (state: AppState) =>
  getSavedPayments(state).find(({ defaultPaymentCard }) => defaultPaymentCard);

/** The cards beside the default one. */
export const getSavedPaymentInstruments = createSelector([getSavedPayments], (instruments) =>
  instruments.filter(({ defaultPaymentCard }) => defaultPaymentCard === false),
);

export const getAccountOrdersDetails = (state: AppState) => state.account.orders;
export const getOrders = (state: AppState): OrderSummary[] => state.account.orders?.value ?? NO_ITEMS;
/** Also true from a sign-out until the next member's orders have arrived. */
export const getIsOrdersLoading = (state: AppState) => state.account.orders?.loading ?? true;

export const getStyleQuizPreferences = (state: AppState) => getAccount(state)?.c_vorerozivoroStyleQuiz;
export const getStylePreferences = (state: AppState): string[] =>
  getStyleQuizPreferences(state)?.style ?? NO_ITEMS;
