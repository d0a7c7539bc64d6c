/*
 * Runs the accessibility check on the screens that a shopper passes, once per brand, with a
 * different phone system for each. The first test covers browsing, sign-in and a product. The
 * second covers the bag and the checkout, whose steps must keep their order because each one leads
 * to the next.
 */
import { expectAccessible } from '@/e2e/support/accessibility';
import { chooseVariant } from '@/e2e/support/addToBag';
import { openFilledBag } from '@/e2e/support/bag';
import { chooseDelivery, deliveryOption, openCheckout, saveGuestAddress } from '@/e2e/support/checkout';
import { openShopTab } from '@/e2e/support/shop';
import { openSignIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';

const phones = [
  { brand: 'qm', os: 'ios', categories: ['Men', 'New Arrivals'] },
  { brand: 'tamsel', os: 'android', categories: ['Men', 'Polo Shirts'] },
] as const;

for (const { categories, ...phone } of phones) {
  test(`browsing and sign-in are accessible: ${phone.brand}`, async ({ app, page }) => {
    await app.launch(phone);
    await openShopTab(page);
    await expectAccessible(page, 'shop');

    // Tapped strictly in order, since the second category is reached through the first: 'Men',
    // then 'New Arrivals' for `qm`.
    for (const name of categories) await page.getByRole('button', { name, exact: true }).click();
    await expect(page.getByRole('button', { name: /^Product title/ }).first()).toBeVisible();
    await expectAccessible(page, 'listing');

    await openSignIn(page);
    await expect(page.getByRole('textbox', { name: 'Password' })).toBeVisible();
    await expectAccessible(page, 'sign-in');

    await chooseVariant(app, samples.polo.variantId);
    await expectAccessible(page, 'product');
  });

  test(`the bag and checkout are accessible before their pictures arrive: ${phone.brand}`, async ({
    app,
    page,
    sandbox,
  }) => {
    // The route has to be in place before the launch, or early pictures would get through. It
    // matches addresses that end in png, jpg, jpeg or svg.
    await page.route(/\.(png|jpe?g|svg)$/, (route) => route.abort());
    await app.launch(phone);
    await openFilledBag(app, sandbox);
    await expectAccessible(page, 'bag');

    await openCheckout(app);
    await expectAccessible(page, 'address');

    await saveGuestAddress(page);
    await expect(deliveryOption(page, 'Standard')).toBeVisible();
    await expectAccessible(page, 'delivery');

    await chooseDelivery(page);
    await expectAccessible(page, 'payment');
  });
}
