/*
 * Declares the app-wide actions, with the type argument fixing the value that each one carries.
 * The setters dispatch them and `globalReducer` stores their values.
 */
import type { AccountTabId } from '@/foundation/navigation/AccountTabId';
import { actionTypeGenerator } from '@/state/async/actionTypeGenerator';

const types = actionTypeGenerator('GLOBAL');

/**
 * Go by the key and not the string: `setRedirectAccountTab` is named 'SET_ACCOUNT_TAB'. Its value
 * may be undefined, which clears a waiting redirect.
 */
export const globalActions = {
  setAccountLoadingDuringAppLaunch: types.value<boolean>('SET_ACCOUNT_LOADING_DURING_APP_LAUNCH'),
  setRedirectAccountTab: types.value<AccountTabId | undefined>('SET_ACCOUNT_TAB'),
  setShowStyleQuizModal: types.value<boolean>('SET_SHOW_STYLE_QUIZ_MODAL'),
  setGlobalLoading: types.value<boolean>('SET_GLOBAL_LOADING'),
  setSigningInProgress: types.value<boolean>('SET_SIGNING_IN_PROGRESS'),
  setReferenceGuestBasketUpdated: types.value<boolean>('SET_REFERENCE_GUEST_BASKET_UPDATED'),
  setActiveTab: types.value<string>('SET_ACTIVE_TAB'),
  setShowCheckoutNotification: types.value<boolean>('SET_SHOW_CHECKOUT_NOTIFICATION'),
  setNetworkStatus: types.value<boolean>('SET_NETWORK_STATUS'),
};
