import { gzipSync } from 'node:zlib';
import { expect, type Page } from '@playwright/test';
import { currentShopper, openFilledBag } from '@/e2e/support/bag';
import { field, guestEmail, openCheckout } from '@/e2e/support/checkout';
import { listingLink, scrollBy, viewAll } from '@/e2e/support/listing';
import { button } from '@/e2e/support/locators';
import { openShopTab } from '@/e2e/support/shop';
import { AnimationDuration } from '@/foundation/constants/timing';
import { sampleCategories, samples } from '@/sandbox/catalogue/samples';
import { longestTask } from './measureTasks';
import { timeLaunch, timePress } from './stopwatch';
import type { Scenario } from './visit';

/** Over a listing the picture flies to the top and the gallery fades in; only then is the rest drawn. */
const OVERLAY_ANIMATIONS_MS = 2 * AnimationDuration.Medium;
const KEY_INTERVAL_MS = 80;

async function gzippedScriptKB(page: Page, until: number) {
  const urls = await page.evaluate(
    (until) =>
      performance
        .getEntriesByType('resource')
        .filter(({ name, startTime }) => name.endsWith('.js') && startTime < until)
        .map(({ name }) => name),
    until,
  );
  let bytes = 0;
  for (const url of urls) bytes += gzipSync(await (await page.request.get(url)).body()).length;
  return bytes / 1000;
}

/** The guest has tokens and a basket, but the browser has kept no script. */
export const launch: Scenario = async ({ app, page, sandbox, devTools, slowDown }) => {
  await app.launch();
  await currentShopper(sandbox);
  await page.goto('about:blank');
  await devTools.send('Network.clearBrowserCache');

  await slowDown();
  const elapsed = await timeLaunch(
    page,
    () => app.restart(),
    { selector: '[role=tab][aria-label=Shop]' },
    { selector: '[role=button]', text: 'Women' },
  );
  return { launch: elapsed, script: await gzippedScriptKB(page, elapsed) };
};

/** Each screen is opened for the first time, so its script is still to be loaded. */
export const listing: Scenario = async ({ app, page, slowDown }) => {
  await app.launch();
  await openShopTab(page);
  await button(page, 'Men').click();
  await button(page, 'Clothing').click();

  await slowDown();
  const listing = await timePress(button(page, 'Polo Shirts'), { selector: '[aria-label^="Product title"]' });
  const product = await timePress(button(page, `Product title: ${samples.polo.name}`).first(), {
    selector: '[data-testid=product-overlay] [role=heading]',
    text: samples.polo.name,
  });
  return { listing, productOverlay: product - OVERLAY_ANIMATIONS_MS, productOverlayInAll: product };
};

export const bag: Scenario = async ({ app, page, sandbox, slowDown }) => {
  await app.launch();
  const customerId = await currentShopper(sandbox);
  for (const { variantId } of [samples.polo, samples.sale, samples.dress]) {
    sandbox.shop.putInBasket(customerId, variantId);
  }
  await app.restart();
  await expect(button(page, 'Cart')).toHaveText('3');

  await slowDown();
  const bag = await timePress(button(page, 'Cart'), {
    selector: '[data-testid=bag]:not(:has(> [role=progressbar])) [role=listitem]',
    text: samples.polo.name,
  });
  await expect(page.getByTestId('bag')).toHaveAttribute('aria-busy', 'false');
  const line = page.getByRole('listitem').filter({ hasText: samples.polo.name });
  const productScreen = await timePress(line.getByRole('button', { name: 'Cart product image' }), {
    selector: '[role=heading]',
    text: samples.polo.name,
  });
  return { bag, productScreen };
};

export const scrolling: Scenario = async ({ app, page, slowDown }) => {
  await app.launch({ link: listingLink(sampleCategories.of2000) });
  await viewAll(page, 2000);
  // A second's rest, in which the pictures arrive.
  await scrollBy(page, 0, 60);
  // Loading them leaves so much behind that the engine soon clears up: at times during the scrolling, at times before.
  await page.evaluate('gc()');

  await slowDown();
  let tiles = 0;
  const scrollTask = await longestTask(page, async () => {
    // A drag, a fling and the way back.
    for (const step of [60, 240, -120]) tiles = Math.max(tiles, await scrollBy(page, step, 40));
  });
  return { scrollTask, tiles };
};

export const typing: Scenario = async ({ app, page, sandbox, slowDown }) => {
  await app.launch();
  await openFilledBag(app, sandbox);
  await openCheckout(app);
  await field(page, 'Email').click();
  const type = async (name: string, text: string) => {
    await field(page, name).focus();
    await page.keyboard.type(text, { delay: KEY_INTERVAL_MS });
  };

  await slowDown();
  const typingTask = await longestTask(page, async () => {
    await type('Email', guestEmail);
    await type('First Name', 'Ada');
    await type('Last Name', 'Lovelace');
    await type('Phone Number', '2125550123');
    await type('Street Address', '12 Madi');
    await page
      .getByText(/12 Madison/)
      .first()
      .click();
    await expect(field(page, 'City')).not.toBeEmpty();
  });
  return { typingTask };
};
