/*
 * Searches the shop by typing, by link and by a recent term, and follows each to what it opens.
 * `searchFromShop` gives the dialog and its field, and `tileOf` finds a product among the results.
 * For suggestions the test also reads the requests that the sandbox received, since the page does
 * not show how often it asked.
 */
import type { Page } from '@playwright/test';
import type { App } from '@/e2e/support/App';
import { appLink } from '@/e2e/support/appLink';
import { openSearch, openShopTab } from '@/e2e/support/shop';
import { expect, test } from '@/e2e/support/test';
import { sampleSearches, samples } from '@/sandbox/catalogue/samples';

/**
 * What it returns are locators, which look for their element anew at each use. They still work
 * after the dialog has been closed and opened again.
 */
async function searchFromShop({ page }: App) {
  await openShopTab(page);
  return openSearch(page);
}

/**
 * The word becomes part of a regular expression as it stands, so it must hold no special
 * characters, and its case counts.
 */
const tileOf = (page: Page, word: string) =>
  page.getByRole('button', { name: new RegExp(`^Product title: .*${word}`) }).first();

test('typing asks for suggestions once, after the pause, and one opens its product', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  const { dialog, field } = await searchFromShop(app);

  // Typed key by key, since `fill` would set the text at once and leave nothing for the pause to
  // hold back. Eight keys must lead to one request.
  await field.pressSequentially('everyday');
  await dialog.getByRole('button', { name: `Search ${samples.polo.name}` }).click();

  await expect(dialog).toBeHidden();
  await expect(page.getByRole('heading', { name: samples.polo.name }).first()).toBeVisible();
  await expect(page.getByRole('button', { name: 'Select Size' })).toBeVisible();
  const asked = sandbox.requests.filter(({ path }) => path.endsWith('search_suggestion'));
  // One entry means one request: asking for a part first, such as `q=every`, would make the list
  // longer.
  expect(asked.map(({ url }) => url)).toEqual([expect.stringContaining('q=everyday')]);
});

for (const brand of ['qm', 'tamsel'] as const) {
  test(`a link opens the search (${brand})`, async ({ app, page }) => {
    await app.launch({ brand });
    // The tabs show that the app has started, so the link reaches a running app and not its
    // launch.
    await expect(page.getByRole('tab').first()).toBeVisible();
    await app.openLink(appLink('search'));
    await expect(page.getByRole('dialog', { name: 'Search' })).toBeVisible();
  });
}

test('a term without hits shows other ways on', async ({ app, page }) => {
  await app.launch({ os: 'android' });
  const { dialog, field } = await searchFromShop(app);

  await field.fill(sampleSearches.misspelt);
  await expect(dialog.getByText(`No Results for “${sampleSearches.misspelt}”`)).toBeVisible();
  await expect(dialog.getByRole('heading', { name: 'Shop By Category' })).toBeVisible();
  await dialog.getByRole('button', { name: 'sweater?' }).click();

  await expect(tileOf(page, 'Sweater')).toBeVisible();

  await openSearch(page);
  await field.fill(sampleSearches.withoutHits);
  await dialog.getByRole('button', { name: 'Live chat' }).click();
  await expect(dialog).toBeHidden();
  await expect(page.getByRole('heading', { name: "Let's Chat" })).toBeVisible();
});

for (const brand of ['qm', 'tamsel'] as const) {
  test(`${brand}: a submitted term is listed, and is under Recent after a restart`, async ({ app, page }) => {
    await app.launch({ brand });
    const { field } = await searchFromShop(app);
    await field.fill('polo');
    await field.press('Enter');
    await expect(tileOf(page, 'Polo')).toBeVisible();

    // The list of recent terms has to outlast the running app, so this is a restart and not a
    // second launch.
    await app.restart();
    const { dialog } = await searchFromShop(app);
    await expect(dialog.getByText('Recent')).toBeVisible();
    // Without `exact` the name would also match longer ones that begin with the same words.
    await dialog.getByRole('button', { name: 'Search polo', exact: true }).click();
    await expect(tileOf(page, 'Polo')).toBeVisible();
  });
}
