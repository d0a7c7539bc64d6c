/*
 * Drives a product page through its choices and extras, and checks the outcome on the page or in
 * the sandbox's basket. Each test launches the app and then opens a sample product by its id. The
 * helpers `increase` and `addChoiceToBag` return once the page shows the change, so presses can
 * follow each other without pauses. Tests that put something in the bag read the basket last and
 * compare the whole map of variant ids to quantities.
 */
import type { Page } from '@playwright/test';
import { openProduct } from '@/e2e/support/addToBag';
import { button, option } from '@/e2e/support/locators';
import { expect, test } from '@/e2e/support/test';
import { samples, sampleZipCodes } from '@/sandbox/catalogue/samples';

/**
 * A plain string matches any part of the name and ignores case, so the name passed must fit one
 * group on the page.
 */
const sizeRow = (page: Page, name: string) => page.getByRole('group', { name });

/**
 * Adds one to the quantity of the named row. The press counts as done when the row's text differs
 * from what it was, so the helper need not know the quantity, and two calls in a row add two.
 */
async function increase(page: Page, name: string) {
  const row = sizeRow(page, name);
  const plus = row.getByRole('button', { name: 'Increase product quantity' });
  // Brought into view first, as a scroll that ends during a press cancels it.
  await plus.hover();
  // Read before the press: later it could already hold the new quantity, and the wait below would
  // never see a change.
  const before = (await row.textContent()) ?? '';
  await plus.click();
  await expect(row).not.toHaveText(before);
}

async function addChoiceToBag(page: Page) {
  await page.getByRole('button', { name: 'Add to bag' }).click();
  // Callers read the basket once, without retries, so they must not go on before the app has
  // confirmed the add.
  await expect(page.getByText('Item Added to Bag')).toBeVisible();
}

test('a zip code shows the right delivery verdict', async ({ app, page }) => {
  await app.launch();
  await openProduct(app, samples.polo.id);
  await expect(page.getByText('Select a size to view eligibility')).toBeVisible();
  await option(page, 'M').click();

  const sheet = page.getByRole('dialog', { name: 'Get It Fast' });
  // Leaves the outcome to the caller, as an accepted code closes the sheet and a refused one keeps
  // it open. `fill` replaces whatever the box held before.
  const submit = async (zipCode: string) => {
    await button(page, 'Edit SDD zip code').click();
    await sheet.getByRole('textbox').fill(zipCode);
    await button(page, 'Submit SDD zip code').click();
  };

  for (const [zipCode, verdict] of [
    [sampleZipCodes.sameDay, 'Eligible for Same Day Delivery to'],
    [sampleZipCodes.nextDay, 'Eligible for Next Day Delivery to'],
    [sampleZipCodes.neither, 'Not Eligible for same day delivery to zip code'],
  ] as const) {
    await submit(zipCode);
    await expect(sheet).toBeHidden();
    // The text must name the code just submitted, not the verdict alone.
    await expect(page.getByText(`${verdict} ${zipCode}`)).toBeVisible();
  }

  await submit(sampleZipCodes.unknown);
  const refusal = sheet.getByText('we couldn’t find results for your search');
  await expect(refusal).toBeVisible();

  await button(page, 'SDD zip code location').click();
  await button(page, 'Allow').click();
  // The location fills in the box and takes the refusal away without another submit.
  await expect(sheet.getByRole('textbox')).toHaveValue('10012');
  await expect(refusal).toBeHidden();
});

test('a picture opens at full screen and zooms', async ({ app, page }) => {
  await app.launch();
  await openProduct(app, samples.polo.id);
  await button(page, 'Expand product image').first().click();

  const zoom = page.getByRole('dialog', { name: 'Expand product image' });
  const picture = zoom.locator('img[src*="qm_df_zoom_lif"]').first();
  // Rounded, as a box can have fractions of a pixel. A picture without a box counts as 0, so a
  // poll goes on instead of failing on null.
  const width = async () => Math.round((await picture.boundingBox())?.width ?? 0);
  await expect.poll(width).toBe(390);

  const left = async () => Math.round((await picture.boundingBox())?.x ?? 0);
  // Presses at x 340 and lets go at 40, which is 300 pixels to the left. The steps send moves in
  // between, so that the app sees a drag and not one jump.
  const dragLeft = async () => {
    await page.mouse.move(340, 400);
    await page.mouse.down();
    await page.mouse.move(40, 400, { steps: 6 });
    await page.mouse.up();
  };

  // A drag moves an enlarged picture, and turns the page of a whole one.
  await page.mouse.dblclick(195, 400);
  await expect.poll(width).toBe(3 * 390);
  await dragLeft();
  // Enlarged three times about x 195, its middle, the picture starts at 195 − 3 × 195 = −390. The
  // drag takes it 300 further, to −690.
  await expect.poll(left).toBe(-390 - 300);
  await page.mouse.dblclick(195, 400);
  // Has to settle first: a drag on a picture that is still enlarged would move it instead of
  // turning the page.
  await expect.poll(width).toBe(390);
  await dragLeft();
  // The same drag now turns the page, which puts the first picture one whole width to the left: 0
  // − 390.
  await expect.poll(left).toBe(-390);

  await button(page, 'Collapse product image').click();
  await expect(zoom).toBeHidden();
});

test('the size chart opens without the storefront around it', async ({ app, page }) => {
  await app.launch({ os: 'android' });
  await openProduct(app, samples.dress.id);
  await button(page, 'Size chart').click();

  const chart = page.frameLocator('iframe[title="Size Guide"]');
  await expect(chart.getByRole('columnheader', { name: 'Bust' })).toHaveCSS('height', '46px');
  // This would also pass in an empty frame. The header checked before it shows that the chart has
  // loaded.
  await expect(chart.locator('footer')).toBeHidden();
});

test('a screenshot offers a link to the chosen variant', async ({ app, page }) => {
  await app.launch();
  await openProduct(app, samples.polo.id);
  await option(page, 'M').click();
  // In the browser this key takes the part of the phone's screenshot. The size is chosen before
  // it, as the link has to carry that variant.
  await page.keyboard.press('PrintScreen');

  await expect(button(page, 'Close share modal')).toBeVisible();
  await button(page, 'Share').last().click();
  const shareSheet = page.getByRole('dialog', { name: 'Share' });
  await expect(shareSheet).toContainText(`deeplinkedProductId=${samples.polo.variantId}`);

  await shareSheet.getByRole('button', { name: 'Close' }).click();
  // Nothing is pressed in the modal itself: it goes once the share sheet is closed.
  await expect(button(page, 'Close share modal')).toBeHidden();
});

test('another fit puts that product of the set in the bag', async ({ app, page, sandbox }) => {
  await app.launch({ brand: 'tamsel', os: 'android' });
  await openProduct(app, samples.fitSet.id);
  await expect(option(page, 'Classic')).toBeChecked();

  await option(page, 'Custom Slim').click();
  // Waits for the other product of the set before choosing a size, since an earlier press could
  // still land on the classic fit.
  await expect(page.getByText('Custom Slim Fit Striped Shirt').first()).toBeVisible();
  await option(page, 'M').click();
  await addChoiceToBag(page);

  // The whole map is compared, so a line for the fit that was first shown would fail here too.
  expect(sandbox.shop.readBasket()?.quantities).toEqual({ '100022103': 1 });
});

test('towels go into the bag in several sizes at once', async ({ app, page, sandbox }) => {
  await app.launch();
  await openProduct(app, samples.towel.id);
  await increase(page, 'Hand Towel');
  await increase(page, 'Hand Towel');
  await increase(page, 'Bath Towel');
  await expect(page.getByText('Total: $93.00')).toBeVisible();
  await addChoiceToBag(page);

  // One press on the button makes two lines, with the quantities that the rows were given: 2 and
  // 1.
  expect(sandbox.shop.readBasket()?.quantities).toEqual({ '100030102': 2, '100030103': 1 });
});

for (const os of ['ios', 'android'] as const) {
  test(`sheeting is chosen by size, then by quantity (${os})`, async ({ app, page, sandbox }) => {
    await app.launch({ os });
    await openProduct(app, samples.sheeting.id);

    await sizeRow(page, 'Fitted').getByRole('button', { name: 'Product size picker' }).first().click();
    await option(page, 'Queen').click();
    // On iOS the choice takes effect with Apply, on Android with the press on the option.
    if (os === 'ios') await button(page, 'Apply').click();
    await expect(sizeRow(page, 'Fitted')).toContainText('Queen - $135.00');
    await expect(page.getByRole('button', { name: 'Select Quantity' })).toBeVisible();

    // One increase ends as quantity 1 in the basket, so choosing a size does not itself count as
    // one.
    await increase(page, 'Fitted');
    await addChoiceToBag(page);
    expect(sandbox.shop.readBasket()?.quantities).toEqual({ [samples.sheeting.variantId]: 1 });
  });
}
