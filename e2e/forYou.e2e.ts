import type { Page } from '@playwright/test';
import { expectAccessible } from '@/e2e/support/accessibility';
import { expectAccountTab } from '@/e2e/support/account';
import { appLink } from '@/e2e/support/appLink';
import { currentSlide } from '@/e2e/support/carousel';
import { card, INBOX_REQUEST, pullToRefresh, shownList } from '@/e2e/support/editorial';
import { forYouTab, scrollFeedTo } from '@/e2e/support/forYou';
import { button, heading, selectedTab } from '@/e2e/support/locators';
import { signIn, signOut } from '@/e2e/support/signIn';
import { searchStores, storeCard } from '@/e2e/support/stores';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';
import { pastOrders } from '@/sandbox/shop/orders/samplePastOrders';
import { shopSamples } from '@/sandbox/shop/shopSamples';

const invitation = (page: Page) => button(page, 'Sign in for a personalized experience.');
const overlay = (page: Page) => page.getByTestId('product-overlay');

test('a guest is greeted after the splash, reads a story and is invited to sign in', async ({
  app,
  page,
}) => {
  await app.launch({ intro: true });
  await expect(page.getByTestId('splash')).toBeVisible();
  await expect(forYouTab(page)).toBeHidden();
  await expect(forYouTab(page)).toBeVisible();
  await expect(page.getByRole('heading', { name: /^Good (Morning|Afternoon|Evening)$/ })).toBeVisible();
  await expect(heading(page, 'Ideas for your wishlist')).toBeVisible();
  await expect(button(page, 'View all')).toBeHidden();
  await expectAccessible(page, 'For You, of a guest');

  await card(page, 'Town and Country').click();
  await expect(page.getByText('In the country')).toBeVisible();
  await button(page, 'Back').click();

  await invitation(page).click();
  await expect(selectedTab(page)).toHaveAccessibleName(/^Account/);

  await forYouTab(page).click();
  await (await scrollFeedTo(page, button(page, 'Start a Message'))).click();
  await expect
    .poll(async () => JSON.stringify(await app.vendorCalls('adobe', 'trackAction')))
    .toContain('ForYou:StartMessage');
});

test('a member’s recent order opens its product, its details and the other orders', async ({ app, page }) => {
  const order = page.getByTestId('recent-order');
  await app.launch();
  await signIn(page);
  await expect(heading(order, 'Maya,')).toBeVisible();
  await expect(order.getByRole('progressbar')).toHaveAttribute('aria-valuenow', '40');
  await expectAccessible(page, 'For You, of a member');

  await button(currentSlide(order), 'Order product image').click();
  await expect(heading(overlay(page), samples.sale.name)).toBeVisible();
  await forYouTab(page).click();
  await expect(overlay(page)).toBeHidden();

  await button(order, 'View all').click();
  await expectAccountTab(page, 'Orders/Returns');

  await forYouTab(page).click();
  await button(order, 'Order Details').click();
  await expect(button(page, 'Back')).toBeVisible();
  await expect(page.getByText(pastOrders.sameDayAndPickUp.number).last()).toBeVisible();

  await button(page, 'Back').click();
  await signOut(page);
  await forYouTab(page).click();
  await expect(invitation(page)).toBeVisible();
  await expect(order).toBeHidden();
});

test('the wishlist card opens a product, which is then recently viewed, and removes it', async ({
  app,
  page,
  sandbox,
}) => {
  const wishlist = page.getByTestId('wishlist-card');
  const listed = () => sandbox.shop.members.get(shopSamples.member.id)?.productLists[0]?.items;
  await app.launch();
  await signIn(page);
  await scrollFeedTo(page, wishlist);

  await button(currentSlide(wishlist), 'Wishlist product image').click();
  await expect(heading(overlay(page), samples.promoted.name)).toBeVisible();
  await button(overlay(page), 'Back').click();
  await expect(overlay(page)).toBeHidden();

  const refusal = sandbox.breakRequest(({ method }) => method === 'DELETE', { status: 500 });
  await button(currentSlide(wishlist), 'Favorite').click();
  await refusal.reached;
  await expect(currentSlide(wishlist)).toContainText(samples.promoted.name);
  await button(currentSlide(wishlist), 'Favorite').click();
  await expect(currentSlide(wishlist)).toContainText(samples.saleRangeFull.name);
  expect(listed()).toHaveLength(4);

  await button(wishlist, 'View all').click();
  await expectAccountTab(page, 'Wishlist');

  await forYouTab(page).click();
  await (await scrollFeedTo(page, button(shownList(page), 'Recently viewed product image'))).click();
  await expect(heading(page, samples.promoted.name)).toBeVisible();
});

test('the store card leads to the finder, and then to the saved store', async ({ app, page }) => {
  const myStore = page.getByTestId('my-store');
  await app.launch();
  await signIn(page);
  await button(await scrollFeedTo(page, myStore), 'Find a store').click();
  await searchStores(page);
  await button(storeCard(page, 'SoHo'), 'Save my store').click();
  await expect(button(storeCard(page, 'SoHo'), 'My Store')).toBeVisible();

  await forYouTab(page).click();
  await expect(myStore).toContainText(/SoHo.*Open today until \d/);
  await button(myStore, 'Change My Store').click();
  await expect(selectedTab(page)).toHaveAccessibleName('Stores');
  await forYouTab(page).click();
  await button(myStore, 'Store Details').click();
  await expect(button(page, 'Back')).toBeVisible();
  await expect(heading(page, 'SoHo').last()).toBeVisible();
});

test('light lettering has a dark ground, also while its picture is on the way', async ({
  app,
  page,
  sandbox,
}) => {
  const picture = sandbox.breakRequest('panelled-wall', 'stall');
  await app.launch();
  await picture.reached;
  await expect(page.locator('img[src*="mist"]')).toHaveCount(0);
});

test('a feed that failed still greets, and a pull brings its stories', async ({ app, page, sandbox }) => {
  const outage = sandbox.breakRequest(INBOX_REQUEST, { status: 500 }, { times: Infinity });
  await app.launch();
  await outage.reached;
  await expect(invitation(page)).toBeVisible();
  await expect(card(page, 'Town and Country')).toBeHidden();

  outage.mend();
  await pullToRefresh(page);
  await expect(card(page, 'Town and Country')).toBeVisible();
});

test('a search link opens the search once, at launch and later', async ({ app, page }) => {
  const search = page.getByRole('dialog');
  await app.launch({ link: appLink('search'), os: 'android' });
  await expect(search).toHaveCount(1);
  await page.keyboard.press('Escape');
  await expect(search).toBeHidden();

  await app.openLink(appLink('search'));
  await expect(search).toHaveCount(1);

  await app.restart();
  await expect(card(page, 'Town and Country')).toBeVisible();
  await expect(search).toBeHidden();
});

test('what a member has scrolled past stays as it was', async ({ app, page }) => {
  await page.setViewportSize({ width: 320, height: 568 });
  await app.launch();
  await signIn(page);
  await forYouTab(page).click();
  const todaysEdit = page.getByTestId('todays-edit');
  await scrollFeedTo(page, todaysEdit);
  const first = await todaysEdit.elementHandle();

  await page.mouse.move(160, 300);
  for (const distance of [1500, 1500, -1500, -1500, -1500, 1500]) {
    await page.mouse.wheel(0, distance);
    await page.waitForTimeout(150);
  }
  expect(await first?.evaluate((element) => element.isConnected)).toBe(true);
});

test('a slow start shows that the feed is loading, and an outage says so and is over with a press', async ({
  app,
  page,
  sandbox,
}) => {
  const feedback = button(page, 'Share Your Feedback');
  const slow = sandbox.breakRequest(INBOX_REQUEST, 'stall', { times: Infinity });
  await app.launch();
  await slow.reached;
  await expect(forYouTab(page)).toBeVisible();
  await expect(feedback).toBeHidden();
  slow.mend();
  await expect(card(page, 'Town and Country')).toBeVisible();

  const outage = sandbox.breakRequest(/fetchInbox|pages/, { status: 503 }, { times: Infinity });
  await pullToRefresh(page);
  await outage.reached;
  await page.waitForTimeout(500);
  await expect(card(page, 'Town and Country')).toBeVisible();

  await app.restart();
  await expect(page.getByText('Something went wrong, please try again later')).toBeVisible();
  await expect(button(page, 'Try again')).toBeVisible();
  outage.mend();
  await button(page, 'Try again').click();
  await expect(card(page, 'Town and Country')).toBeVisible();
});

test('a wishlist that could not be read is no empty one', async ({ app, page, sandbox }) => {
  const outage = sandbox.breakRequest('/product_lists', { status: 500 }, { times: Infinity });
  await app.launch();
  await signIn(page);
  await forYouTab(page).click();
  const wishlist = page.getByTestId('wishlist-card');
  await scrollFeedTo(page, wishlist);
  await expect(wishlist).toContainText('Something went wrong');
  outage.mend();
  await button(wishlist, 'Try again').click();
  await expect(wishlist).not.toContainText('Something went wrong');
});
