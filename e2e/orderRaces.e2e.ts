/*
 * Disturbs orders at awkward moments: while they are being placed, after the delivery has changed,
 * and from another browser tab. Most races follow one pattern: stall a request, start the order,
 * wait until the request has been reached, interfere, then mend it and look at the outcome. The
 * outcome is taken from the sandbox shop as well as from the screen, because a message alone does
 * not tell what was ordered or charged.
 */
import { App } from '@/e2e/support/App';
import { openFilledBag } from '@/e2e/support/bag';
import { checkOutAsGuest, deliveryOption, field, openCheckout } from '@/e2e/support/checkout';
import { confirmedOrderNumber } from '@/e2e/support/confirmation';
import { button } from '@/e2e/support/locators';
import { addGiftCard, expectOneOrder, fillCard, placeOrderButton, shownTotal } from '@/e2e/support/payment';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';

test('the checkout cannot be left or edited while its order is being placed', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await openFilledBag(app, sandbox);
  await checkOutAsGuest(app);
  await fillCard(page);
  // The total is noted before the order, so the payment can be compared with what the shopper was
  // shown.
  const total = await shownTotal(page);
  const order = sandbox.breakRequest(/POST .*\/orders/, 'stall');
  await placeOrderButton(page).click();
  await order.reached;

  // Force skips Playwright's own check that the button can be clicked, so the app itself has to
  // refuse. The Enter key tries the same way out by keyboard.
  await button(page, 'Edit delivery options').click({ force: true });
  await button(page, 'Back').press('Enter');
  await expect(deliveryOption(page, 'Standard')).toHaveCount(0);
  order.mend();
  await expectOneOrder(page, sandbox, [['CREDIT_CARD', total]]);
  // A DELETE would mean that something was taken back from the order while it was on its way.
  expect(sandbox.requests.filter(({ method }) => method === 'DELETE')).toEqual([]);
});

// The delivery changes once to a slower method and once to a faster one, with the gift card
// already added.
for (const [from, to] of [
  ['2 Business Days', 'Standard'],
  ['Standard', 'Next Day'],
] as const)
  test(`a gift card pays for all when "${from}" becomes "${to}"`, { tag: '@slow-network' }, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch();
    await openFilledBag(app, sandbox);
    await checkOutAsGuest(app, { method: from });
    await addGiftCard(page, shopSamples.giftCards.large);

    await button(page, 'Edit delivery options').click();
    await deliveryOption(page, to).click();
    await button(page, 'Save').click();
    // No credit card is asked for as long as the gift card covers the new total as well.
    await expect(field(page, 'Card Number')).toBeHidden();
    await placeOrderButton(page).click();
    await confirmedOrderNumber(page);
    // The expected amount comes from the order that the shop holds, written with two decimals:
    // 102.5 becomes "102.50".
    const [order] = sandbox.shop.orders;
    await expectOneOrder(page, sandbox, [['GIFT_CERTIFICATE', order?.pricing.total.toFixed(2) ?? '']]);
  });

test('a cancelled Apple Pay leads to the bag, which tells what has sold out', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch({ brand: 'tamsel', os: 'ios' });
  await openFilledBag(app, sandbox, [samples.polo, samples.singleVariant]);
  await checkOutAsGuest(app);
  // The polo sells out after the checkout has opened, so the app learns of it no sooner than the
  // way back to the bag.
  sandbox.shop.sellOut(samples.polo.variantId);

  await button(page, 'Apple Pay').click();
  await expect(button(page, 'Pay with Face ID')).toBeVisible();
  await button(page, 'Cancel').click();
  await expect(page.getByText(/Some items are no longer available/)).toBeVisible();
  // Two products went into the bag and one is left.
  await expect(page.getByText('Your Bag (1)')).toBeVisible();
  expect(sandbox.shop.charges).toEqual([]);
});

test('a finished checkout leaves the next bag alone', async ({ app, page, sandbox }) => {
  await app.launch();
  await openFilledBag(app, sandbox);
  await checkOutAsGuest(app);
  await fillCard(page);
  await placeOrderButton(page).click();
  await page.getByRole('button', { name: /^Order product title/ }).click();

  // This marks where the second bag begins in the record of requests. The first checkout did
  // choose a shipping method, and its requests must not be counted.
  const earlier = sandbox.requests.length;
  // Both conditions must hold for one element, which leaves out other buttons with the same name.
  await button(page, 'Add to bag').and(page.getByTestId('product-cta')).click();
  const confirmation = page.getByRole('dialog', { name: 'Item Added to Bag' });
  await confirmation.getByRole('button', { name: /close/i }).click();
  await expect(confirmation).toBeHidden();
  expect(sandbox.requests.slice(earlier).filter(({ url }) => url.includes('shippingMethod'))).toEqual([]);
});

test('changing tabs during an order keeps its gift card, and leaves no checkout behind', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await openFilledBag(app, sandbox);
  await checkOutAsGuest(app);
  await addGiftCard(page, shopSamples.giftCards.small);
  await fillCard(page);
  const order = sandbox.breakRequest(/POST .*\/orders/, 'stall');
  await placeOrderButton(page).click();
  await order.reached;

  // Another tab is opened while the order hangs, and the result must still be right when the
  // answer comes.
  await page.getByRole('tab', { name: /^Shop/ }).click();
  await expect(placeOrderButton(page)).toBeHidden();
  order.mend();
  // The small gift card pays 25.00 and the credit card the rest: 25.00 + 102.76 = 127.76, the sum
  // that one card pays alone in the next test.
  await expectOneOrder(page, sandbox, [
    ['GIFT_CERTIFICATE', '25.00'],
    ['CREDIT_CARD', '102.76'],
  ]);
  await page.getByRole('tab').first().click();
  await expect(page.getByText('Your Shopping Bag is Empty')).toBeVisible();
});

test('a guest who signs in during the order still gets it', async ({ app, page, sandbox }) => {
  await app.launch();
  await openFilledBag(app, sandbox);
  await checkOutAsGuest(app);
  await fillCard(page);
  // The stall is at the payment, so the order is half done when the guest becomes a member.
  const payment = sandbox.breakRequest('payment_instruments', 'stall');
  await placeOrderButton(page).click();
  await payment.reached;

  await signIn(page);
  payment.mend();
  // There must be one order with one full payment, not a second one for the new account.
  await expectOneOrder(page, sandbox, [['CREDIT_CARD', '127.76']]);
});

test('a refusal is told although the checkout has been closed', async ({ app, page, sandbox }) => {
  await app.launch();
  await openFilledBag(app, sandbox);
  await checkOutAsGuest(app);
  await fillCard(page, shopSamples.cards.declined);
  const order = sandbox.breakRequest(/POST .*\/orders/, 'stall');
  await placeOrderButton(page).click();
  await order.reached;

  // The link leaves the checkout before the refusal arrives, so the message has to appear over the
  // bag.
  await app.openLink(`${app.origin}/cart`);
  await expect(page.getByText('Your Bag (1)')).toBeVisible();
  order.mend();
  await expect(page.getByText(/your order could not be placed/)).toBeVisible();
  await button(page, 'Back').click();
  // A refused order must leave the product in the bag, so that the shopper can try again.
  await expect(page.getByText('Your Bag (1)')).toBeVisible();
  expect(sandbox.shop.orders).toEqual([]);
});

test('an order in one tab of the browser closes the checkout in the other', async ({
  app,
  page,
  context,
  sandbox,
}) => {
  await app.launch();
  await openFilledBag(app, sandbox);
  await checkOutAsGuest(app);
  // Both pages belong to one browser context and so share its storage, while each runs its own
  // copy of the app.
  const other = new App(await context.newPage(), app.origin);
  await other.launch();
  await openCheckout(other);

  await fillCard(page);
  await placeOrderButton(page).click();
  await confirmedOrderNumber(page);
  // The button has to be gone from the other page altogether. If it were merely covered, the old
  // checkout would still be there.
  await expect(placeOrderButton(other.page)).not.toBeAttached();
  // Until it could be read in one tab, the confirmation may open over the bag in the other, too.
  await expect(other.page.getByText('Your Shopping Bag is Empty')).toBeAttached();
});
