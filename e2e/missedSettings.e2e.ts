/*
 * Breaks the requests for settings, content and lookups in several ways and checks what the
 * shopper can still do. A broken request fails with a status, is dropped, or stalls, and each
 * break is set up before the step that sends the request. Where the failure itself matters, a test
 * waits until the request has been reached, so that a pass cannot come from a request that was
 * never sent. Mending then shows whether the app catches up without a new launch.
 */
import { openProduct } from '@/e2e/support/addToBag';
import { openBag, openFilledBag } from '@/e2e/support/bag';
import { checkOutAsGuest } from '@/e2e/support/checkout';
import { shownList } from '@/e2e/support/editorial';
import { productList } from '@/e2e/support/listing';
import { button, heading, option } from '@/e2e/support/locators';
import { openPaymentChoices } from '@/e2e/support/paymentChoices';
import { openSignIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { sampleCategories, samples } from '@/sandbox/catalogue/samples';

const SETTINGS = /\/content\/mobile/;
/**
 * The break covers repeated requests as well, and so lasts until mend() is called.
 */
const UNTIL_MENDED = { times: Number.POSITIVE_INFINITY };
const WALLETS = ['PayPal', 'Klarna', 'Apple Pay'];

for (const brand of ['qm', 'tamsel'] as const) {
  test(`${brand}: ways to pay come once they can be read, and stay while they cannot`, async ({
    app,
    page,
    sandbox,
  }) => {
    // It closes the choices again with Escape, so the next call opens them afresh instead of
    // reading a list that was left open.
    const expectWallets = async () => {
      const choices = await openPaymentChoices(page);
      for (const wallet of WALLETS) await expect(button(choices, wallet)).toBeVisible();
      await page.keyboard.press('Escape');
      await expect(choices).toBeHidden();
    };
    // The break stands before the launch, so no earlier answer exists that the app could fall back
    // on.
    const outage = sandbox.breakRequest(SETTINGS, { status: 503 }, UNTIL_MENDED);
    await app.launch({ brand });
    await openFilledBag(app, sandbox);
    outage.mend();
    // Coming back to the app is the occasion on which it has to read the settings again.
    await app.leaveAndReturn();
    await expectWallets();

    const later = sandbox.breakRequest(SETTINGS, 'drop', UNTIL_MENDED);
    await app.openLink(`${app.origin}/shop`);
    await openBag(app);
    // Now the app holds settings and fails to read newer ones. The wallets must stay, both in the
    // bag and in the checkout.
    await later.reached;
    await expectWallets();
    await checkOutAsGuest(app);
    await expect(button(page, 'Redeem gift card')).toBeVisible();
    await expect(button(page, 'PayPal')).toBeVisible();
  });

  test(`${brand}: a website link that could not be looked up leads into the app the next time`, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch({ brand });
    await expect(button(page, 'Cart').first()).toBeVisible();
    const { id, name } = samples.polo;
    const category = sampleCategories.of120;
    // Each entry pairs a website path with a part of the request that looks it up and with what
    // the app shows once that succeeds. The first two paths lead to the same product.
    const links = [
      { path: `${id}.html`, check: `/products/${id}?`, inApp: heading(page, name) },
      { path: `products/${id}.html`, check: `/products/${id}?`, inApp: heading(page, name) },
      { path: `men/${category}/r/navy`, check: `/categories/${category}`, inApp: productList(page) },
    ];
    for (const { path, check, inApp } of links) {
      const websitePage = page.locator('iframe').filter({ visible: true });
      // Nothing mends this break, yet the same link must lead into the app the second time. A
      // failed lookup may therefore not be remembered as an answer.
      const outage = sandbox.breakRequest(check, 'drop');
      await app.openLink(`${app.origin}/${path}`);
      await outage.reached;
      await expect(websitePage).toBeVisible();

      await app.openLink(`${app.origin}/${path}`);
      await expect(inApp).toBeVisible();
      await expect(websitePage).toBeHidden();
      // The app leaves the screen again before the next link. Otherwise the product heading of the
      // first link would already satisfy the check of the second.
      await app.openLink(`${app.origin}/shop`);
      await expect(inApp).toBeHidden();
    }
  });
}

test('the first tab waits for no setting, and those that come late are followed', async ({
  app,
  page,
  sandbox,
}) => {
  // A stalled request neither answers nor fails, so a first tab that waited for settings would
  // stay empty here.
  const late = sandbox.breakRequest('/content/', 'stall', UNTIL_MENDED);
  await app.launch({ brand: 'tamsel' });
  await expect(shownList(page)).toBeVisible();
  await openSignIn(page);
  await expect(button(page, 'Sign In')).toBeVisible();
  await expect(button(page, 'Google')).toBeHidden();
  late.mend();
  // The sign-in form is already open when the settings arrive, and has to add the button without
  // being opened again.
  await expect(button(page, 'Google')).toBeVisible();
});

test('a launch that could read no settings leaves the shopper a number to call, and the returns text', async ({
  app,
  page,
  sandbox,
}) => {
  const outage = sandbox.breakRequest('/content/', { status: 503 }, UNTIL_MENDED);
  await app.launch();
  await openProduct(app, samples.sofa.id);
  await option(page, 'Color - Chestnut Leather, unavailable').click();
  // The break ends after the sofa is on the screen. The launch itself had no settings to take a
  // number from.
  outage.mend();
  await button(page, 'Call customer service').click();
  await expect(page.getByRole('alertdialog')).toContainText('tel:18005550199');
  await button(page, 'OK').click();

  await openProduct(app, samples.polo.id);
  // The content can be read again by now, so the returns text must appear without a restart.
  await button(page, 'Shipping and Free Returns').click();
  await expect(page.getByText('Returns are free within 30 days')).toBeVisible();
});
