import { expect, type Page } from '@playwright/test';
import { sampleZipCodes } from '@/sandbox/catalogue/samples';
import type { App } from './App';
import { field } from './checkout';
import { button } from './locators';

export const storeCard = (page: Page, name: string) => page.getByRole('group', { name, exact: true });

export const openStoresTab = (page: Page) => page.getByRole('tab', { name: 'Stores' }).click();

/** Searches in the store finder that is open. */
export async function searchStores(page: Page, zipCode: string = sampleZipCodes.withStores) {
  await field(page, 'Zip code').fill(zipCode);
  // Until then the earlier searches hang over the button.
  await field(page, 'Zip code').blur();
  await button(page, 'Search').filter({ hasText: 'Search' }).click();
}

/** Before the launch: the shopper has allowed the app their location. */
export async function allowLocation({ page }: App, brand = 'qm') {
  await page.addInitScript((key) => {
    if (window === window.top && location.origin !== 'null') localStorage[key] = 'granted';
  }, `${brand}:permission:location`);
}

/** Plays the geofencing service, which sees the shopper enter a store or, without one, leave. */
export async function crossGeofence(app: App, storeId?: string) {
  await expect.poll(() => app.vendorCalls('geofencing', 'onLocation')).not.toEqual([]);
  const geofences = storeId ? [{ tag: 'Retail Location', externalId: `00${storeId}` }] : [];
  await app.stageVendorAnswer('geofencing', 'trackOnce', { user: { geofences } });
  await app.sendVendorEvent('geofencing', 'location', { user: { geofences } });
}
