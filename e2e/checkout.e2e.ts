/*
 * Takes a filled bag through the checkout as a guest, as a member and as someone who becomes one
 * on the way, with detours for refused addresses, an outage, a courier limit and an item that
 * sells out. A test fills the bag, then passes through address, delivery and payment in that order
 * by way of the shared helpers, as far as its subject needs. Many finish by reading the basket,
 * members or orders from `sandbox.shop`, which tells what the shop has stored and not just what
 * the screen says.
 */
import type { Page } from '@playwright/test';
import { openFilledBag } from '@/e2e/support/bag';
import {
  checkOutAsMember,
  chooseDelivery,
  deliveryOption,
  expectPaymentStep,
  field,
  fillAddress,
  guestEmail,
  openCheckout,
  saveAndContinue,
  saveContactEmail,
  saveGuestAddress,
} from '@/e2e/support/checkout';
import { button } from '@/e2e/support/locators';
import { proceedToCheckout } from '@/e2e/support/paymentChoices';
import { fillCredentials, signIn, submitSignIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';

const { newYork, portland } = shopSamples.addresses;

/**
 * Leaves out text that is in the page but hidden, so that counts and matches concern what the
 * shopper sees.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text).filter({ visible: true });

test('a guest types an address, picks a suggestion and reaches the payment', {
  tag: '@slow-network',
}, async ({ app, page, sandbox }) => {
  await app.launch();
  await openFilledBag(app, sandbox);
  await proceedToCheckout(page);

  await button(page, 'In your bag (1)').click();
  await expect(shown(page, 'Item Total: $110.00')).toBeVisible();
  // Saved while still empty, to bring up the messages that the count of 0 further down expects to
  // be gone.
  await saveAndContinue(page);
  await expect(shown(page, 'City is required')).toBeVisible();

  await field(page, 'First Name').focus();
  // Each line break presses Enter, which has to move the focus on: first name, last name, phone,
  // e-mail, then the start of the street. Were one field skipped or repeated, the later values
  // would land in the wrong places. The delay spaces the keys 20 ms apart.
  await page.keyboard.type(`Maya\nLindqvist\n2125550142\n${guestEmail}\n12 Madi`, { delay: 20 });

  await page.getByRole('button', { name: '12 Madison Avenue' }).click();
  // Nobody typed a ZIP code, so it can only come from the suggestion.
  await expect(field(page, 'ZIP Code')).toHaveValue('10016');
  await expect(shown(page, 'is required')).toHaveCount(0);

  await saveAndContinue(page);
  await chooseDelivery(page, '2 Business Days');
  // City and state were not typed either. Finding them in the basket shows that the whole
  // suggestion reached the shop, not just the fields on the screen.
  expect(sandbox.shop.readBasket()).toMatchObject({
    email: guestEmail,
    shippingMethodId: '2DAY',
    shippingAddress: {
      last_name: 'Lindqvist',
      address1: '12 Madison Avenue',
      city: 'New York',
      state_code: 'NY',
    },
  });

  await button(page, 'Edit delivery options').click();
  // Save stays hidden until an option other than the stored one is chosen.
  await expect(button(page, 'Save')).toBeHidden();
  await deliveryOption(page, 'Standard').click();
  await button(page, 'Save').click();
  await expect(deliveryOption(page, 'Standard')).toBeHidden();
  // The total is read once the options have closed, so the page has to show the amount for the new
  // delivery and not the one for two business days.
  await expect(shown(page, `$${sandbox.shop.readBasket()?.total}`).last()).toBeVisible();
  expect(sandbox.shop.readBasket()?.shipping).toBe('8.00');
});

test('each step of a long checkout begins with its heading in view', { tag: '@slow-network' }, async ({
  app,
  page,
  sandbox,
}) => {
  // A small screen, on which the earlier steps can push the later headings out of view unless the
  // app scrolls to them.
  await page.setViewportSize({ width: 375, height: 667 });
  await app.launch();
  // The store makes this line a pick-up, so the order has one line to send and one to collect.
  const pickedUp = { ...samples.sale, storeId: sampleStores.stocked };
  await openFilledBag(app, sandbox, [samples.polo, pickedUp]);
  await openCheckout(app);
  await saveGuestAddress(page);
  await expect(deliveryOption(page, 'Standard')).toBeVisible();
  // A ratio of 1 asks for the whole heading, not just an edge of it.
  await expect(page.getByRole('heading', { name: '2. Delivery Options' })).toBeInViewport({ ratio: 1 });
  await chooseDelivery(page);
  await expect(page.getByRole('heading', { name: '3. Payment' })).toBeInViewport({ ratio: 1 });
});

test('a guest who signs in at checkout adds an address to their account', { tag: '@slow-network' }, async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch({ brand: 'tamsel', os: 'android' });
  await openFilledBag(app, sandbox);
  await openCheckout(app);
  await button(page, 'Sign in').click();
  await submitSignIn(page.getByRole('dialog', { name: 'Sign in' }));
  // After signing in, an address stored with the account is offered and already chosen.
  await expect(page.getByRole('radio', { name: newYork.address1 })).toBeChecked();

  await button(page, 'Add New Address').click();
  // The sandbox refuses this ZIP code, which makes the first save fail.
  await fillAddress(page, { ...portland, address1: '9 Elm St', postal_code: '00000' });
  await page.getByRole('checkbox', { name: 'Save Address' }).click();
  await expect(field(page, 'Address NickName')).toBeFocused();
  await field(page, 'Address NickName').fill('Cabin');
  await saveAndContinue(page);
  await expect(page.getByRole('alert').filter({ hasText: 'Could not save address.' })).toBeInViewport();

  // Just the ZIP code is corrected. The street, the nickname and the tick must have outlasted the
  // refusal, as the checks below look for them on the page and in the account.
  await field(page, 'ZIP Code').fill(portland.postal_code);
  await saveAndContinue(page);
  await chooseDelivery(page);
  await expect(shown(page, '9 Elm St').first()).toBeVisible();
  // The shop keeps the address under its nickname, so the nickname is looked for among the ids.
  expect(sandbox.shop.members.get(shopSamples.member.id)?.addresses.map(({ id }) => id)).toContain('Cabin');
});

// With 'typed', the address is in the form alone when the guest joins. With 'saved', it has been
// sent to the shop and a delivery option has been chosen too.
for (const progress of ['typed', 'saved'] as const) {
  test(`a guest who joins at checkout finds the ${progress} address again`, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch();
    await openFilledBag(app, sandbox);
    await openCheckout(app);
    await fillAddress(page);
    if (progress === 'saved') {
      await field(page, 'Email').fill('noor@example.com');
      await saveAndContinue(page);
      await chooseDelivery(page);
    }
    await button(page, 'Create Account').click();
    const form = page.getByRole('dialog', { name: 'Create account' });
    await fillCredentials(form, { email: 'noor@example.com', password: 'Ab1(Ab1)Ab1' });
    await form.getByRole('button', { name: 'Create account' }).click();

    // Joining must lead to the address form, filled in and ready to be saved, whichever step the
    // guest had reached.
    await expect(field(page, 'Email')).toHaveValue('noor@example.com');
    await expect(field(page, 'Street Address')).toHaveValue(newYork.address1);
    await saveAndContinue(page);
    await chooseDelivery(page);
    expect(sandbox.shop.readBasket()?.shippingAddress).toMatchObject({ address1: newYork.address1 });
  });
}

test('same-day delivery says which lines follow later and can send text messages', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await openFilledBag(app, sandbox, [samples.polo, samples.lamp]);
  await openCheckout(app);
  await saveGuestAddress(page);
  await deliveryOption(page, 'Same Day').click();

  await page.getByRole('link', { name: 'Find out Excluded Items' }).click();
  const sheet = page.getByRole('dialog', { name: 'Shipment Details' });
  // Finds the pictures in a group that have a name at all. The checks on it fail if there are
  // several, so each group must hold one: the polo comes the same day, the lamp follows by
  // standard delivery.
  const picture = (group: string) =>
    sheet.getByRole('group', { name: group }).getByRole('img', { name: /./ });
  await expect(picture('Same Day Delivery')).toHaveAccessibleName(samples.polo.name);
  await expect(picture('Standard')).toHaveAccessibleName(samples.lamp.name);
  await sheet.getByRole('button', { name: 'Continue' }).click();

  await page.getByRole('checkbox', { name: 'Receive text message' }).click();
  await saveAndContinue(page);
  await expectPaymentStep(page);
  expect(sandbox.shop.readBasket()).toMatchObject({ shippingMethodId: 'SameDay', smsUpdates: true });
});

test('an order over the courier limit leads back to the bag', async ({ app, page, sandbox }) => {
  await app.launch();
  // Four lamps take the order over the limit, so that Next Day can be chosen but not saved.
  await openFilledBag(app, sandbox, [samples.polo, { ...samples.lamp, quantity: 4 }]);
  await openCheckout(app);
  await saveGuestAddress(page);
  await deliveryOption(page, 'Next Day').click();

  await expect(button(page, 'Save & Continue')).toBeDisabled();
  await page.getByRole('link', { name: 'Adjust my order' }).click();
  await expect(page.getByTestId('bag')).toBeVisible();
});

test('a pick-up order needs only an e-mail', async ({ app, page, sandbox }) => {
  await app.launch({ os: 'android' });
  await openFilledBag(app, sandbox, [{ ...samples.polo, storeId: sampleStores.stocked }]);
  await openCheckout(app);
  // No address is given: as the one line is collected from a store, the e-mail is enough to go on.
  await saveContactEmail(page);

  await button(page, 'Store Information').click();
  await expect(shown(page, 'Store Hours')).toBeVisible();
  await saveAndContinue(page);
  await expectPaymentStep(page);
  expect(sandbox.shop.readBasket()).toMatchObject({ email: guestEmail, pickUpStoreId: sampleStores.stocked });
});

test('a refused address and missing delivery options are explained and can be tried again', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await openFilledBag(app, sandbox);
  await openCheckout(app);
  await saveGuestAddress(page, { ...newYork, postal_code: '00000' });
  await page.getByRole('dialog', { name: 'An error has occurred.' }).getByRole('button').click();
  await expect(shown(page, 'Could not save address.')).toBeVisible();

  // Broken before the corrected address is saved, so that the address is accepted and the failure
  // comes from the delivery options.
  const outage = sandbox.breakRequest('shipping_methods', { status: 500, body: {} });
  await field(page, 'ZIP Code').fill(newYork.postal_code);
  await saveAndContinue(page);
  await expect(shown(page, 'Something went wrong')).toBeVisible();

  outage.mend();
  // Saving the address once more, unchanged, makes the app ask for the delivery options again.
  await button(page, 'Edit shipping address').click();
  await saveAndContinue(page);
  await chooseDelivery(page);
});

test('an item that sells out during checkout leads back to the bag', async ({ app, page, sandbox }) => {
  await app.launch();
  await signIn(page);
  await openFilledBag(app, sandbox, [samples.polo, samples.singleVariant]);
  await checkOutAsMember(app);

  // Sold out in the shop after the payment step was reached with both items, so that it comes to
  // light when the order is placed.
  sandbox.shop.sellOut(samples.polo.variantId);
  await page.getByLabel('CVV').fill('737');
  await button(page, 'Place Order').click();
  await expect(shown(page, 'Item Out of Stock')).toBeVisible();

  await button(page, 'Return to Bag').click();
  await expect(page.getByTestId('bag').filter({ visible: true })).toContainText(samples.singleVariant.name);
  // Polled, as the shop's basket may change later than the screen. The map from variant to
  // quantity must hold the remaining item and nothing else.
  await expect
    .poll(() => sandbox.shop.readBasket()?.quantities)
    .toEqual({ [samples.singleVariant.variantId]: 1 });
  // The failed attempt must leave neither an order nor a payment behind.
  expect(sandbox.shop.orders).toHaveLength(0);
  expect(sandbox.shop.charges).toHaveLength(0);
});
