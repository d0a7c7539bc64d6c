import type { Page } from '@playwright/test';
import { scrollToEnd } from '@/e2e/support/listing';
import { expect, test } from '@/e2e/support/test';
import type { Settings } from '@/environments/settings';
import { startCommercetools } from '@/testing/commercetools/startCommercetools';

const configure = (page: Page, settings: Partial<Settings>) =>
  page.addInitScript((settings) => Object.assign(globalThis, { __SANDBOX__: { settings } }), settings);

async function openFirstListing(page: Page, ...categories: string[]) {
  await page.getByRole('tab', { name: 'Shop' }).click();
  for (const name of categories) await page.getByRole('button', { name, exact: true }).click();
}

test('on commercetools the app lists every product, shows one, and refuses the bag', async ({
  app,
  page,
}) => {
  const server = await startCommercetools();
  // Passed on from the app's own origin, as the server allows no other.
  const base = `${app.origin}/commercetools`;
  await page.route(`${base}/**`, async (route) => {
    const response = await route.fetch({ url: route.request().url().replace(base, server.origin) });
    await route.fulfill({ response });
  });
  await configure(page, {
    COMMERCE_DATA_SOURCE: 'commercetools',
    COMMERCETOOLS_PROJECT_KEY: 'shop',
    COMMERCETOOLS_API_URL: base,
    COMMERCETOOLS_AUTH_URL: base,
    COMMERCETOOLS_CLIENT_ID: 'app',
    COMMERCETOOLS_CLIENT_SECRET: 'secret',
    COMMERCETOOLS_SCOPES: 'manage_project:shop',
  });

  try {
    await app.launch();
    await openFirstListing(page, 'Shirts');
    await expect(page.getByText('$125.00')).toBeVisible();
    await scrollToEnd(page);
    await page.getByRole('button', { name: 'View 2 More' }).click();
    await scrollToEnd(page);
    await page.getByRole('button', { name: 'Product title: Polo 20' }).click();

    await page.getByRole('radio', { name: 'M', exact: true }).click();
    await page.getByRole('button', { name: /^Add to bag/i }).click();
    await expect(page.getByText('this shop does not offer that')).toBeVisible();
  } finally {
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    await server.stop();
  }
});

test('on the mock data source the app shows a listing, a product and an empty bag', async ({ app, page }) => {
  await configure(page, { COMMERCE_DATA_SOURCE: 'mock' });
  await app.launch();
  await openFirstListing(page, "Men's");
  await page.getByRole('button', { name: 'Product title: Leather Gloves' }).click();
  await expect(page.getByRole('button', { name: /^Add to bag/i })).toBeVisible();

  await page.getByRole('button', { name: 'Cart' }).last().click();
  await page.getByRole('link', { name: 'Continue shopping' }).click();
});
