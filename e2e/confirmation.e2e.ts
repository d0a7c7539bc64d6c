/*
 * Places orders as a guest and compares the confirmation with what the sandbox has stored. Each
 * test goes from a filled bag through checkout and card to the order button; from there they part,
 * to the sums on the page, to joining afterwards, and to an order whose answer was lost and which
 * the app must confirm after a restart.
 */
import type { Page } from '@playwright/test';
import { button } from '@/e2e/support/locators';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { openBag, openFilledBag, totalsAmount } from './support/bag';
import { checkOutAsGuest, guestEmail } from './support/checkout';
import { confirmedOrderNumber } from './support/confirmation';
import { fillCard, placeOrderButton } from './support/payment';
import { fillCredentials } from './support/signIn';
import { expect, test } from './support/test';

/**
 * Whole cents keep the sums exact, where fractions of dollars could drift. Just the digits are
 * kept, so "$1,234.50" becomes 123450, and a minus sign is lost.
 */
const cents = async (page: Page, label: string) =>
  Number((await totalsAmount(page, label).innerText()).replace(/\D/g, ''));

test('a reduced order, partly picked up, is confirmed with rows that add up to the charge', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch({ brand: 'qm', os: 'ios' });
  // Enough for the automatic order promotion.
  await openFilledBag(app, sandbox, [
    { ...samples.sale, quantity: 7 },
    { ...samples.promoted, custom: { c_hasGiftBox: true } },
    { ...samples.polo, storeId: sampleStores.stocked },
  ]);
  await checkOutAsGuest(app);
  await fillCard(page);
  await placeOrderButton(page).click();

  expect(await confirmedOrderNumber(page)).toBe(String(sandbox.shop.orders[0]?.number));
  expect(sandbox.shop.orders[0]?.pricing.orderDiscounts).toHaveLength(1);
  const added = await Promise.all(
    ['Subtotal:', 'Gift Box(es):', 'Shipping:', 'Tax:'].map((row) => cents(page, row)),
  );
  const total = await cents(page, 'ORDER TOTAL:');
  // Discounts are subtracted because `cents` gives them without a sign. Rows of 10000, 500, 800
  // and 900 with discounts of 2000 must give a total of 10200.
  expect(added.reduce((sum, amount) => sum + amount) - (await cents(page, 'Discounts:'))).toBe(total);
  // The lists have to match in length too, so there is exactly one charge. Its amount is a string
  // in dollars: 10200 becomes "102.00".
  expect(sandbox.shop.charges).toMatchObject([{ amount: (total / 100).toFixed(2) }]);

  const lines = page.getByRole('button', { name: /^Order product title/ });
  // Lines to be collected are listed apart: the polo appears once Pick Up is chosen, in place of
  // these two.
  await expect(lines).toHaveText([samples.sale.name, samples.promoted.name]);
  await page.getByRole('radio', { name: 'Pick Up' }).click();
  await expect(lines).toHaveText([samples.polo.name]);
  await expect(page.getByRole('link', { name: 'Store Details' })).toBeVisible();

  await button(page, 'Pick up Information').click();
  await expect(page.getByRole('heading', { name: 'Store Hours' }).locator('..')).toContainText('MON');
});

test('a guest joins on the confirmation, and leaves by an empty bag', async ({ app, page, sandbox }) => {
  await app.launch({ brand: 'tamsel', os: 'android' });
  await openFilledBag(app, sandbox);
  await checkOutAsGuest(app);
  await fillCard(page);
  await placeOrderButton(page).click();
  const thanks = page.getByRole('heading', { name: /^Thank You/ });
  await expect(thanks).toContainText('Maya');

  const join = page.getByRole('button', { name: 'Create Account' });
  await fillCredentials(page, { email: guestEmail, password: 'Linen&Wool42' });
  await page.getByRole('textbox', { name: 'Name', exact: true }).fill('May');
  await join.click();
  // The new name is the old one without its last letter, so the pattern is tied to the end of the
  // heading. Without that, the old greeting would pass too.
  await expect(thanks).toHaveText(/May$/);
  await expect(join).toBeHidden();

  await button(page, 'Back').click();
  await expect(page.getByText('Your Shopping Bag is Empty')).toBeVisible();
  await button(page, 'Back').click();
  // The second Back closes the bag and must not return to the confirmation.
  await expect(page.getByTestId('bag')).toHaveCount(0);
  await expect(thanks).toBeHidden();
});

test('an order during which the app was quit is confirmed once the shop can be reached again', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await openFilledBag(app, sandbox);
  await checkOutAsGuest(app);
  await fillCard(page);
  const order = sandbox.breakRequest(/POST .*\/orders/, 'lose-answer');
  await placeOrderButton(page).click();
  // Waits until the request has got to the sandbox, as quitting sooner could leave no order to
  // confirm.
  await order.reached;

  // Has no limit, so that repeated requests fail as well until it is mended.
  const outage = sandbox.breakRequest('/qmdapi', 'drop', { times: Infinity });
  await app.restart();
  await app.openLink(`${app.origin}/cart`);
  const error = page.getByRole('dialog', { name: 'An error has occurred.' });
  await expect(error).toBeVisible();
  // The shop is mended while the browser is offline, so it can be reached again from the moment
  // the connection returns. The app has to notice that without a tap.
  await page.context().setOffline(true);
  outage.mend();
  await page.context().setOffline(false);
  expect(await confirmedOrderNumber(page)).toBe(String(sandbox.shop.orders[0]?.number));
  await expect(error).toBeHidden();

  // A second restart shows that the order is settled: the bag is empty and the number does not
  // come up again.
  await app.restart();
  await openBag(app);
  await expect(page.getByText('Your Shopping Bag is Empty')).toBeVisible();
  await expect(page.getByTestId('order-number')).toHaveCount(0);
});
