/*
 * Takes shoppers through editorial content: Discover, stories, the magazine, listings with stories
 * in them, and the routes that open a film, a web page or the camera. Where a test needs content
 * of its own, it builds a message from blocks and gives it as the answer to the inbox request
 * before the launch, then opens it by its link. Other tests make that request fail or wait, to see
 * what the app shows meanwhile and how it recovers. Handles of such faults give the moments to act
 * on: reached when a request has come in, mend to let the content through.
 */
import type { Route } from '@playwright/test';
import { expectAccessible } from '@/e2e/support/accessibility';
import { appLink } from '@/e2e/support/appLink';
import { card, INBOX_REQUEST, inboxAnswer, pullToRefresh } from '@/e2e/support/editorial';
import { button, heading, option, selectedTab, tab } from '@/e2e/support/locators';
import { expect, test } from '@/e2e/support/test';
import { samples } from '@/sandbox/catalogue/samples';
import { addressesAt } from '@/sandbox/engagement/addresses';
import { button as ctaBlock, deepLink, image, message, paragraph, story } from '@/sandbox/engagement/blocks';
import { mediaParts } from '@/sandbox/engagement/storyParts';
import type { Block } from '@/sandbox/engagement/types';

/**
 * Wraps the blocks in a story whose tag is "sample", so that the link core/sample opens it.
 */
const storyOf = (...blocks: Block[]) =>
  message('qmmag', 'Sample', { deeplinkTag: 'sample', story: story('Sample', blocks) });

test('from Discover to a story, to a product in it, to the bag', async ({ app, page }) => {
  await app.launch();
  await tab(page, 'Discover').click();
  await tab(page, 'Restaurants').click();
  await expect(card(page, 'Dinner at the Club Room').first()).toBeVisible();
  await expect(page.getByTestId('discover-background').locator('img').last()).toHaveAttribute(
    'src',
    /backdrop-dining/,
  );
  await expectAccessible(page, 'Discover');

  await tab(page, 'Home').click();
  await card(page, 'A Corner to Read In').first().click();
  await expect(page.getByText('Put the chair where the afternoon light falls')).toBeVisible();
  await expect(card(page, samples.lamp.name)).toBeVisible();
  await expectAccessible(page, 'Story');

  await card(page, samples.lamp.name).click();
  // Both the name and the test id must fit, which leaves out other buttons named "Add to bag".
  await page.getByRole('button', { name: 'Add to bag' }).and(page.getByTestId('product-cta')).click();
  await page
    .getByRole('dialog', { name: 'Item Added to Bag' })
    .getByRole('button', { name: /close/i })
    .click();
  await button(page, 'Cart').click();
  await expect(heading(page, 'Bag (1)')).toBeVisible();
});

// The two brands keep their stories under different paths.
for (const [brand, path] of [
  ['qm', 'core'],
  ['tamsel', 'feed/core'],
] as const) {
  test(`${brand} starts on a story by its link, and follows its button to the product`, async ({
    app,
    page,
  }) => {
    await app.launch({ brand, link: appLink(`${path}/polo-shirt`) });
    // Two quick presses must open the product once: a single Back has to lead to the story again.
    await button(page, 'Shop the polo').dblclick();
    await expect(option(page, 'Color - Navy')).toBeVisible();
    await button(page, 'Back').click();
    await expect(button(page, 'Shop the polo')).toBeVisible();
  });
}

test('a link to an unknown story leads to the shop', async ({ app, page }) => {
  await app.launch({ link: appLink('core/withdrawn') });
  await expect(selectedTab(page)).toHaveAccessibleName('Shop');
  await tab(page, 'For You').click();
  // The unknown story must not have left a page behind on the For You tab, where a Back button
  // would give it away.
  await expect(button(page, 'Back')).toBeHidden();
});

test('faulty content leaves the rest of a story drawn', async ({ app, page, sandbox }) => {
  const at = addressesAt(sandbox.origin);
  // Four troubled blocks come before a sound one: an unknown type with a paragraph inside, a text
  // that is no string, a picture whose request is dropped, and a grid in which only one of two
  // products can be shown. The closing paragraph proves that drawing went on past them all.
  const answer = inboxAnswer([
    storyOf(
      { private_type: 'Hologram', private_blocks: [paragraph('Inside the unknown')] },
      { private_type: 'Text', text: { not: 'words' } },
      image(at.page('images/is/image/DavrinOlvesk/s7-0_none'), 2),
      mediaParts(at).productGrid(['0', samples.polo.id]),
      paragraph('The last word'),
    ),
  ]);
  // Cut off in the middle of its JSON, this message comes first, so that failing to read it must
  // not cost the sound one after it.
  answer.body.unshift({ id: 'torn', published: '', message: '{"id":' });
  sandbox.breakRequest(INBOX_REQUEST, answer, { times: Infinity });
  // An answer that there is no such picture would fail the journey.
  sandbox.breakRequest('s7-0_none', 'drop', { times: Infinity });

  await app.launch({ link: appLink('core/sample') });
  await expect(page.getByText('The last word')).toBeVisible();
  // A list of one pattern demands exactly one card, so the product "0" may not leave an empty one.
  await expect(button(page, 'Carousel product card')).toHaveText([/Everyday Cotton Polo/]);
  await expect(page.getByText('Inside the unknown')).toHaveCount(0);
});

test('a film plays while it is in view, and rests when scrolled away, stopped or covered', async ({
  app,
  page,
}) => {
  await app.launch({ link: appLink('core/regatta') });
  const film = page.locator('video');
  const control = page.getByRole('button', { name: /^(Play|Stop) video$/ });
  // Centred, the film is well inside the view and not at an edge where it might count as out of
  // it.
  const bringIntoView = () => film.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  await expect(control).toHaveAccessibleName('Play video');

  await bringIntoView();
  // Nothing has been pressed yet, so coming into view is what starts the film. A time above 0
  // shows that pictures are moving, which the paused flag alone would not.
  await expect.poll(() => film.evaluate((video: HTMLVideoElement) => video.currentTime)).toBeGreaterThan(0);
  await control.click();
  await expect(film).toHaveJSProperty('paused', true);

  // Started again by hand first, as a film already stopped could not show that scrolling away
  // pauses it.
  await control.click();
  await expect(film).toHaveJSProperty('paused', false);
  await button(page, 'Shop new arrivals').scrollIntoViewIfNeeded();
  await expect(film).toHaveJSProperty('paused', true);
  await bringIntoView();
  await expect(film).toHaveJSProperty('paused', false);

  // Another tab covers the story without scrolling it, which is the third way to bring the film to
  // rest.
  await tab(page, 'Shop').click();
  await expect(film).toHaveJSProperty('paused', true);
});

test('a link to a page of the storefront opens it in the web view', async ({ app, page, sandbox }) => {
  const link = ctaBlock('Our promise', deepLink(addressesAt(sandbox.origin).page('customerservice')));
  sandbox.breakRequest(INBOX_REQUEST, inboxAnswer([storyOf(link)]), { times: Infinity });
  await app.launch({ link: appLink('core/sample') });
  await button(page, 'Our promise').click();
  // The wishlist's script has run, as it does only on the storefront.
  const styles = page.frameLocator('iframe').locator('head');
  // Polled, because the frame's content loads and its script runs some time after the press.
  await expect.poll(() => styles.innerHTML()).toContain('.wl-confirm-modal');
});

test('a heart in a page of the storefront puts its product on the wishlist, and takes it off', async ({
  app,
  page,
  sandbox,
}) => {
  const link = ctaBlock('The lookbook', deepLink(addressesAt(sandbox.origin).page('lookbook')));
  sandbox.breakRequest(INBOX_REQUEST, inboxAnswer([storyOf(link)]), { times: Infinity });
  await app.launch({ link: appLink('core/sample') });
  const openPage = () => button(page, 'The lookbook').click();
  const heart = (name: string) => page.frameLocator('iframe').getByText(name);
  await openPage();
  await heart('Add to wishlist').click();
  // The page is left and opened again between presses, so the heart's name must come from the
  // wishlist and not from what the press itself changed on the page.
  await button(page, 'Back').click();
  await openPage();
  await heart('Remove from wishlist').click();
  await button(page, 'Back').click();
  await openPage();
  await expect(heart('Add to wishlist')).toBeVisible();
});

test('stories that fail only after the shopper has returned are asked for once more', async ({
  app,
  page,
}) => {
  // Requests kept here stay unanswered until the test fulfils them.
  const held: Route[] = [];
  let isSlow = false;
  const fail = (route: Route) => route.fulfill({ status: 400 });
  // One handler serves both phases: it fails requests at once until isSlow is set, and from then
  // on it only holds them.
  await page.route('**/fetchInbox/**', (route) => (isSlow ? void held.push(route) : fail(route)));
  await app.launch();
  await tab(page, 'Discover').click();
  await expect(button(page, 'Try again')).toBeVisible();
  isSlow = true;
  await button(page, 'Try again').click();
  await expect.poll(() => held.length).toBeGreaterThan(0);

  await app.leaveAndReturn();
  // The count is taken before the held requests fail. As isSlow stays on, a new request joins the
  // list, so a longer list means that the app has asked again.
  const { length } = held;
  await Promise.all(held.map(fail));
  await expect.poll(() => held.length).toBeGreaterThan(length);
});

test('Discover says when its stories could not be had, and a pull brings them, and later the latest', async ({
  app,
  page,
  sandbox,
}) => {
  const outage = sandbox.breakRequest(INBOX_REQUEST, { status: 503 }, { times: Infinity });
  await app.launch();
  // The failing request must have come in before Discover is opened, so the tab meets a fault from
  // the start and not a later one.
  await outage.reached;
  await tab(page, 'Discover').click();
  const message = page.getByText(/something went wrong/i).last();
  await expect(message).toBeVisible();
  // The page is navy.
  await expect(message).toHaveCSS('color', 'rgb(255, 255, 255)');

  outage.mend();
  await pullToRefresh(page);
  await expect(card(page, 'The Shirt That Goes Anywhere').first()).toBeVisible();

  // Holding the next request keeps the refresh going long enough to see its indicator; once
  // mended, the indicator must go.
  const inbox = sandbox.breakRequest(INBOX_REQUEST, 'stall');
  await pullToRefresh(page);
  await inbox.reached;
  await expect(page.getByLabel('Refreshing')).toBeVisible();
  inbox.mend();
  await expect(page.getByLabel('Refreshing')).toBeHidden();
});

test('the magazine keeps its header as it is from tab to tab, and opens an article', async ({
  app,
  page,
}) => {
  await app.launch({ link: appLink('qmmag') });
  // A tab that is not laid out has no box and counts as 0.
  const tabTop = async () => (await tab(page, 'Sport').boundingBox())?.y ?? 0;
  // Hovering waits until the tab has stopped moving, so the position measured below is a settled
  // one.
  await tab(page, 'Sport').hover();
  await expectAccessible(page, 'Magazine');
  const atRest = await tabTop();

  await card(page, 'A Coat for Thirty Winters').scrollIntoViewIfNeeded();
  // Scrolling moves the tabs up by 95 pixels and no further: from 200 they would go to 105.
  await expect.poll(tabTop).toBe(atRest - 95);
  await tab(page, 'Travel').click();
  // The list of the newly opened tab starts at 95 too, so that its header fits the one already
  // moved up.
  await expect(page.getByTestId('magazine-list').last()).toHaveJSProperty('scrollTop', 95);
  // Checked without polling, since the header may not jump and then return.
  expect(await tabTop()).toBe(atRest - 95);

  await card(page, 'Taking the High Road').click();
  await expect(page.getByText('Start early and stop often.')).toBeVisible();
  await button(page, 'Back').click();
  await expect(tab(page, 'Travel')).toHaveAttribute('aria-selected', 'true');
});

test('a listing shows its hero, and a story between its rows', async ({ app, page }) => {
  await app.launch({ link: appLink('pindex/women-sweaters') });
  await expect(page.getByTestId('listing-hero')).toContainText('The Sweater Shop');
  // The wheel acts on what lies under the pointer, so the pointer is put over the listing first.
  await page.getByTestId('listing-hero').hover();
  await page.mouse.wheel(0, 900);
  await card(page, 'How to Read a Cable').click();
  await expect(page.getByText('A rope stitch for a safe return')).toBeVisible();
});

test('the lens route opens the camera, and leaves when it closes', async ({ app, page }) => {
  await app.launch({ link: appLink('snap/summer-hat') });
  // The last part of the link must arrive as the first argument, in exactly one call to the
  // camera.
  await expect
    .poll(() => app.vendorCalls('arCamera', 'startSnapWithLens'))
    .toMatchObject([{ args: { 0: 'summer-hat' } }]);
  // The Cart button shows that the route has given way to an ordinary page of the app.
  await expect(button(page, 'Cart')).toBeVisible();
});
