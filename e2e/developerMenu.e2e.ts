/*
 * Drives the app's developer menu from outside, starting at the button that shows the version:
 * changing the environment, expiring the token, viewing stored data, keeping the last page,
 * installing a release, jumping to a route and listing failures. Tests launch the app for
 * themselves and reach a row of the menu mainly through choose, which opens the menu and presses
 * names one after another. Where a press reloads the page, restartBy does it, so that the steps
 * after it meet the new page and not the old one.
 */
import type { Locator, Page } from '@playwright/test';
import { settings } from '@/sandbox/settings';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { expectAccessible } from './support/accessibility';
import { appLink } from './support/appLink';
import { button, heading, selectedTab } from './support/locators';
import { signIn } from './support/signIn';
import { expect, test } from './support/test';

const note = (page: Page) => button(page, 'development menu');
const menu = (page: Page) => page.getByRole('dialog', { name: 'Developer menu' });

/**
 * Each row is looked up in the dialog after the press before it, so a nested screen is reached by
 * naming its rows in order. Without rows the menu is only opened. Nothing here waits for a reload.
 */
async function choose(page: Page, ...rows: string[]) {
  await note(page).click();
  for (const name of rows) await menu(page).getByRole('button', { name }).click();
}

/** Presses a button that restarts the app. */
async function restartBy(page: Page, control: Locator) {
  // The wait starts before the click. Started after it, a quick reload could already be over and
  // the wait would time out.
  await Promise.all([page.waitForEvent('load'), control.click()]);
}

for (const os of ['ios', 'android'] as const) {
  test(`${os}: the version note opens the menu, which restarts the app as the other brand`, async ({
    app,
    page,
  }) => {
    await app.launch({ os });
    await signIn(page);
    await expect(note(page)).toHaveText(/2\.15\.9\senv:qm_dev/);

    // The second click of the double click must not open a second menu, hence a count of exactly
    // one below.
    await note(page).dblclick();
    await expect(menu(page)).toHaveCount(1);
    await expectAccessible(page, 'developer menu');
    await button(page, 'Env Switcher').click();
    await expect(button(page, 'qm_dev [active]')).toBeVisible();
    await button(page, 'tamsel_dev').click();
    await restartBy(page, button(page, 'Switch to [tamsel_dev] env'));

    // Being attached is enough as a sign of the new start, and includeHidden counts the tab even
    // while it is kept out of the accessibility tree.
    await expect(page.getByRole('tab', { name: /^Feed/, includeHidden: true })).toBeAttached();
    // A key that is not in localStorage reads as undefined, so the email of the earlier sign-in
    // must be gone after the switch.
    expect(await page.evaluate(() => localStorage['qm:storage:signInEmail'])).toBeUndefined();
  });

  test(`${os}: the note lies over neither the page nor a tab’s icon`, async ({ app, page }) => {
    await app.launch({ os });
    const box = await note(page).boundingBox();
    const tabs = await page.getByRole('tablist').boundingBox();
    if (!box || !tabs) throw new Error('The note or the tabs are not drawn');
    // y grows downwards, so a note whose top is not above the top of the tab bar leaves the page
    // clear.
    expect(box.y).toBeGreaterThanOrEqual(tabs.y);

    const icon = await page.getByRole('tab').last().locator('img').boundingBox();
    if (!icon) throw new Error('The icon is not drawn');
    // Being clear on one axis is enough. With an icon at x 340 and 24 wide, a note that starts at
    // x 364 passes whatever its height on the screen.
    expect(box.x >= icon.x + icon.width || box.y >= icon.y + icon.height).toBe(true);
  });
}

test('an expired token is renewed on the next request', async ({ app, page, sandbox }) => {
  // A function, since the log grows during the test and has to be filtered afresh at each check.
  const renewals = () => sandbox.requests.filter(({ url }) => url.includes('grant_type=refresh_token'));
  await app.launch();
  await signIn(page);
  expect(renewals()).toEqual([]);

  await choose(page, 'Set Expired Token');
  await expect(page.getByText('EXPIRED TOKEN APPLIED')).toBeVisible();
  await button(page, 'OK').click();
  await button(menu(page), 'Close').click();
  await app.openLink(appLink('product/100003'));

  await expect(heading(page, 'The Camel-Hair Town Coat').first()).toBeVisible();
  // An array must match in length too, so a second renewal fails this as surely as a refused one.
  expect(renewals()).toMatchObject([{ status: 200 }]);
});

test('no secret shows in the clear', async ({ app, page }) => {
  await app.launch();
  await signIn(page);

  await choose(page, 'Env Switcher', 'qm_dev');
  await expect(menu(page)).toContainText('"client_secret": "••••••••"');
  // The client id has to be there, which shows that the settings are listed; the absence checked
  // next would also hold on a blank screen.
  await expect(menu(page)).toContainText(settings.commerceClientId);
  await expect(menu(page)).not.toContainText(/sandbox[\w-]*(secret|token|key)|storefront:sandbox/i);
  await button(menu(page), 'Close').click();

  await choose(page, 'Cookie / AsyncStorage Manager', 'Sensitive Info - View');
  const data = page.getByRole('dialog', { name: 'Stored data' });
  // The entry's name must show before its contents are found missing, or the checks below could
  // pass on a list that has not loaded.
  await expect(data).toContainText('password-davrinolvesk');
  await expect(data).not.toContainText(shopSamples.member.password);
  await expect(data).not.toContainText('Bearer');
});

test('the last page is kept over a reload', async ({ app, page }) => {
  await app.launch();
  await choose(page, 'Keep Last Page');
  await expect(button(page, 'Keep Last Page [active]')).toBeVisible();
  await button(page, 'Hide Dev Menu').click();
  await page.getByRole('tab', { name: /^Stores/ }).click();

  // Only opens the menu: the row that reloads is left to restartBy.
  await choose(page);
  await restartBy(page, button(page, 'Reload JS'));
  await expect(selectedTab(page)).toHaveAccessibleName(/^Stores/);
});

test('a release from another lane is installed and then runs', async ({ app, page }) => {
  await app.launch();
  await choose(page, 'Codepush');
  await expect(page.getByText('Bundled')).toBeVisible();
  await button(page, 'Production').click();
  // The name goes on after "On", so only its beginning is matched.
  await page.getByRole('button', { name: /^v1 Promoted from Staging v2 On/ }).click();
  await restartBy(page, button(page, 'Use this release'));

  await choose(page, 'Codepush');
  await expect(page.getByText('Production v1')).toBeVisible();
});

test('the route list opens a screen', async ({ app, page }) => {
  await app.launch();
  await choose(page);
  await button(page, 'Dev').click();
  await button(page, 'Go to /cart').click();
  await expect(heading(page, 'Your Bag').first()).toBeVisible();
});

test('a failure that the shopper is not told of is listed', async ({ app, page, sandbox }) => {
  // Set before the launch, since the test itself opens nothing but the menu afterwards that could
  // bring this read about.
  sandbox.breakRequest(/GET .*AppRead.*pages/, { status: 500 });
  await app.launch();
  await choose(page, 'Failures');
  await expect(menu(page)).toContainText(/AppRead\/\S+ answered 500/);
});
