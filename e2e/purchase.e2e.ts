/*
 * Buys a polo from the shop tab to the order number, as a guest on iOS in one brand and as a
 * signed-in member on Android in the other. `shopForPolo` brings both to the checkout, where the
 * tests differ in what has to be filled in. Each reads the total before placing the order,
 * compares it with the payment, and then looks at the order that the sandbox holds.
 */
import type { Page } from '@playwright/test';
import { chooseDelivery, field, saveAndContinue, saveGuestAddress } from '@/e2e/support/checkout';
import { button } from '@/e2e/support/locators';
import { expectOneOrder, fillCard, placeOrderButton, SECURITY_CODE, shownTotal } from '@/e2e/support/payment';
import { proceedToCheckout } from '@/e2e/support/paymentChoices';
import { openShopTab } from '@/e2e/support/shop';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';

const { polo } = samples;

/** By presses alone: through these categories to the polo, into the bag and on to checkout. */
async function shopForPolo(page: Page, categories: string[]) {
  await openShopTab(page);
  // Pressed in the order given, each on the screen that the one before it opened. The brands
  // differ in depth: three levels in one, two in the other.
  for (const category of categories) await button(page, category).click();
  await button(page, `Product title: ${polo.name}`).first().click();

  await page.getByRole('radio', { name: 'Color - Navy' }).click();
  await page.getByRole('radio', { name: 'M', exact: true }).click();
  // Both the name and the test id must fit, so a control with only one of them is left alone.
  await button(page, 'Add to bag').and(page.getByTestId('product-cta')).click();
  await page.getByRole('dialog', { name: 'Item Added to Bag' }).getByRole('button', { name: /bag/i }).click();

  await expect(page.getByTestId('bag')).toContainText(polo.name);
  await proceedToCheckout(page);
}

test('a guest goes from the shop tab to the order number', async ({ app, page, sandbox }) => {
  await app.launch({ brand: 'qm', os: 'ios' });
  await shopForPolo(page, ['Men', 'Clothing', 'Polo Shirts']);

  await saveGuestAddress(page);
  await chooseDelivery(page);
  await fillCard(page);
  const total = await shownTotal(page);
  await placeOrderButton(page).click();

  await expectOneOrder(page, sandbox, [['CREDIT_CARD', total]]);
  // A second line in the basket would fail, as the array's length counts. Fields of the line that
  // are not named here are ignored.
  expect(sandbox.shop.orders[0]?.basket.lines).toMatchObject([{ variantId: polo.variantId, quantity: 1 }]);
});

test("a member goes from the second brand's shop tab to the order number", async ({ app, page, sandbox }) => {
  await app.launch({ brand: 'tamsel', os: 'android' });
  await signIn(page);
  await shopForPolo(page, ['Men', 'Polo Shirts']);

  // The member's saved address is already selected, so the step is saved without filling anything
  // in.
  await expect(page.getByRole('radio', { name: 'Shipping address card', checked: true })).toBeVisible();
  await saveAndContinue(page);
  await chooseDelivery(page);
  // The security code is the only part of the card that is typed here.
  await field(page, 'CVV').fill(SECURITY_CODE);
  const total = await shownTotal(page);
  await placeOrderButton(page).click();

  await expectOneOrder(page, sandbox, [['CREDIT_CARD', total]]);
  expect(sandbox.shop.orders[0]?.customerId).toBe(shopSamples.member.id);
});
