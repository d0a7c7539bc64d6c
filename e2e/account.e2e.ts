/*
 * Drives the account tab end to end: wishlist, orders, support pages, settings and links. The
 * tests act through the page and then often read the sandbox shop's own state, so that a card that
 * has merely left the screen is not taken for a removed item. Failures and slow answers are staged
 * with `breakRequest`, whose handle tells when the request was reached and ends the disturbance
 * with `mend`.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from '@/e2e/support/accessibility';
import { expectAccountTab, openAccountTab, shownOrders } from '@/e2e/support/account';
import { appLink } from '@/e2e/support/appLink';
import { listingLink } from '@/e2e/support/listing';
import { button, heading } from '@/e2e/support/locators';
import { accountTab, signIn, signOut } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { sampleCategories, samples } from '@/sandbox/catalogue/samples';
import type { Sandbox } from '@/sandbox/createSandbox';
import { addToWishlist } from '@/sandbox/shop/customers/wishlist';
import { shopSamples } from '@/sandbox/shop/shopSamples';

const { member, employee } = shopSamples;

const card = (page: Page, { name }: { name: string }) => page.getByRole('group', { name, exact: true });
/**
 * The product ids in the member's first wishlist as the shop holds them, or undefined when the
 * member or the list does not exist.
 */
const wishedIds = ({ shop }: Sandbox) =>
  shop.members.get(member.id)?.productLists[0]?.items.map(({ productId }) => productId);
/**
 * Storefront pages are shown in an iframe, into which a plain `page.getByRole` does not look.
 */
const storefrontPage = (page: Page, name: string) =>
  page.frameLocator('iframe').getByRole('heading', { name });

test('a wishlist item goes into the bag, or to its page when it needs a choice', async ({
  app,
  page,
  sandbox,
}) => {
  const sheet = page.getByRole('dialog');
  await app.launch();
  await signIn(page);
  await openAccountTab(page, 'Wishlist');
  // `toBeHidden` also passes while nothing has loaded, so the card has to be seen before its
  // missing button means anything.
  await expect(card(page, samples.furniture)).toBeVisible();
  await expect(button(card(page, samples.furniture), 'Add to bag')).toBeHidden();
  await expectAccessible(page, 'the wishlist');

  for (const product of [samples.promoted, samples.customGiftCard]) {
    // The second click must add nothing: the basket below is expected to hold a quantity of 1 for
    // each product.
    await button(card(page, product), 'Add to bag').dblclick();
    await expect(sheet).toContainText(product.name);
    // Polled, as the removal may reach the shop's wishlist later than the sheet appears.
    await expect.poll(() => wishedIds(sandbox)).not.toContain(product.variantId);
    await page.keyboard.press('Escape');
    await expect(sheet).toBeHidden();
    await expect(card(page, product)).toBeHidden();
  }
  expect(sandbox.shop.readBasket(member.id)?.lines).toMatchObject([
    { variantId: samples.promoted.variantId, quantity: 1 },
    { variantId: samples.customGiftCard.variantId, quantity: 1, custom: { c_customPGCPrice: 150 } },
  ]);

  // This product needs a choice first, so the same button leads to its page and the basket keeps
  // its two lines.
  await button(card(page, samples.saleRangeFull), 'Add to bag').click();
  await expect(heading(page, samples.saleRangeFull.name)).toBeVisible();
  expect(sandbox.shop.readBasket(member.id)?.lines).toHaveLength(2);
});

test('a failed change leaves the card with its error, and a double tap removes one item', async ({
  app,
  page,
  sandbox,
}) => {
  const cardigan = card(page, samples.promoted);
  await app.launch({ brand: 'tamsel' });
  await signIn(page);
  await openAccountTab(page, 'Wishlist');

  for (const [request, action] of [
    [/POST .*\/baskets\/.+\/items/, 'Add to bag'],
    [/DELETE .*\/product_lists\//, 'Favorite'],
  ] as const) {
    // `Infinity` keeps every attempt failing until `mend`, so that a repeated request cannot hide
    // the error.
    const outage = sandbox.breakRequest(request, { status: 500 }, { times: Infinity });
    await button(cardigan, action).click();
    await outage.reached;
    await expect(cardigan.getByRole('alert')).toContainText('Something went wrong');
    await expect(button(cardigan, action)).toBeEnabled();
    outage.mend();
  }
  // Both failures have left the five items alone. The two taps below must then leave four, not
  // three, and not five again.
  expect(wishedIds(sandbox)).toHaveLength(5);

  await button(cardigan, 'Favorite').dblclick();
  await expect(cardigan).toBeHidden();
  expect(wishedIds(sandbox)).toHaveLength(4);
});

test('a pull brings what another device has added to the wishlist', async ({ app, page, sandbox }) => {
  await app.launch();
  await signIn(page);
  await openAccountTab(page, 'Wishlist');
  await expect(card(page, samples.promoted)).toBeVisible();
  const held = sandbox.shop.members.get(member.id);
  // Changes the shop's data directly, without the app's knowledge, so the dress can appear only
  // once the list is loaded again.
  if (held) addToWishlist(held, samples.dress.id);

  // Drags from a height of 150 to 400 in ten small moves, so that the gesture is seen as a gradual
  // pull.
  await page.mouse.move(30, 150);
  await page.mouse.down();
  await page.mouse.move(30, 400, { steps: 10 });
  await page.mouse.up();

  await expect(card(page, samples.dress)).toBeVisible();
  await expect(page.getByRole('progressbar', { name: 'Refreshing' })).toBeHidden();
});

for (const brand of ['qm', 'tamsel'] as const) {
  test(`${brand}: after a sign-out and another sign-in nothing of the first member shows`, async ({
    app,
    page,
    sandbox,
  }) => {
    // Whatever would betray the first member: the name, an order's number or a wished product.
    const traces = page.getByText(new RegExp(`Maya|Order #|${samples.promoted.name}`));
    // `employee` serves here as an ordinary second member, so the flag is taken off before the
    // launch.
    Object.assign(sandbox.shop.members.get(employee.id) ?? {}, { isEmployee: false });
    await app.launch({ brand });
    await signIn(page);
    await accountTab(page).click();
    await expect.poll(() => shownOrders(page)).toHaveLength(5);

    // The first member's orders are still on their way when the second has signed in.
    const lateOrders = sandbox.breakRequest('OrderDetailsService', 'stall', { times: 5 });
    await button(page, 'Orders/Returns').click();
    await lateOrders.reached;
    await signOut(page);
    await expect(page.getByText('Start a Wishlist')).toBeVisible();
    // The count includes hidden elements, so traces on a screen that is kept behind the current
    // one would fail the test too.
    await expect(traces).toHaveCount(0);

    await signIn(page, employee);
    lateOrders.mend();
    await accountTab(page).click();
    await expect(heading(page, 'Welcome back, Theo')).toBeVisible();
    await expect(page.getByText('No Active Orders', { exact: true })).toBeVisible();
    await button(page, 'Orders/Returns').click();
    await expect(heading(page, 'No Active Orders')).toBeVisible();
    await button(page, 'Wishlist').click();
    await expect(
      page.getByText('Keep track of all the items you love.').filter({ visible: true }),
    ).toBeVisible();
    await expect(traces).toHaveCount(0);
  });
}

test('a guest keeps a wishlist, and reaches support and contact', async ({ app, page }) => {
  await app.launch({ os: 'android', link: listingLink(sampleCategories.of120) });
  await button(page, 'Favorite').first().click();
  await accountTab(page).click();
  const heart = button(page.getByRole('region', { name: 'Wishlist' }), 'Favorite');
  await expect(heart).toBeVisible();
  await expectAccessible(page, 'the guest page');
  await heart.click();
  await expect(heart).toBeHidden();

  await button(page, 'Contact us').click();
  await button(page, 'Email').click();
  // A link that leaves the app appears here as a dialog with its address, which lets the test read
  // where it leads.
  await expect(page.getByRole('alertdialog')).toContainText('mailto:');
  await button(page, 'OK').click();
  await expectAccessible(page, 'contact');

  for (const [row, title] of [
    ['Terms of use', 'Terms of Use'],
    ['Request Account Deletion', 'Contact Our Data Protection Officer'],
  ] as const) {
    // Each round starts again from the account tab, since the storefront page of the round before
    // is still open.
    await app.openLink(appLink('account'));
    await button(page, 'Support').click();
    await button(page, row).click();
    await expect(storefrontPage(page, title)).toBeVisible();
  }

  await app.openLink(appLink('account/support?openmodal=1'));
  await expect(page.getByRole('alertdialog')).toContainText('market://details?id=');
  await button(page, 'OK').click();
  await button(page, 'Do Not Sell My Personal Information').click();
  await expect(page.getByRole('alertdialog')).toContainText('Privacy Preferences');
});

test('links lead to the wishlist tab and the FAQ, and each tab reports its view', async ({ app, page }) => {
  await app.launch();
  await signIn(page);
  await openAccountTab(page, 'Settings');
  await expectAccessible(page, 'the settings');

  await app.openLink(appLink('wishlist'));
  await expectAccountTab(page, 'Wishlist');
  // The reported calls are searched as one string, so the pattern also proves the order: settings
  // first, wishlist after. The poll allows for a report that is sent late.
  await expect
    .poll(async () => JSON.stringify(await app.vendorCalls('adobe', 'trackState')))
    .toMatch(/account:settings.*account:wishlist/);

  await app.openLink(appLink('support'));
  await expect(storefrontPage(page, 'Frequently Asked Questions')).toBeVisible();
  await app.openLink(appLink('account'));
  await expectAccountTab(page, 'Settings');

  await button(page, 'Account Preferences').click();
  await page.getByRole('switch', { name: 'Email Updates' }).click();
  await expect(page.getByRole('switch', { name: 'Email Updates' })).toBeChecked();
  await expectAccessible(page, 'the preferences');
});
