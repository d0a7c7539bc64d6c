/*
 * Tests the frame around the screens: tabs and their stacks, links, modals, toasts and pages that
 * fail to load. Links come in at launch or through `openLink` while the app runs, and the selected
 * tab and the heading tell where they led. Where the page cannot show the outcome, the tests read
 * the vendors' calls or the sandbox's requests.
 */
import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { bottomTabs, heading, selectedTab, tab } from '@/e2e/support/locators';
import { cancelSearch, openSearch, openShopTab, pullToRefresh } from '@/e2e/support/shop';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';

/**
 * Names match by part and without regard to case, so without `exact` this would also find one that
 * ends in 'feedback'.
 */
const back = (page: Page) => page.getByRole('button', { name: 'Back', exact: true });

const brands = [
  { brand: 'qm', os: 'ios', tabs: ['For You', 'Shop', 'Discover', 'Stores', 'Account'] },
  { brand: 'tamsel', os: 'android', tabs: ['Feed', 'Shop', 'Calendar', 'Account'] },
] as const;

for (const { brand, os, tabs } of brands) {
  test(`${brand} has its ${tabs.length} tabs`, async ({ app, page }) => {
    await app.launch({ brand, os });
    await expect(bottomTabs(page).getByRole('tab')).toHaveCount(tabs.length);
    // Pressed by position and checked by name, so the order in `brands` must be that of the tab
    // bar.
    for (const [index, name] of tabs.entries()) {
      await bottomTabs(page).getByRole('tab').nth(index).click();
      await expect(selectedTab(page)).toHaveAccessibleName(name);
    }
    // Runs once, after the loop, so it examines the last tab's screen, which is Account in both
    // brands, along with the tab bar.
    const { violations } = await new AxeBuilder({ page }).withTags(['wcag2a', 'wcag2aa']).analyze();
    expect(violations).toEqual([]);
  });
}

test('each tab keeps its stack, and the back button pops', async ({ app, page }) => {
  await app.launch({ link: appLink('account/details') });
  await expect(heading(page, 'Account Details')).toBeVisible();
  await expect(selectedTab(page)).toHaveAccessibleName('Account');
  // Goes on top of the screen that is open: the Account stack is now its root, Account Details and
  // Payment Methods.
  await app.openLink(appLink('account/wallet'));
  await expect(heading(page, 'Payment Methods')).toBeVisible();

  await tab(page, 'Stores').click();
  await expect(heading(page, 'Payment Methods')).toBeHidden();
  // The bag opens in the tab that is selected, here Stores, and becomes part of its stack.
  await app.openLink(appLink('cart'));
  await expect(heading(page, 'Your Bag')).toBeVisible();

  await tab(page, 'Account').click();
  // Each press pops one screen: Payment Methods first, then Account Details. At the root there is
  // no Back button left.
  await back(page).click();
  await expect(heading(page, 'Account Details')).toBeVisible();
  await back(page).click();
  await expect(back(page)).toBeHidden();

  await tab(page, 'Stores').click();
  await expect(heading(page, 'Your Bag')).toBeVisible();
  // The first press returned to the tab with its bag still open. A press on the tab that is
  // already selected goes back to its root.
  await tab(page, 'Stores').click();
  await expect(heading(page, 'Find a Store')).toBeVisible();
});

test('a guard refuses a store path without a store, and lets one with a store through', async ({
  app,
  page,
}) => {
  await app.launch({ link: appLink('Stores-Details') });
  // The refused path does not lead to Stores. The app stays in its first tab, on a screen that can
  // be left with Back.
  await expect(back(page)).toBeVisible();
  await expect(selectedTab(page)).toHaveAccessibleName('For You');

  await app.openLink(appLink('Stores-Details?StoreID=1'));
  await expect(selectedTab(page)).toHaveAccessibleName('Stores');
});

test('a path opens its screen with its parameters, its query and its data', async ({ app, page }) => {
  const { polo } = samples;
  await app.launch({ link: appLink('shop/men-linen-shirts') });
  await expect(heading(page, 'Men Linen Shirts').first()).toBeVisible();

  // In a query `+` stands for a space, so the keyword is `everyday polo`.
  await app.openLink(appLink('shop/pindex?keyword=everyday+polo'));
  await expect(page.getByRole('button', { name: polo.name }).first()).toBeVisible();

  // An attribution link names the variant in the route's data, not in the path.
  await app.sendVendorEvent('appsFlyer', 'deepLink', {
    deepLinkStatus: 'FOUND',
    data: { deep_link_value: `product/${polo.id}`, deeplinkedProductId: polo.largeVariantId },
  });
  await expect(heading(page, polo.name).first()).toBeVisible();
  // The size comes from `deeplinkedProductId`, which stands beside the path in the data.
  await expect(page.getByRole('radio', { name: 'L', exact: true })).toBeChecked();
});

test('a modal’s promise settles, whether the modal is closed or gives a result', async ({ app, page }) => {
  // The search button measures until the modal's promise has settled.
  const settled = async () =>
    (await app.vendorCalls('dynatrace', 'leaveAction')).filter(({ args }) => args[0] === 'Search Icon')
      .length;
  await app.launch();

  const { dialog, field } = await openSearch(page);
  await field.fill('polo');
  // The modal is still open here, so its promise must not have settled.
  expect(await settled()).toBe(0);
  await field.press('Enter');
  await expect(dialog).toBeHidden();
  // The count is a total: 1 after a submitted term, and 2 below after a cancelled search. A
  // promise left hanging would keep it from rising.
  await expect.poll(settled).toBe(1);

  await openSearch(page);
  await expect(field).toBeFocused();
  await cancelSearch(dialog);
  await expect.poll(settled).toBe(2);
});

test('a toast comes over the screen, leaves it in use, and goes', async ({ app, page, sandbox }) => {
  const toast = page.getByRole('alert').filter({ hasText: 'Network error' });
  await app.launch({ brand: 'tamsel' });
  await openShopTab(page);
  await expect(page.getByRole('button', { name: 'Men', exact: true })).toBeVisible();
  // Set only after the categories are shown, so that the refresh fails and not the first load.
  sandbox.breakRequest('/categories/', 'drop', { times: Infinity });

  await pullToRefresh(page);
  await expect(toast).toBeVisible();
  // Pressed while the toast is up, to show that it does not block the screen. Nothing dismisses it
  // afterwards; it has to go by itself.
  await tab(page, 'Account').click();
  await expect(selectedTab(page)).toHaveAccessibleName('Account');
  await expect(toast).toBeHidden();
});

test('a guest’s start asks for nothing that the shop does not have', async ({ app, page, sandbox }) => {
  await app.launch();
  // The request for a basket shows that the start has reached the shop, and the idle network that
  // the rest has been answered. Without both, the check could pass on a list that is still short.
  await expect.poll(() => sandbox.requests.some(({ path }) => path.endsWith('/baskets'))).toBe(true);
  await page.waitForLoadState('networkidle');
  expect(sandbox.requests.filter(({ status }) => status === 404)).toEqual([]);
});

test('a web page that could not be loaded says so, and can be tried again', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await expect(bottomTabs(page)).toBeVisible();
  const outage = sandbox.breakRequest('GET /customerservice', 'drop', { times: Number.POSITIVE_INFINITY });
  await app.openLink(appLink('customerservice'));
  await expect(page.getByText('Something went wrong')).toBeVisible();

  // Has to come before the press, as the outage has no end and would drop the new attempt too.
  outage.mend();
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.frameLocator('iframe').getByRole('heading', { name: 'Frequently Asked' })).toBeVisible();
  await expect(page.getByText('Something went wrong')).toBeHidden();
});
