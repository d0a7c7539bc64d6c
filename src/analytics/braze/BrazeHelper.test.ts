/*
 * Checks how content cards are split, when the monthly profile upload is due and how feature flags
 * are looked up. The monthly cases run on a fake clock and fake device storage, so a chosen day
 * and the delay before the upload can be played through at once.
 */
import { stageVendorAnswer } from '@/platform/vendors/recording';
import type { AppState } from '@/state/types';
import { fakeDevice } from '@/testing/device';
import { anAccount } from '@/testing/records';
import { sentTo } from '@/testing/vendors';
import { BrazeAnalyticsSingleton } from './BrazeAnalyticsSingleton';
import { BrazeHelper } from './BrazeHelper';
import { BrazeFeatureFlags } from './brazeFeatureEnabled';

const card = (cardDescription?: string) => ({
  id: '1',
  cardDescription,
  clicked: false,
  viewed: false,
  created: 0,
  extras: {},
});
const rule = (length: number) => '-'.repeat(length);

// The monthly cases fake the clock, which must not carry over into the tests after them.
afterEach(() => jest.useRealTimers());

it('splits card descriptions at a long rule, and drops cards without one', async () => {
  // Rules of twelve and ten hyphens both split, and the third part, 'Rest', is dropped. Nine
  // hyphens are one too few and stay in the text.
  const cards = await BrazeHelper.getContentCards([
    card(`Short${rule(12)}Long${rule(10)}Rest`),
    undefined,
    card(),
    card(`A${rule(9)}B`),
  ]);
  expect(cards).toMatchObject([
    { shortCardDescription: 'Short', longCardDescription: 'Long' },
    { shortCardDescription: `A${rule(9)}B`, longCardDescription: '' },
  ]);

  // With no cards passed in, the SDK is asked, and its failure leaves the empty default list.
  stageVendorAnswer('braze', 'getContentCards', new Error('not started'));
  expect(await BrazeHelper.getContentCards()).toEqual([]);
});

// An upload on 15 March is due again at the start of 15 April. A month after 31 January is 28
// February, the last day there is. A garbled marker makes an invalid date, which no comparison
// holds for, so it counts as due.
it.each([
  [undefined, '2027-04-14', true],
  ['garbled', '2027-04-14', true],
  ['2027-03-15', '2027-04-14', false],
  ['2027-03-15', '2027-04-15', true],
  ['2027-01-31', '2027-02-28', true],
])('after an upload on %s, one is due on %s: %s', async (marker, today, isDue) => {
  jest.useFakeTimers({ now: new Date(`${today}T00:00:00`) });
  if (marker) fakeDevice.storage.set('brazeMonthlyCheck', marker);

  // Runs before the reporter and the store exist; the delayed upload must find both when it fires.
  await BrazeHelper.monthlyBrazeChecker();
  BrazeAnalyticsSingleton.createInstance();
  BrazeAnalyticsSingleton.saveStoreReference(
    () => ({ account: { data: { loading: false, value: anAccount() } } }) as AppState,
  );
  await jest.advanceTimersByTimeAsync(4000);

  expect(sentTo('braze', 'setEmail')).toHaveLength(isDue ? 1 : 0);
  expect(sentTo('braze', 'setEmailNotificationSubscriptionType')).toEqual([]);
  expect(fakeDevice.storage.get('brazeMonthlyCheck')).toBe(isDue ? today : marker);
});

it('logs an impression of known and unknown feature flags alike', async () => {
  stageVendorAnswer('braze', 'featureFlags', [{ id: BrazeFeatureFlags.AR_BUTTON, enabled: true }]);
  expect(await BrazeHelper.brazeFeatureEnabled(BrazeFeatureFlags.AR_BUTTON)).toBe(true);
  expect(await BrazeHelper.brazeFeatureEnabled(BrazeFeatureFlags.PDP_ADD_TO_BAG_BTN)).toBe(false);
  expect(sentTo('braze', 'logFeatureFlagImpression')).toHaveLength(2);
});
