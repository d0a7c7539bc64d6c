/*
 * Drives the shopping bag through its changes, refusals and failures, and compares what the screen
 * shows with the basket the sandbox holds. The long test for both brands is a chain: every total
 * builds on the steps before it, so moving or dropping a step changes the amounts after it. The
 * other tests start from a bag of their own and cover refused input, sold-out lines, failed reads,
 * swiped lines and idle time.
 */
import type { Page } from '@playwright/test';
import { openBag, openFilledBag, totalsAmount } from '@/e2e/support/bag';
import { button } from '@/e2e/support/locators';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';

const { polo, sale, singleVariant: cap, promoted } = samples;

/**
 * Finds the line by its text, so a product's name must not occur in the line of another.
 */
const lineOf = (page: Page, { name }: { name: string }) =>
  page.getByRole('listitem').filter({ hasText: name });
const lineButton = (page: Page, product: { name: string }, name: string) =>
  lineOf(page, product).getByRole('button', { name, exact: true });

/** A section has finished opening when the totals below it stand still, which hovering waits for. */
async function openSection(page: Page, title: string) {
  await button(page, title).click();
  await page.getByTestId('totals').hover();
}

async function enterPromoCode(page: Page, code: string) {
  await openSection(page, 'Apply a Promo Code');
  await page.getByRole('textbox', { name: 'Promo Code' }).fill(code);
  await page.getByText('Apply Promo Code', { exact: true }).click();
}

for (const [brand, os] of [
  ['qm', 'ios'],
  ['tamsel', 'android'],
] as const) {
  test(`${brand}: the totals follow every change to the cent, and a restart keeps the bag`, {
    tag: '@slow-network',
  }, async ({ app, page, sandbox }) => {
    await app.launch({ brand, os });
    await openFilledBag(app, sandbox, [polo, cap, promoted, sale]);

    const expectTotal = async (total: string) => {
      await expect(totalsAmount(page, 'Estimated Total')).toHaveText(`$${total}`);
      // The basket is read once, without waiting, which works because the screen has reached the
      // new total by then. Comparing both catches a total that the app merely worked out for
      // itself.
      expect(sandbox.shop.readBasket()?.total).toBe(total);
    };
    // 110.00 for the polo, 50.00 for the cap, 150.00 for the promoted product and 119.99 for the
    // sweater.
    await expectTotal('429.99');

    await lineButton(page, polo, 'Increase').click();
    await expectTotal('539.99');

    await test.step('a swipe with the mouse shows the actions', async () => {
      const remove = lineButton(page, cap, 'Remove cart item');
      await lineOf(page, cap).getByText(cap.name).hover();
      // The button is in the page before the swipe but outside the screen, so its place in the
      // viewport is what tells open from closed.
      await expect(remove).not.toBeInViewport();
      await page.mouse.down();
      const box = await lineOf(page, cap).getByText(cap.name).boundingBox();
      // The press began where the pointer hovered over the name. Moving in six steps gives the app
      // a drag to follow instead of a single jump, and the height stays within the line.
      await page.mouse.move(120, (box?.y ?? 0) + 10, { steps: 6 });
      await page.mouse.up();
      await expect(remove).toBeInViewport();
      await remove.click();
    });
    await expectTotal('489.99');

    await test.step('the keyboard reaches them too', async () => {
      const move = lineButton(page, promoted, 'Move cart item');
      await lineButton(page, promoted, 'Pick Up').focus();
      await page.keyboard.press('Tab');
      // Two presses lead from Pick Up to the move action, so a button added between them breaks
      // this step. Focus alone must also slide the action into view.
      await page.keyboard.press('Tab');
      await expect(move).toBeFocused();
      await expect(move).toBeInViewport();
      await page.keyboard.press('Enter');
      await expect(page.getByRole('dialog', { name: 'Added to Wishlist' })).toBeVisible();
      await page.getByTestId('sheet-backdrop').click();
    });
    await expectTotal('339.99');

    await enterPromoCode(page, shopSamples.coupons.tenPercentOff);
    // Ten percent of 339.99 is 33.999, which is rounded to 34.00 and leaves 305.99.
    await expect(totalsAmount(page, 'Discounts:')).toHaveText('-$34.00');
    await expectTotal('305.99');

    await openSection(page, 'Gift Options');
    await page
      .getByRole('group', { name: polo.name })
      .getByRole('checkbox', { name: 'Add gift box' })
      .click();
    await expect(totalsAmount(page, 'Gift Box(es):')).toHaveText('$10.00');
    // The subtotal stays as it was before discount and box: 339.99 - 34.00 + 10.00 = 315.99.
    await expect(totalsAmount(page, 'Subtotal:')).toHaveText('$339.99');
    await expectTotal('315.99');

    await app.restart();
    await openBag(app);
    // A list of patterns also fixes the number and order of the lines, so the two removed products
    // must not come back.
    await expect(page.getByRole('listitem')).toHaveText([/Polo.*Qty: 2/, /Sweater.*Qty: 1/]);
    await expect(button(page, 'Promo code applied')).toBeVisible();
    await expectTotal('315.99');
  });
}

test('a refused code changes nothing, and an offensive message holds checkout back', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch({ os: 'android' });
  await signIn(page);
  await openFilledBag(app, sandbox);

  await enterPromoCode(page, 'NOT-A-CODE');
  await expect(page.getByText('Invalid Promo Code')).toBeVisible();
  await expect(totalsAmount(page, 'Estimated Total')).toHaveText('$110.00');
  expect(sandbox.shop.readBasket()?.coupons).toEqual([]);

  await openSection(page, 'Gift Options');
  await expect(page.getByText('Add Gift Box (FREE)')).toBeVisible();
  await page.getByRole('checkbox', { name: 'Add gift message' }).click();
  const greeting = page.getByRole('textbox', { name: 'Greeting' });
  await greeting.fill('You bastard');
  await greeting.blur();
  await expect(page.getByText('Your message contains offensive language')).toHaveCount(2);
  await expect(button(page, 'Checkout')).toBeDisabled();

  await greeting.fill('Happy birthday');
  await greeting.blur();
  await expect(button(page, 'Checkout')).toBeEnabled();
  // The button can be enabled before the greeting has reached the sandbox, so the basket is
  // polled.
  await expect.poll(() => sandbox.shop.readBasket()?.lines[0]?.custom.c_greeting).toBe('Happy birthday');
});

test('a sold-out line leaves with its notice, and a failed read loses nothing', async ({
  app,
  page,
  sandbox,
}) => {
  await app.launch();
  await openFilledBag(app, sandbox, [polo, cap]);
  await button(page, 'Back').click();

  // Sold out while the bag is closed, so that opening it again is what discovers the loss.
  sandbox.shop.sellOut(cap.variantId);
  await openBag(app);
  await expect(page.getByText('Some items are no longer available')).toBeVisible();
  await expect(page.getByRole('listitem')).toHaveText([/Polo/]);
  await button(page, 'Back').click();

  // The pattern is tied to GET, so writes to the basket still pass, and no number of repeated
  // reads gets through before `mend()`.
  const outage = sandbox.breakRequest(/^GET .*\/baskets/, 'drop', { times: Infinity });
  await openBag(app);
  const error = page.getByRole('dialog', { name: 'An error has occurred.' });
  await expect(error).toContainText('Please contact us at:');
  // It is told once: by no toast, and not by the list beneath.
  await expect(page.getByRole('alert')).toHaveCount(0);
  await expect(page.getByText('Your Shopping Bag is Empty')).toHaveCount(0);
  expect(sandbox.shop.readBasket()?.quantities).toEqual({ [polo.variantId]: 1 });

  outage.mend();
  await error.getByRole('button', { name: /^Close/ }).click();
  // The bag is not opened anew here: closing the error must be enough to bring the line back.
  await expect(page.getByRole('listitem')).toHaveText([/Polo/]);
});

test('a line that was slid open is closed after a visit to its product', async ({ app, page, sandbox }) => {
  await app.launch();
  await openFilledBag(app, sandbox);
  const edit = lineButton(page, polo, 'Edit cart item');
  await edit.click();
  await expect(page.getByRole('heading', { name: polo.name })).toBeVisible();
  await button(page, 'Back').click();

  // An absent button would also count as outside the viewport, so the line has to be there before
  // the next check means anything.
  await expect(lineOf(page, polo)).toBeVisible();
  await expect(edit).not.toBeInViewport();
});

test('an idle bag sends no requests', async ({ app, page, sandbox }) => {
  await page.clock.install();
  await app.launch();
  await openFilledBag(app, sandbox, [{ ...polo, storeId: sampleStores.stocked }, sale]);
  await expect(page.getByText('You May Also Like')).toBeAttached();

  const sentWithin = async (pause: () => Promise<void>) => {
    const before = sandbox.requests.length;
    await pause();
    // This pause runs in real time, whatever the page's clock says, and gives requests set off by
    // the jump time to arrive. Images are left out of the result.
    await page.waitForTimeout(700);
    const paths = sandbox.requests.slice(before).map(({ path }) => path);
    return paths.filter((path) => !path.startsWith('/images/'));
  };
  // The opening requests end, and time alone starts no others.
  await expect.poll(() => sentWithin(async () => {})).toEqual([]);
  // Two minutes on the page's clock, enough to set off a timer that is due within them.
  expect(await sentWithin(() => page.clock.fastForward('02:00'))).toEqual([]);
});
