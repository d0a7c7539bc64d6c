/*
 * Keeps the app running without the Braze SDK. What only sends something is `ignored`, and reading
 * cards or flags is `unavailable`, so callers should look at `isAvailable` or be ready for a
 * failure. Asking for push permission still works, as it does not need the SDK.
 */
import { ignored, silent, unavailable } from '@/platform/vendors/unlinked';
import { requestPushPermission } from './requestPushPermission';
import type { BrazeSdk } from './types';

export const Braze: BrazeSdk = {
  isAvailable: false,
  changeUser: ignored,
  setFirstName: ignored,
  setLastName: ignored,
  setEmail: ignored,
  setPhoneNumber: ignored,
  setDateOfBirth: ignored,
  setGender: ignored,
  setEmailNotificationSubscriptionType: ignored,
  setCustomUserAttribute: ignored,
  unsetCustomUserAttribute: ignored,
  logCustomEvent: ignored,
  logPurchase: ignored,
  requestContentCardsRefresh: ignored,
  logContentCardClicked: ignored,
  logContentCardDismissed: ignored,
  logContentCardImpression: ignored,
  logFeatureFlagImpression: ignored,
  requestPushPermission,
  getContentCards: unavailable('Braze'),
  onContentCardsUpdated: silent,
  getFeatureFlag: unavailable('Braze'),
  getFeatureFlagStringProperty: unavailable('Braze'),
  // Without the SDK no push message can have opened the app.
  getInitialURL: async () => undefined,
};
