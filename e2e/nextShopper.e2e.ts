/*
 * Makes sure that nothing a member typed, and no order of theirs, is left for whoever uses the app
 * next. The tests fill forms with one marker text, change the shopper by a sign-out or by a second
 * sign-in, and then search all fields in the page for that marker. Since covered screens stay in
 * the page, this also finds forms that nobody can see at that moment.
 */
import type { Page } from '@playwright/test';
import type { App } from '@/e2e/support/App';
import { appLink } from '@/e2e/support/appLink';
import { openFilledBag } from '@/e2e/support/bag';
import { checkOutAsMember, field } from '@/e2e/support/checkout';
import { confirmedOrderNumber } from '@/e2e/support/confirmation';
import { button, heading } from '@/e2e/support/locators';
import { placeOrderButton, SECURITY_CODE } from '@/e2e/support/payment';
import { accountTab, expectLanding, signIn, signOut, submitSignIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';
import type { Sandbox } from '@/sandbox/createSandbox';
import { shopSamples } from '@/sandbox/shop/shopSamples';

const { employee } = shopSamples;

/** What is typed into every field: all of them take it, and nothing that the shop knows holds it. */
const TYPED = '93';

const ACCOUNT_FORMS = [
  'account/personal-details',
  'account/profile',
  'account/manage-password',
  'account/delivery-addresses',
  'account/add-credit-card',
];

/** These open on whichever tab is selected. */
const FORMS_OF_ALL_TABS = [
  'gift-balance',
  `product/${samples.virtualGiftCard.id}`,
  `product/${samples.polo.id}/store`,
];

/** Fields on screens that are covered, or on another tab, count too. */
const filledFields = (page: Page) =>
  page
    .locator('input, textarea')
    .evaluateAll(
      (fields, typed) =>
        (fields as HTMLInputElement[])
          .filter(({ value }) => value.includes(typed))
          .map(({ ariaLabel }) => ariaLabel),
      TYPED,
    );

async function fillForm(app: App, path: string) {
  const { page } = app;
  // Forms filled earlier still count while they are covered. With three filled fields before, this
  // form must bring the number to at least four.
  const before = await filledFields(page);
  await app.openLink(appLink(path));
  const fields = page.getByRole('textbox').filter({ visible: true });
  // The link may take a moment to open its screen, and all() does not wait for fields to appear.
  // The whole filling is therefore repeated until the marker has been added somewhere.
  await expect(async () => {
    for (const field of await fields.all()) await field.fill(TYPED, { timeout: 1000 });
    expect((await filledFields(page)).length).toBeGreaterThan(before.length);
  }).toPass();
}

async function enterAsMember(app: App, { shop }: Sandbox, brand: 'qm' | 'tamsel') {
  // The second shopper is turned into an ordinary member in the shop's own data, before the app
  // starts and can read it.
  Object.assign(shop.members.get(employee.id) ?? {}, { isEmployee: false });
  await app.launch({ brand });
  await signIn(app.page);
}

for (const brand of ['qm', 'tamsel'] as const) {
  test(`${brand}: after a sign-out no form in any tab holds what the member has typed`, async ({
    app,
    page,
    sandbox,
  }) => {
    await enterAsMember(app, sandbox, brand);
    // Each tab is remembered by its position, so the same list still works after the sign-out and
    // the next sign-in.
    const tabs = await page.getByRole('tablist').last().getByRole('tab').all();
    for (const tab of tabs) {
      await tab.click();
      for (const form of FORMS_OF_ALL_TABS) await fillForm(app, form);
    }
    await signOut(page);
    // The fields are read once, without retries, so the signed-out screen has to be there first.
    await expect(button(page, 'Create Account')).toBeVisible();
    expect(await filledFields(page)).toEqual([]);

    // A second member now visits each tab, in case a form is shown there again with its old text.
    await signIn(page, employee);
    for (const tab of tabs) {
      await tab.click();
      expect(await filledFields(page)).toEqual([]);
    }
  });

  test(`${brand}: who signs in by a link finds the member's open forms empty`, async ({
    app,
    page,
    sandbox,
  }) => {
    await enterAsMember(app, sandbox, brand);
    for (const form of ACCOUNT_FORMS) await fillForm(app, form);
    // The member is not signed out first: one account takes over directly from the other, while
    // the forms are still open.
    await app.openLink(appLink('sign-in'));
    await submitSignIn(page, employee);
    await expectLanding(page);
    expect(await filledFields(page)).toEqual([]);

    await accountTab(page).click();
    // The form opened last is still there. The empty result below thus speaks of a form that
    // exists, not of one that was closed.
    await expect(heading(page, 'Add New Credit Card')).toBeVisible();
    expect(await filledFields(page)).toEqual([]);
  });
}

test('a confirmation goes with the member whose order it shows, and so does the checkout under it', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await signIn(page);
  await openFilledBag(app, sandbox);
  await checkOutAsMember(app);
  await field(page, 'CVV').fill(SECURITY_CODE);
  await placeOrderButton(page).click();
  await confirmedOrderNumber(page);

  await signOut(page);
  await expect(button(page, 'Create Account')).toBeVisible();
  // A count of 0 means that the confirmation has left the page, whereas a hidden one would still
  // be counted.
  await expect(page.getByTestId('order-number')).toHaveCount(0);
});
