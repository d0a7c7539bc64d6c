import { valueReducer } from '@/state/async/handlers';
import { mapReducersArray } from '@/state/async/mapReducers';
import type { GlobalState } from '@/state/types';
import { globalActions } from './globalActions';

export const globalReducer = mapReducersArray<GlobalState>(
  [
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
    accountLoadingDuringAppLaunch: true,
    showStyleQuizModal: false,
    globalLoading: false,
    signingInProgress: false,
    referenceGuestBasketUpdated: false,
    showCheckoutNotification: false,
    network: true,
  },
);
