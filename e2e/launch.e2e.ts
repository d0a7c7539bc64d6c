import type { Page } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { shownList } from '@/e2e/support/editorial';
import { bottomTabs, button, heading, selectedTab } from '@/e2e/support/locators';
import { openSignIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';

const bag = (page: Page) => page.getByRole('heading', { name: 'Your Bag' });

for (const brand of ['qm', 'tamsel'] as const) {
  test(`${brand} starts on its home tab with a bag, and leads on to the shop`, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch({ brand });
    await expect
      .poll(
        () =>
          sandbox.requests.find(({ method, path }) => method === 'POST' && path.endsWith('/baskets'))?.status,
      )
      .toBe(200);
    await page.getByRole('tab', { name: 'Shop' }).click();
    await expect(selectedTab(page)).toHaveAccessibleName('Shop');
  });

  test(`${brand} needs no script but the first for its home, shop and account tabs and an empty bag`, async ({
    app,
    page,
  }) => {
    // Never answered, and no other chunk is asked for before it.
    await page.route('**/shared-*.js', () => {});
    await app.launch({ brand });
    await expect(brand === 'qm' ? heading(page, 'Ideas for your wishlist') : shownList(page)).toBeVisible();
    await page.getByRole('tab', { name: 'Shop' }).click();
    await expect(button(page, 'Women')).toBeVisible();
    await page.getByRole('tab', { name: 'Account' }).click();
    await expect(button(page, 'Create Account')).toBeVisible();
    await button(page, 'Cart').first().click();
    await expect(bag(page)).toBeVisible();
  });
}

test('with every backend down the app still reaches its tabs and follows links', async ({
  app,
  page,
  sandbox,
}) => {
  const outage = sandbox.breakRequest(() => true, 'drop', { times: Infinity });
  // The message stands for three seconds, and a busy machine can take longer to load all of the page.
  await page.addInitScript(() => {
    const look = () => {
      const alerts = [...document.querySelectorAll('[role=alert]')];
      if (alerts.some(({ textContent }) => textContent?.includes('Network error')))
        document.documentElement.dataset.told = 'true';
    };
    new MutationObserver(look).observe(document, { childList: true, subtree: true });
  });
  await app.launch();
  await outage.reached;

  await expect(page.locator('html')).toHaveAttribute('data-told', 'true');
  await expect(page.getByRole('tab')).toHaveCount(5);
  await app.openLink(appLink('account'));
  await expect(selectedTab(page)).toHaveAccessibleName('Account');
});

test('the offline toast stays until the connection is back or the shopper puts it away', async ({
  app,
  page,
  context,
}) => {
  const toast = page.getByRole('alert').filter({ hasText: 'Network error' });
  await app.launch();
  await expect(bottomTabs(page)).toBeVisible();
  // This also cuts off the requests of the launch, and each of them fails.
  await context.setOffline(true);
  await expect(toast).toBeVisible();
  await page.waitForLoadState('networkidle');
  await expect(toast).toHaveCount(1);
  await context.setOffline(false);
  await expect(toast).toHaveCount(0);

  await context.setOffline(true);
  await page.getByRole('button', { name: 'OK', exact: true }).click();
  await expect(toast).toHaveCount(0);
});

test('storefront, scheme and attribution links reach their routes', async ({ app, page }) => {
  await app.launch({ link: `${app.origin}/wishlist` });
  await expect(selectedTab(page)).toHaveAccessibleName('Account');

  await app.openLink(`${app.origin}/search?q=polo`);
  await expect(selectedTab(page)).toHaveAccessibleName('Shop');
  await expect(page.getByRole('button', { name: samples.polo.name }).first()).toBeVisible();
  await app.openLink(appLink('orders'));
  await expect(selectedTab(page)).toHaveAccessibleName('Account');
  await app.openLink(`${app.origin}/?utm_source=mail`);
  await expect(selectedTab(page)).toHaveAccessibleName('For You');

  await app.sendVendorEvent('appsFlyer', 'deepLink', {
    deepLinkStatus: 'NOT_FOUND',
    data: { deep_link_value: 'stores' },
  });
  await app.sendVendorEvent('appsFlyer', 'deepLink', {
    deepLinkStatus: 'FOUND',
    data: { deep_link_value: appLink('cart') },
  });
  await expect(bag(page)).toBeVisible();
  await expect(selectedTab(page)).toHaveAccessibleName('For You');
});

test('malformed links crash nothing', async ({ app, page }) => {
  await app.launch({ link: appLink('product/%E0%A4%A') });
  await expect(page.getByRole('tab').first()).toBeAttached();
  for (const url of [
    '',
    'not a link',
    '??/sale',
    appLink(''),
    appLink('shop/%?utm_source=%'),
    `${app.origin}/search?q=%`,
  ]) {
    await app.openLink(url);
  }
  await expect(async () => {
    await app.openLink(appLink('stores'));
    await expect(selectedTab(page)).toHaveAccessibleName('Stores', { timeout: 500 });
  }).toPass();
});

test('Android’s back key closes the keyboard, then the top screen, and stops at a tab’s first', async ({
  app,
  page,
}) => {
  await app.launch({ os: 'android' });
  await button(page, 'Cart').click();
  await expect(bag(page)).toBeVisible();
  await page.keyboard.press('Escape');
  await page.keyboard.press('Escape');
  await expect(bag(page)).toBeHidden();
  await expect(button(page, 'Sign in for a personalized experience.')).toBeVisible();

  await openSignIn(page);
  const email = page.getByRole('textbox', { name: 'Email Address' });
  await email.fill('maya');
  await page.keyboard.press('Escape');
  await expect(email).not.toBeFocused();
  await expect(email).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(email).toBeHidden();
});
