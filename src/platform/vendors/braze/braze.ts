import noop from 'lodash/noop';
import { os } from '@/platform/device/device';
import { onVendorEvent, recordingSdk, vendorAnswer } from '@/platform/vendors/recording';
import { requestPushPermission } from './requestPushPermission';
import type { BrazeFeatureFlag, BrazeSdk } from './types';

const findFlag = (flagId: string) =>
  vendorAnswer<BrazeFeatureFlag[]>('braze', 'featureFlags', []).find(({ id }) => id === flagId);

export const Braze = recordingSdk<BrazeSdk>('braze', {
  changeUser: noop,
  setFirstName: noop,
  setLastName: noop,
  setEmail: noop,
  setPhoneNumber: noop,
  setDateOfBirth: noop,
  setGender: noop,
  setEmailNotificationSubscriptionType: noop,
  setCustomUserAttribute: noop,
  unsetCustomUserAttribute: noop,
  logCustomEvent: noop,
  logPurchase: noop,
  requestContentCardsRefresh: noop,
  logContentCardClicked: noop,
  logContentCardDismissed: noop,
  logContentCardImpression: noop,
  logFeatureFlagImpression: noop,
  requestPushPermission,
  getContentCards: async () => vendorAnswer('braze', 'getContentCards', []),
  onContentCardsUpdated: (listener) => onVendorEvent('braze', 'contentCardsUpdated', listener),
  getFeatureFlag: async (flagId) => findFlag(flagId),
  getFeatureFlagStringProperty: async (flagId, property) => findFlag(flagId)?.properties?.[property],
  getInitialURL: async () => (os === 'ios' ? vendorAnswer('braze', 'getInitialURL', undefined) : undefined),
});
