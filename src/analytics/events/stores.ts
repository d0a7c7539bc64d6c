/*
 * Reports store searches, choosing a store, appointments and barcode scans. The store locator
 * event calls AppAnalytics itself because it has to wait for search results; the others hand a
 * builder to actionEvent or commonActionEvent. Where a builder takes a userId, loginState turns it
 * into the login fields.
 */
import { AppAnalytics } from '@/analytics/AppAnalytics';
import { withoutSeparators } from '@/analytics/hits/productsString';
import { neverRejecting } from '@/analytics/neverFailing';
import { type NormalizedStore, StoreTypes } from '@/commerce/records/store';
import { actionEvent, commonActionEvent, loginState } from './defineEvent';

/**
 * A store needs both a name and a type found among the StoreTypes values; one without a name is
 * passed over even if its type fits.
 */
const isListedStore = ({ name, storetype }: NormalizedStore) =>
  name && Object.values(StoreTypes).some((type) => type === storetype);

/** Waits for the search that was just started, and sends nothing when it fails. */
export const storeLocatorEngagementAnalyticsEvent = neverRejecting(
  async (
    search: Promise<NormalizedStore[] | undefined>,
    latitude: number,
    longitude: number,
    userId?: string,
  ) => {
    // A rejected search throws here, before the hit is built. A search that resolves to undefined
    // goes on and reports an empty store name.
    const stores = await search;
    AppAnalytics.click.generic('Store locator engagement', {
      ...loginState(userId),
      locationLatitude: latitude,
      locationLongitude: longitude,
      storename: stores?.find(isListedStore)?.name ?? '',
      '&&events': 'event21',
    });
  },
);

export const findInStoreSearchAnalyticsEvent = actionEvent(
  'Find in store search',
  (searchKeyword: string, radius: string | number, userId?: string) => ({
    ...loginState(userId),
    searchKeyword,
    radius,
    '&&events': 'event36',
  }),
);

export const saveAsMyStoreAnalyticsEvent = actionEvent('My Store', (storeId: string, userId?: string) => ({
  identifier: storeId,
  ...loginState(userId),
  '&&events': 'event263',
}));

export const appointmentEngagedAnalyticsEvent = actionEvent(
  'appointmentEngaged',
  (storeId: string, userId?: string) => ({
    identifier: storeId,
    ...loginState(userId),
    '&&events': 'event87',
  }),
);

/**
 * The three scan events share the hit name and eventName, so actionName and the event number
 * separate click, failure and success.
 */
export const scanBarcodeClickAnalyticsEvent = commonActionEvent('In Store', (customerId: string) => ({
  actionName: 'barcodescan',
  eventName: 'Barcode Scan',
  customerId,
  '&&events': 'event268',
}));

export const scanBarcodeFailAnalyticsEvent = commonActionEvent(
  'In Store',
  (customerId: string, storeId?: string) => ({
    actionName: 'barcodescanfail',
    eventName: 'Barcode Scan',
    customerId,
    barcodescanstore: storeId ?? '',
    '&&events': 'event249',
  }),
);

/**
 * The entry is written by hand with category, quantity, price and events left empty: id 100 named
 * Slim Shirt gives ';100;;;;eVar22=Slim Shirt'. The semicolons fix each position, so a separator
 * inside the name would shift or split the entry.
 */
export const scanBarcodeSuccessAnalyticsEvent = commonActionEvent(
  'In Store',
  (customerId: string, productId: string, productName: string, storeId?: string) => ({
    actionName: 'barcodescansuccess',
    eventName: 'Barcode Scan',
    customerId,
    barcodescanstore: storeId ?? '',
    '&&products': `;${productId};;;;eVar22=${withoutSeparators(productName)}`,
    '&&events': 'event248',
  }),
);
