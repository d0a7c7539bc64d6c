import type { Page } from '@playwright/test';
import { samples } from '@/sandbox/catalogue/samples';
import { addToBag, chooseVariant } from './support/addToBag';
import { appLink } from './support/appLink';
import { openFilledBag } from './support/bag';
import { button, selectedTab, tab } from './support/locators';
import { openPaymentChoices } from './support/paymentChoices';
import { cancelSearch, openSearch } from './support/shop';
import { expect, test } from './support/test';

const forever = { times: Number.POSITIVE_INFINITY };
const isWaiting = (page: Page) => expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible();

test('a slow story button says that it waits, and opens one page however often it is pressed', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch({ link: appLink('core/polo-shirt') });
  const shopThePolo = button(page, 'Shop the polo');
  await expect(shopThePolo).toBeVisible();
  const slow = sandbox.breakRequest(`/products/${samples.polo.id}`, 'stall', forever);
  for (let press = 0; press < 3; press++) {
    await shopThePolo.click();
    await page.waitForTimeout(400);
  }
  await isWaiting(page);
  slow.mend();
  await expect(button(page, 'Add to bag').first()).toBeVisible();
  await button(page, 'Back').click();
  await expect(shopThePolo).toBeVisible();

  const away = sandbox.breakRequest(`/products/${samples.polo.id}`, 'stall', forever);
  await shopThePolo.click();
  await away.reached;
  await tab(page, 'Shop').click();
  away.mend();
  await page.waitForTimeout(1000);
  await expect(selectedTab(page)).toHaveAccessibleName('Shop');
  await expect(button(page, 'Add to bag')).toHaveCount(0);
});

test('a slow product link opens nothing over the bag that the shopper has reached since', async ({
  app,
  page,
  sandbox,
}) => {
  const bagTitle = page.getByRole('heading', { name: /Your Bag/i });
  await app.launch();
  await addToBag(app);
  const slow = sandbox.breakRequest(`/products/${samples.dress.id}`, 'stall', forever);
  await app.openLink(`${app.origin}/women/dresses/${samples.dress.id}.html`);
  await slow.reached;
  await button(page, 'Cart').click();
  await expect(bagTitle).toBeVisible();
  slow.mend();
  await page.waitForTimeout(1000);
  await expect(bagTitle).toBeVisible();

  await button(page, 'Back').dblclick();
  await expect(button(page, 'Add to bag').last()).toBeVisible();
});

test('the word that a slow add arrived waits under the search, and leads to the bag', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await chooseVariant(app, samples.polo.variantId);
  const slow = sandbox.breakRequest(/POST .*\/items/, 'stall');
  await button(page, 'Add to bag').last().click();
  await slow.reached;
  const { dialog } = await openSearch(page);
  slow.mend();
  await expect.poll(() => sandbox.shop.readBasket()?.lines.length).toBe(1);
  await cancelSearch(dialog);
  await button(page, 'View my bag').click();
  await expect(page.getByRole('heading', { name: /Your Bag/i })).toBeVisible();
});

test('the bag’s last "+" is made before the checkout opens, however often that is pressed', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await openFilledBag(app, sandbox);
  const step = sandbox.breakRequest(/PATCH .*\/items\//, 'stall');
  await button(page, 'Increase').click();
  const choices = await openPaymentChoices(page);
  const checkout = choices.getByRole('button', { name: 'Checkout' });
  await checkout.dblclick();
  await step.reached;
  await expect(checkout).toHaveAttribute('aria-busy', 'true');
  step.mend();

  await expect(page.getByText('In your bag (2)')).toBeVisible();
  await expect(page.getByText(/has changed/)).toHaveCount(0);
  await button(page, 'Back').click();
  await expect(button(page, 'Increase')).toBeVisible();
});
