/*
 * Runs the app on two other sources of commerce data, a local commercetools server and the mock
 * source. `configure` plants the settings before the page's own scripts run, so it must precede
 * the launch. The `commercetools` fixture does this itself and also passes the app's requests on
 * to its server, noting each and failing them on demand. Tests on the mock source do not ask for
 * the fixture, so no server is started for them.
 */
import type { Page } from '@playwright/test';
import { openBag, totalsAmount } from '@/e2e/support/bag';
import { openCheckout, saveGuestAddress } from '@/e2e/support/checkout';
import { scrollToEnd } from '@/e2e/support/listing';
import { test as base, expect } from '@/e2e/support/test';
import type { Settings } from '@/environments/settings';
import { startCommercetools } from '@/testing/commercetools/startCommercetools';

const BRANDS = ['qm', 'tamsel'] as const;

const inView = (page: Page, text: string) => page.getByText(text).filter({ visible: true });

/**
 * The script runs on each load, so the settings hold after a reload too. It sets `__SANDBOX__` as
 * a whole: of two calls, one would replace the other's settings instead of adding to them.
 */
const configure = (page: Page, settings: Partial<Settings>) =>
  page.addInitScript((settings) => Object.assign(globalThis, { __SANDBOX__: { settings } }), settings);

/**
 * The running server with its controls, together with what the fixture's route notes and obeys. A
 * test may change `isDown` at any time, as the route reads it for each request.
 */
type Commercetools = Awaited<ReturnType<typeof startCommercetools>> & {
  /** Every request, by method and path. */
  requests: string[];
  /** Requests to it fail while this is set. */
  isDown: boolean;
};

/**
 * Playwright sets this up just for tests that name it among their arguments.
 */
const test = base.extend<{ commercetools: Commercetools }>({
  /** The app runs on this one in place of Commerce Cloud. */
  commercetools: async ({ app, page }, use) => {
    const server = await startCommercetools();
    const commercetools: Commercetools = { ...server, requests: [], isDown: false };
    // Passed on from the app's own origin, as the server allows no other.
    const passedOn = `${app.origin}/commercetools`;
    await page.route(`${passedOn}/**`, async (route) => {
      const request = route.request();
      // What follows the prefix, so that a POST to `/commercetools/shop/me/carts` on the app's
      // origin is noted as "POST /shop/me/carts".
      const path = request.url().replace(passedOn, '');
      // Noted before the check for an outage, so that failed requests are listed as well.
      commercetools.requests.push(`${request.method()} ${path}`);
      if (commercetools.isDown) return route.fulfill({ status: 503 });
      // Sent with the method, headers and body of the app's own request; just the address differs.
      return route.fulfill({ response: await route.fetch({ url: server.origin + path }) });
    });
    await configure(page, {
      COMMERCE_DATA_SOURCE: 'commercetools',
      COMMERCETOOLS_PROJECT_KEY: 'shop',
      COMMERCETOOLS_API_URL: passedOn,
      COMMERCETOOLS_AUTH_URL: passedOn,
      COMMERCETOOLS_CLIENT_ID: 'app',
      COMMERCETOOLS_CLIENT_SECRET: 'secret',
      COMMERCETOOLS_SCOPES: 'manage_project:shop',
    });
    // The test runs during this call, and what follows cleans up. The route goes before the server
    // stops, and errors of requests still under way are ignored, as they say nothing about the
    // test.
    await use(commercetools);
    await page.unrouteAll({ behavior: 'ignoreErrors' });
    await server.stop();
  },
});

async function openFirstListing(page: Page, category: string) {
  await page.getByRole('tab', { name: 'Shop' }).click();
  await page.getByRole('button', { name: category, exact: true }).click();
}

for (const brand of BRANDS) {
  test.describe(`on commercetools, ${brand}`, () => {
    test('lists every product and shows one, which it does not put into the bag', async ({
      app,
      page,
      commercetools,
    }) => {
      await app.launch({ brand });
      await openFirstListing(page, 'Shirts');
      await expect(page.getByText('$125.00')).toBeVisible();
      await scrollToEnd(page);
      // Accepts both wordings of the button, "View 2 More" and "Show More", in any case.
      await page.getByRole('button', { name: /^(View 2|Show) More$/i }).click();
      await scrollToEnd(page);
      await page.getByRole('button', { name: 'Product title: Polo 20' }).click();

      await page.getByRole('radio', { name: 'S', exact: true }).click();
      await page.getByRole('button', { name: /^Add to bag/i }).click();
      await expect(inView(page, 'this shop does not offer that')).toBeVisible();
      // The refusal must come without an attempt to change a cart. Comparing with an empty list,
      // not a count, prints the stray requests on failure.
      expect(commercetools.requests.filter((request) => request.startsWith('POST /shop/me/carts/'))).toEqual(
        [],
      );
    });

    test('shows the bag with its prices and promo code, and changes it', async ({
      app,
      page,
      commercetools,
    }) => {
      // The cart is filled on the server before the launch, so the app has to find it there.
      await commercetools.putInCart('oxford-M', 2);
      await commercetools.putInCart('linen-L');
      await app.launch({ brand });
      await openBag(app);
      const line = page.getByRole('listitem').filter({ hasText: 'Oxford Shirt' });
      await expect(line).toContainText('Size: M');
      await expect(line).toContainText('$39.80');
      // Two Oxford shirts at $19.90 make $39.80, and the linen shirt adds $125.00.
      await expect(totalsAmount(page, 'Subtotal:')).toHaveText('$164.80');

      await line.getByRole('button', { name: 'Increase' }).click();
      // Three at $19.90. Once the linen shirt is removed, this is also the subtotal.
      await expect(line).toContainText('$59.70');
      // Counting starts at 0, so this is the second row, the linen shirt.
      await page.getByRole('listitem').nth(1).getByRole('button', { name: 'Remove cart item' }).click();
      await expect(page.getByText('Linen Shirt')).toBeHidden();
      await expect(totalsAmount(page, 'Subtotal:')).toHaveText('$59.70');

      await page.getByRole('button', { name: 'Apply a promo code' }).click();
      await page.getByLabel('Promo Code', { exact: true }).fill('WELCOME');
      await page.getByLabel('Promo Code', { exact: true }).press('Enter');
      await expect(page.getByText('Promo: WELCOME')).toBeVisible();
      await page.getByRole('button', { name: 'Remove promo code' }).click();
      await expect(page.getByText('Promo: WELCOME')).toBeHidden();
    });

    test('keeps a bag that could not be read, and says that it takes no orders', async ({
      app,
      page,
      commercetools,
    }) => {
      await commercetools.putInCart('oxford-M', 2);
      // Set before the launch, so that the app's first reading of the bag fails.
      commercetools.isDown = true;
      await app.launch({ brand });
      await openBag(app);
      await expect(page.getByText('An error has occurred')).toBeVisible();
      await page.getByRole('button', { name: 'Close modal' }).click();
      await expect(page.getByText('Something went wrong')).toBeVisible();

      commercetools.isDown = false;
      // By itself, the app may have asked again first.
      const tryAgain = page.getByRole('button', { name: 'Try again' }).filter({ visible: true });
      // The button may vanish between the look and the tap if the app recovers on its own. The tap
      // then gives up after 2 seconds, and the next round finds the shirt without it.
      await expect(async () => {
        if (await tryAgain.isVisible()) await tryAgain.click({ timeout: 2000 });
        await expect(page.getByRole('listitem')).toContainText('Oxford Shirt', { timeout: 5000 });
      }).toPass();
      // A new cart would be made at this path. The empty list shows that the failed reading was
      // not taken for a missing cart, which would have put an empty bag in place of the full one.
      expect(commercetools.requests.filter((request) => request.endsWith('/me/carts'))).toEqual([]);

      await openCheckout(app);
      // Both pieces of the one line are counted, which shows that the bag came back whole.
      await expect(page.getByText('In your bag (2)')).toBeVisible();
      await saveGuestAddress(page);
      // The checkout goes as far as the address, which stays on the page, and then gives the
      // reason why it ends there.
      await expect(page.getByText('this shop does not take orders')).toBeVisible();
      await expect(page.getByText('245 W 17th St')).toBeVisible();
    });
  });

  test(`on the mock data source ${brand} filters, and keeps a guest’s wishes and what they viewed`, async ({
    app,
    page,
  }) => {
    await configure(page, { COMMERCE_DATA_SOURCE: 'mock' });
    await app.launch({ brand });
    await app.openLink(`${app.origin}/electronics`);
    await page.getByRole('button', { name: 'Filter & Sort' }).click();
    const filters = page.getByRole('dialog', { name: 'Filter & Sort' });
    await filters.getByRole('button', { name: 'Brand' }).click();
    await filters.getByRole('checkbox', { name: 'Esterlin' }).click();
    await filters.getByRole('button', { name: 'Apply (1)' }).click();
    const tiles = page.getByRole('button', { name: /^Product title: / });
    await expect(tiles).toHaveCount(1);
    // The name is taken from the tile that the filter left, to be looked for after the restart.
    const wish = (await tiles.innerText()).trim();
    // With one tile left there is a single heart to match; with several, the click would fail as
    // ambiguous.
    const heart = page.getByRole('button', { name: 'Favorite' });
    await heart.click();
    await expect(heart).toHaveAttribute('aria-pressed', 'true');

    // Viewed before the restart, so that finding the gloves under "Recently Viewed" at the end
    // shows that the history was stored, as the wish was.
    await app.openLink(`${app.origin}/mens/GL210.html`);
    await expect(page.getByRole('heading', { name: 'Leather Gloves' })).toBeVisible();
    await app.restart();
    await page.getByRole('tab', { name: 'Account' }).click();
    await expect(inView(page, wish)).toBeVisible();

    await app.openLink(`${app.origin}/mens/CL100.html`);
    await expect(page.getByRole('heading', { name: 'Silver Cufflinks' })).toBeVisible();
    // The wheel scrolls what lies under the pointer, so the pointer is put over the page first.
    await page.mouse.move(195, 400);
    await page.mouse.wheel(0, 600);
    await expect(page.getByText('Recently Viewed')).toBeVisible();
    await expect(inView(page, 'Leather Gloves')).toBeVisible();
  });
}

test('on the mock data source the website’s addresses lead to its products, and to the pages for help', async ({
  app,
  page,
}) => {
  await configure(page, { COMMERCE_DATA_SOURCE: 'mock' });
  await app.launch();
  await app.openLink(`${app.origin}/mens/GL210.html`);
  await expect(page.getByRole('heading', { name: 'Leather Gloves' })).toBeVisible();
  await app.openLink(`${app.origin}/faq`);
  // The answer is inside an iframe, whose content a locator on the page itself does not reach.
  await expect(page.frameLocator('iframe').getByText('When will my order arrive?')).toBeVisible();

  await page.getByRole('button', { name: 'Cart' }).last().click();
  // The click is itself the check: it fails if the Cart button did not lead to a screen with this
  // link.
  await page.getByRole('link', { name: 'Continue shopping' }).click();
});
