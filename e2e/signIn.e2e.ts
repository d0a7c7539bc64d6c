/*
 * Signs shoppers in and out by password, Face ID and provider, and checks on both sides what
 * follows: the greeting and bag count in the app, the baskets and requests in the sandbox. Most
 * journeys start with a guest's bag of 2, put straight into the sandbox, and expect the same 2
 * after the sign-in. Others cover two tabs of one browser, an employee's consent and the modal of
 * the first run. The order of faults, restarts and waits matters, since several tests are about
 * what happens between two steps.
 */
import type { Page } from '@playwright/test';
import { App } from '@/e2e/support/App';
import { expectAccessible } from '@/e2e/support/accessibility';
import { button } from '@/e2e/support/locators';
import { answerPrompt } from '@/e2e/support/prompts';
import {
  accountTab,
  expectLanding,
  fillCredentials,
  openSignIn,
  signIn,
  signOut,
  submitSignIn,
} from '@/e2e/support/signIn';
import { skipQuiz } from '@/e2e/support/styleQuiz';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';
import type { Sandbox } from '@/sandbox/createSandbox';
import { shopSamples } from '@/sandbox/shop/shopSamples';

const { member, employee } = shopSamples;
const { variantId } = samples.polo;

const dialog = (page: Page, name: string) => page.getByRole('dialog', { name });
const textbox = (page: Page, name: string) => page.getByRole('textbox', { name });

async function expectGreeting(page: Page, greeting: string) {
  await accountTab(page).click();
  await expect(page.getByRole('heading', { name: greeting, exact: true })).toBeVisible();
}

/**
 * The count is read on the account tab, so this leaves the page that was open. A count of 0 is
 * expected as an empty text, not as "0".
 */
async function expectBagCount(page: Page, count: number) {
  await accountTab(page).click();
  await expect(button(page, 'Cart')).toHaveText(count ? String(count) : '');
}

async function fillGuestBag(app: App, shop: Sandbox['shop']) {
  // The guest must have an ID and a basket in the sandbox before anything can be put in it; both
  // come from requests that the launch sets off.
  await expect.poll(() => shop.logins.guestIdsByUsid.size).toBe(1);
  await expect.poll(() => shop.readBasket()).toBeDefined();
  for (const guestId of shop.logins.guestIdsByUsid.values()) shop.putInBasket(guestId, variantId, 2);
  // The basket was changed behind the app's back, so a restart makes it read the new content.
  await app.restart();
  await expectBagCount(app.page, 2);
}

/** Everything that the page keeps, with binary values read as text. */
function readBrowserStorage(page: Page) {
  // The function runs inside the browser, so its helper has to be declared within it.
  return page.evaluate(async () => {
    const answerOf = <T>(request: IDBRequest<T>) =>
      new Promise<T>((resolve) => request.addEventListener('success', () => resolve(request.result)));
    const kept: unknown[] = [{ ...localStorage }, { ...sessionStorage }, document.cookie];
    // Opening a database by name alone takes the version that it already has.
    for (const { name = '' } of await indexedDB.databases()) {
      const database = await answerOf(indexedDB.open(name));
      for (const store of Array.from(database.objectStoreNames)) {
        kept.push(await answerOf(database.transaction(store).objectStore(store).getAll()));
      }
    }
    // JSON would write an ArrayBuffer as {} and a Uint8Array as a map of numbers, and a search for
    // a secret would then miss it. Decoded as text, the bytes can be searched like the rest.
    return JSON.stringify(kept, (_key, value) =>
      value instanceof ArrayBuffer || value instanceof Uint8Array ? new TextDecoder().decode(value) : value,
    );
  });
}

test('a wrong password changes nothing; the right one keeps the bag and outlasts a restart', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await fillGuestBag(app, sandbox.shop);

  await openSignIn(page);
  // The later key wins in the spread, so only the password is wrong.
  await submitSignIn(page, { ...member, password: 'Wrong#1234' });
  await expect(page.getByRole('alert')).toHaveText(/does not match our records/);
  await expectAccessible(page, 'form');
  expect(await readBrowserStorage(page)).not.toContain(member.email);
  await app.restart();
  await expectBagCount(page, 2);

  await signIn(page);
  // The guest's 2 must arrive as 2 in the member's basket, neither lost nor added twice.
  await expect.poll(() => sandbox.shop.readBasket(member.id)?.quantities).toEqual({ [variantId]: 2 });
  await app.restart();
  await expectGreeting(page, 'Welcome back, Maya');
  await expectBagCount(page, 2);

  const stored = await readBrowserStorage(page);
  // "Bearer abc" gives "abc"; a request without the header gives an empty list, which flatMap
  // drops.
  const tokens = sandbox.requests.flatMap(({ headers }) => headers.authorization?.split(' ')[1] ?? []);
  // Finding the email proves that the reading of the storage works, and a token must have been
  // sent at all. Without these two checks the loop below could pass with nothing to compare.
  expect(stored).toContain(member.email);
  expect(tokens).not.toEqual([]);
  for (const secret of new Set([member.password, 'refresh_token', ...tokens]))
    expect(stored).not.toContain(secret);
});

test('a sign-in or a sign-out in one tab of the browser reaches the other one', async ({
  app,
  page,
  context,
}) => {
  await app.launch();
  // A second page of the same context shares its storage, as two tabs of one browser do.
  const other = await context.newPage();
  await new App(other, app.origin).launch();

  await signIn(page);
  await accountTab(other).click();
  await expectGreeting(other, 'Welcome back, Maya');
  await signOut(other);
  await accountTab(page).click();
  await expect(button(page, 'Sign in')).toBeVisible();
});

test('a slow sign-in is given up for one in another tab, which has taken the bag along', async ({
  app,
  page,
  context,
  sandbox,
}) => {
  Object.assign(sandbox.shop.members.get(employee.id) ?? {}, { isEmployee: false });
  await app.launch();
  await fillGuestBag(app, sandbox.shop);
  const other = await context.newPage();
  await new App(other, app.origin).launch();

  const slow = sandbox.breakRequest(`/customers/${member.id}`, 'late-answer');
  await openSignIn(page);
  await submitSignIn(page);
  // The first sign-in must already be waiting for its account when the other tab starts, or there
  // would be no race.
  await slow.reached;
  await signIn(other, employee);
  // The bag has gone to the second tab's account before the slow answer is let through.
  await expect.poll(() => sandbox.shop.readBasket(employee.id)?.quantities).toEqual({ [variantId]: 2 });
  slow.mend();
  await expect(button(page, 'Sign In')).toBeEnabled();
  await button(page, 'Back').click();
  // Both tabs must end on the account that finished first, not on the one whose answer came last.
  for (const tab of [page, other]) await expectGreeting(tab, 'Welcome back, Theo');
  await expectBagCount(page, 2);
});

test('registering keeps the bag', { tag: '@slow-network' }, async ({ app, page, sandbox }) => {
  await app.launch({ brand: 'tamsel', os: 'android' });
  await fillGuestBag(app, sandbox.shop);

  await button(page, 'Create Account').click();
  // This email belongs to a member already, so the first attempt is refused with the alert below.
  await fillCredentials(page, { email: member.email, password: 'Ab1(Ab1)Ab1' });
  await textbox(page, 'Name').fill('Noor');
  await page.getByText('Privacy Policy').click();
  await button(dialog(page, 'Browser'), 'Done').click();
  await button(page, 'Create account').click();
  await expect(page.getByRole('alert')).toHaveText(/already has an account/);
  await expectAccessible(page, 'form');

  // Only the email is replaced. The password and the name must have outlasted both the policy's
  // dialog and the refusal for the second attempt to succeed.
  await textbox(page, 'Email Address').fill('noor@example.com');
  await button(page, 'Create account').click();
  await expectLanding(page);
  await expectGreeting(page, 'Welcome, Noor');
  await expectBagCount(page, 2);
});

test('a member who chose Face ID signs in with it after signing out', async ({ app, page }) => {
  const passFaceId = async () => {
    await page.getByRole('switch', { name: 'Use Face ID' }).click();
    await button(page, 'Authenticate').click();
  };
  await app.launch();
  await openSignIn(page);
  await passFaceId();
  // The first time, Face ID is chosen along with a password. After the sign-out, passing it is
  // enough and no form is submitted.
  await submitSignIn(page);
  await expectLanding(page);

  await signOut(page);
  await openSignIn(page);
  await expect(textbox(page, 'Email Address')).toHaveValue(member.email);
  await passFaceId();
  await expectLanding(page);
  await expectGreeting(page, 'Welcome back, Maya');
});

for (const { brand, os, provider, name } of [
  { brand: 'qm', os: 'android', provider: 'Google', name: 'Gia' },
  { brand: 'qm', os: 'ios', provider: 'Google', name: 'Gia' },
  { brand: 'tamsel', os: 'ios', provider: 'Apple', name: 'Arun' },
] as const) {
  // Provider and system together keep the titles apart, as Google appears twice in the table.
  test(`${provider} sign-in on ${os} can be cancelled, and keeps the bag`, async ({ app, page, sandbox }) => {
    const providerPage = page.frameLocator('iframe[title="Sign In"]');
    await app.launch({ brand, os });
    await fillGuestBag(app, sandbox.shop);
    await openSignIn(page);

    await button(page, provider).click();
    await button(providerPage, 'Cancel').click();
    // The cancelled dialog must be gone before the provider is pressed again.
    await expect(dialog(page, 'Sign In')).toBeHidden();

    await button(page, provider).click();
    await button(providerPage, `Continue as ${name}`).click();
    // Of these two brands, only this one puts the quiz between the sign-in and the landing.
    if (brand === 'qm') await skipQuiz(page);
    await expectLanding(page);
    await expectGreeting(page, `Welcome back, ${name}`);
    await expectBagCount(page, 2);
  });
}

test('an employee’s account loads only after "I agree"', async ({ app, page, sandbox }) => {
  // A function, so that the filter runs over the requests made up to the moment of the call.
  const accountReads = () => sandbox.requests.filter(({ url }) => url.includes(`/customers/${employee.id}`));
  await app.launch();
  await openSignIn(page);
  await submitSignIn(page, employee);
  await expect(button(page, 'I agree')).toBeVisible();
  await app.restart();
  // The greeting is matched exactly, so a plain "Welcome" means that the restart left the shopper
  // signed out.
  await expectGreeting(page, 'Welcome');

  await openSignIn(page);
  await submitSignIn(page, employee);
  await button(page, 'No thanks').click();
  // The form is sent again without being filled, so it has kept its entries after the refusal.
  await button(page, 'Sign In').click();
  await expect(button(page, 'I agree')).toBeVisible();
  // By now the sign-in was left once by a restart and once by "No thanks", and neither may have
  // asked for the account.
  expect(accountReads()).toEqual([]);

  await button(page, 'I agree').click();
  await expectLanding(page);
  await expectGreeting(page, 'Welcome back, Theo');
});

test('the first run’s sign-in modal resets a password and signs an employee in', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch({ brand: 'tamsel', firstRun: true });
  // The prompts come on a timer, and one that opened over a form would take its keystrokes.
  for (const wish of [/track your activity/, /your location\?/, /notifications/])
    await answerPrompt(page, wish);
  await button(page, 'Sign in').click();
  // Names match in part and in any case by default; exact ties this to the one dialog.
  const form = page.getByRole('dialog', { name: 'Sign in', exact: true });
  const reset = dialog(page, 'Reset Your Password');

  await button(page, 'Forgot Password').click();
  await reset.getByRole('textbox', { name: 'Email' }).fill(employee.email);
  await button(page, 'Request').click();
  await button(page, 'Return to Sign In').click();
  expect(sandbox.shop.passwordResets).toEqual([employee.email]);
  await expect(reset).toBeHidden();

  // Given the dialog in place of the page, the helper looks for its fields only inside the modal.
  await submitSignIn(form, employee);
  await button(page, 'I agree').click();
  await expectGreeting(page, 'Welcome back, Theo');
});
