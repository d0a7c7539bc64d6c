/*
 * Drives the shop's payment page through a browser against an in-memory sandbox shop, and compares
 * what the shopper reads with what the sandbox has recorded. Each test reaches payment through one
 * of two helpers or the same steps of its own, pays or provokes a failure, and ends by checking
 * orders, basket payments, requests or charges. The sandbox doubles as the switchboard for
 * trouble: requests are refused, stalled or dropped, tokens revoked and stock sold out just before
 * the press that must meet the problem.
 */
import type { App } from '@/e2e/support/App';
import { openBag, openFilledBag } from '@/e2e/support/bag';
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
import { openPaymentChoices } from '@/e2e/support/paymentChoices';
import { cancelSearch, openSearch } from '@/e2e/support/shop';
import { signIn, submitSignIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';
import type { Sandbox } from '@/sandbox/createSandbox';
import { shopSamples } from '@/sandbox/shop/shopSamples';

/**
 * The amounts in the tests rest on these gift cards: the small one pays 25.00, the medium one
 * 100.00, and the large one covers at least the 27.76 that is then left of 127.76.
 */
const { cards, giftCards } = shopSamples;
/** One polo, with standard shipping and New York's tax. */
const TOTAL = '127.76';
/**
 * Tested against method and address joined by a blank, so a GET of the same address does not
 * match. It has no g flag, so repeated calls of test() carry no position over from one request to
 * the next.
 */
const ORDER_REQUEST = /POST .*\/orders/;

/**
 * The check of the total at the end guards the literal amounts further down: 102.76 is 127.76 less
 * a gift card of 25.00. If prices, shipping or tax change, this fails first and names the cause.
 */
async function reachPaymentAsGuest(app: App, sandbox: Sandbox) {
  await app.launch();
  await openFilledBag(app, sandbox);
  await checkOutAsGuest(app);
  expect(await shownTotal(app.page)).toBe(TOTAL);
}

/**
 * Signing in comes before filling the bag, so the bag is the member's from the start. No total is
 * checked here, so callers read the shown one and work out their amounts from that.
 */
async function reachPaymentAsMember(app: App, sandbox: Sandbox) {
  await app.launch({ brand: 'tamsel', os: 'android' });
  await signIn(app.page);
  await openFilledBag(app, sandbox);
  await checkOutAsMember(app);
}

test('a new card is charged and saved, and never leaves the form in the clear', async ({
  app,
  page,
  sandbox,
}) => {
  // The test brings its own security code so that it can search for exactly these digits later. An
  // American Express code has four digits, not three.
  const [number, code] = [cards.amex, '8317'];
  const printed: string[] = [];
  // Listening starts before the launch, or messages logged while the app starts would escape the
  // search below.
  page.on('console', (message) => printed.push(message.text()));
  await reachPaymentAsMember(app, sandbox);
  const total = await shownTotal(page);

  await page.getByRole('button', { name: 'Edit payment' }).click();
  await page.getByRole('checkbox', { name: 'Save credit card' }).click();
  await field(page, 'Card Number').fill(number);
  await field(page, 'Name on Card').fill('Maya Lindqvist');
  // The focus moves on by itself from the month and the year.
  await field(page, 'MM').click();
  // One run of keys fills three fields: 03 goes to the month, 45 to the year and 8317 to the code.
  // The delay between keys leaves the focus time to move, and the next line proves that no digit
  // landed in the wrong field.
  await page.keyboard.type(`0345${code}`, { delay: 30 });
  await expect(field(page, 'CVV')).toHaveValue(code);
  await placeOrderButton(page).click();

  await expectOneOrder(page, sandbox, [['CREDIT_CARD', total]]);
  // The newly saved card is expected at the end of the member's list. If the member were missing,
  // the chain would give undefined and the match would fail.
  expect(sandbox.shop.members.get(shopSamples.member.id)?.cards.at(-1)).toMatchObject({ lastDigits: '0005' });

  const reports = await page.evaluate('simulator.vendorCalls()');
  const stored = await page.evaluate(() => [{ ...localStorage }, { ...sessionStorage }, document.cookie]);
  // Puts every place where card data could surface into one text: requests to the sandbox, calls
  // reported to vendors, both browser stores, cookies and the console.
  const everything = JSON.stringify([sandbox.requests, reports, stored, printed]);
  // These two finds come first because a search for something absent also succeeds in an empty
  // text. They prove that payment traffic was really collected.
  expect(everything).toContain('adyenjs_0_1_25$');
  expect(everything).toContain('payment_method');
  expect(everything).not.toContain(number);
  // As a value of its own: four digits also turn up inside ids and times.
  expect(everything).not.toMatch(new RegExp(`["=:]${code}[\\\\"&,}]`));
});

test('a saved card is chosen from the list and pays what a gift card leaves', {
  tag: '@slow-network',
}, async ({ app, page, sandbox }) => {
  await reachPaymentAsMember(app, sandbox);
  // The total is read before the gift card is added, so the expected rest does not depend on the
  // app's own subtraction. With toFixed it gets the two decimals that the order is compared in, as
  // in 127.76 to 102.76.
  const rest = (Number(await shownTotal(page)) - 25).toFixed(2);
  await expect(page.getByText('Visa ending in 1111')).toBeVisible();
  await addGiftCard(page, giftCards.small);

  await page.getByRole('button', { name: 'Edit payment' }).click();
  await page.getByRole('button', { name: 'Saved payments' }).click();
  await page.getByRole('radio', { name: 'Master Ending in 4444' }).click();
  await page.getByRole('button', { name: 'Use this card' }).click();
  // With exact, upper and lower case count. Otherwise the "Master Ending in 4444" of the list
  // would match as well, and the choice would not be proved to have reached the payment page.
  await expect(page.getByText('Master ending in 4444', { exact: true })).toBeVisible();
  await field(page, 'CVV').fill(SECURITY_CODE);
  await placeOrderButton(page).click();

  await expectOneOrder(page, sandbox, [
    ['GIFT_CERTIFICATE', '25.00'],
    ['CREDIT_CARD', rest],
  ]);
  // Type and amount do not tell one card from another, so the digits show that the chosen card was
  // charged and not the Visa that was shown at first.
  expect(sandbox.shop.orders[0]?.basket.payments).toContainEqual(
    expect.objectContaining({ card: expect.objectContaining({ lastDigits: '4444' }) }),
  );
});

test('gift cards alone pay the total', { tag: '@slow-network' }, async ({ app, page, sandbox }) => {
  await reachPaymentAsGuest(app, sandbox);
  await addGiftCard(page, giftCards.medium);
  await addGiftCard(page, giftCards.large);
  // The two cards cover everything, so the form for a credit card has to go. The second pays only
  // what the first leaves: 127.76 less 100.00 is 27.76.
  await expect(field(page, 'Card Number')).toBeHidden();
  await placeOrderButton(page).click();

  await expectOneOrder(page, sandbox, [
    ['GIFT_CERTIFICATE', '100.00'],
    ['GIFT_CERTIFICATE', '27.76'],
  ]);
  // No gift card may be taken off again on the way to the order, not even to be put back at once,
  // which the final payments alone would not reveal.
  expect(
    sandbox.requests.filter(({ method, url }) => method === 'DELETE' && url.includes('payment')),
  ).toEqual([]);
});

test('a guest’s gift card still pays after they have signed in', { tag: '@slow-network' }, async ({
  app,
  page,
  sandbox,
}) => {
  await reachPaymentAsGuest(app, sandbox);
  await addGiftCard(page, giftCards.small);
  await fillCard(page);
  await page.getByRole('button', { name: 'Sign in' }).click();
  await submitSignIn(page.getByRole('dialog'));
  // Waits until the member's address has arrived and is selected, as the next step continues with
  // it.
  await expect(page.getByRole('radio', { name: 'Shipping address card', checked: true })).toBeVisible();
  await saveAndContinue(page);
  await chooseDelivery(page);
  await placeOrderButton(page).click();

  // The two payments add up to 119.76, which is 8.00 less than the guest's total, so the card's
  // share has to be worked out anew after the sign-in and delivery steps.
  await expectOneOrder(page, sandbox, [
    ['GIFT_CERTIFICATE', '25.00'],
    ['CREDIT_CARD', '94.76'],
  ]);
});

test('a card with a billing address of its own pays what a gift card leaves', async ({
  app,
  page,
  sandbox,
}) => {
  await reachPaymentAsGuest(app, sandbox);
  await addGiftCard(page, giftCards.small);
  await page.getByRole('switch', { name: 'Billing Address same as Shipping' }).click();
  // The first press comes with an empty form on purpose: the message must not only exist but be
  // scrolled into view.
  await placeOrderButton(page).click();
  await expect(page.getByText('Please enter Card Number')).toBeInViewport();

  await fillCard(page);
  await field(page, 'First Name').fill('Ada');
  await field(page, 'Last Name').fill('Okafor');
  await field(page, 'Phone Number').fill('2125550199');
  // Only the beginning of the street is typed, which brings up suggestions. Choosing one fills in
  // the rest.
  await field(page, 'Address Line 1').fill('12 Madi');
  await page
    .getByText(/^12 Madison/)
    .first()
    .click();
  // The suggestion's details arrive later than the click, so an order placed without this wait
  // could go out with an incomplete address.
  await expect(field(page, 'ZIP Code')).not.toBeEmpty();
  await placeOrderButton(page).click();

  await expectOneOrder(page, sandbox, [
    ['GIFT_CERTIFICATE', '25.00'],
    ['CREDIT_CARD', '102.76'],
  ]);
  expect(sandbox.shop.orders[0]?.basket.billingAddress).toMatchObject({ last_name: 'Okafor' });
});

test('a search keeps the gift card in the checkout until it leads elsewhere', async ({
  app,
  page,
  sandbox,
}) => {
  await reachPaymentAsGuest(app, sandbox);
  await addGiftCard(page, giftCards.small);
  const { dialog } = await openSearch(page);
  await cancelSearch(dialog);
  await expect(page.getByText('Gift Card 0025')).toBeVisible();
  // The shown gift card could be a leftover on the page, so the sandbox's basket is asked too.
  expect(sandbox.shop.readBasket()?.payments).toHaveLength(1);

  const { field: searchField } = await openSearch(page);
  await searchField.fill('polo');
  await searchField.press('Enter');
  // The payment is removed some time after the key press, hence the polling. A basket that has
  // vanished gives undefined and does not pass: it must still exist, without payments.
  await expect.poll(() => sandbox.shop.readBasket()?.payments).toEqual([]);
});

test('an app that was quit while paying offers every way to pay again', async ({ app, page, sandbox }) => {
  await reachPaymentAsGuest(app, sandbox);
  await addGiftCard(page, giftCards.small);
  await app.restart();
  await openBag(app);
  await expect(button(await openPaymentChoices(page), 'PayPal')).toBeVisible();
  // Read once and not polled, so the gift card has to be off the basket by the time the choices
  // are on show.
  expect(sandbox.shop.readBasket()?.payments).toEqual([]);
});

test('after a declined card a good one pays what the gift card leaves', async ({ app, page, sandbox }) => {
  await reachPaymentAsGuest(app, sandbox);
  await addGiftCard(page, giftCards.small);
  await fillCard(page, cards.declined);
  await placeOrderButton(page).click();
  await expect(page.getByText('your order could not be placed')).toBeVisible();

  await page.getByRole('button', { name: 'Back', exact: true }).click();
  await expect(page.getByText('Gift Card 0025')).toBeVisible();
  // The card is entered afresh after the declined one, while the gift card is not added again and
  // must still count for its 25.00.
  await fillCard(page);
  await placeOrderButton(page).click();
  await expectOneOrder(page, sandbox, [
    ['GIFT_CERTIFICATE', '25.00'],
    ['CREDIT_CARD', '102.76'],
  ]);
});

test('a session that is refused while paying ends with a word, and the bag is there after the next sign-in', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await signIn(page);
  await openFilledBag(app, sandbox);
  await checkOutAsMember(app);
  await field(page, 'CVV').fill(SECURITY_CODE);
  const fault = { type: 'InvalidAccessTokenException', message: 'Unauthorized' };
  // Both faults are set only now, so that the steps up to here run undisturbed. The order is
  // refused for its token, and the login is refused too, so that the app cannot quietly renew the
  // session and carry on.
  sandbox.breakRequest(ORDER_REQUEST, { status: 401, body: { fault } });
  sandbox.breakRequest('/oauth2/login', { status: 401, body: {} });
  await placeOrderButton(page).click();

  await expect(page.getByRole('alert')).toHaveText('You are Currently Logged Out');
  await signIn(page);
  await expect(page.getByRole('alert')).toBeHidden();
  await openBag(app);
  await expect(page.getByRole('heading', { name: 'Your Bag (1)', exact: true })).toBeVisible();
  expect(sandbox.shop.orders).toEqual([]);
});

test('a guest whose session is refused while paying hears that nothing was ordered, and still has the bag', async ({
  app,
  page,
  sandbox,
}) => {
  await reachPaymentAsGuest(app, sandbox);
  await fillCard(page);
  // Revoked after the form is filled, so the press below is what meets the refusal. The bag must
  // then appear by itself, as the test never opens it.
  sandbox.shop.revokeTokens();
  await placeOrderButton(page).click();

  await expect(page.getByRole('alert')).toContainText('Your order has changed');
  await expect(page.getByRole('heading', { name: 'Your Bag (1)', exact: true })).toBeVisible();
  expect(sandbox.shop.orders).toEqual([]);
});

test('pressing "Place Order" again and again places one order', async ({ app, page, sandbox }) => {
  await reachPaymentAsGuest(app, sandbox);
  await fillCard(page);
  const order = sandbox.breakRequest(ORDER_REQUEST, 'stall');
  await placeOrderButton(page).dblclick();
  // Waiting until the order has reached the sandbox makes sure that the next presses fall while it
  // is under way, not before it was sent.
  await order.reached;
  // With force the click skips Playwright's wait for a button that is enabled and uncovered, which
  // could otherwise last until the stall ends.
  await placeOrderButton(page).dblclick({ force: true });
  order.mend();

  await expectOneOrder(page, sandbox, [['CREDIT_CARD', TOTAL]]);
  // Counts requests besides orders, because a second request that the shop turned down would leave
  // one order all the same.
  expect(sandbox.requests.filter(({ method, url }) => ORDER_REQUEST.test(`${method} ${url}`))).toHaveLength(
    1,
  );
});

test('an order that never arrived can be placed again, and is charged once', async ({
  app,
  page,
  sandbox,
}) => {
  await reachPaymentAsGuest(app, sandbox);
  await fillCard(page);
  // The second press uses the same route, so this fault must hit the first request and no later
  // one.
  sandbox.breakRequest(ORDER_REQUEST, 'drop');
  await placeOrderButton(page).click();
  await expect(page.getByRole('heading', { name: 'Order not confirmed' })).toBeVisible();

  await page.getByRole('button', { name: 'Back', exact: true }).click();
  const total = await shownTotal(page);
  await placeOrderButton(page).click();
  await expectOneOrder(page, sandbox, [['CREDIT_CARD', total]]);

  await openBag(app);
  // The wording may also stand on a hidden page, and a locator that matches twice is an error in
  // Playwright, so only the visible one is kept.
  await expect(page.getByText(/bag is .*empty/i).filter({ visible: true })).toBeVisible();
});

test('an item that sells out during checkout leads back to the bag', async ({ app, page, sandbox }) => {
  await reachPaymentAsGuest(app, sandbox);
  await fillCard(page);
  // Sold out after the card is filled in, so the shortage comes to light at the press and not
  // earlier in the checkout.
  sandbox.shop.sellOut(samples.polo.variantId);
  await placeOrderButton(page).click();

  await expect(page.getByRole('heading', { name: 'Item Out of Stock' })).toBeVisible();
  await page.getByRole('button', { name: 'Return to Bag' }).click();
  await expect(page.getByText('Your Shopping Bag is Empty')).toBeVisible();
  // A basket without lines and no basket at all both count as empty here.
  await expect.poll(() => sandbox.shop.readBasket()?.lines ?? []).toEqual([]);
  expect(sandbox.shop.charges).toEqual([]);
});
