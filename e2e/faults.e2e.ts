import type { Page } from '@playwright/test';
import type { App } from '@/e2e/support/App';
import { addToBag } from '@/e2e/support/addToBag';
import { openBag, openFilledBag } from '@/e2e/support/bag';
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
import { proceedToCheckout } from '@/e2e/support/paymentChoices';
import { openSearch, openShopTab } from '@/e2e/support/shop';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';
import type { Sandbox } from '@/sandbox/createSandbox';
import { shopSamples } from '@/sandbox/shop/shopSamples';

const { polo } = samples;
const offlineToasts = (page: Page) => page.getByRole('alert').filter({ hasText: 'Network error' });

async function whileOffline(page: Page, steps: () => Promise<void>) {
  await page.context().setOffline(true);
  await expect(offlineToasts(page).first()).toBeVisible();
  await steps();
  await page.context().setOffline(false);
  await expect(offlineToasts(page)).toHaveCount(0);
}

async function payByCard(page: Page, sandbox: Sandbox) {
  await fillCard(page);
  const total = await shownTotal(page);
  await placeOrderButton(page).click();
  await expectOneOrder(page, sandbox, [['CREDIT_CARD', total]]);
}

test.describe('a checkout', () => {
  test('goes on from each step at which the connection was lost', async ({ app, page, sandbox }) => {
    await app.launch();
    const guestId = await openFilledBag(app, sandbox);
    await openCheckout(app);

    await whileOffline(page, async () => {
      await saveGuestAddress(page);
      await button(page, 'Close modal').click();
      await expect(page.getByText('Could not save address')).toBeVisible();
    });
    await expect(field(page, 'Email')).toHaveValue(guestEmail);
    await saveAndContinue(page);

    await deliveryOption(page, 'Standard').click();
    await whileOffline(page, async () => {
      const failedRequest = page.waitForEvent('requestfailed');
      await saveAndContinue(page);
      await failedRequest;
      await expect(button(page, 'Save & Continue')).toBeEnabled();
      await expect(placeOrderButton(page)).toBeHidden();
    });
    await saveAndContinue(page);
    await expectPaymentStep(page);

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
    sandbox.breakRequest('/shipping_methods', 'drop');
    await saveGuestAddress(page);
    await expect(page.getByText('Something went wrong')).toBeVisible();

    await button(page, 'Edit shipping address').click();
    await saveAndContinue(page);
    await chooseDelivery(page);
  });

  for (const brand of ['qm', 'tamsel'] as const) {
    test(`whose order went through unanswered leads back to an empty bag (${brand})`, async ({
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
      await placeOrderButton(page).click();
      await expect(page.getByRole('heading', { name: 'Order not placed' })).toBeVisible();

      await button(page, 'Back').click();
      await expectPaymentStep(page);
      await button(page, 'Back').click();
      await expect(page.getByText(/bag is .*empty/i).filter({ visible: true })).toBeVisible();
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
    await app.page.goto(`${app.origin}/faq`);
  }

  const damages: [name: string, plain: string, secure: SecureDamage][] = [
    ['texts that are cut off', '{"value":"2b', { text: '{"token":{"acc' }],
    ['lists in place of records', '[null,{}]', 'ciphertext'],
    ['records of another shape', '{"value":{},"uuid":7}', 'key'],
  ];

  for (const [name, plain, secure] of damages) {
    test(`with ${name} in every stored value lets a guest buy`, async ({ app, page, sandbox }) => {
      await shopAndQuit(app, sandbox);
      await damagePlainStore(page, plain);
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
    await expect.poll(() => sandbox.shop.readBasket(shopSamples.member.id)?.lines[0]?.quantity).toBe(2);
  });
});
