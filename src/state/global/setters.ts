/*
 * Wraps the global actions as functions that take `dispatch` and then the value, so callers need
 * not build actions themselves.
 */
import { valueAction } from '@/state/async/valueAction';
import { globalActions } from './globalActions';

/**
 * The launch calls this with false in a `finally`, since the flag starts true and would otherwise
 * stay so after a failed load.
 */
export const setAccountLoadingDuringAppLaunch = valueAction(globalActions.setAccountLoadingDuringAppLaunch);
export const setRedirectAccountTabAction = valueAction(globalActions.setRedirectAccountTab);
export const setShowStyleQuizModal = valueAction(globalActions.setShowStyleQuizModal);
export const setGlobalLoading = valueAction(globalActions.setGlobalLoading);
export const setSigningInProgress = valueAction(globalActions.setSigningInProgress);
export const setReferenceGuestBasketUpdated = valueAction(globalActions.setReferenceGuestBasketUpdated);
export const setShowCheckoutNotication = valueAction(globalActions.setShowCheckoutNotification);
export const setNetworkStatus = valueAction(globalActions.setNetworkStatus);
