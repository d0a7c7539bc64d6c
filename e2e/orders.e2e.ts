/*
 * Checks how a member's orders are listed, opened, tracked and returned, including when the
 * history service fails or the shop has dropped the session. The sandbox supplies a fixed set of
 * past orders, and the tests compare the numbers on the cards with that set, in order. Most tests
 * sign in and work from the account screens; one starts as a guest from a link. Faults are set in
 * the sandbox only after the app has loaded its first orders, so that they hit the step under
 * test.
 */
import type { Page } from '@playwright/test';
import type { App, Launch } from '@/e2e/support/App';
import { expectAccessible } from '@/e2e/support/accessibility';
import { openAccountTab, orderCard, shownOrders } from '@/e2e/support/account';
import { appLink } from '@/e2e/support/appLink';
import { openFilledBag } from '@/e2e/support/bag';
import { checkOutAsMember, field } from '@/e2e/support/checkout';
import { confirmedOrderNumber } from '@/e2e/support/confirmation';
import { button, heading, option, section } from '@/e2e/support/locators';
import { placeOrderButton, SECURITY_CODE } from '@/e2e/support/payment';
import { accountTab, signIn, submitSignIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';
import { pastOrders } from '@/sandbox/shop/orders/samplePastOrders';

/**
 * The order of the entries in pastOrders is the order in which the app must list them, so moving
 * an entry there changes what these tests expect.
 */
const pastNumbers = Object.values(pastOrders).map(({ number }) => number);

const loadMore = (page: Page) => button(page, '+ LOAD MORE ORDERS');

/**
 * Returns once more orders can be loaded, so a test that then breaks a service or ends the
 * sessions does not disturb the first load.
 */
async function openOrders(app: App, launch?: Launch) {
  await app.launch(launch);
  await signIn(app.page);
  await openAccountTab(app.page, 'Orders/Returns');
  await expect(loadMore(app.page)).toBeEnabled();
}

test('an order just placed is first, opens to the total charged, and paging repeats no order', async ({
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
  const number = await confirmedOrderNumber(page);

  await app.openLink(appLink('account'));
  // The overview shows five cards: the new order pushes the list down, leaving room for four past
  // ones.
  await expect.poll(() => shownOrders(page)).toEqual([number, ...pastNumbers.slice(0, 4)]);
  await expectAccessible(page, 'the overview');

  await button(page, 'Orders/Returns').click();
  // Two quick presses must not fetch the same page twice. The comparison below would fail on a
  // repeated number as well as on a missing one.
  await loadMore(page).dblclick();
  await expect.poll(() => shownOrders(page)).toEqual([number, ...pastNumbers]);
  await expect(loadMore(page)).toBeHidden();
  await expectAccessible(page, 'orders and returns');

  await button(orderCard(page, { number }), 'View order').click();
  await expect(section(page, 'Shipping Summary')).toContainText(samples.polo.name);
  // The total is read from the charge recorded by the shop, so what is shown is held against what
  // was taken, not against a fixed price.
  await expect(
    page.getByText(`Order Total: $${sandbox.shop.charges[0]?.amount}`).filter({ visible: true }),
  ).toBeVisible();
  await expect(button(page, 'Exchange/Return')).toBeHidden();
});

test('a failing history keeps the orders, and a failing order says so', async ({ app, page, sandbox }) => {
  await openOrders(app);
  // The answer has HTTP status 200 and reports the error only in its body, so the app must read
  // the body to notice the failure.
  const serviceError = { status: 200, body: { status: 'Error', description: 'Try later' } };
  const outage = sandbox.breakRequest('SterlingOrderHistoryService', serviceError, { times: Infinity });

  await loadMore(page).click();
  // Waits until the broken request has been made. Otherwise the next check could pass on the
  // button as it was before the press.
  await outage.reached;
  await expect(loadMore(page)).toBeEnabled();
  await button(page, 'Overview').click();
  await expect.poll(() => shownOrders(page)).toEqual(pastNumbers.slice(0, 5));

  // The outage is still on here, so opening an order must show the message.
  await button(orderCard(page, pastOrders.whiteGlove), 'View order').click();
  await expect(page.getByText("Sorry, we couldn't load the order")).toBeVisible();

  // After the repair, one press must bring the remaining orders without a new sign-in.
  outage.mend();
  await app.openLink(appLink('account'));
  await button(page, 'Orders/Returns').click();
  await loadMore(page).click();
  await expect.poll(() => shownOrders(page)).toEqual(pastNumbers);
});

test('an order opens though the storefront has ended the session', async ({ app, page, sandbox }) => {
  await openOrders(app);
  // Ends the sessions on the shop's side only, while the app still takes itself to be signed in.
  // The order must open without asking the shopper for anything.
  sandbox.shop.logins.sessions.clear();
  await button(orderCard(page, pastOrders.inTwoParcels), 'View order').click();
  await expect(section(page, 'Shipping Summary')).toBeVisible();
});

test('a card follows its delivery tab, and leads to the parcel and the product', async ({ app, page }) => {
  await app.launch();
  await signIn(page);
  await accountTab(page).click();

  const card = orderCard(page, pastOrders.sameDayAndPickUp);
  await expect(option(card, 'Same Day Delivery')).toBeChecked();
  await expect(card).toContainText('Estimated Delivery');
  await option(card, 'Pick Up').click();
  // The text of the other tab must appear and the earlier text must go, which shows that the card
  // switched and didn't just add to its content.
  await expect(card).toContainText('Ready for Pick Up');
  await expect(card).not.toContainText('Estimated Delivery');
  await expect(card.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '40');
  await expect(option(orderCard(page, pastOrders.whiteGlove), 'White Glove Delivery')).toBeDisabled();

  const large = orderCard(page, pastOrders.ofFiveLines);
  await expect(large).toContainText('+2');
  await button(large, 'Track order').click();
  await expect(page.getByRole('alertdialog')).toContainText(
    `/track?number=1Z${pastOrders.ofFiveLines.number}01`,
  );
  // The dialog is closed first, so that it doesn't cover the card used next.
  await button(page, 'OK').click();

  await button(card, 'Order product image').click();
  await expect(heading(page, samples.polo.name)).toBeVisible();
});

test('the main brand splits an order into its parcels, and returns it through the storefront', async ({
  app,
  page,
}) => {
  const { number } = pastOrders.inTwoParcels;
  await openOrders(app);
  await button(orderCard(page, { number }), 'View order').click();

  // The pattern fixes the sequence: the cancelled part with quantity 0 comes first, then the two
  // parcels whose tracking numbers end in 01 and 02.
  await expect(section(page, 'Shipping Summary')).toContainText(
    new RegExp(`Shipment 1.*Cancelled.*QTY: 0.*Shipment 2.*1Z${number}01.*Shipment 3.*1Z${number}02`),
  );
  // Only the two parcels can be tracked; the cancelled part adds no button.
  await expect(button(page, 'Track package')).toHaveCount(2);
  await expectAccessible(page, 'the order summary');

  await button(page, 'Exchange/Return').click();
  // The heading inside the frame carries the order's number, which proves that the return was
  // opened for this order.
  await expect(page.frameLocator('iframe').getByRole('heading', { name: `Order ${number}` })).toBeVisible();
  expect(JSON.stringify(await app.vendorCalls('adobe', 'trackAction'))).toContain('exchangeReturnStart');
});

test('Tamsel shows the payment, and on Android the return form fills itself', async ({ app, page }) => {
  await openOrders(app, { brand: 'tamsel', os: 'android' });
  await button(orderCard(page, pastOrders.inTwoParcels), 'View order').click();
  await expect(section(page, 'Payment Information')).toContainText(/Apple Pay.*Maya Lindqvist/);
  // The same order gives one button here, against two for the main brand.
  await expect(button(page, 'Track package')).toHaveCount(1);
  await expect(button(page, 'Live chat')).toBeHidden();

  await app.openLink(appLink('account'));
  await loadMore(page).click();
  // The return starts from the card in the list, without opening the order first.
  await button(orderCard(page, pastOrders.pickedUp), 'Exchange/Return').click();
  const returned = `Order ${pastOrders.pickedUp.number}`;
  await expect(page.frameLocator('iframe').getByRole('heading', { name: returned })).toBeVisible();
});

test('the orders link lists a member’s orders line by line, and asks a guest to sign in', async ({
  app,
  page,
}) => {
  // The app is launched as a guest, and after signing in the list must appear without opening the
  // link again.
  await app.launch({ link: appLink('orders') });
  await button(page, 'Sign in').click();
  await submitSignIn(page);
  const order = orderCard(page, pastOrders.inTwoParcels).filter({ hasText: 'purchase number' });
  // Here the shipped line comes before the cancelled one, the reverse of the order summary.
  await expect(order).toContainText(/status: Shipped.*tracking #.*status: Cancelled/i);
  await expectAccessible(page, 'the order history');
  await button(order, 'details').click();
  await expect(heading(page, 'Order Details')).toBeVisible();
});
