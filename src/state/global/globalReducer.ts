/*
 * Holds the app-wide flags, where most actions simply replace one field with their value. Logout
 * is the exception: it resets several fields at once and leaves loading, sign-in progress and
 * network as they are.
 */
import { accountActions } from '@/state/account/accountActions';
import { valueReducer } from '@/state/async/handlers';
import { mapReducersArray, on } from '@/state/async/mapReducers';
import type { GlobalState } from '@/state/types';
import { globalActions } from './globalActions';

/** What waits to be shown to whoever shops. */
const nothingAsked = {
  showStyleQuizModal: false,
  referenceGuestBasketUpdated: false,
  showCheckoutNotification: false,
  redirectAccountTab: undefined,
};

/**
 * `nothingAsked` serves both logout and the initial state, so a field added there is cleared in
 * both. `accountLoadingDuringAppLaunch` starts true and is set to false once the launch has tried
 * to load the account, even if that failed.
 */
export const globalReducer = mapReducersArray<GlobalState>(
  [
    on(accountActions.logout, (state) => ({ ...state, ...nothingAsked })),
    [globalActions.setAccountLoadingDuringAppLaunch, valueReducer('accountLoadingDuringAppLaunch')],
    [globalActions.setRedirectAccountTab, valueReducer('redirectAccountTab')],
    [globalActions.setShowStyleQuizModal, valueReducer('showStyleQuizModal')],
    [globalActions.setGlobalLoading, valueReducer('globalLoading')],
    [globalActions.setSigningInProgress, valueReducer('signingInProgress')],
    [globalActions.setReferenceGuestBasketUpdated, valueReducer('referenceGuestBasketUpdated')],
    [globalActions.setShowCheckoutNotification, valueReducer('showCheckoutNotification')],
    [globalActions.setNetworkStatus, valueReducer('network')],
  ],
  {
    ...nothingAsked,
    accountLoadingDuringAppLaunch: true,
    globalLoading: false,
    signingInProgress: false,
    network: true,
  },
);
