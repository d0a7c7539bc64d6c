/*
 * Pays for orders with PayPal, Klarna and Apple Pay, from the checkout's payment step and straight
 * from the bag. PayPal and Klarna are driven inside their own frames, Apple Pay through a dialog
 * of the page itself. A journey usually fills the bag, reads the total, approves or cancels in the
 * wallet, and then compares the shop's one order with the payments it should hold. Totals are
 * passed around without the dollar sign. Several journeys cancel or fail a payment first, to show
 * that nothing of it stays in the order.
 */
import type { Page } from '@playwright/test';
import type { App } from '@/e2e/support/App';
import { openFilledBag } from '@/e2e/support/bag';
import {
  checkOutAsGuest,
  checkOutAsMember,
  chooseDelivery,
  field,
  saveAndContinue,
} from '@/e2e/support/checkout';
import { button } from '@/e2e/support/locators';
import {
  addGiftCard,
  expectOneOrder,
  fillCard,
  placeOrderButton,
  SECURITY_CODE,
  shownTotal,
} from '@/e2e/support/payment';
import { openPaymentChoices, paymentChoices, proceedToCheckout } from '@/e2e/support/paymentChoices';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import type { Sandbox } from '@/sandbox/createSandbox';
import { shopSamples } from '@/sandbox/shop/shopSamples';

type Provider = 'PayPal' | 'Klarna';

const { portland } = shopSamples.addresses;

/**
 * The frame is found by its title, and only when it is used, so this can be called before the
 * wallet has opened.
 */
const providerPage = (page: Page, provider: Provider) =>
  page.frameLocator(`iframe[title="Pay with ${provider}"]`);

const approve = (page: Page, provider: Provider) =>
  button(providerPage(page, provider), 'Approve payment').click();

const walletSheet = (page: Page) => page.getByRole('dialog', { name: 'Apple Pay' });

/** Gives the total that the wallet's sheet showed. */
async function authorizeApplePay(page: Page) {
  const pay = button(walletSheet(page), 'Pay with Face ID');
  await expect(pay).toBeVisible();
  // Read before the press, while the sheet is known to be open. '$125.00' is returned as '125.00',
  // the form in which the orders are compared.
  const total = await page.getByTestId('wallet-total').innerText();
  await pay.click();
  return total.replace('$', '');
}

async function cancelApplePay(page: Page) {
  await expect(button(walletSheet(page), 'Pay with Face ID')).toBeVisible();
  await button(walletSheet(page), 'Cancel').click();
}

/** The page presses Klarna's button itself, unless Klarna's script comes too late for that. */
async function openKlarnaSignIn(page: Page) {
  await button(paymentChoices(page), 'Klarna').click();
  const klarna = providerPage(page, 'Klarna');
  // Until the overlay has its hidden class the page is still loading, and a press on its button
  // would come too early.
  await expect(klarna.locator('#content-overlay')).toHaveClass(/hidden/);
  const signInPage = klarna.getByRole('heading');
  // Each round looks first, because the page may have gone on to the sign-in by itself. If it does
  // so between the look and the press, the press gives up after a second and the next round finds
  // the heading. Without the short limits one stuck press could use up the whole test.
  await expect(async () => {
    if (await signInPage.isHidden()) await button(klarna, 'Klarna express checkout').click({ timeout: 1000 });
    await expect(signInPage).toBeVisible({ timeout: 1000 });
  }).toPass();
  return klarna;
}

/** Leaves the shopper in the checkout, whose basket holds the card. */
async function payWithDeclinedCard(page: Page) {
  await fillCard(page, shopSamples.cards.declined);
  await placeOrderButton(page).click();
  // The refusal must be on the page before Back is pressed, or the press could come while the
  // order is still being placed.
  await expect(page.getByText('your order could not be placed')).toBeVisible();
  await button(page, 'Back').click();
}

/**
 * Fits only a bag with a single polo in it, since the list of lines has to match in length too.
 * The total is read before the order is placed, while the payment step still shows it.
 */
async function placeCardOrder({ page }: App, sandbox: Sandbox) {
  const total = await shownTotal(page);
  await placeOrderButton(page).click();
  await expectOneOrder(page, sandbox, [['CREDIT_CARD', total]]);
  expect(sandbox.shop.orders[0]?.basket.lines).toMatchObject([
    { variantId: samples.polo.variantId, quantity: 1 },
  ]);
}

test.describe('in the payment step', () => {
  test('a guest pays with PayPal', async ({ app, page, sandbox }) => {
    await app.launch();
    await openFilledBag(app, sandbox);
    await checkOutAsGuest(app);
    const total = await shownTotal(page);

    // The second press comes at once, and still only one payment may open and one order arise.
    await button(page, 'PayPal').dblclick();
    await approve(page, 'PayPal');
    await expectOneOrder(page, sandbox, [['PayPal', total]]);
  });

  test('a member pays with Klarna, after a look at its terms and thinking of cancelling', {
    tag: '@slow-network',
  }, async ({ app, page, sandbox }) => {
    await app.launch({ brand: 'tamsel', os: 'android' });
    await signIn(page);
    await openFilledBag(app, sandbox);
    await checkOutAsMember(app);
    const total = await shownTotal(page);

    await button(page, 'Klarna').click();
    // Escape has to close the terms alone and leave Klarna's payment open beneath them. The second
    // round shows that the link still works after the terms were closed once.
    for (let look = 0; look < 2; look++) {
      await providerPage(page, 'Klarna').getByRole('link', { name: 'Terms' }).click();
      await expect(providerPage(page, 'Klarna').getByText('The first payment is taken')).toBeVisible();
      await page.keyboard.press('Escape');
      await expect(button(providerPage(page, 'Klarna'), 'Approve payment')).toBeVisible();
    }
    // Cancel only asks. After 'No, go back' the same payment can still be approved, so Klarna is
    // not opened again.
    await button(providerPage(page, 'Klarna'), 'Cancel').click();
    await button(providerPage(page, 'Klarna'), 'No, go back').click();
    await approve(page, 'Klarna');
    // The shop's order lists a Klarna payment under the method 'AdyenComponent'.
    await expectOneOrder(page, sandbox, [['AdyenComponent', total]]);
  });

  test('Klarna asks for the billing address that the card block is missing', async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch();
    await openFilledBag(app, sandbox);
    await checkOutAsGuest(app);
    // Once this is switched, the billing address has to be given in fields of its own, and they
    // are still empty when Klarna is first pressed.
    await page.getByRole('switch').click();

    await button(page, 'Klarna').click();
    await expect(page.getByText('Please enter billing address.')).toBeVisible();
    // The keys are the labels by which the fields are found, so they must match the form's
    // wording.
    const billing = {
      'First Name': 'Ada',
      'Last Name': 'Okafor',
      'Phone Number': portland.phone,
      'Address Line 1': portland.address1,
      City: portland.city,
      'State Abbreviation': portland.state_code,
      'ZIP Code': portland.postal_code,
    };
    for (const [name, text] of Object.entries(billing)) await field(page, name).fill(text);
    await button(page, 'Klarna').click();
    await approve(page, 'Klarna');
    // There is no order yet right after the approval. Until it arrives the chain gives undefined,
    // and the poll tries again.
    await expect.poll(() => sandbox.shop.orders[0]?.basket.billingAddress?.city).toBe('Portland');
  });

  test('a guest of the second brand pays with Apple Pay', { tag: '@slow-network' }, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch({ brand: 'tamsel', os: 'ios' });
    await openFilledBag(app, sandbox);
    await checkOutAsGuest(app);

    await button(page, 'Apple Pay').click();
    // The sheet is authorized while the arguments are being worked out, so the payment is made
    // before the order is looked for. The total that the sheet showed is then the one the order
    // must have.
    await expectOneOrder(page, sandbox, [['DW_APPLE_PAY', await authorizeApplePay(page)]]);
  });

  test('after cancelling each wallet, a card pays for the same delivery', async ({ app, page, sandbox }) => {
    await app.launch({ brand: 'tamsel', os: 'ios' });
    await openFilledBag(app, sandbox);
    // The address and method are chosen before the total is read. A wallet that changed either of
    // them and did not put it back would show up in the charge or in the addresses compared at the
    // end.
    await checkOutAsGuest(app, { address: portland, method: '2 Business Days' });
    const total = await shownTotal(page);

    await button(page, 'PayPal').click();
    await button(providerPage(page, 'PayPal'), 'Cancel').click();
    await button(page, 'Klarna').click();
    await button(providerPage(page, 'Klarna'), 'Cancel').click();
    await button(providerPage(page, 'Klarna'), 'Yes, cancel').click();
    await button(page, 'Apple Pay').click();
    await cancelApplePay(page);
    // Cancelling is no failure: the order can still be placed, and no alert is shown.
    await expect(placeOrderButton(page)).toBeEnabled();
    await expect(page.getByRole('alert')).toBeHidden();

    await fillCard(page);
    await placeCardOrder(app, sandbox);
    expect(sandbox.shop.charges[0]?.amount).toBe(total);
    expect(sandbox.shop.orders[0]?.basket).toMatchObject({
      shippingAddress: portland,
      billingAddress: portland,
    });
  });

  // With PayPal the cancelled wallet is opened a second time, and with Klarna the shopper changes
  // to another one. The expected list has a single payment, so neither the declined card nor the
  // cancelled attempt may remain beside it.
  for (const provider of ['PayPal', 'Klarna'] as const)
    test(`after a declined card and a cancelled PayPal, ${provider} pays alone`, async ({
      app,
      page,
      sandbox,
    }) => {
      await app.launch();
      await openFilledBag(app, sandbox);
      await checkOutAsGuest(app);
      const total = await shownTotal(page);
      await payWithDeclinedCard(page);
      await button(page, 'PayPal').click();
      await button(providerPage(page, 'PayPal'), 'Cancel').click();

      await button(page, provider).click();
      await approve(page, provider);
      await expectOneOrder(page, sandbox, [[provider === 'PayPal' ? 'PayPal' : 'AdyenComponent', total]]);
    });

  test('after cancelling PayPal, a gift card pays alone', async ({ app, page, sandbox }) => {
    await app.launch({ os: 'android' });
    await openFilledBag(app, sandbox);
    await checkOutAsGuest(app);
    const total = await shownTotal(page);

    await button(page, 'PayPal').click();
    // Escape is pressed only once PayPal's page is up. Sent earlier, it would find nothing of
    // PayPal's to close.
    await expect(button(providerPage(page, 'PayPal'), 'Cancel')).toBeVisible();
    await page.keyboard.press('Escape');
    // This card covers the whole total, so no card details are filled in and the gift certificate
    // is the order's only payment.
    await addGiftCard(page, shopSamples.giftCards.large);
    await placeOrderButton(page).click();
    await expectOneOrder(page, sandbox, [['GIFT_CERTIFICATE', total]]);
  });
});

test.describe('from the bag', () => {
  test('PayPal orders shipped and pick-up lines', { tag: '@slow-network' }, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch({ os: 'android' });
    // The sale product is shipped. The polo carries a store's id, which makes it the pick-up line.
    await openFilledBag(app, sandbox, [samples.sale, { ...samples.polo, storeId: sampleStores.stocked }]);

    await button(await openPaymentChoices(page), 'PayPal').click();
    // This first approval places no order. It brings the shopper to a page with the total, and the
    // order follows the second approval.
    await approve(page, 'PayPal');
    // Only the address, which PayPal has told, brings the tax.
    const total = await shownTotal(page);
    await expect(page.getByText('PayPal will ask you to approve it once more')).toBeVisible();
    await placeOrderButton(page).click();
    // The second PayPal page must ask for the total just read, tax included, and not for the
    // amount known in the bag.
    await expect(providerPage(page, 'PayPal').getByText(`Pay $${total}`)).toBeVisible();
    await approve(page, 'PayPal');
    await expectOneOrder(page, sandbox, [['PayPal', total]]);
  });

  test('Klarna orders to the address that it holds', async ({ app, page, sandbox }) => {
    await app.launch({ brand: 'tamsel' });
    await openFilledBag(app, sandbox);

    await openPaymentChoices(page);
    // The shopper types neither address nor email in this journey. Both come from the Klarna
    // account, and the order is checked against them below.
    await button(await openKlarnaSignIn(page), 'Continue as Maya').click();
    const total = await shownTotal(page);
    await placeOrderButton(page).click();
    await approve(page, 'Klarna');
    await expectOneOrder(page, sandbox, [['AdyenComponent', total]]);
    const { email, address } = shopSamples.klarnaBuyer;
    expect(sandbox.shop.orders[0]?.basket).toMatchObject({ email, shippingAddress: address });
  });

  test('Apple Pay follows the address and method chosen in its sheet', { tag: '@slow-network' }, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch();
    await openFilledBag(app, sandbox);

    await button(await openPaymentChoices(page), 'Apple Pay').click();
    for (const [row, choice] of [
      ['Ship to', 'Portland'],
      ['Shipping method', '2 Business Days'],
    ]) {
      // A name given as a string matches a part of the button's name, so the row is found whatever
      // else its name contains.
      await walletSheet(page).getByRole('button', { name: row }).click();
      await walletSheet(page).getByRole('radio', { name: choice }).click();
    }
    // The same bag is split into four payments of $27.50 in the journey about Klarna's terms,
    // which makes $110.00. Here 15.00 has been added to that.
    expect(await authorizeApplePay(page)).toBe('125.00');
    await expectOneOrder(page, sandbox, [['DW_APPLE_PAY', '125.00']]);
    // No address form was filled in, so the name and city can only have come through the sheet.
    expect(sandbox.shop.orders[0]?.basket.shippingAddress).toMatchObject({
      city: 'Portland',
      last_name: 'Lindqvist',
    });
    // Other events may have been logged as well. One checkout event with some second argument is
    // enough.
    expect(await app.vendorCalls('appsFlyer', 'logEvent')).toContainEqual(
      expect.objectContaining({ args: ['af_initiated_checkout', expect.anything()] }),
    );
  });

  test('Apple Pay counts in the "+" that was pressed just before', { tag: '@slow-network' }, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch();
    await openFilledBag(app, sandbox);

    // Nothing waits for the new quantity to settle before the choices are opened. The order must
    // still hold two, at the total that the sheet showed.
    await button(page, 'Increase').click();
    await button(await openPaymentChoices(page), 'Apple Pay').click();
    await expectOneOrder(page, sandbox, [['DW_APPLE_PAY', await authorizeApplePay(page)]]);
    expect(sandbox.shop.orders[0]?.basket.lines).toMatchObject([{ quantity: 2 }]);
  });

  test('after a card that was declined in the checkout, Apple Pay pays alone', async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch({ brand: 'tamsel', os: 'ios' });
    await openFilledBag(app, sandbox);
    await checkOutAsGuest(app);
    await payWithDeclinedCard(page);
    // The link leaves the checkout while its basket still holds the declined card, which must not
    // turn up among the order's payments.
    await app.openLink(`${app.origin}/cart`);

    await button(await openPaymentChoices(page), 'Apple Pay').click();
    await expectOneOrder(page, sandbox, [['DW_APPLE_PAY', await authorizeApplePay(page)]]);
  });

  test("after cancelling each wallet, a member's saved card pays", async ({ app, page, sandbox }) => {
    await app.launch();
    await signIn(page);
    await openFilledBag(app, sandbox);

    const choices = await openPaymentChoices(page);
    await button(choices, 'PayPal').click();
    await button(providerPage(page, 'PayPal'), 'Cancel').click();
    // Klarna is left in two ways: here by its own Cancel on the sign-in page, and next by the
    // button that closes the modal around it.
    await button(await openKlarnaSignIn(page), 'Cancel').click();
    await openKlarnaSignIn(page);
    await button(page.getByRole('dialog', { name: 'Pay with Klarna' }), 'Close modal').click();
    await button(choices, 'Apple Pay').click();
    // While the wallet's sheet is open, the choices behind it may be hidden from assistive
    // technology. Hidden alerts are counted too, or a count of zero would prove little.
    await expect(choices.getByRole('alert', { includeHidden: true })).toHaveCount(0);
    await cancelApplePay(page);
    // Cancelling Apple Pay closes the choices as well, so the way on is the bag's own checkout.
    await expect(choices).toBeHidden();

    await proceedToCheckout(page);
    await expect(page.getByRole('radio', { name: 'Shipping address card', checked: true })).toBeVisible();
    await saveAndContinue(page);
    await chooseDelivery(page);
    // The saved card supplies the rest, and only its security code is typed.
    await field(page, 'CVV').fill(SECURITY_CODE);
    await placeCardOrder(app, sandbox);
  });

  test("Klarna's terms are read, and the choices come back", async ({ app, page, sandbox }) => {
    await app.launch({ os: 'android' });
    await openFilledBag(app, sandbox);

    const choices = await openPaymentChoices(page);
    // Checked once the choices are open on Android. The check also passes when the button does not
    // exist at all.
    await expect(button(choices, 'Apple Pay')).toBeHidden();
    await button(choices, 'Learn More').click();
    await expect(page.getByRole('heading', { name: '4 interest-free payments of $27.50' })).toBeVisible();
    await page.getByRole('link', { name: 'terms' }).click();
    await expect(page.frameLocator('iframe[title="Klarna Terms"]').getByText('Pay in 4 terms')).toBeVisible();
    await button(page, 'Close modal').click();
    // The terms were closed first, then this dialog, and the choices lie beneath both. The exact
    // name keeps 'Pay with Klarna' from matching.
    await button(page.getByRole('dialog', { name: 'Klarna', exact: true }), 'Back').click();
    await expect(button(choices, 'Klarna')).toBeEnabled();
  });
});
