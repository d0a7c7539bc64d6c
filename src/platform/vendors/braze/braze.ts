/*
 * Answers for Braze without its SDK. Most calls do nothing beyond what `recordingSdk` adds, while
 * content cards are left to `heldCards`, which shares their marks between the log calls here and
 * later reads. Feature flags are looked up anew on each call.
 */
import { noop } from 'es-toolkit/function/noop';
import { os } from '@/platform/device/device';
import { recordingSdk, vendorAnswer } from '@/platform/vendors/recording';
import { heldCards } from './heldCards';
import { requestPushPermission } from './requestPushPermission';
import type { BrazeFeatureFlag, BrazeSdk } from './types';

/**
 * There are no flags unless `vendorAnswer` is given some, so an unknown id finds `undefined`.
 */
const findFlag = (flagId: string) =>
  vendorAnswer<BrazeFeatureFlag[]>('braze', 'featureFlags', []).find(({ id }) => id === flagId);

export const Braze = recordingSdk<BrazeSdk>('braze', {
  isAvailable: true,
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
  logContentCardClicked: (cardId) => heldCards.mark(cardId, 'clicked'),
  logContentCardDismissed: noop,
  logContentCardImpression: (cardId) => heldCards.mark(cardId, 'viewed'),
  logFeatureFlagImpression: noop,
  requestPushPermission,
  getContentCards: heldCards.get,
  onContentCardsUpdated: heldCards.onUpdate,
  getFeatureFlag: async (flagId) => findFlag(flagId),
  // An unknown flag, one without properties and a missing property all give `undefined`.
  getFeatureFlagStringProperty: async (flagId, property) => findFlag(flagId)?.properties?.[property],
  getInitialURL: async () => (os === 'ios' ? vendorAnswer('braze', 'getInitialURL', undefined) : undefined),
});
