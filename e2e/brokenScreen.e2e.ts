/*
 * Feeds the app answers from the shop that it cannot draw, and checks that the damage stays on one
 * screen: an apology is shown and the rest can still be used. Both tests alter the answers in a
 * Playwright route on their way to the page, so the sandbox's own data stays whole and removing
 * the route is enough to recover.
 */
import { openFilledBag } from '@/e2e/support/bag';
import { button } from '@/e2e/support/locators';
import { accountTab } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';

const SORRY = 'Something went wrong, please try again later';

test('a bag that cannot be drawn says so, and leaves the way back and the tabs working', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await openFilledBag(app, sandbox);
  await button(page, 'Back').click();

  await page.route(/\/baskets/, async (route) => {
    // The real answer is fetched first and just its currency changed. N/A is not a well-formed
    // currency code, while the rest of the bag stays as the shop sent it.
    const response = await route.fetch();
    await route.fulfill({ response, body: (await response.text()).replaceAll('"USD"', '"N/A"') });
  });
  await app.openLink(`${app.origin}/cart`);
  await expect(page.getByText(SORRY).filter({ visible: true })).toBeVisible();
  await button(page, 'Back').click();
  await accountTab(page).click();
  await expect(button(page, 'Sign in')).toBeVisible();
  await page.unrouteAll({ behavior: 'wait' });
});

test('a product that cannot be drawn says so until it is tried again', async ({ app, page }) => {
  const { id, name } = samples.polo;
  await app.launch();
  await page.route(/\/products\//, async (route) => {
    const response = await route.fetch();
    // Puts an object where a string belongs. The answer is still valid JSON, so the request itself
    // succeeds.
    const body = (await response.text()).replaceAll(`"name":"${name}"`, '"name":{"default":"Polo"}');
    await route.fulfill({ response, body });
  });
  await app.openLink(`${app.origin}/product/${id}`);
  await expect(button(page, 'Try again')).toBeVisible();
  await expect(page.getByText(SORRY)).toBeVisible();
  await button(page, 'development menu').click();
  await page.getByRole('button', { name: /^Failures/ }).click();
  await expect(page.getByText(/is not a function|object/).first()).toBeVisible();
  await button(page, 'Close').click();

  // The route goes first, as trying again would otherwise fetch the same broken name.
  await page.unrouteAll({ behavior: 'wait' });
  await button(page, 'Try again').click();
  await expect(page.getByText(name).first()).toBeVisible();
});
