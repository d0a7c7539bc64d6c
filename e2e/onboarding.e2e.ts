/*
 * Walks through the first start for both brands: the pages, the system prompts in their order, and
 * the way into the tabs. The prompts have to be answered in the order in which they come, since
 * each step waits for the one before. The sandbox's record of requests shows when the start data
 * is loaded, which must not happen while onboarding is open. Restarts tell a finished onboarding
 * from one that was broken off.
 */
import AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';
import { appLink } from '@/e2e/support/appLink';
import { button, heading } from '@/e2e/support/locators';
import { answerPrompt } from '@/e2e/support/prompts';
import { submitSignIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import type { Sandbox } from '@/sandbox/createSandbox';
import { shopSamples } from '@/sandbox/shop/shopSamples';

const onboarding = (page: Page) => page.getByRole('dialog', { name: 'Welcome' });

/** Only the full start data asks for the returns text. */
const startDataLoads = ({ requests }: Sandbox) =>
  requests.filter(({ path }) => path.endsWith('pdp-shipping-returns-app')).length;

async function expectAccessible(page: Page) {
  const { violations } = await new AxeBuilder({ page }).withTags(['wcag2a', 'wcag2aa']).analyze();
  expect(violations).toEqual([]);
}

test('a first start leads through four pages to the tabs, and a restart shows none of them', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch({ firstRun: true });
  await answerPrompt(page, /track your activity/);
  const films = onboarding(page).locator('video');
  // Without first() or last(), this also requires that the first page holds exactly one film.
  await expect(films).toHaveJSProperty('paused', false);
  await button(page, 'Start').click();

  await expect(heading(page, 'Stay In The Know')).toBeVisible();
  // Both films are in the page now, but just the one on the shown page may play.
  await expect(films.first()).toHaveJSProperty('paused', true);
  await expect(films.last()).toHaveJSProperty('paused', false);
  await button(page, 'Next').click();
  await answerPrompt(page, /notifications/);

  await expect(heading(page, 'Share Your Location')).toBeVisible();
  await expect(onboarding(page)).toContainText('Enable location services to activate');
  await button(page, 'Next').click();
  // Location takes two prompts, one straight after the other, and the next page comes after both
  // answers.
  await answerPrompt(page, /your location\?/);
  await answerPrompt(page, /not using the app/);

  await expect(heading(page, 'Your Account')).toBeVisible();
  await expect(onboarding(page).getByTestId('current-slide')).toContainText('Fast Shipping');
  await expectAccessible(page);
  expect(startDataLoads(sandbox)).toBe(0);
  // The link arrives while onboarding still covers the app. It must be kept and followed once the
  // guest continues, which the "Support" heading shows.
  await app.openLink(appLink('account/support'));
  await button(page, 'Continue As Guest').click();
  await expect(onboarding(page)).toBeHidden();
  await expect(heading(page, 'Support')).toBeVisible();
  await expect.poll(() => startDataLoads(sandbox)).toBe(1);
  expect(await app.vendorCalls('geofencing', 'onLocation')).toHaveLength(1);

  await app.restart();
  // Requests are counted across the restart, so 2 means one load for each start.
  await expect.poll(() => startDataLoads(sandbox)).toBe(2);
  await button(page, 'Sign in for a personalized experience.').click();
  await expect(onboarding(page)).toBeHidden();
});

test('on Android, a refusal does not stop onboarding, the back key does not skip it, and quitting starts it over', async ({
  app,
  page,
}) => {
  await app.launch({ firstRun: true, os: 'android' });
  await button(page, 'Start').click();
  // Escape stands for the back key here. The tap on "Next" that follows would fail if the key had
  // closed onboarding.
  await page.keyboard.press('Escape');
  await button(page, 'Next').click();
  await answerPrompt(page, /notifications/, 'Don’t Allow');
  await expect(onboarding(page)).toContainText('location services while the app is closed to activate');

  // Onboarding was not finished, so it begins again at the first page and not where it was left.
  await app.restart();
  await expect(button(page, 'Start')).toBeVisible();
});

test('the second brand asks over its one page, where a closed form leads back and a sign-in leads on', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch({ firstRun: true, brand: 'tamsel' });
  await answerPrompt(page, /track your activity/);
  await answerPrompt(page, /your location\?/, 'Don’t Allow');
  await answerPrompt(page, /notifications/);
  await expectAccessible(page);

  // The second click of a double click must not open a second form. With two dialogs of that name,
  // the next line would fail for not knowing which to close.
  await button(page, 'Create Account').dblclick();
  await page.getByRole('dialog', { name: 'Create Account' }).getByRole('button', { name: /close/i }).click();
  await button(page, 'Sign in').click();
  await submitSignIn(page.getByRole('dialog', { name: 'Sign in' }));

  // No dialog at all may be left, neither the sign-in form nor the welcome page under it.
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await expect(page.getByRole('tab', { selected: true })).toHaveAccessibleName('Feed');
  // The app must have asked for this member's own data, which shows that the sign-in counted and
  // was not just closed.
  expect(sandbox.requests.map(({ path }) => path).join()).toContain(`customers/${shopSamples.member.id}`);
  expect(startDataLoads(sandbox)).toBe(1);
});
