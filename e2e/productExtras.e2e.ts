/*
 * Checks what surrounds a product: the sheet after adding, the sign-up for a sold-out size,
 * similar items, recommendations, recently viewed products and, apart from these, the balance of a
 * gift card. The tests share only the small field helper and the sample data; each launches the
 * app itself. Where stock matters, it is changed in the sandbox between choosing a variant and
 * adding it.
 */
import type { Page } from '@playwright/test';
import { chooseVariant, openProduct } from '@/e2e/support/addToBag';
import { button, section } from '@/e2e/support/locators';
import { openSearch, openShopTab } from '@/e2e/support/shop';
import { expect, test } from '@/e2e/support/test';
import { sampleSearches, samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';

const field = (page: Page, name: string) => page.getByRole('textbox', { name });

for (const [brand, os] of [
  ['qm', 'ios'],
  ['tamsel', 'android'],
] as const) {
  test(`the added-to-bag sheet shows the line and leads to the bag (${brand})`, async ({ app, page }) => {
    await app.launch({ brand, os });
    await chooseVariant(app, samples.polo.variantId);
    await button(page, 'Add to bag').last().click();

    const sheet = page.getByRole('dialog', { name: 'Item Added to Bag' });
    // Playwright clicks only when an element has stopped moving and nothing covers it, so this
    // also waits until the sheet has fully come in.
    await sheet.getByRole('heading', { name: 'Item Added to Bag' }).click();
    for (const text of [
      samples.polo.name,
      '$110.00',
      'Color: Navy',
      'Size: M',
      'Style It with',
      'View my bag (1)',
    ]) {
      await expect(sheet).toContainText(text);
    }

    await button(page, 'View my bag').click();
    await expect(sheet).toBeHidden();
    await expect(page.getByRole('heading', { name: /Your Bag/i })).toBeVisible();
  });
}

test('the sold-out box goes once the shopper has signed up', async ({ app, page, sandbox }) => {
  const { variantId } = samples.polo;
  const email = 'ada+polo&co@example.com';
  await app.launch({ brand: 'tamsel', os: 'android' });
  await chooseVariant(app, variantId);
  // Sold out after the choice, so that the page still has an "Add to bag" button to press.
  sandbox.shop.sellOut(variantId);
  await button(page, 'Add to bag').last().click();

  const verdict = page.getByRole('alert').filter({ hasText: 'Out of stock' });
  await expect(verdict).toBeVisible();
  await field(page, 'Email Address').fill(email);
  await button(page, 'Notify me').click();
  await expect(page.getByText('Thank you! We will email you')).toBeVisible();
  expect(sandbox.shop.notifyMeSignUps).toEqual([{ email, variantId }]);

  await page.getByTestId('sheet-backdrop').click();
  // Only the verdict disappears with the sheet. The size is still sold out, so the page goes on
  // offering the notification.
  await expect(verdict).toBeHidden();
  await expect(button(page, 'Notify me when available')).toBeVisible();
});

test('going back from a similar item returns to the sheet', async ({ app, page }) => {
  await app.launch();
  await openProduct(app, samples.polo.id);
  await page.getByRole('radio', { name: 'XXL, unavailable' }).click();
  await button(page, 'See Similar Items').click();

  const sheet = page.getByRole('dialog', { name: 'See Similar Items' });
  const tile = sheet.getByRole('button', { name: 'Similar item product image' }).first();
  await tile.click();
  await expect(sheet).toBeHidden();
  // The calls may arrive late, hence the poll. Turning them into one string finds the word at
  // whatever depth it stands.
  await expect.poll(async () => JSON.stringify(await app.vendorCalls('adobe'))).toContain('SimilarItems');

  await button(page, 'Back').click();
  // The locator looks inside the sheet, so a visible tile means that going back has opened the
  // sheet again.
  await expect(tile).toBeVisible();
});

test('a product leads on to its look, and is remembered after a restart', async ({ app, page }) => {
  await app.launch();
  await openProduct(app, samples.polo.id);
  await expect(section(page, 'You May Also Like')).toBeVisible();
  // The polo is the first product opened, so there is nothing to remember yet, and it must not
  // list itself.
  await expect(section(page, 'Recently Viewed')).toBeHidden();

  await section(page, 'Complete the Look').getByText(samples.promoted.name).click();
  // Opening the second product makes the polo a viewed one.
  await expect(section(page, 'Recently Viewed')).toContainText(samples.polo.name);

  await app.restart();
  await openProduct(app, samples.polo.id);
  await expect(section(page, 'Recently Viewed')).toContainText(samples.promoted.name);
  // Back on the polo after the restart, the list has the promoted product but leaves out the one
  // being looked at.
  await expect(section(page, 'Recently Viewed')).not.toContainText(samples.polo.name);
});

test('a search without results recommends products', async ({ app, page }) => {
  await app.launch();
  await openShopTab(page);
  const search = await openSearch(page);
  // The misspelt term finds nothing, which is what brings up the recommendations pressed next.
  await search.field.fill(sampleSearches.misspelt);
  await button(page, 'You may also like product image').first().click();

  await expect(search.dialog).toBeHidden();
  await expect(button(page, 'Expand product image').first()).toBeVisible();
});

test('a gift card’s balance is shown for the right PIN only', async ({ app, page }) => {
  const { number, pin } = shopSamples.giftCards.large;
  await app.launch({ link: `${app.origin}/gift-balance` });
  await field(page, 'Gift Card Number').fill(number);

  // The wrong PIN goes first, so the balance cannot be left over from an earlier success, and the
  // second verdict has to replace the first. A plain string makes toHaveText compare the whole
  // message.
  for (const [typed, verdict] of [
    ['0000', 'Invalid gift card code or Pin.'],
    [pin, 'Your Gift card balance is $5,000.00'],
  ] as const) {
    await field(page, 'Gift Card Pin').fill(typed);
    await button(page, 'See Balance').click();
    await expect(page.getByRole('alert')).toHaveText(verdict);
  }
});
