/*
 * Follows a product from its tile, a link or a search to the bag, and looks at what happens when a
 * size is missing or sold out. The helpers open a product and pick colour and size on the page,
 * and sandbox.shop then tells which variant was added or signed up for. The last two tests concern
 * the overlay that a tile opens over a listing, and how an edge swipe or the back key closes it.
 */
import type { Page } from '@playwright/test';
import { addToBag, chooseVariant, openProduct, productLink } from '@/e2e/support/addToBag';
import { listingLink, tileTitles } from '@/e2e/support/listing';
import { button, heading, option } from '@/e2e/support/locators';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';

const { polo } = samples;

/**
 * The button can hold more than one image, so the last one is taken; toHaveAttribute needs a
 * locator that fits a single element.
 */
const heroPicture = (page: Page) =>
  page.getByRole('button', { name: 'Expand product image' }).first().locator('img').last();

async function openPoloTile(page: Page) {
  await page
    .getByRole('button', { name: `Product title: ${polo.name}` })
    .first()
    .click();
  await expect(heading(page, polo.name)).toBeVisible();
}

for (const launch of [
  { brand: 'qm', os: 'ios' },
  { brand: 'tamsel', os: 'android' },
] as const) {
  test(`a product goes from its tile into the bag (${launch.brand})`, async ({ app, page, sandbox }) => {
    // The name is encoded, so that a space or & in it stays part of the search term.
    await app.launch({ ...launch, link: `${app.origin}/search?q=${encodeURIComponent(polo.name)}` });
    await openPoloTile(page);
    await expect(button(page, 'Select Size')).toBeVisible();

    await option(page, 'Color - White').click();
    await expect(heroPicture(page)).toHaveAttribute('src', /white/i);
    // Navy comes last on purpose: the colour chosen here decides which variant the L below stands
    // for, and the bag is expected to hold polo.largeVariantId.
    await option(page, 'Color - Navy').click();
    await expect(heroPicture(page)).toHaveAttribute('src', /navy/i);

    await option(page, 'XXL, unavailable').click();
    await button(page, 'Notify me when available').click();
    // The press must scroll as well as open the form: the heading leaves the screen and the
    // request for an email comes into it.
    await expect(heading(page, polo.name)).not.toBeInViewport();
    await expect(page.getByText('Please enter your email to be notified')).toBeInViewport();

    await option(page, 'L').click();
    // Both conditions must hold for the same element, the label and the test id, which rules out
    // other buttons that say "Add to bag".
    await button(page, 'Add to bag').and(page.getByTestId('product-cta')).click();
    const confirmation = page.getByRole('dialog', { name: 'Item Added to Bag' });
    await confirmation.getByRole('button', { name: /close/i }).click();

    await expect(button(page, 'Cart')).toHaveText('1');
    // The chosen size is gone after adding, so the button asks for one again.
    await expect(button(page, 'Select Size')).toBeVisible();
    expect(sandbox.shop.readBasket()?.quantities).toEqual({ [polo.largeVariantId]: 1 });
  });
}

test('a press without a size asks for one in a sheet, which adds to the bag', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch({ link: productLink(app.origin, polo.id) });
  // No size is chosen yet, so this press opens the sheet and adds nothing.
  await button(page, 'Select Size').click();

  const sheet = page.getByRole('dialog', { name: 'Select a Size' });
  await sheet.getByRole('radio', { name: 'M', exact: true }).click();
  await sheet.getByRole('button', { name: 'Add to bag' }).click();

  await expect(page.getByRole('dialog', { name: 'Item Added to Bag' })).toBeVisible();
  await expect(sheet).toBeHidden();
  expect(sandbox.shop.readBasket()?.quantities).toEqual({ [polo.variantId]: 1 });
});

test('a sold-out size in the sheet leads to the back-in-stock form', async ({ app, page }) => {
  await app.launch({ link: productLink(app.origin, polo.id) });
  await button(page, 'Select Size').click();

  const sheet = page.getByRole('dialog', { name: 'Select a Size' });
  await sheet.getByRole('radio', { name: 'XXL, unavailable' }).click();
  await sheet.getByRole('button', { name: 'Notify me when available' }).click();

  // The sheet has to make way, since the form it leads to is on the page behind it.
  await expect(sheet).toBeHidden();
  await expect(button(page, 'Notify me')).toBeInViewport();
});

test('a storefront link opens its product, and an unknown id the web view', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await addToBag(app, samples.twoSizes);
  await expect(heading(page, samples.twoSizes.name)).toBeVisible();
  expect(sandbox.shop.readBasket()?.quantities).toEqual({ [samples.twoSizes.variantId]: 1 });

  // No product has this id, so the shop's own page appears in a frame in place of the app's
  // product page.
  await openProduct(app, '999999');
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Page Not Found' })).toBeVisible();
});

test('a variant that sells out as it is added offers a notification', async ({ app, page, sandbox }) => {
  // In a form or query, an unescaped + would be read as a space and & would start a new field. The
  // sign-up is compared with the exact address.
  const email = 'ada+shop&co@example.com';
  await app.launch();
  await chooseVariant(app, polo.variantId);
  // Comes after the variant was chosen: the page still offers it, and only the attempt to add it
  // reveals that it is gone.
  sandbox.shop.sellOut(polo.variantId);
  await button(page, 'Add to bag').and(page.getByTestId('product-cta')).click();

  await expect(page.getByText('Your selection is currently unavailable.')).toBeVisible();
  await expect(option(page, 'M, unavailable')).toBeChecked();
  await expect(button(page, 'Notify me when available')).toBeVisible();

  await page.getByRole('textbox', { name: /email/i }).fill(email);
  await button(page, 'Notify me').click();
  await expect(page.getByText('Thank you! We will email you')).toBeVisible();
  expect(sandbox.shop.notifyMeSignUps).toEqual([{ email, variantId: polo.variantId }]);
  // There may be no basket at all after the refusal, which counts as empty here.
  expect(sandbox.shop.readBasket()?.quantities ?? {}).toEqual({});
});

test('on iOS a swipe from the edge closes the overlay only past the middle', async ({ app, page }) => {
  const overlay = page.getByTestId('product-overlay');
  // Starts 8 pixels from the left edge and moves in ten steps, so that the app sees a drag and not
  // a jump. Before the release the overlay must have followed the finger at least half way: beyond
  // 75 for 150, beyond 130 for 260.
  const swipeTo = async (x: number) => {
    await page.mouse.move(8, 300);
    await page.mouse.down();
    await page.mouse.move(x, 300, { steps: 10 });
    expect((await overlay.boundingBox())?.x).toBeGreaterThan(x / 2);
    await page.mouse.up();
  };
  await app.launch({ link: listingLink('men-polo-shirts') });
  await openPoloTile(page);

  // The first swipe ends short of the middle and the overlay returns to 0. The second ends past it
  // and closes the overlay.
  await swipeTo(150);
  await expect.poll(async () => (await overlay.boundingBox())?.x).toBe(0);
  await swipeTo(260);
  await expect(overlay).toBeHidden();
  await expect(tileTitles(page).first()).toBeVisible();
});

test('on Android the back key leaves the bag first, then the overlay', async ({ app, page }) => {
  await app.launch({ os: 'android', link: listingLink('men-polo-shirts') });
  await openPoloTile(page);
  await button(page, 'Cart').click();
  await expect(heading(page, 'Your Bag').first()).toBeVisible();

  // Escape stands in for the back key. Each press takes away one layer: first the bag, then the
  // product, until the listing is left.
  await page.keyboard.press('Escape');
  await expect(heading(page, polo.name)).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(page.getByTestId('product-overlay')).toBeHidden();
  await expect(tileTitles(page).first()).toBeVisible();
});
