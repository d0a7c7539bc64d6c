/*
 * Leaves the app open, lets days pass on a fake clock, and checks that the return brings today's
 * prices, stock and statuses while earlier choices and scroll positions are kept. A test installs
 * the clock before it launches the app, brings the app into its old state and, where something is
 * to differ, changes the sandbox's data before it calls `leaveForDays`. The sale product's
 * variants are shared between tests and changed in place, so they are put back after each test.
 */
import type { Page } from '@playwright/test';
import { openAccountTab, orderCard } from '@/e2e/support/account';
import { chooseVariant, productLink } from '@/e2e/support/addToBag';
import { openFilledBag, totalsAmount } from '@/e2e/support/bag';
import { checkOutAsMember } from '@/e2e/support/checkout';
import { listingLink, productList, tileTitles } from '@/e2e/support/listing';
import { button, heading, option } from '@/e2e/support/locators';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { findProduct } from '@/sandbox/catalogue/catalogue';
import { sampleCategories, samples } from '@/sandbox/catalogue/samples';
import { samplePastOrders } from '@/sandbox/shop/orders/samplePastOrders';
import { shopSamples } from '@/sandbox/shop/shopSamples';

/**
 * Lives in the page, not in the test process: the callbacks given to `evaluate` run in the
 * browser, and this lets them pass the type check.
 */
declare const simulator: { setAppState(status: 'background' | 'active'): void };

/** The shopper leaves the app and is back days later. The page's clock is installed. */
async function leaveForDays(page: Page, days: number) {
  await page.evaluate(() => simulator.setAppState('background'));
  // The jump comes between the two states, so the app finds the clock already moved when it turns
  // active. One day is 24 * 3,600,000 = 86,400,000 ms.
  await page.clock.fastForward(days * 24 * 3_600_000);
  await page.evaluate(() => simulator.setAppState('active'));
}

const sale = findProduct(samples.sale.id)?.variants ?? [];
/**
 * Prices are noted beside the variants because a copied array would still hold the same objects,
 * whose prices `endSale` overwrites.
 */
const saleBefore = sale.map((variant) => ({ variant, price: variant.price }));

/** The catalogue is that of every shop. */
test.afterEach(() => {
  for (const { variant, price } of saleBefore) variant.price = price;
  // Refills the same array instead of making a new one, so that whoever holds it sees the variants
  // again, in their old order, after a test has removed one.
  sale.splice(0, sale.length, ...saleBefore.map(({ variant }) => variant));
});

function endSale() {
  // For the sweater this turns $119.99 into $168.00, the two amounts the tests look for.
  for (const variant of sale) variant.price = variant.listPrice;
}

const LAUNCHES = [
  { brand: 'qm', os: 'ios' },
  { brand: 'tamsel', os: 'android' },
] as const;

for (const launch of LAUNCHES) {
  test(`a product that was left open has today's price and stock, and the choice made there (${launch.brand})`, async ({
    app,
    page,
    sandbox,
  }) => {
    await page.clock.install();
    // On a screen of its own, or over the listing.
    const isLinked = launch.brand === 'qm';
    // The linked launch opens the product directly. The other opens the listing and presses the
    // tile, so the product lies over a listing that shows the old price too.
    const link = isLinked ? productLink(app.origin, samples.sale.id) : listingLink('men-sweaters');
    await app.launch({ ...launch, link });
    if (!isLinked) await button(page, `Product title: ${samples.sale.name}`).click();
    await option(page, 'Color - Navy').click();
    await option(page, 'M').click();
    await expect(page.getByText('$119.99').first()).toBeVisible();
    const reports = async () => (await app.vendorCalls('adobe')).length;
    await expect(button(page, 'Add to bag').first()).toBeEnabled();
    // Taken once the product can be added, so that reports from opening it and choosing are
    // already counted. Catching up later must not add another.
    const before = await reports();

    endSale();
    // Sells out L in whatever colour it comes, and leaves M alone so that the choice made above
    // stays valid.
    for (const { id, values } of sale) if (Object.values(values).includes('L')) sandbox.shop.sellOut(id);
    await leaveForDays(page, 1);
    await expect(page.getByText('$168.00').first()).toBeVisible();
    // The listing beneath may still hold the old price at this point, so the search is kept to the
    // overlay. The whole page is searched after going back.
    const product = isLinked ? page : page.getByTestId('product-overlay');
    await expect(product.getByText('$119.99')).toHaveCount(0);
    await expect(option(page, 'Color - Navy')).toBeChecked();
    await expect(option(page, 'M')).toBeChecked();
    await expect(option(page, 'L, unavailable')).toBeVisible();
    expect(await reports()).toBe(before);
    if (isLinked) return;
    // What lay under it catches up when it is back.
    await button(page, 'Back').click();
    await expect(page.getByText('$119.99')).toHaveCount(0);
  });

  test(`a listing that was left open has today's prices where it was scrolled to (${launch.brand})`, async ({
    app,
    page,
  }) => {
    await page.clock.install();
    await app.launch({ ...launch, link: listingLink('men-sweaters') });
    await expect(tileTitles(page).first()).toBeVisible();
    await expect(page.getByText('$119.99').first()).toBeVisible();
    await productList(page).evaluate((list) => {
      list.scrollTop = 150;
    });
    endSale();
    await leaveForDays(page, 1);
    // This waits until the old prices have gone, so the scroll position below is read after the
    // list was redrawn and not before.
    await expect(page.getByText('$119.99')).toHaveCount(0);
    expect(await productList(page).evaluate((list) => list.scrollTop)).toBe(150);
  });
}

test('a listing in sections stays where it was scrolled to when another section has come since', async ({
  app,
  page,
  sandbox,
}) => {
  const sweater = findProduct(samples.sale.id);
  if (!sweater) throw new Error('The sweater is not for sale');
  const { productClass } = sweater;
  await page.clock.install();
  await app.launch({ link: listingLink(sampleCategories.gridBreak) });
  await expect(tileTitles(page).first()).toBeVisible();
  await productList(page).evaluate((list) => {
    list.scrollTop = 900;
  });
  try {
    // Moving the sweater to another class is what gives the listing a new section. `afterEach`
    // restores prices and variants but not this field, hence the `finally`, which also runs when
    // an expectation fails.
    sweater.productClass = 'Vests';
    await leaveForDays(page, 1);
    // The position was 900 before the app left, so reading it at once would prove nothing. A
    // request that names the new class shows that the listing has noticed the change.
    await expect
      .poll(() => sandbox.requests.filter(({ url }) => url.includes('Vests')).length)
      .toBeGreaterThan(0);
    await expect(tileTitles(page).first()).toBeVisible();
    expect(await productList(page).evaluate((list) => list.scrollTop)).toBe(900);
  } finally {
    sweater.productClass = productClass;
  }
});

for (const launch of LAUNCHES) {
  test(`a guest's wish list has today's prices, also where it is first shown (${launch.brand})`, async ({
    app,
    page,
    sandbox,
  }) => {
    await page.clock.install();
    await app.launch({ ...launch, link: productLink(app.origin, samples.sale.id) });
    await option(page, 'M').click();
    await button(page, 'Favorite').last().click();
    const productReads = () => sandbox.requests.filter(({ url }) => url.includes(samples.sale.id)).length;
    const before = productReads();
    await app.restart();
    // The restarted app must have asked for the product before the sale ends. Otherwise its first
    // read could already bring $168.00, and there would be no old price to replace.
    await expect.poll(productReads).toBeGreaterThan(before);
    endSale();
    await leaveForDays(page, 1);

    await page.getByRole('tab', { name: 'Account' }).click();
    await expect(page.getByText('$168.00').filter({ visible: true }).first()).toBeVisible();
    await expect(page.getByText('$119.99')).toHaveCount(0);
  });
}

test('a product that the shop has withdrawn since says so', async ({ app, page, sandbox }) => {
  await page.clock.install();
  await app.launch({ brand: 'tamsel', os: 'android', link: productLink(app.origin, samples.promoted.id) });
  await expect(page.getByTestId('product-cta')).toBeVisible();
  sandbox.shop.stock.withdraw(samples.promoted.id);
  await leaveForDays(page, 1);
  await expect(page.getByText('We’re sorry, this product is no longer available.')).toBeVisible();
  await expect(page.getByTestId('product-cta')).toBeHidden();
});

test('a sofa that was left open is still in the fabric chosen there', async ({ app, page, sandbox }) => {
  await page.clock.install();
  await app.launch({ link: productLink(app.origin, samples.sofa.id) });
  const [fabric, add] = [option(page, 'Color - Ink Herringbone'), page.getByTestId('product-cta')];
  await fabric.click();
  await expect(add).toBeEnabled();
  // The slash and the question mark enclose the id, so an address with a longer id that merely
  // begins or ends with this one isn't counted.
  const readsOf = (id: string) => sandbox.requests.filter(({ url }) => url.includes(`/${id}?`)).length;
  const before = readsOf(samples.sofa.id);
  await leaveForDays(page, 1);
  // The fabric was checked before the app left, so without this wait the next expectation could
  // pass on a screen that has not read anything again.
  await expect.poll(() => readsOf(samples.sofa.id)).toBeGreaterThan(before);

  await expect(fabric).toBeChecked();
  await add.click();
  await expect(page.getByRole('dialog', { name: 'Item Added to Bag' })).toContainText('Ink Herringbone');
});

test('a size that sold out under the press can be had once it is back, and one that has gone is chosen anew', async ({
  app,
  page,
  sandbox,
}) => {
  const chosen = sale.find(({ values }) => values.colorname === 'Navy' && values.primarysize === 'M');
  if (!chosen) throw new Error('The sweater is not made in navy and M');
  await page.clock.install();
  await app.launch();
  await chooseVariant(app, chosen.id);
  // Stock goes after the choice was made, so the screen still offers the size and the press on the
  // button is what brings the verdict.
  sandbox.shop.sellOut(chosen.id);
  const [add, verdict] = [page.getByTestId('product-cta'), page.getByText('Out of stock')];
  await add.first().click();
  await expect(verdict).toBeVisible();
  await expect(add.first()).toHaveText(/Notify me when available/i);

  sandbox.shop.stock.set(chosen.id, 3);
  await leaveForDays(page, 1);
  await expect(verdict).toBeHidden();
  await expect(add.first()).toHaveText(/Add to bag/i);

  // Now the variant itself is gone, not just its stock, so the app has to drop the chosen size and
  // ask for one. `chosen` was found in this very array, so `indexOf` can't give -1, which would
  // remove the last variant instead.
  sale.splice(sale.indexOf(chosen), 1);
  await leaveForDays(page, 1);
  await expect(add.first()).toHaveText(/Select Size/i);
});

test('an order that was left open tells how far it has come', async ({ app, page, sandbox }) => {
  await page.clock.install();
  await app.launch();
  await signIn(page);
  await openAccountTab(page, 'Orders/Returns');
  const [order] = samplePastOrders(sandbox.shop);
  if (!order) throw new Error('The member has no order');
  await button(orderCard(page, order), 'View order').click();
  await expect(heading(page, 'Order Details')).toBeVisible();
  await expect(page.getByText('Status: Released').first()).toBeVisible();
  order.status = 'Shipped';
  // The status stands on the order and on the lines of its fulfilment, so both are moved on. An
  // order without fulfilment has no lines to change.
  for (const line of Object.values(order.fulfilment ?? {})) line.status = 'Shipped';
  await leaveForDays(page, 1);
  await expect(page.getByText('Status: Shipped').first()).toBeVisible();
});

test('a bag that was left open shows what has changed elsewhere since', async ({ app, page, sandbox }) => {
  await page.clock.install();
  await app.launch();
  await signIn(page);
  await openFilledBag(app, sandbox, [samples.polo]);
  // Goes straight to the member's basket in the sandbox, past the app, as a purchase on another
  // device would.
  sandbox.shop.putInBasket(shopSamples.member.id, samples.singleVariant.variantId);
  await leaveForDays(page, 3);

  await expect(page.getByRole('listitem').filter({ hasText: samples.singleVariant.name })).toBeVisible();
  // The polo's $110.00 and $50.00 for the added product.
  await expect(totalsAmount(page, 'Estimated Total')).toHaveText('$160.00');
});

test('a checkout that was left open promises no delivery on a day gone by', async ({
  app,
  page,
  sandbox,
}) => {
  // A fixed start makes the promised days predictable: it is a Monday, so Next Day means Tuesday,
  // March 5. Two days later it is Wednesday, and the promise has to move to Thursday, March 7.
  await page.clock.install({ time: new Date('2030-03-04T10:00:00') });
  await app.launch({ brand: 'tamsel', os: 'android' });
  await signIn(page);
  await openFilledBag(app, sandbox);
  await checkOutAsMember(app, { method: 'Next Day' });
  await expect(page.getByText('Arrives by Tue, March 05')).toBeVisible();
  await leaveForDays(page, 2);

  await expect(page.getByText('Arrives by Thu, March 07')).toBeVisible();
});
