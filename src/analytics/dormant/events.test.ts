/*
 * Checks that the click helpers each reach Adobe with the right hit name and event counter, and
 * that the quiz helper reaches Braze with nothing but an event name. App state is mocked before
 * each case because building a hit may read the account, the cart and the store. Sent hits are
 * then read back from the recorded vendor calls.
 */
import { readAppState } from '@/analytics/hits/readAppState';
import type { AppState } from '@/state/types';
import { aCart, anAccount, aProduct } from '@/testing/records';
import { adobeHits, callsTo } from '@/testing/vendors';
import {
  bitmojiAnalyticsEvent,
  dreamWardrobeSliderClickClickAnalyticsEvent,
  enterMyWardrobeClickAnalyticsEvent,
  styleQuizSubmitBrazeEvent,
  swatchViewAllAnalyticsEvent,
  wardrobeDivisionFilterClickAnalyticsEvent,
  wardrobeProductClickAnalyticsEvent,
} from './events';

jest.mock('@/analytics/hits/readAppState');

beforeEach(() => {
  jest.mocked(readAppState).mockResolvedValue({
    account: { data: { loading: false, value: anAccount() } },
    cart: { data: { loading: false, value: aCart() } },
    inStore: { data: {}, storeDetails: { loading: false } },
  } as AppState);
});

// The swatch case expects undefined because that hit carries no counter.
it.each([
  ['Bitmoji', 'event264', () => bitmojiAnalyticsEvent('0001')],
  ['Swatch view all', undefined, () => swatchViewAllAnalyticsEvent(aProduct())],
  ['My Wardrobe', 'event281', () => enterMyWardrobeClickAnalyticsEvent()],
  ['My Wardrobe', 'event282', () => wardrobeProductClickAnalyticsEvent('P1')],
  ['My Wardrobe', 'event287', () => wardrobeDivisionFilterClickAnalyticsEvent('men')],
  ['My Wardrobe', 'event288', () => dreamWardrobeSliderClickClickAnalyticsEvent('Linen')],
])('counts "%s" under %s', async (name, counter, send) => {
  await send();
  expect(adobeHits()[0]?.name).toBe(name);
  // Object(undefined) gives an empty object, so a hit without data compares as undefined instead
  // of making Reflect.get throw.
  expect(Reflect.get(Object(adobeHits()[0]?.data), '&&events')).toBe(counter);
});

it('logs a submitted style quiz without its answers', () => {
  styleQuizSubmitBrazeEvent();
  expect(callsTo('braze')).toEqual([['logCustomEvent', 'Style Quiz Submit']]);
});
