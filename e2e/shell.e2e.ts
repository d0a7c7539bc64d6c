import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { expect, test } from '@/e2e/support/test';
import { URL_SCHEME } from '@/environments/createEnvironment';

const link = (path: string) => `${URL_SCHEME}://${path}`;
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });
const selectedTab = (page: Page) => page.getByRole('tab', { selected: true });
const heading = (page: Page, name: string) => page.getByRole('heading', { name });
const back = (page: Page) => page.getByRole('button', { name: 'Back', exact: true });

const brands = [
  { brand: 'qm', os: 'ios', tabs: ['For You', 'Shop', 'Discover', 'Stores', 'Account'] },
  { brand: 'tamsel', os: 'android', tabs: ['Feed', 'Shop', 'Calendar', 'Account'] },
] as const;

for (const { brand, os, tabs } of brands) {
  test(`${brand} has its ${tabs.length} tabs`, async ({ app, page }) => {
    await app.launch({ brand, os });
    await expect(page.getByRole('tab')).toHaveCount(tabs.length);
    for (const [index, name] of tabs.entries()) {
      await page.getByRole('tab').nth(index).click();
      await expect(selectedTab(page)).toHaveAccessibleName(name);
    }
    const { violations } = await new AxeBuilder({ page }).withTags(['wcag2a', 'wcag2aa']).analyze();
    expect(violations).toEqual([]);
  });
}

test('each tab keeps its stack, and the back button pops', async ({ app, page }) => {
  await app.launch({ link: link('account/details') });
  await expect(heading(page, 'Account Details')).toBeVisible();
  await expect(selectedTab(page)).toHaveAccessibleName('Account');
  await app.openLink(link('account/wallet'));
  await expect(heading(page, 'Payment Methods')).toBeVisible();

  await tab(page, 'Stores').click();
  await expect(heading(page, 'Payment Methods')).toBeHidden();
  await app.openLink(link('cart'));
  await expect(heading(page, 'Your Bag')).toBeVisible();

  await tab(page, 'Account').click();
  await back(page).click();
  await expect(heading(page, 'Account Details')).toBeVisible();
  await back(page).click();
  await expect(back(page)).toBeHidden();

  await tab(page, 'Stores').click();
  await expect(heading(page, 'Your Bag')).toBeVisible();
  await tab(page, 'Stores').click();
  await expect(heading(page, 'Find a Store')).toBeVisible();
});

test('a guard refuses a store path without a store, and lets one with a store through', async ({
  app,
  page,
}) => {
  await app.launch({ link: link('Stores-Details') });
  await expect(back(page)).toBeVisible();
  await expect(selectedTab(page)).toHaveAccessibleName('For You');

  await app.openLink(link('Stores-Details?StoreID=1'));
  await expect(selectedTab(page)).toHaveAccessibleName('Stores');
});
