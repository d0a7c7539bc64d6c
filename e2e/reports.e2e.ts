/*
 * Checks what the app passes to the vendors' SDKs, using the recorded calls and the accounts and
 * logins in the sandbox. The tests count the reports of an add to the bag, search all reports for
 * secrets, and compare the ids sent after a change of member. Reports can arrive later than the
 * press that causes them, so each test polls before it relies on what was sent.
 */
import type { App } from '@/e2e/support/App';
import { addToBag } from '@/e2e/support/addToBag';
import { checkOutAsMember } from '@/e2e/support/checkout';
import { confirmedOrderNumber } from '@/e2e/support/confirmation';
import { fillCard, placeOrderButton } from '@/e2e/support/payment';
import { expectLanding, openSignIn, signIn, signOut, submitSignIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';

const { member, employee, cards } = shopSamples;

/** Each vendor's SDK method, and its name for an add to the bag. */
const ADD_TO_BAG_REPORTS = [
  ['adobe', 'trackAction', 'Add to bag from PDP'],
  ['appsFlyer', 'logEvent', 'af_add_to_cart'],
  ['braze', 'logCustomEvent', 'Add to Cart'],
  ['dynatrace', 'enterAutoAction', 'add to cart'],
  ['monetate', 'report', 'ContextCart'],
] as const;

/**
 * Gives each vendor's number of calls whose first argument is its name for the add, such as `{
 * adobe: 1, … }`. The calls add up over a test and are not reset between adds.
 */
async function countAddReports(app: App) {
  const counts = ADD_TO_BAG_REPORTS.map(async ([vendor, method, name]) => {
    const calls = await app.vendorCalls(vendor, method);
    return [vendor, calls.filter(({ args }) => args[0] === name).length];
  });
  return Object.fromEntries(await Promise.all(counts));
}

for (const launch of [
  { brand: 'qm', os: 'ios' },
  { brand: 'tamsel', os: 'android' },
] as const) {
  test(`an add to the bag is reported once to each vendor (${launch.brand})`, async ({ app }) => {
    await app.launch(launch);
    // The counts are totals, so the second add must bring each to 2. A duplicate that comes after
    // the first poll has passed would make 3 in the second round.
    for (const adds of [1, 2]) {
      await addToBag(app, adds === 1 ? samples.polo : samples.dress);
      await expect
        .poll(() => countAddReports(app))
        .toEqual({ adobe: adds, appsFlyer: adds, braze: adds, dynatrace: adds, monetate: adds });
    }
  });
}

test('no password, token or card number is in any report from sign-in to order', async ({
  app,
  page,
  sandbox,
}) => {
  const wrongPassword = 'Wrong#1234';
  await app.launch();
  await openSignIn(page);
  // Only the password is replaced. The refused attempt puts a wrong password among the things that
  // must not be reported.
  await submitSignIn(page, { ...member, password: wrongPassword });
  await expect(page.getByRole('alert')).toBeVisible();
  await submitSignIn(page);
  await expectLanding(page);
  await addToBag(app);
  await checkOutAsMember(app);
  // Opened for editing so that whole card numbers are typed in, which gives the search below
  // something to find.
  await page.getByRole('button', { name: 'Edit payment' }).click();

  // A failure is reported too, with an error that knows its request.
  await fillCard(page, cards.declined);
  await placeOrderButton(page).click();
  await expect(page.getByText('your order could not be placed')).toBeVisible();
  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await fillCard(page, cards.mastercard);
  await placeOrderButton(page).click();
  const orderNumber = await confirmedOrderNumber(page);

  // Written out in the page: an error would lose its request on the way here.
  const reports = () => page.evaluate<string>('JSON.stringify(simulator.vendorCalls())');
  // The purchase is reported after the order, so text read before this call appears could lack the
  // last reports.
  await expect.poll(reports).toContain('logPurchase');
  const sent = await reports();
  const { accessTokens, refreshTokens } = sandbox.shop.logins;
  const tokens = [...accessTokens.keys(), ...refreshTokens.keys()];
  // This and the check for tokens keep the search from passing on nothing: the reports must reach
  // as far as the order, and there must be tokens to look for.
  expect(sent).toContain(orderNumber);
  expect(tokens).not.toEqual([]);
  for (const secret of [member.password, wrongPassword, ...tokens]) expect(sent).not.toContain(secret);
  // Spaces and hyphens are taken out of the reports, so `1234 5678` is found as `12345678`. The
  // sample numbers must themselves be written without them.
  for (const number of [cards.declined, cards.mastercard])
    expect(sent.replace(/[- ]/g, '')).not.toContain(number);
});

test('the next member on the phone is reported as themselves', async ({ app, page, sandbox }) => {
  // The first argument of the newest call, or undefined while there is none, which lets a poll go
  // on.
  const lastSent = async (vendor: string, method: string) =>
    (await app.vendorCalls(vendor, method)).at(-1)?.args[0];

  // Polls for the e-mail and then reads the other ids once, so it relies on those being sent by
  // then. Braze and Dynatrace are given the member's number, AppsFlyer the id.
  async function expectReportedAs(email: string) {
    await expect.poll(() => lastSent('braze', 'setEmail')).toBe(email);
    const account = [...sandbox.shop.members.values()].find((known) => known.email === email);
    expect(await lastSent('braze', 'changeUser')).toBe(account?.number);
    expect(await lastSent('dynatrace', 'identifyUser')).toBe(account?.number);
    expect(await lastSent('appsFlyer', 'setCustomerUserId')).toBe(account?.id);
  }

  await app.launch();
  await signIn(page);
  await expectReportedAs(member.email);

  await signOut(page);
  await openSignIn(page);
  await submitSignIn(page, employee);
  // The employee's sign-in does not land until this is agreed to.
  await page.getByRole('button', { name: 'I agree' }).click();
  await expectLanding(page);
  await expectReportedAs(employee.email);

  await signOut(page);
  await openSignIn(page);
  await page.getByRole('button', { name: 'Apple', exact: true }).click();
  await page
    .frameLocator('iframe[title="Sign In"]')
    .getByRole('button', { name: /^Continue as/ })
    .click();
  // No landing is awaited here; the poll for the e-mail does the waiting.
  await expectReportedAs(shopSamples.providerAccounts.apple.email);
});
