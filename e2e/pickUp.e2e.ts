/*
 * Takes store pick-up from the product page to a paid order, and in the bag moves lines between
 * delivery and pick-up and from one store to another. Steps go through the page, while
 * sandbox.shop sets the stock and is read afterwards, so that the screen's claims are checked
 * against the stored basket. That basket names its store in pickUpStoreId, and a line names it in
 * storeId, which is undefined when the line ships.
 */
import type { Page } from '@playwright/test';
import type { App } from '@/e2e/support/App';
import { expectAccessible } from '@/e2e/support/accessibility';
import { chooseVariant } from '@/e2e/support/addToBag';
import { openFilledBag } from '@/e2e/support/bag';
import { billingTexts, field, saveAndContinue, saveContactEmail } from '@/e2e/support/checkout';
import { button, heading } from '@/e2e/support/locators';
import { expectOneOrder, fillCard, placeOrderButton, shownTotal } from '@/e2e/support/payment';
import { proceedToCheckout } from '@/e2e/support/paymentChoices';
import { allowLocation, searchStores, storeCard } from '@/e2e/support/stores';
import { expect, test } from '@/e2e/support/test';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';

const { polo, sale } = samples;
const { stocked: MADISON, alsoStocked: SOHO } = sampleStores;

/**
 * Looks inside one store's card, because other stores in the list offer a button with the same
 * label.
 */
const pickUpAt = (page: Page, store: string) => button(storeCard(page, store), 'Pick up here').click();
const addedSheet = (page: Page) => page.getByRole('dialog', { name: 'Item Added to Bag' });
const singleStoreSheet = (page: Page) => page.getByRole('dialog', { name: /limited to a single store/ });

/**
 * Leaves the finder open for one variant, which is chosen first because stock is a matter of size
 * and colour.
 */
async function openFinder(app: App, variantId: string = polo.variantId) {
  await chooseVariant(app, variantId);
  await button(app.page, 'Find in store').click();
}

for (const { brand, os, by } of [
  { brand: 'qm', os: 'ios', by: 'zip code' },
  { brand: 'tamsel', os: 'android', by: 'position' },
] as const) {
  test(`${brand}: a shopper finds a store by ${by}, picks up there and orders`, {
    tag: '@slow-network',
  }, async ({ app, page, sandbox }) => {
    await allowLocation(app, brand);
    await app.launch({ brand, os });
    await openFinder(app);
    // Only the stores have it now.
    sandbox.shop.sellOut(polo.variantId);
    // Both ways lead to the same list of stores. The heading below tells them apart, with "10012"
    // after a zip code and "your location" after a position.
    if (by === 'zip code') await searchStores(page);
    else await button(page, 'Store zip code location').click();

    await expect(
      heading(page, `4 stores within 30 miles of ${by === 'position' ? 'your location' : '10012'}`),
    ).toBeVisible();
    await expect(storeCard(page, 'Brooklyn Heights')).toContainText(/Out of Stock.*Ship Instead/);
    await expectAccessible(page, 'the pick-up finder');
    await pickUpAt(page, 'SoHo');
    await addedSheet(page).getByRole('button', { name: /bag/i }).click();

    await expect(button(page, 'Edit pick up store')).toContainText('84 Greene Street');
    await proceedToCheckout(page);
    await saveContactEmail(page);
    await saveAndContinue(page);
    await fillCard(page);
    for (const [name, text] of Object.entries(billingTexts)) await field(page, name).fill(text);
    // Read while the payment page is still there; the order is later compared with this amount.
    const total = await shownTotal(page);
    await placeOrderButton(page).click();

    await expectOneOrder(page, sandbox, [['CREDIT_CARD', total]]);
    // The store has to be right in two places, on the basket and on its line.
    expect(sandbox.shop.orders[0]?.basket).toMatchObject({
      pickUpStoreId: SOHO,
      lines: [{ variantId: polo.variantId, quantity: 1, storeId: SOHO }],
    });
    // Asking for expanded: false finds the section only while it is closed, so the click can open
    // it but never close it.
    await page.getByRole('button', { name: /pick.?up/i, expanded: false }).click();
    await expect(page.getByText('SoHo', { exact: true }).filter({ visible: true })).toBeVisible();
  });
}

test('a line moves from delivery to pick-up and back in the bag', async ({ app, page, sandbox }) => {
  await app.launch();
  await openFilledBag(app, sandbox);
  await button(page, 'Pick Up').click();
  await searchStores(page);
  await pickUpAt(page, 'Madison Avenue');

  await expect(button(page, 'Edit pick up store')).toContainText('710 Madison Avenue');
  // Polled, because the stored basket need not have changed at the moment the page shows the new
  // address.
  await expect
    .poll(() => sandbox.shop.readBasket())
    .toMatchObject({ pickUpStoreId: MADISON, lines: [{ storeId: MADISON }] });

  await button(page, 'Delivery').click();
  await expect(button(page, 'Edit pick up store')).toBeHidden();
  expect(sandbox.shop.readBasket()).toMatchObject({ lines: [{ storeId: undefined }] });
});

test('a second store tells what it has of the bag, and asks before it replaces the first', async ({
  app,
  page,
  sandbox,
}) => {
  // Only the sale item is sold out in SoHo, and the polo is still there. That gives "1 of 2 items"
  // further down.
  sandbox.shop.sellOut(sale.variantId, SOHO);
  await app.launch();
  await openFilledBag(app, sandbox, [{ ...polo, storeId: MADISON }, sale]);
  await button(page, 'Edit pick up store').click();
  await searchStores(page);

  const count = button(storeCard(page, 'SoHo'), 'View available items in store');
  await expect(count).toHaveText('1 of 2 items');
  await count.click();
  // An array makes toHaveText compare the number of items too, so the missing sale item would fail
  // the test if it were listed.
  await expect(page.getByRole('listitem')).toHaveText([
    new RegExp(`${polo.name}.*Navy.*Size: M.*\\$110\\.00`),
  ]);
  await expectAccessible(page, 'the available items');
  await button(page, 'Back').click();

  await pickUpAt(page, 'SoHo');
  // Cancel must leave the basket with Madison Avenue. The same press afterwards has to ask again,
  // and only Proceed moves the basket to SoHo.
  await button(singleStoreSheet(page), 'Cancel').click();
  await expect(singleStoreSheet(page)).toBeHidden();
  expect(sandbox.shop.readBasket()?.pickUpStoreId).toBe(MADISON);

  await pickUpAt(page, 'SoHo');
  await button(singleStoreSheet(page), 'Proceed').click();
  await expect(button(page, 'Edit pick up store')).toContainText('84 Greene Street');
  await expect.poll(() => sandbox.shop.readBasket()?.pickUpStoreId).toBe(SOHO);
});

test('after a failed pick-up, "Ship Instead" ships', async ({ app, page, sandbox }) => {
  await app.launch();
  await openFinder(app);
  await searchStores(page);

  // Set after the search, so that the finder already has its stores and the failure falls on
  // putting the item into the basket.
  sandbox.breakRequest(/POST .*\/items/, { status: 500 });
  await pickUpAt(page, 'SoHo');
  await expect(page.getByText(/something went wrong/i)).toBeVisible();

  await button(storeCard(page, 'Brooklyn Heights'), 'Ship Instead').click();
  await expect(addedSheet(page)).toContainText(polo.name);
  // The array must match in length as well: one line without a store, and nothing left over from
  // the failed pick-up.
  expect(sandbox.shop.readBasket()?.lines).toMatchObject([{ variantId: polo.variantId, storeId: undefined }]);
});
