/*
 * Turns the site preferences into the ProductContent record and, as a side effect, starts writing
 * three switches to device storage. The writing comes first and works on the raw preferences;
 * after that, nulls are removed and a reader from readRecord fetches most values by name. Each
 * read pairs a name with an edited reader, either a shared one such as text or flag, or one built
 * here for redirects, amounts and Klarna limits. Nested records give readers of their own.
 */
import { uniq } from 'es-toolkit/array/uniq';
import { mapValues } from 'es-toolkit/object/mapValues';
import type { KlarnaThreshold, ProductContent } from '@/commerce/records/content';
import type { SitePreferences } from '@/commerce/wire/content';
import { logError } from '@/foundation/errors/logError';
import { convertUniversalToDeeplink } from '@/foundation/links/convertUniversalToDeeplink';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { removeNulls } from '@/platform/http/parseDocument';
import { type EditedReader, flag, listOf, mapOf, number, readRecord, record, text } from './edited';

/** These switches live on the device, so that they are known before the next launch has loaded anything. */
const STORED_SWITCHES = [
  ['mulesoftEnabled', AsyncStorageKeys.MulesoftEnabled],
  ['enableGoogleLogin', AsyncStorageKeys.EnableGoogleLogin],
  ['enableAppleLogin', AsyncStorageKeys.EnableAppleLogin],
] as const;

function storeSwitches(preferences: SitePreferences): void {
  for (const [name, key] of STORED_SWITCHES) {
    // A switch that the preferences do not name keeps its stored value, while one that is null is
    // stored as false. The write is not awaited, so the normalizer stays synchronous and a
    // rejected write ends in logError.
    if (name in preferences) setStorageValue(key, Boolean(preferences[name])).catch(logError);
  }
}

const redirects: EditedReader<Record<string, string>> = (value, name) => {
  const links = mapOf(text)(value, name);
  // The search terms stay as keys and only the links change. Without a readable map the falsy
  // result passes through, and the normalizer puts an empty object in its place.
  return links && mapValues(links, (link) => convertUniversalToDeeplink(link));
};

/** "1,000" is one amount, and "50,100" are two. */
const amounts: EditedReader<number[]> = (value, name) => {
  if (value === undefined) return undefined;
  // A single text and a list are treated alike, as both are flattened into one list. The comma
  // goes only between a lone digit and exactly three digits: "50,100" becomes 50 and 100, while
  // "1,000" becomes 1000.
  const listed = listOf(text)([value].flat(), name)?.flatMap((entry) =>
    entry.replace(/\b(\d),(?=\d{3}\b)/g, '$1').split(','),
  );
  // Repeats are removed after the reading as numbers, so "50,50" gives a single 50. A value that
  // is present but gives no list ends as an empty list, unlike a missing one, which stays
  // undefined.
  return uniq(listOf(number)(listed, name) ?? []);
};

/** An empty limit is none. */
const limit: EditedReader<string> = (value, name) =>
  value === undefined || (typeof value === 'string' && !value.trim())
    ? undefined
    : String(number(value, name) ?? Number.NaN);

const threshold: EditedReader<KlarnaThreshold> = (value, name) => {
  const limits = record(value, name);
  // An entry that is no record gets the text NaN as its minimum. Leaving the minimum out would
  // read as having no limit at all.
  if (!limits) return { payNowMin: 'NaN' };
  return { payNowMin: limits.read('payNowMin', limit), payNowMax: limits.read('payNowMax', limit) };
};

/** The site's settings for the app. Also starts storing the switches that are kept on the device. */
export function productContentNormalizer(preferences: SitePreferences): ProductContent {
  // A null turns a switch off, and takes back what an earlier asset has said. Only then it counts as missing.
  storeSwitches(preferences);
  // From here on a null cannot be told from a missing value, so this has to follow storeSwitches,
  // which needs the difference.
  const site = readRecord(removeNulls(preferences), 'The site settings');
  const giftCards = site.read('giftcards', record);
  const giftCardAmounts = giftCards?.read('giftCardAmounts', record);
  const klarna = site.read('klarna', record);
  // These two bypass the readers and come from the raw preferences, so the typeof checks below
  // turn a null or a value of another type into undefined.
  const { maxStockLevel, 'privacy-act-data': privacyPolicy } = preferences;
  return {
    accountPrivacyPolicy: typeof privacyPolicy === 'string' ? privacyPolicy : undefined,
    giftCardBanner: site.read('giftCardBanner', text),
    giftCards: giftCards && {
      customPGC: giftCards.read('customPGC', text),
      traditional: {
        amounts: giftCardAmounts?.read('traditional', amounts),
        image: giftCards.read('tradGCImgMob', text),
      },
      virtual: {
        amounts: giftCardAmounts?.read('virtual', amounts),
        image: giftCards.read('virtualGCImgMob', text),
      },
    },
    pdpBanner: site.read('pdp-banner', text),
    applePay: site.read('applePayEnabled', flag),
    giftCard: site.read('giftcardEnabled', flag),
    homeCSPhoneNumber: site.read('HomeCSPhoneNumber', text),
    payPal: site.read('payPalEnabled', flag),
    payPalExpress: site.read('payPalExpressEnabled', flag),
    klarna: klarna?.read('klarnaEnabled', flag) ?? false,
    klarnaExpress: klarna?.read('klarnaExpressEnabled', flag) ?? false,
    klarnaSettings: {
      threshold: klarna?.read('klarnaThreshold', listOf(threshold)) ?? [],
      notAllowedStates: klarna?.read('klarnaNotAllowedStates', listOf(text)) ?? [],
    },
    searchRedirects: site.read('searchRedirects', redirects) ?? {},
    maxStockLevel: typeof maxStockLevel === 'number' ? maxStockLevel : undefined,
    useDynamicSizeChart: site.read('useDynamicSizeChart', flag) ?? false,
  };
}
