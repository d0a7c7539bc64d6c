import { mapValues } from 'es-toolkit/object/mapValues';
import type { ProductContent } from '@/commerce/records/content';
import type { SitePreferences } from '@/commerce/wire/content';
import { logError } from '@/foundation/errors/logError';
import { convertUniversalToDeeplink } from '@/foundation/links/convertUniversalToDeeplink';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { setStorageValue } from '@/foundation/storage/storageValues';
import { removeNulls } from '@/platform/http/parseDocument';
import { asList } from './asList';

/** These switches live on the device, so that they are known before the next launch has loaded anything. */
const STORED_SWITCHES = [
  ['mulesoftEnabled', AsyncStorageKeys.MulesoftEnabled],
  ['enableGoogleLogin', AsyncStorageKeys.EnableGoogleLogin],
  ['enableAppleLogin', AsyncStorageKeys.EnableAppleLogin],
] as const;

function storeSwitches(preferences: SitePreferences): void {
  for (const [name, key] of STORED_SWITCHES) {
    if (name in preferences) setStorageValue(key, Boolean(preferences[name])).catch(logError);
  }
}

/** The site's settings for the app. Also starts storing the switches that are kept on the device. */
export function productContentNormalizer(preferences: SitePreferences): ProductContent {
  // A null turns a switch off, and takes back what an earlier asset has said. Only then it counts as missing.
  storeSwitches(preferences);
  const { giftcards, klarna, maxStockLevel, 'privacy-act-data': privacyPolicy } = removeNulls(preferences);
  return {
    accountPrivacyPolicy: typeof privacyPolicy === 'string' ? privacyPolicy : undefined,
    giftCardBanner: preferences.giftCardBanner ?? undefined,
    giftCards: giftcards && {
      customPGC: giftcards.customPGC,
      traditional: { amounts: giftcards.giftCardAmounts?.traditional, image: giftcards.tradGCImgMob },
      virtual: { amounts: giftcards.giftCardAmounts?.virtual, image: giftcards.virtualGCImgMob },
    },
    pdpBanner: preferences['pdp-banner'],
    applePay: preferences.applePayEnabled,
    giftCard: preferences.giftcardEnabled,
    homeCSPhoneNumber: preferences.HomeCSPhoneNumber,
    payPal: preferences.payPalEnabled,
    payPalExpress: preferences.payPalExpressEnabled,
    klarna: Boolean(klarna?.klarnaEnabled),
    klarnaExpress: Boolean(klarna?.klarnaExpressEnabled),
    klarnaSettings: {
      threshold: asList(klarna?.klarnaThreshold),
      notAllowedStates: asList(klarna?.klarnaNotAllowedStates),
    },
    searchRedirects: mapValues(preferences.searchRedirects ?? {}, (url) => convertUniversalToDeeplink(url)),
    maxStockLevel: typeof maxStockLevel === 'number' ? maxStockLevel : undefined,
    useDynamicSizeChart: preferences.useDynamicSizeChart ?? false,
  };
}
