/*
 * Plain reads of the app-wide flags, which derive nothing and hand out the values as the state
 * holds them.
 */
import type { AppState } from '@/state/types';

/**
 * While this is true, a shopper without a known email counts as neither member nor guest:
 * `getIsGuest` stays false.
 */
export const getAccountLoadingDuringAppLaunch = (state: AppState) =>
  state.global.accountLoadingDuringAppLaunch;
export const getRedirectAccountTab = (state: AppState) => state.global.redirectAccountTab;
export const getShowStyleQuizModal = (state: AppState) => state.global.showStyleQuizModal;
export const getGlobalLoadingState = (state: AppState) => state.global.globalLoading;
export const getSigningInProgress = (state: AppState) => state.global.signingInProgress;
export const getReferenceGuestBasketUpdated = (state: AppState) => state.global.referenceGuestBasketUpdated;
export const getNetworkStatus = (state: AppState) => state.global.network;
export const getShowCheckoutNotification = (state: AppState) => state.global.showCheckoutNotification;
