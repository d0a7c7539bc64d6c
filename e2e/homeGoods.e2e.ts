import { readFile } from 'node:fs/promises';
import type { Page } from '@playwright/test';
import { expectAccessible } from '@/e2e/support/accessibility';
import { openProduct } from '@/e2e/support/addToBag';
import { currentShopper, openBag } from '@/e2e/support/bag';
import { chooseDelivery, saveGuestAddress } from '@/e2e/support/checkout';
import { button, heading, option } from '@/e2e/support/locators';
import { expectOneOrder, fillCard, placeOrderButton, shownTotal } from '@/e2e/support/payment';
import { proceedToCheckout } from '@/e2e/support/paymentChoices';
import { openShopTab } from '@/e2e/support/shop';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';

const { sofa, woolSofa, lamp, rug } = samples;

const footerButton = (page: Page) => page.getByTestId('product-cta').filter({ visible: true });

/** The content rises as it fades in, and a press on a moving link can miss it. */
const expectPageAtRest = (page: Page) =>
  expect(page.getByTestId('product-content')).toHaveCSS('opacity', '1');

async function chooseSize(page: Page, name: RegExp) {
  await button(page, 'Size').click();
  const sheet = page.getByRole('dialog', { name: 'Select a Size' });
  await sheet.getByRole('radio', { name }).click();
  await expect(sheet).toBeHidden();
}

async function browseTo(page: Page, shelf: string, name: string) {
  await openShopTab(page);
  await button(page, 'Home').click();
  await button(page, shelf).click();
  await button(page, `Product title: ${name}`).first().click();
  await expectPageAtRest(page);
}

test('a sofa in a chosen fabric goes from its shelf to a placed order', async ({ app, page, sandbox }) => {
  test.slow();
  await app.launch();
  await browseTo(page, 'Furniture', sofa.name);
  await expect(page.getByTestId('product-overlay')).toBeVisible();

  await button(page, 'Open materials filter').click();
  await page.getByRole('checkbox', { name: 'Material refinement - Wool' }).click();
  await expectAccessible(page, 'material filter');
  await button(page, 'Apply filters').click();
  await expect(page.getByRole('radio', { name: /^Color - / })).toHaveCount(3);
  await option(page, 'Color - Ink Herringbone').click();
  await chooseSize(page, /^84 Inch 84" W x 40" D x 34" H \$6,895\.00$/);
  await expect(page.getByText('$6,895.00', { exact: true })).toBeVisible();
  await expectAccessible(page, 'home-goods page');

  await footerButton(page).click();
  const confirmation = page.getByRole('dialog', { name: 'Item Added to Bag' });
  await expect(confirmation).toContainText('Upholstery: Ink Herringbone');
  await confirmation.getByRole('button', { name: /view my bag/i }).click();
  await expect(page.getByTestId('bag')).toContainText('Ink Herringbone');
  await expect(page.getByTestId('bag')).toContainText('$6,895.00');
  await proceedToCheckout(page);
  await saveGuestAddress(page);
  await chooseDelivery(page);
  await fillCard(page);
  const total = await shownTotal(page);
  await placeOrderButton(page).click();

  await expectOneOrder(page, sandbox, [['CREDIT_CARD', total]]);
  expect(sandbox.shop.orders[0]?.basket.lines).toMatchObject([
    { variantId: woolSofa.variantId, quantity: 1 },
  ]);
});

test('"Edit" on a home-goods line replaces it and keeps its quantity', async ({ app, page, sandbox }) => {
  await app.launch({ brand: 'tamsel', os: 'android' });
  const customerId = await currentShopper(sandbox);
  // As added from the listed sofa's page, whose own variants are the linen ones.
  sandbox.shop.putInBasket(customerId, woolSofa.variantId, 2, { custom: { c_masterProdId: sofa.id } });
  await openBag(app);

  await page.getByRole('button', { name: /cart actions/i }).click();
  await page.getByRole('button', { name: /^edit cart item/i }).click();
  await expect(option(page, 'Color - Ink Herringbone')).toBeChecked();
  await expectPageAtRest(page);
  await option(page, 'Color - Slate Linen').click();
  await expect(page.getByText('$5,895.00', { exact: true })).toBeVisible();
  await button(page, 'Update').click();

  await expect(footerButton(page)).toBeHidden();
  await expect(page.getByTestId('bag')).toContainText('Slate Linen');
  await expect(page.getByTestId('bag')).toContainText('$11,790.00');
  expect(sandbox.shop.readBasket(customerId)?.lines).toMatchObject([{ variantId: '100070302', quantity: 2 }]);
});

test('a swatch has details of its own, and leather is ordered by phone', async ({ app, page }) => {
  await app.launch();
  await openProduct(app, sofa.id);
  await expectPageAtRest(page);

  await option(page, 'Color - Chestnut Leather, unavailable').click();
  await expect(button(page, 'Call customer service')).toBeVisible();
  await expect(footerButton(page)).toBeHidden();

  await button(page, 'See swatch details').click();
  const details = page.getByRole('dialog', { name: 'See swatch details' });
  await expect(heading(details, 'Chestnut Leather')).toBeVisible();
  await expect(details).toContainText('vegetable-tanned calfskin');
  await expectAccessible(page, 'swatch details');
  await button(details, 'Back').click();
  await expect(details).toBeHidden();
});

test("the tear sheet is the chosen size's", async ({ app, page }) => {
  await app.launch({ brand: 'tamsel', os: 'android' });
  await browseTo(page, 'Lighting', lamp.name);
  await chooseSize(page, /^Large/);

  await button(page, 'Dimensions').click();
  await expect(page.getByText('20" W x 20" D x 34" H')).toBeVisible();
  const download = page.waitForEvent('download');
  await button(page, 'Download specifications').click();

  await expect(page.getByText('File downloaded!')).toBeVisible();
  expect(await readFile(await (await download).path(), 'latin1')).toMatch(/^%PDF.*Size: Large.*34" H/s);
  const reported = (await app.vendorCalls('adobe', 'trackAction')).map(({ args }) => args[0]);
  expect(reported).toEqual(
    expect.arrayContaining(['Size swatch click', 'Any Details/shipping & return opened']),
  );
});

test('a sold-out rug offers a notice in place of the add', async ({ app, page }) => {
  await app.launch();
  await openProduct(app, rug.id);
  await expectPageAtRest(page);

  await option(page, 'Color - Olive').click();
  await chooseSize(page, /^9 x 12/);
  await button(page, 'Notify me when available').click();

  await expect(page.getByRole('textbox', { name: /email/i })).toBeInViewport();
});
