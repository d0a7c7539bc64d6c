/*
 * Walks through the wardrobe as a guest, as a member on both systems, and as a member whose lists
 * fail to load. The guest comes by way of the feed, the members by a link after signing in. The
 * member's journey goes from the filtered pieces into one piece, on to a suggested product and
 * back again. What the pages show is compared with the sandbox's requests, its stored lists and
 * the recorded analytics calls.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from '@/e2e/support/accessibility';
import { expectAccountTab } from '@/e2e/support/account';
import { appLink } from '@/e2e/support/appLink';
import { card } from '@/e2e/support/editorial';
import { scrollFeedTo } from '@/e2e/support/forYou';
import { button, heading, option, section } from '@/e2e/support/locators';
import { signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';

/**
 * The first match is taken, since Playwright refuses to press when a name fits several buttons.
 */
const piece = (page: Page, name: string) => button(page.getByTestId('clothing-carousel'), name).first();
const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

test('a guest’s wardrobe is empty, and asks the shop for nothing', async ({ app, page, sandbox }) => {
  await app.launch();
  await (await scrollFeedTo(page, card(page, 'Style What You Own'))).click();

  await expect(page.getByText('Your Wardrobe is empty')).toBeVisible();
  await expect(heading(page, 'Start Building Your Dream Wardrobe')).toBeVisible();
  await expect(card(page, 'Knitwear First')).toBeVisible();
  await expect(page.getByRole('radio')).toHaveCount(0);
  // Read once the empty page is showing, because a list of requests that is looked at too early
  // would be empty anyway.
  expect(sandbox.requests.filter(({ path }) => path.includes('product_lists'))).toEqual([]);

  await button(page, 'Back').click();
  await expect(card(page, 'Style What You Own')).toBeVisible();
});

for (const os of ['ios', 'android'] as const) {
  test(`on ${os} a member filters the wardrobe and opens a piece with its suggestions`, async ({
    app,
    page,
    sandbox,
  }) => {
    // Triples the time limit, as this journey passes through many pages and two accessibility
    // checks.
    test.slow();
    // A locator is looked up anew at each use, so it can be made before the app is launched.
    const look = section(page, 'We love this with these styles');
    await app.launch({ os });
    await signIn(page);
    await app.openLink(appLink('wardrobe'));

    // The chair that was bought is in no division of the wardrobe.
    await expect(page.getByText('14 items')).toBeVisible();
    // A list of texts checks the number and the order of the divisions as well as their names.
    await expect(page.getByRole('radio')).toHaveText(['All', 'Men', 'Women', 'Kids & Baby']);
    await option(page, 'Women').click();
    await expect(page.getByTestId('wardrobe-scroll').getByText('3 items')).toBeVisible();
    await expect(page.getByRole('log')).toHaveText('3 items');
    await expect(piece(page, samples.dress.name)).toBeInViewport();
    await expectAccessible(page, 'Wardrobe');

    await option(page, 'Men').click();
    await piece(page, samples.sale.name).click();
    await expect(title(page, samples.sale.name)).toBeVisible();
    await expect(page.getByRole('region').getByRole('heading')).toHaveText([
      'We love this with these styles',
      "More styles we think you'll love",
      "Discover the latest collections from Men's Tamsel Davrin Olvesk",
      'Complete The Look',
    ]);
    await expectAccessible(page, 'A piece of the wardrobe');

    await button(look.getByTestId('current-slide'), 'Favorite').click();
    // The heart's product reaches the member's list a little later, as its last item, so the shop
    // is polled.
    await expect
      .poll(() => sandbox.shop.members.get(shopSamples.member.id)?.productLists[0]?.items.at(-1)?.productId)
      .toBe(samples.range.id);
    await button(look, samples.range.name).click();
    await expect(title(page, samples.range.name).first()).toBeVisible();
    expect(JSON.stringify(await app.vendorCalls('adobe', 'trackAction'))).toContain('WardrobeCarouselClick');
    // Leads back to the piece from which the product was opened, not to the wardrobe.
    await button(page, 'Back').click();
    await expect(title(page, samples.sale.name)).toBeVisible();

    // Escape stands for Android's back button. On iOS the page's own button is pressed.
    if (os === 'android') await page.keyboard.press('Escape');
    else await button(page, 'Back').click();
    await expect(title(page, 'QM WARDROBE')).toBeVisible();
    // The filter chosen before the piece was opened has to outlast the visit.
    await expect(option(page, 'Men')).toBeChecked();

    // Scrolling past the last section leaves the piece too.
    await piece(page, samples.sale.name).click();
    await expect(look).toBeVisible();
    // Scrolling by the full height reaches past the end from any position.
    await page.getByTestId('wardrobe-scroll').evaluate((scroll) => scroll.scrollBy(0, scroll.scrollHeight));
    await expect(title(page, 'QM WARDROBE')).toBeVisible();

    await button(page, 'VIEW FULL ORDER HISTORY').click();
    await expectAccountTab(page, 'Orders/Returns');
  });
}

test('a wardrobe that cannot be loaded says so', async ({ app, page, sandbox }) => {
  await app.launch();
  await signIn(page);
  // The failure has no end, so trying again cannot bring the list after all.
  sandbox.breakRequest('/product_lists', { status: 500 }, { times: Infinity });
  await app.openLink(appLink('wardrobe'));

  await expect(page.getByTestId('wardrobe-scroll').getByRole('alert')).toBeVisible();
  await expect(page.getByText('Gathering your wardrobe...')).toBeHidden();
  // A member whose list failed to load must not be told that it is empty.
  await expect(page.getByText('Your Wardrobe is empty')).toBeHidden();
});
