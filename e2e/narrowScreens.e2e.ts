/*
 * Checks the tightest layouts on screens 320 and 360 points wide: two headers, the bag's quantity
 * button and a button label in the checkout. Distances are measured between what is drawn and not
 * between element boxes, because padding would hide or feign a gap.
 */
import type { Locator } from '@playwright/test';
import { openFilledBag } from '@/e2e/support/bag';
import { openCheckout } from '@/e2e/support/checkout';
import { button, heading } from '@/e2e/support/locators';
import { openShopTab } from '@/e2e/support/shop';
import { expect, test } from '@/e2e/support/test';

const MIN_GAP = 6;
const PAGE_MARGIN = 20;

/** The box of what an element shows: for a text, that is without its padding. */
const inkOf = (locator: Locator) =>
  locator.evaluate((element) => {
    const range = document.createRange();
    range.selectNodeContents(element);
    const { left, right, height } = range.getBoundingClientRect();
    return { left, right, height };
  });

for (const width of [320, 360]) {
  test(`at ${width} points nothing touches or overflows`, async ({ app, page, sandbox }) => {
    await page.setViewportSize({ width, height: 568 });
    await app.launch();
    const search = page.getByRole('button', { name: /search/i }).first();
    // A title that ends at 250 beside a search button that starts at 262 has a gap of 12 and
    // passes. An overlap gives a negative number.
    const gapToSearch = async (title: Locator) => (await inkOf(search)).left - (await inkOf(title)).right;

    await openShopTab(page);
    await expect
      .poll(() => gapToSearch(page.getByRole('img', { name: 'Davrin Olvesk' }).first()))
      .toBeGreaterThan(MIN_GAP);

    // Sixty letters without a space cannot wrap at a word, so the heading has to be cut short.
    const keyword = 'x'.repeat(60);
    await app.openLink(`${app.origin}/shop/pindex?keyword=${keyword}`);
    await expect.poll(() => gapToSearch(heading(page, keyword).first())).toBeGreaterThan(MIN_GAP);

    await openFilledBag(app, sandbox);
    const plus = await button(page, 'Increase').boundingBox();
    // At 320 points the button must end at 300 or before. A button without a box gives null, which
    // fails the comparison too.
    expect(plus && plus.x + plus.width).toBeLessThanOrEqual(width - PAGE_MARGIN);

    await openCheckout(app);
    // A label that broke into a second line would be higher than this.
    expect((await inkOf(button(page, 'Sign in').getByText('Sign in'))).height).toBeLessThan(24);
  });
}
