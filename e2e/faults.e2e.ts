/*
 * Puts the app through lost connections, failing or silent services, refused tokens and damaged
 * storage, and checks that the shopper can go on or is told the truth. The sandbox plays the
 * failing service: breakRequest sets up a fault, mend ends it, and the sandbox's orders, charges
 * and baskets are read to confirm what really happened. whileOffline cuts the browser's connection
 * instead. The tests of a start first leave a member with a bag through shopAndQuit, then harm the
 * service or the storage, and only then restart the app.
 */
import type { Page } from '@playwright/test';
import type { App } from '@/e2e/support/App';
import { addToBag } from '@/e2e/support/addToBag';
import { currentShopper, openBag, openFilledBag } from '@/e2e/support/bag';
import {
  checkOutAsGuest,
  chooseDelivery,
  deliveryOption,
  expectPaymentStep,
  field,
  guestEmail,
  openCheckout,
  saveAndContinue,
  saveGuestAddress,
} from '@/e2e/support/checkout';
import { damagePlainStore, damageSecureStore, type SecureDamage } from '@/e2e/support/damageStoredData';
import { button } from '@/e2e/support/locators';
import { expectOneOrder, fillCard, placeOrderButton, shownTotal } from '@/e2e/support/payment';
import { openPaymentChoices, proceedToCheckout } from '@/e2e/support/paymentChoices';
import { openSearch, openShopTab, pullToRefresh } from '@/e2e/support/shop';
import { accountTab, signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';
import type { Sandbox } from '@/sandbox/createSandbox';
import { shopSamples } from '@/sandbox/shop/shopSamples';

const { polo } = samples;
const offlineToasts = (page: Page) => page.getByRole('alert').filter({ hasText: 'Network error' });

const expectEmptyBag = (page: Page) =>
  expect(page.getByText(/bag is .*empty/i).filter({ visible: true })).toBeVisible();

/**
 * The steps run only once the app shows that it has noticed the loss, by its toast and its error
 * mark, so they cannot get ahead of it. Afterwards the toasts must go by themselves before the
 * test continues.
 */
async function whileOffline(page: Page, steps: () => Promise<void>) {
  await page.context().setOffline(true);
  await expect(offlineToasts(page).first()).toBeVisible();
  await expect(page.getByTestId('error-mark').first()).toBeVisible();
  await steps();
  await page.context().setOffline(false);
  await expect(offlineToasts(page)).toHaveCount(0);
}

/**
 * The total is read off the page before the press, and the single order must then be paid by card
 * with that same amount.
 */
async function payByCard(page: Page, sandbox: Sandbox) {
  await fillCard(page);
  const total = await shownTotal(page);
  await placeOrderButton(page).click();
  await expectOneOrder(page, sandbox, [['CREDIT_CARD', total]]);
}

test.describe('a checkout', () => {
  test('goes on from each step at which the connection was lost', async ({ app, page, sandbox }) => {
    await app.launch();
    // Kept until the end, where the order must belong to this same guest: none of the outages may
    // have replaced the shopper.
    const guestId = await openFilledBag(app, sandbox);
    await openCheckout(app);

    await whileOffline(page, async () => {
      await saveGuestAddress(page);
      await button(page, 'Close modal').click();
      await expect(page.getByText('Could not save address')).toBeVisible();
    });
    // The failed save must not cost the shopper what was typed, so saving again without filling
    // anything in is enough.
    await expect(field(page, 'Email')).toHaveValue(guestEmail);
    await saveAndContinue(page);

    await deliveryOption(page, 'Standard').click();
    await whileOffline(page, async () => {
      // The listener is set before the save, since a request can fail at once when offline.
      // Awaiting it places the checks below after the failure; before it, they could pass merely
      // because nothing had happened yet.
      const failedRequest = page.waitForEvent('requestfailed');
      await saveAndContinue(page);
      await failedRequest;
      await expect(button(page, 'Save & Continue')).toBeEnabled();
      await expect(placeOrderButton(page)).toBeHidden();
    });
    await saveAndContinue(page);
    await expectPaymentStep(page);

    // At this step the order button itself is disabled, so nothing can be sent while offline.
    await whileOffline(page, () => expect(placeOrderButton(page)).toBeDisabled());
    await payByCard(page, sandbox);
    expect(sandbox.shop.orders[0]?.customerId).toBe(guestId);
  });

  test('that failed to get its delivery options asks again with the address', async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch();
    await openFilledBag(app, sandbox);
    await openCheckout(app);
    // No mend follows, so the breakage has to run out by itself for the second save to bring the
    // options.
    sandbox.breakRequest('/shipping_methods', 'drop');
    await saveGuestAddress(page);
    await expect(page.getByText('Something went wrong')).toBeVisible();

    await button(page, 'Edit shipping address').click();
    await saveAndContinue(page);
    await chooseDelivery(page);
  });

  test('whose order went through unanswered is confirmed', async ({ app, page, sandbox }) => {
    await app.launch();
    await openFilledBag(app, sandbox);
    await checkOutAsGuest(app);
    // The order is taken and only the answer to it is lost. payByCard then expects just what it
    // does in an undisturbed checkout: one order, for the total shown.
    sandbox.breakRequest(/POST .*\/orders/, 'lose-answer');
    await payByCard(page, sandbox);
  });

  test('of an empty bag, or of one emptied from another tab, leads to the bag', async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch();
    await currentShopper(sandbox);
    await app.openLink(`${app.origin}/cart/checkout`);
    await expectEmptyBag(page);

    await openShopTab(page);
    await openFilledBag(app, sandbox);
    await checkOutAsGuest(app);
    // The checkout stays open in the Shop tab while the bag is emptied from the account tab, so
    // the return to Shop meets a checkout that has lost its contents.
    await accountTab(page).click();
    await openBag(app);
    // The bag holds a single piece, so one press empties it.
    await button(page, 'Decrease').click();
    await expectEmptyBag(page);
    await page.getByRole('tab', { name: /^Shop/ }).click();
    await expect(placeOrderButton(page)).toBeHidden();
    await expectEmptyBag(page);
  });

  test('with PayPal stops when the shopper has left the bag', async ({ app, page, sandbox }) => {
    await app.launch();
    await openFilledBag(app, sandbox);
    // The stalled request holds the payment's preparation open: reached tells that it has begun,
    // and mend lets it finish after the shopper has gone.
    const preparation = sandbox.breakRequest(/POST .*payment_instruments/, 'stall');
    await button(await openPaymentChoices(page), 'PayPal').click();
    await preparation.reached;
    await page.keyboard.press('Escape');
    await accountTab(page).click();
    preparation.mend();

    // The payment must arrive in the basket first, which proves that the held request went
    // through. Only then does the absence of the PayPal page say anything.
    await expect.poll(() => sandbox.shop.readBasket()?.payments.length).toBe(1);
    // Nothing marks the moment at which the page does not open.
    await page.waitForTimeout(2000);
    await expect(page.locator('iframe[title="Pay with PayPal"]')).toHaveCount(0);
  });

  for (const brand of ['qm', 'tamsel'] as const) {
    test(`whose order went through unanswered and cannot be found says so, and leads to an empty bag (${brand})`, async ({
      app,
      page,
      sandbox,
    }) => {
      await app.launch({ brand });
      await openFilledBag(app, sandbox);
      await proceedToCheckout(page);
      await saveGuestAddress(page);
      await chooseDelivery(page);
      await fillCard(page);
      sandbox.breakRequest(/POST .*\/orders/, 'lose-answer');
      // The first breakage matches POST and this one GET, so they do not get in each other's way:
      // the order loses its answer, and every attempt to look it up is refused.
      sandbox.breakRequest(/GET .*\/orders/, { status: 503 }, { times: Infinity });
      await placeOrderButton(page).click();
      await expect(page.getByText('Your order may have been placed')).toBeVisible();
      await expect(page.getByText('resubmit')).toBeHidden();
      await expect(button(page, 'Back')).toBeHidden();

      await button(page, 'Return to Bag').click();
      await expectEmptyBag(page);
      // The order did go through, so the shopper is charged once in spite of the uncertain
      // message.
      expect(sandbox.shop.charges).toHaveLength(1);
    });
  }
});

test.describe('a start', () => {
  /** Leaves a member with a bag on the device, and the app quit. */
  async function shopAndQuit(app: App, sandbox: Sandbox) {
    await app.launch();
    await signIn(app.page);
    await openFilledBag(app, sandbox);
    // Leaves the app for a page of the same origin, so that what the app stored stays in reach of
    // the steps that damage it.
    await app.page.goto(`${app.origin}/faq`);
  }

  // The id must end the address or be followed by a query, so requests for anything beneath the
  // customer are not broken.
  const ACCOUNT_READ = new RegExp(`GET .*/customers/${shopSamples.member.id}(\\?|$)`);

  async function startInOutage(app: App, sandbox: Sandbox) {
    await shopAndQuit(app, sandbox);
    const outage = sandbox.breakRequest(ACCOUNT_READ, { status: 503 }, { times: Infinity });
    // Marks the end of the log before the restart. Without the mark, a reading of the bag from the
    // earlier visit could pass for one of the new start.
    const earlier = sandbox.requests.length;
    await app.restart();
    // The launch reads the bag once it has given up on the account.
    await expect
      .poll(() => sandbox.requests.slice(earlier).some(({ path }) => path.endsWith('/baskets')))
      .toBe(true);
    return outage;
  }

  test('in an outage finds the member again on reconnect', async ({ app, page, sandbox }) => {
    const outage = await startInOutage(app, sandbox);
    await accountTab(page).click();
    await expect(button(page, 'Try again')).toBeVisible();
    await expect(button(page, 'Sign in')).toBeHidden();

    // The service is mended while the browser is offline, so the member has to be found by the
    // reconnect alone; nobody presses "Try again".
    await whileOffline(page, async () => outage.mend());
    await expect(button(page, 'Try again')).toBeHidden();
  });

  test('in an outage lets no member check out as a guest', async ({ app, page, sandbox }) => {
    const outage = await startInOutage(app, sandbox);
    await openBag(app);
    const choices = await openPaymentChoices(page);
    // While the account cannot be read, the press must end in an error. The same button, pressed
    // after the mend, leads to the checkout with a saved address already chosen.
    await button(choices, 'Checkout').click();
    await expect(page.getByText('Something went wrong')).toBeVisible();

    outage.mend();
    await button(choices, 'Checkout').click();
    await expect(page.getByRole('radio', { name: 'Shipping address card', checked: true })).toBeVisible();
  });

  test('whose token and password are both refused later signs the member out', async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch();
    await signIn(page);
    // Set after the sign-in, which needs a working login. With the tokens revoked as well, neither
    // the token nor the password can restore the member.
    sandbox.breakRequest('/oauth2/login', { status: 401, body: {} });
    sandbox.shop.revokeTokens();
    await app.openLink(`${app.origin}/cart`);
    await expectEmptyBag(page);

    await openShopTab(page);
    await accountTab(page).click();
    await expect(button(page, 'Sign in')).toBeVisible();
  });

  // The plain texts run from JSON that does not parse, as it breaks off inside a string, to JSON
  // that parses but has the wrong shape. The third entry says how the secure store is harmed.
  const damages: [name: string, plain: string, secure: SecureDamage][] = [
    ['texts that are cut off', '{"value":"2b', { text: '{"token":{"acc' }],
    ['lists in place of records', '[null,{}]', 'ciphertext'],
    ['records of another shape', '{"value":{},"uuid":7}', 'key'],
  ];

  for (const [name, plain, secure] of damages) {
    test(`with ${name} in every stored value lets a guest buy`, async ({ app, page, sandbox }) => {
      await shopAndQuit(app, sandbox);
      await damagePlainStore(page, plain);
      // Guards the test itself: had too little been damaged, the purchase below would prove
      // nothing.
      expect(await damageSecureStore(page, secure)).toBeGreaterThanOrEqual(3);
      await app.restart();

      await openShopTab(page);
      const search = await openSearch(page);
      await search.field.fill(polo.name);
      await search.field.press('Enter');
      await expect(button(page, `Product title: ${polo.name}`).first()).toBeVisible();
      await addToBag(app);
      await openBag(app);
      await checkOutAsGuest(app);
      await payByCard(page, sandbox);
    });
  }

  test('with only the plain store damaged keeps the member and their bag', async ({ app, page, sandbox }) => {
    await shopAndQuit(app, sandbox);
    await damagePlainStore(page, '{"value":"2b');
    await app.restart();

    await openBag(app);
    await expect(page.getByTestId('bag')).toContainText(polo.name);
    await button(page, 'Increase').click();
    // Looked up under the member's id, so a quantity of 2 shows that the added piece joined the
    // member's bag and not that of a new guest. It was 1 before the press.
    await expect.poll(() => sandbox.shop.readBasket(shopSamples.member.id)?.lines[0]?.quantity).toBe(2);
  });
});

test('a listing whose first load failed loads again on a pull', async ({ app, page, sandbox }) => {
  await app.launch();
  // Lasts for every try until mend, so a retry by the app cannot bring the listing before the pull
  // does.
  const outage = sandbox.breakRequest('product_search', { status: 503 }, { times: Infinity });
  await app.openLink(`${app.origin}/shop/pindex?keyword=polo`);
  await expect(page.getByText('Something went wrong')).toBeVisible();

  outage.mend();
  await pullToRefresh(page);
  await expect(page.getByRole('button', { name: /^Product title/ }).first()).toBeVisible();
});
