/*
 * Takes personalized goods through the shop in a browser: a monogram entered on the product page,
 * and designs made in designers that run inside iframes. The tests that buy something finish
 * through one shared helper, which pays as a guest and returns the ordered lines for comparison
 * with what was chosen, or pay as a member on their own. The others follow the many ways to a
 * designer and check that merely opening it puts nothing into the bag.
 */
import type { Page } from '@playwright/test';
import type { App } from '@/e2e/support/App';
import { expectAccessible } from '@/e2e/support/accessibility';
import { orderCard } from '@/e2e/support/account';
import { chooseVariant, productLink } from '@/e2e/support/addToBag';
import { appLink } from '@/e2e/support/appLink';
import { openBag, openFilledBag, totalsAmount } from '@/e2e/support/bag';
import { currentSlide } from '@/e2e/support/carousel';
import { checkOutAsGuest, checkOutAsMember, field } from '@/e2e/support/checkout';
import { confirmedOrderNumber } from '@/e2e/support/confirmation';
import { forYouTab } from '@/e2e/support/forYou';
import { button, option } from '@/e2e/support/locators';
import { expectOneOrder, fillCard, placeOrderButton, SECURITY_CODE, shownTotal } from '@/e2e/support/payment';
import { answerPrompt } from '@/e2e/support/prompts';
import { openSearch, openShopTab } from '@/e2e/support/shop';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';
import type { Sandbox } from '@/sandbox/createSandbox';
import { shopSamples } from '@/sandbox/shop/shopSamples';

const { monogram, designed, partnerDesigned } = samples;

/** Orders the open bag, and gives the order's lines. */
async function order(app: App, sandbox: Sandbox, subtotal: string) {
  const { page } = app;
  // The bag has to be open already. The check repeats until the price is up to date, so checkout
  // does not start with an older one. The subtotal comes as text without the dollar sign, such as
  // 140.00.
  await expect(totalsAmount(page, 'Subtotal:')).toHaveText(`$${subtotal}`);
  await checkOutAsGuest(app);
  await fillCard(page);
  // Read before the press, as the payment page with its total is gone afterwards.
  const total = await shownTotal(page);
  await placeOrderButton(page).click();
  await expectOneOrder(page, sandbox, [['CREDIT_CARD', total]]);
  // The sandbox holds a number, which toFixed brings into the form of the text: 140 becomes
  // 140.00.
  expect(sandbox.shop.orders[0]?.pricing.subtotal.toFixed(2)).toBe(subtotal);
  return sandbox.shop.orders[0]?.basket.lines;
}

test('a monogrammed shirt is ordered with its surcharge', async ({ app, page, sandbox }) => {
  await app.launch();
  await chooseVariant(app, monogram.variantId);
  await page.getByRole('button', { name: /monogram|personalize/i }).click();
  // The variant chosen on the product page must have been carried over, colour and size included.
  await expect(page.getByRole('checkbox', { name: `${monogram.name} - Sky Blue - M` })).toBeChecked();

  await button(page, 'Placement Guide').click();
  await expect(page.frameLocator('iframe').getByText('On the left cuff')).toBeVisible();
  await button(page.getByRole('dialog'), 'Back').click();

  // Pressed with nothing chosen yet, to see that the message about the missing initials is
  // scrolled into view.
  await button(page, 'Apply $10.00').click();
  await expect(page.getByText('Enter the Initials value')).toBeInViewport();
  await expectAccessible(page, 'monogramming');
  await option(page, 'Embroidery Color - Red').click();
  await option(page, 'Placement - Chest').click();
  await option(page, 'Embroidery Style - Script').click();
  // Typed key by key so that the field handles each one as it would a shopper's. Of m.lx it keeps
  // ML: the letters become capitals, and the dot and the third letter are dropped.
  await field(page, 'Enter Text').pressSequentially('m.lx');
  await field(page, 'Enter Text').blur();
  await expect(field(page, 'Enter Text')).toHaveValue('ML');
  await button(page, 'Apply $10.00').click();

  await page.getByTestId('product-cta').click();
  await expect(page.getByRole('dialog', { name: 'Item Added to Bag' })).toBeVisible();
  await openBag(app);
  // The subtotal includes the surcharge of 10.00. An expected array must agree in length, so the
  // bag holds one line, and that line has these four options in this order.
  expect(await order(app, sandbox, '140.00')).toMatchObject([
    {
      variantId: monogram.variantId,
      custom: { c_productIntitials: 'ML' },
      options: [
        { id: 'monogramType', valueId: 'Yes' },
        { id: 'OMS_TC1', valueId: 'C3822' },
        { id: 'OMS_PL1', valueId: 'CHEST' },
        { id: 'OMS_CT1', valueId: 'SCR2' },
      ],
    },
  ]);
});

/**
 * Locators are looked up anew at each use, so one made before the designer closes also finds the
 * frame of a designer opened later. Hidden iframes are passed over.
 */
const designerOf = (page: Page) => page.locator('iframe').filter({ visible: true }).contentFrame();

test('a cap is designed, reopened from the bag, changed and ordered', { tag: '@slow-network' }, async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch({ os: 'ios' });
  await openShopTab(page);
  for (const category of ['Gifts', 'Create Your Own']) await button(page, category).click();
  await button(page, `Product title: ${designed.name}`).click();
  const designer = designerOf(page);
  const lettering = designer.getByRole('textbox');

  await option(designer, 'Red').click();
  // This lettering is not accepted: the press is answered by a message to confirm, and the bag is
  // reached only once the field is cleared.
  await lettering.fill('No. 1');
  await button(designer, 'Add to Bag').click();
  await button(designer, 'OK').click();
  await lettering.clear();
  await button(designer, 'Add to Bag').click();
  // The cap alone costs 50.00. The lettering added below brings 15 more, which makes the 65.00 of
  // the order.
  await expect(totalsAmount(page, 'Subtotal:')).toHaveText('$50.00');

  await page
    .getByTestId('bag')
    .getByRole('button', { name: /product image/i })
    .first()
    .click();
  // The colour must come back from the bag's line, not from the designer's defaults. It is not
  // chosen again, and the order's picture is checked for it at the end.
  await expect(option(designer, 'Red')).toBeChecked();
  await lettering.fill('MAYA');
  await button(designer, 'Add to Bag').click();

  // A single line of quantity 1 shows that the changed design took the place of the first instead
  // of joining it.
  expect(await order(app, sandbox, '65.00')).toMatchObject([
    { variantId: designed.variantId, quantity: 1, custom: { c_cyoProductId: designed.id, c_gcPrice: 15 } },
  ]);
  await expect(button(page, 'Order product image').locator('img')).toHaveAttribute('src', /~red_/);
});

test('a scarf from the partner’s designer reaches the bag on a second try', { tag: '@slow-network' }, async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch({ brand: 'tamsel', os: 'android' });
  await openShopTab(page);
  const search = await openSearch(page);
  await search.field.fill(partnerDesigned.name);
  await search.field.press('Enter');
  await button(page, `Product title: ${partnerDesigned.name}`).first().click();
  // The partner's designer lies one frame deeper than the shop's own, inside the visible iframe.
  const frame = designerOf(page).frameLocator('iframe');
  await option(frame, 'Camel').click();

  // Set once the designer has loaded. The failures must last through everything the first press
  // tries, yet let the second press succeed.
  sandbox.breakRequest(/POST .*\/customers\/auth/, { status: 500 }, { times: 4 });
  await button(frame, 'Add to Bag').click();
  await expect(page.getByText('Something went wrong, please try again later')).toBeVisible();
  // Camel is not chosen again, so the design has to survive the failed try.
  await button(frame, 'Add to Bag').click();

  expect(await order(app, sandbox, '195.00')).toMatchObject([
    { variantId: partnerDesigned.variantId, quantity: 1, custom: { c_unmadeColorValue: 'Camel' } },
  ]);
});

/** Presses "Add to bag" on the shown page of the cap, and goes back from the designer that this opens. */
async function expectDesigner(page: Page) {
  // Pages left behind can stay in the document with a button of the same name, so the test id and
  // the visibility narrow it down to the one on show.
  const add = button(page, 'Add to bag').and(page.getByTestId('product-cta')).filter({ visible: true });
  await add.click();
  await expect(designerOf(page).getByRole('textbox')).toBeVisible();
  await button(page, 'Back').click();
  // Makes sure that Back has led to the product page, so that callers can go on from there.
  await expect(add).toBeVisible();
}

for (const brand of ['qm', 'tamsel'] as const) {
  test(`${brand}: the page of a design leads to its designer, whatever has led to the page`, async ({
    app,
    page,
    sandbox,
  }) => {
    await app.launch({ brand });
    // The same product by a web address and by the app's own kind of link.
    for (const link of [productLink(app.origin, designed.id), appLink(`shop/product/${designed.id}`)]) {
      await app.openLink(link);
      await expectDesigner(page);
    }
    await app.openLink(appLink('scan'));
    // The question about the camera has to be answered before the barcode can be typed in by hand.
    await answerPrompt(page, /camera/i);
    await field(page, 'Barcode').fill(`888${designed.variantId}`);
    await button(page, 'Scan').click();
    await expectDesigner(page);
    // The button says "Add to bag", but for a design it may only open the designer, so three
    // visits leave no line.
    expect(sandbox.shop.readBasket()?.lines ?? []).toEqual([]);
  });
}

test('a design that was ordered is designed anew from the thanks, from For You and from the order', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await signIn(page);
  // The recipe is Base64 text of a colour and a lettering. It goes straight into the bag, which
  // spares this test a round through the designer.
  const custom = { c_cyoProductId: designed.id, c_fluidRecipeId: btoa('Red/MAYA') };
  await openFilledBag(app, sandbox, [{ variantId: designed.variantId, custom }]);
  await checkOutAsMember(app);
  await field(page, 'CVV').fill(SECURITY_CODE);
  await placeOrderButton(page).click();
  // Kept from the confirmation, because the account page further down finds the order's card by
  // this number.
  const number = await confirmedOrderNumber(page);
  await button(page, `Order product title: ${designed.name}`).click();
  await expectDesigner(page);

  await forYouTab(page).click();
  await forYouTab(page).click();
  await button(currentSlide(page.getByTestId('recent-order')), 'Order product image').click();
  await expectDesigner(page);

  await app.openLink(appLink('account'));
  await button(orderCard(page, { number }), 'View order').click();
  await page.getByRole('button', { name: 'Order product title' }).click();
  await expectDesigner(page);
  // The member's basket is asked for by id, and must still be empty after three visits to the
  // designer.
  expect(sandbox.shop.readBasket(shopSamples.member.id)?.lines ?? []).toEqual([]);
});
