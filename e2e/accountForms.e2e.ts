/*
 * Fills in the account's forms end to end: addresses, cards, password, profile and personal
 * details. Many tests stage a failed save, expect its message and then save again without
 * retyping, which proves that the input was kept. Where no count is given, `breakRequest` spoils a
 * single matching request, so the second attempt goes through. Results are read from the sandbox
 * shop's members and orders as well as from the screen.
 */
import type { Page } from '@playwright/test';
import type { App, Launch } from '@/e2e/support/App';
import { expectAccessible } from '@/e2e/support/accessibility';
import { appLink } from '@/e2e/support/appLink';
import { openFilledBag } from '@/e2e/support/bag';
import {
  checkOutAsMember,
  chooseDelivery,
  field,
  openCheckout,
  saveAndContinue,
} from '@/e2e/support/checkout';
import { button, heading, option, selectedTab, tab } from '@/e2e/support/locators';
import { expectOneOrder, fillCard, placeOrderButton, SECURITY_CODE, shownTotal } from '@/e2e/support/payment';
import { expectLanding, openSignIn, signIn, signOut, submitSignIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import type { Sandbox } from '@/sandbox/createSandbox';
import { shopSamples } from '@/sandbox/shop/shopSamples';

const { member, cards } = shopSamples;
const NEW_PASSWORD = 'Another#9753';
const COMMON_ERROR = 'Something went wrong, please try again later';
const OUTAGE = { status: 503 };
/**
 * The keys are the labels of the form's fields, so the object can go to `fill` as it stands.
 */
const CABIN = {
  'Address NickName': 'Cabin',
  'First Name': 'Maya',
  'Last Name': 'Lindqvist',
  'Company Name, C/O': 'Birch Lodge',
  'Address Line 1': '9 Elm St',
  City: 'Woodstock',
  'State Abbreviation': 'VT',
  'ZIP Code': '05091',
  'Phone Number': '8025550177',
};

/**
 * The shop's live record and not a copy, so a test can read results from it and also change it.
 */
const accountIn = ({ shop }: Sandbox) => shop.members.get(member.id);
const alert = (page: Page, text: string) => page.getByRole('alert').filter({ hasText: text });
const open = (app: App, screen: string) => app.openLink(appLink(`account/${screen}`));

async function openAsMember(app: App, screen: string, launch?: Launch) {
  await app.launch(launch);
  await signIn(app.page);
  await open(app, screen);
}

/**
 * Fields that are not named keep their text, which lets a test correct one field after a failed
 * attempt.
 */
async function fill(page: Page, texts: Record<string, string>) {
  for (const [name, text] of Object.entries(texts)) await field(page, name).fill(text);
}

/**
 * The sheet's button bears the same words as the sheet itself, so the second click is confined to
 * the sheet. Waiting for it to hide keeps the next step from meeting a sheet that is still
 * closing.
 */
async function confirm(page: Page, action: string, confirmation: string) {
  const sheet = page.getByRole('dialog', { name: confirmation });
  await button(page, action).click();
  await button(sheet, confirmation).click();
  await expect(sheet).toBeHidden();
}

test('an address and a card that are added in the account pay for an order', async ({
  app,
  page,
  sandbox,
}) => {
  await openAsMember(app, 'address-book');
  await expect(button(page, 'Edit, Mom')).toBeVisible();
  await expectAccessible(page, 'address book');
  await button(page, 'Add Address').click();
  await button(page, 'Save Address').click();
  await expect(alert(page, 'City is required')).toBeVisible();
  await expectAccessible(page, 'address form');
  await fill(page, CABIN);
  // Spoils the first complete save. Its message must go as soon as a field is corrected, before
  // the form is sent again.
  sandbox.breakRequest(/POST .*\/addresses/, OUTAGE);
  await button(page, 'Save Address').click();
  await expect(alert(page, 'Could not save address.')).toBeInViewport();
  await fill(page, { City: 'Barnard' });
  await expect(alert(page, 'Could not save address.')).toBeHidden();
  await button(page, 'Save Address').click();
  await confirm(page, 'Make default, Cabin', 'Make Default Address');

  await open(app, 'payments');
  await expect(page.getByText('Your payment method is expired.')).toHaveCount(1);
  await expectAccessible(page, 'payments');
  await button(page, 'Add credit card').click();
  await fillCard(page, '4012888888881881');
  sandbox.breakRequest(/POST .*\/payment_instruments/, OUTAGE);
  await button(page, 'Save credit card').click();
  await expect(alert(page, COMMON_ERROR)).toBeVisible();
  await button(page, 'Save credit card').click();
  await confirm(page, 'Make default, Visa Ending in 1881', 'Make Default Card');

  await openFilledBag(app, sandbox);
  await checkOutAsMember(app);
  const total = await shownTotal(page);
  // Neither the card nor the address is picked in the checkout: both come from the defaults that
  // were set in the account above.
  await expect(page.getByText('Visa ending in 1881', { exact: true })).toBeVisible();
  await field(page, 'CVV').fill(SECURITY_CODE);
  await placeOrderButton(page).click();

  await expectOneOrder(page, sandbox, [['CREDIT_CARD', total]]);
  expect(sandbox.shop.orders[0]?.basket).toMatchObject({
    shippingAddress: { address1: '9 Elm St', state_code: 'VT' },
    payments: [{ card: { lastDigits: '1881' } }],
  });
});

for (const launch of [{ brand: 'qm' }, { brand: 'tamsel', os: 'android' }] as const)
  test(`an order that has begun goes by what its member corrects in the account of ${launch.brand}`, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch(launch);
    await signIn(page);
    await openFilledBag(app, sandbox);
    // The checkout is begun before anything is corrected, so the order has to take up changes that
    // are made after its start.
    await checkOutAsMember(app);

    await open(app, 'address-book');
    await button(page, 'Edit, Home').click();
    await fill(page, { 'Address Line 1': '9 Elm St' });
    await button(page, 'Update Address').click();
    await expect(page.getByText('9 Elm St').filter({ visible: true })).toBeVisible();
    await open(app, 'personal-details');
    await page.getByRole('textbox', { name: 'Email' }).fill('maya@example.com');
    await button(page, 'Save').click();
    await expect(page.getByText('Changes Saved')).toBeVisible();

    await openCheckout(app);
    await button(page, 'Edit shipping address').click();
    await expect(page.getByRole('radio', { name: '9 Elm St' })).toBeChecked();
    await saveAndContinue(page);
    await expect(page.getByRole('radio', { name: '9 Elm St' })).toHaveCount(0);
    await chooseDelivery(page);
    const total = await shownTotal(page);
    await field(page, 'CVV').fill(SECURITY_CODE);
    await placeOrderButton(page).click();
    await expectOneOrder(page, sandbox, [['CREDIT_CARD', total]]);
    // The billing address has to follow as well, although only the address book was edited.
    expect(sandbox.shop.orders[0]?.basket).toMatchObject({
      email: 'maya@example.com',
      shippingAddress: { address1: '9 Elm St' },
      billingAddress: { address1: '9 Elm St' },
    });
  });

test('the address book renames and deletes, and changes nothing that was cancelled or failed', async ({
  app,
  page,
  sandbox,
}) => {
  const names = () => accountIn(sandbox)?.addresses.map(({ id }) => id);
  await openAsMember(app, 'address-book', { brand: 'tamsel', os: 'android' });

  await button(page, 'Edit, Studio').click();
  // The input must be tidied on its way to the shop: ' Work ' is expected back as 'Work', and 'wa'
  // as 'WA'.
  await fill(page, { 'Address NickName': ' Work ', 'State Abbreviation': 'wa' });
  // An answer with status 200 that carries an error must count as a failure, not as a save.
  sandbox.breakRequest(/PATCH .*\/addresses/, { status: 200, body: { error: 'Blocked' } });
  await button(page, 'Update Address').click();
  await expect(alert(page, 'Could not save address.')).toBeInViewport();
  await button(page, 'Update Address').click();
  await expect(page.getByText('Portland, WA 97232')).toBeVisible();

  await button(page, 'Delete, Mom').click();
  await button(page, 'Cancel').click();
  // Deleting Home sends a PATCH to the addresses. When that fails, Home must remain, just as Mom
  // does after the cancelled deletion.
  sandbox.breakRequest(/PATCH .*\/addresses/, OUTAGE);
  await button(page, 'Delete, Home').click();
  await button(page, 'Delete Address').click();
  await expect(alert(page, COMMON_ERROR)).toBeVisible();
  expect(names()).toEqual(['Home', 'Work', 'Mom']);

  await confirm(page, 'Delete, Home', 'Delete Address');
  // With Home gone, Work, the next in the list, is the default address.
  expect(accountIn(sandbox)?.preferredAddressId).toBe('Work');
  await confirm(page, 'Delete, Mom', 'Delete Address');
  await confirm(page, 'Delete, Work', 'Delete Address');
  await expect(page.getByText('No Saved Addresses')).toBeVisible();
  expect(names()).toEqual([]);
});

test('an address that is deleted on another device while it is edited here is saved anew', async ({
  app,
  page,
  sandbox,
}) => {
  await openAsMember(app, 'address-book');
  await button(page, 'Edit, Studio').click();
  const account = accountIn(sandbox);
  // Removes the address from the shop while its form is open, so that the update meets an address
  // that no longer exists.
  if (account) account.addresses = account.addresses.filter(({ id }) => id !== 'Studio');
  await fill(page, { 'Address Line 1': '9 Elm St' });
  await button(page, 'Update Address').click();

  await expect(button(page, 'Edit, Studio')).toBeVisible();
  // An address that is saved anew goes to the end of the list, so it is looked for there, under
  // its old name.
  expect(account?.addresses.at(-1)).toMatchObject({ id: 'Studio', address: { address1: '9 Elm St' } });
});

test('a changed password signs in, by Face ID too, and the old one does not', async ({
  app,
  page,
  sandbox,
}) => {
  // Turns Face ID on and passes its prompt. At the first sign-in the password still has to be
  // submitted afterwards; later on, this alone signs the member in.
  const passFaceId = async () => {
    await page.getByRole('switch', { name: 'Use Face ID' }).click();
    await button(page, 'Authenticate').click();
  };
  // Given no texts, it submits the form as it stands, which works only if the failed attempt has
  // kept its input.
  const update = async (texts: Record<string, string>) => {
    await fill(page, texts);
    await button(page, 'Update Password').click();
  };
  await app.launch();
  await openSignIn(page);
  await passFaceId();
  await submitSignIn(page);
  await expectLanding(page);

  await open(app, 'manage-password');
  await expect(button(page, 'Update Password')).toBeDisabled();
  // Three attempts fail for one reason each: passwords that differ, a wrong current password, then
  // an outage. Only the field at fault is filled in again, so the others must keep their text.
  await update({
    'CURRENT PASSWORD': 'Wrong#1234',
    'NEW PASSWORD': NEW_PASSWORD,
    'CONFIRM NEW PASSWORD': 'Other',
  });
  await expect(alert(page, "Passwords don't match")).toBeVisible();
  await expectAccessible(page, 'password');
  await update({ 'CONFIRM NEW PASSWORD': NEW_PASSWORD });
  await expect(alert(page, 'Current Password is not valid')).toBeVisible();
  sandbox.breakRequest('/password', OUTAGE);
  await update({ 'CURRENT PASSWORD': member.password });
  await expect(alert(page, COMMON_ERROR)).toBeVisible();
  await update({});
  await expect(page.getByText('Changes Saved')).toBeVisible();
  await expect(field(page, 'NEW PASSWORD')).toBeHidden();

  // A restart drops what the app held in memory, so Face ID has to sign in with what was stored,
  // and that must be the new password.
  await app.restart();
  await signOut(page);
  await openSignIn(page);
  await passFaceId();
  await expectLanding(page);

  await signOut(page);
  await openSignIn(page);
  // Without a member given, the old password is submitted, which must now be refused.
  await submitSignIn(page);
  await expect(alert(page, 'does not match our records')).toBeVisible();
  await submitSignIn(page, { ...member, password: NEW_PASSWORD });
  await expectLanding(page);
});

test('the profile asks for a birthday, and keeps its input until it is saved', {
  tag: '@slow-network',
}, async ({ app, page, sandbox }) => {
  await openAsMember(app, 'profile', { os: 'android' });
  await expect(page.getByText('M L', { exact: true })).toBeVisible();
  await button(page, 'Save changes').click();
  // The three are month, day and gender, which the loop below chooses.
  await expect(alert(page, 'This field is required')).toHaveCount(3);
  await expectAccessible(page, 'profile');

  await field(page, 'First Name').fill(' Maja ');
  for (const [picker, choice] of Object.entries({ Month: 'February', Day: '09', Gender: 'Female' })) {
    await button(page, `${picker} picker`).click();
    await option(page, choice).click();
  }
  sandbox.breakRequest(/PATCH .*\/customers/, OUTAGE);
  await button(page, 'Save changes').click();
  await expect(alert(page, COMMON_ERROR)).toBeVisible();
  await button(page, 'Save changes').click();

  await expect(button(page, 'Save changes')).toBeHidden();
  // The shop holds the choices as numbers: 'February' arrives as 2 and '09' as 9. The name has
  // lost the spaces around it.
  expect(accountIn(sandbox)).toMatchObject({
    firstName: 'Maja',
    profile: { c_month: 2, c_day: 9, gender: 2 },
  });
});

test('account details lead to personal details, and to a wallet that encrypts its cards', async ({
  app,
  page,
  sandbox,
}) => {
  await openAsMember(app, 'details', { brand: 'tamsel' });
  await button(page, 'Personal Details').click();
  await field(page, 'LAST NAME').fill('Berg');
  await expectAccessible(page, 'personal details');
  sandbox.breakRequest(/PATCH .*\/customers/, OUTAGE);
  await button(page, 'Save').click();
  await expect(alert(page, COMMON_ERROR)).toBeVisible();
  await button(page, 'Save').click();
  await expect(page.getByText('Changes Saved')).toBeVisible();
  expect(accountIn(sandbox)?.lastName).toBe('Berg');
  await expectAccessible(page, 'account details');

  await button(page, 'Payment Options').click();
  await button(page, 'Delete, Master •••• 4444').click();
  await expect(page.getByText('Master •••• 4444')).toBeHidden();
  await button(page, '+ Add New Payment Method').click();
  await fillCard(page, cards.amex, '8317');
  await expectAccessible(page, 'new card');
  sandbox.breakRequest(/POST .*\/payment_instruments/, { status: 400 });
  await button(page, 'Done').click();
  await expect(alert(page, COMMON_ERROR)).toBeVisible();
  await button(page, 'Done').click();

  await expect(page.getByText('Amex •••• 0005')).toBeVisible();
  // The deleted 4444 is gone, and the new card stands last, once, although it was submitted twice.
  expect(accountIn(sandbox)?.cards.map(({ lastDigits }) => lastDigits)).toEqual(['1111', '8431', '0005']);
  // The recorded requests are searched as one string, so the card's number would be found wherever
  // it was sent in plain text.
  expect(JSON.stringify(sandbox.requests)).not.toContain(cards.amex);
});

test('a save that ends after the member has gone back closes no other screen', async ({
  app,
  page,
  sandbox,
}) => {
  await openAsMember(app, 'address-book');
  await button(page, 'Add Address').click();
  // Without a nickname the address is listed under its city, hence 'Edit, Woodstock' at the end.
  await fill(page, { ...CABIN, 'Address NickName': '' });
  // The save hangs until `mend`. Waiting for `reached` makes sure that it was sent before the
  // member goes back.
  const save = sandbox.breakRequest(/POST .*\/addresses/, 'stall');
  await button(page, 'Save Address').click();
  await save.reached;
  await page.getByRole('button', { name: /back/i }).click();
  await button(page, 'Edit, Home').click();
  await expect(heading(page, 'Update Address')).toBeVisible();

  save.mend();
  // The address book lies behind the open form, so the new address need only exist there, not be
  // visible. Its arrival proves that the late save has ended.
  await expect(page.getByText('Woodstock', { exact: true })).toBeAttached();
  // This button belongs to the second form, so the click fails if the late save has closed it.
  await button(page, 'Update Address').click();
  await expect(button(page, 'Edit, Woodstock')).toBeVisible();
});

test('details that are saved once the shopper is on another tab leave them there, and the form closes', async ({
  app,
  page,
  sandbox,
}) => {
  const firstName = page.getByRole('textbox', { name: 'First Name' });
  await openAsMember(app, 'personal-details');
  await firstName.fill('Mayra');
  const save = sandbox.breakRequest(/PATCH .*\/customers\//, 'stall');
  await button(page, 'Save').click();
  await save.reached;
  await tab(page, 'Shop').click();
  save.mend();

  // A form left open on the other tab would merely be hidden, so the test asks for a count of zero
  // to prove that it closed.
  await expect(firstName).toHaveCount(0);
  await expect(selectedTab(page)).toHaveAccessibleName('Shop');
  expect(accountIn(sandbox)?.firstName).toBe('Mayra');
});
