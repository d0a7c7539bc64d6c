import { expect, type Locator, type Page } from '@playwright/test';

export const openShopTab = (page: Page) => page.getByRole('tab', { name: 'Shop' }).click();

/** Opens the search from the top bar of the screen in view. */
export async function openSearch(page: Page) {
  await page.getByRole('button', { name: 'Search', exact: true }).click();
  const dialog = page.getByRole('dialog', { name: 'Search' });
  await expect(dialog).toBeVisible();
  return { dialog, field: dialog.getByRole('textbox') };
}

/** While the keyboard is up, "Cancel" only lowers it, so a shopper may have to press it again. */
export const cancelSearch = (dialog: Locator) =>
  expect(async () => {
    if (await dialog.isVisible())
      await dialog.getByRole('button', { name: 'Cancel' }).click({ timeout: 2000 });
    await expect(dialog).toBeHidden({ timeout: 1000 });
  }).toPass();

/** Drags the middle of the screen down with the mouse. */
export async function pullToRefresh(page: Page) {
  await page.mouse.move(195, 300);
  await page.mouse.down();
  await page.mouse.move(195, 560, { steps: 8 });
  await page.mouse.up();
}
