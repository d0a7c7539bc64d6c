/*
 * Keeps the app running without the AppsFlyer SDK: reports are `ignored`, and requests that need
 * an answer fail.
 */
import { ignored, silent, VendorUnavailableError } from '@/platform/vendors/unlinked';
import type { AppsFlyerSdk } from './types';

/**
 * Calls back before it returns, so a caller must have its state ready beforehand.
 */
const refuse = (_request: unknown, _onSuccess: unknown, onFailure: (error: unknown) => void) =>
  onFailure(new VendorUnavailableError('AppsFlyer'));

export const appsFlyer: AppsFlyerSdk = {
  isAvailable: false,
  initSdk: refuse,
  logEvent: ignored,
  setCustomerUserId: ignored,
  setAdditionalData: ignored,
  setPartnerData: ignored,
  updateServerUninstallToken: ignored,
  setOneLinkCustomDomains: ignored,
  setAppInviteOneLinkID: ignored,
  generateInviteLink: refuse,
  onDeepLink: silent,
};
