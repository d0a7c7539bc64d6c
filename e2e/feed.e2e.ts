/*
 * Exercises the story feed of one brand: opening a card, refining, recovering from a failed load,
 * mounting a long list sparingly, and keeping the controls above it legible. refine only opens the
 * panel and ticks boxes, so a test has to apply or discard the choice itself. What was applied
 * outlasts a restart, which the refining tests use to tell stored choices from passing ones. The
 * long list is served by replacing the inbox's answer, and contrast is measured from the pixels of
 * a screenshot.
 */
import type { Locator, Page } from '@playwright/test';
import { chunk } from 'es-toolkit/array/chunk';
import { range } from 'es-toolkit/math/range';
import sharp from 'sharp';
import { expectAccessible } from '@/e2e/support/accessibility';
import { card, INBOX_REQUEST, inboxAnswer, pullToRefresh, shownList } from '@/e2e/support/editorial';
import { button } from '@/e2e/support/locators';
import { expect, test } from '@/e2e/support/test';
import { message, text } from '@/sandbox/engagement/blocks';

const FIRST_STORY = 'Borrowed, and Never Returned';
const cards = (page: Page) => button(page, 'Content card');

/**
 * Each title is a press on a checkbox, so one that is already ticked gets unticked. Without titles
 * the panel is only opened.
 */
async function refine(page: Page, ...titles: string[]) {
  await page.getByRole('button', { name: /^REFINE/ }).click();
  for (const name of titles) await page.getByRole('checkbox', { name, exact: true }).click();
}

test('the feed opens under the splash, and a card opens its story', async ({ app, page }) => {
  await app.launch({ brand: 'tamsel' });
  await expect(page.getByRole('tab', { name: 'Feed' })).toBeVisible();
  await expect(page.getByTestId('splash')).toBeHidden();
  await expect(card(page, FIRST_STORY)).toBeVisible();
  await expectAccessible(page, 'Feed');

  await card(page, FIRST_STORY).click();
  await expect(page.getByText('An oxford shirt one size too large.')).toBeVisible();
  // Each call is reduced to its first argument. The check below allows further calls and any
  // order.
  const reported = (await app.vendorCalls('adobe')).map(({ args }) => args[0]);
  expect(reported).toEqual(expect.arrayContaining(['Feed Impression', 'Feed Click']));
});

test('the feed refines, and keeps that over a restart', async ({ app, page }) => {
  await app.launch({ brand: 'tamsel', os: 'android' });
  await expect(card(page, FIRST_STORY)).toBeVisible();
  const scrollTop = () => shownList(page).evaluate((list) => list.scrollTop);
  await expect(page.getByTestId('splash')).toBeHidden();
  await shownList(page).hover();
  await page.mouse.wheel(0, 1500);
  // The list must really have moved, or the scroll position of 0 after applying would prove
  // nothing.
  await expect.poll(scrollTop).toBeGreaterThan(0);
  await refine(page, 'From the workshop', 'Events');
  // The back key would lose what is ticked.
  await page.keyboard.press('Escape');
  await expectAccessible(page, 'Refine');
  await button(page, 'Apply (2)').click();
  await expect(cards(page)).toHaveText([/Bring It Back/, /The Mill/]);
  // As a listing does, whatever was in view before.
  expect(await scrollTop()).toBe(0);

  await app.restart();
  await expect(cards(page)).toHaveText([/Bring It Back/, /The Mill/]);
  // Ticked but never applied, as the panel is closed instead. The tick must be forgotten, which
  // the next count tells.
  await refine(page, 'Women');
  await button(page, 'Close modal').click();
  await expect(page.getByRole('dialog')).toBeHidden();

  // Unticks one of the two applied refinements and leaves Events, hence "Apply (1)". Had the
  // discarded Women been kept, the button would say 2.
  await refine(page, 'From the workshop');
  await button(page, 'Apply (1)').click();
  await expect(page.getByText('No Content Found')).toBeVisible();
  await expect(page.getByRole('dialog')).toBeHidden();

  await refine(page);
  await button(page, 'Reset filter').click();
  await expect(card(page, FIRST_STORY)).toBeVisible();
  await expect(button(page, 'REFINE')).toBeVisible();
});

test('the feed is not refined by what is no longer offered', async ({ app, page, sandbox }) => {
  await app.launch({ brand: 'tamsel' });
  await refine(page, 'From the workshop', 'Events');
  await button(page, 'Apply (2)').click();
  await expect(cards(page)).toHaveText([/Bring It Back/, /The Mill/]);

  const refinements = [{ id: 'men', title: 'Men' }];
  // Replaced before the restart, so the new start is offered neither of the two refinements it has
  // stored.
  sandbox.breakRequest('getAppSettings', { status: 200, body: { refinements } }, { times: Infinity });
  await app.restart();
  await expect(card(page, FIRST_STORY)).toBeVisible();
  await refine(page, 'Men');
  // Men alone is counted. If the two stored refinements still took part, the button would say 3.
  await expect(button(page, 'Apply (1)')).toBeVisible();
});

test('after a failed load the feed says so, and recovers on a pull', async ({ app, page, sandbox }) => {
  const outage = sandbox.breakRequest('/engagement/', { status: 503 }, { times: Infinity });
  await app.launch({ brand: 'tamsel' });
  await expect(page.getByText(/something went wrong/i)).toBeVisible();

  outage.mend();
  await pullToRefresh(page);
  await expect(card(page, FIRST_STORY)).toBeVisible();
  await refine(page, 'Home');
});

test('a feed of 200 stories mounts only those near the view', async ({ app, page, sandbox }) => {
  // At a height of 500 each, the stories make a list of about 100,000 pixels, far more than any
  // view holds.
  const messages = range(200).map((index) =>
    message('feed', `Story ${index}`, {
      private_type: 'Card',
      containerStyle: { height: 500 },
      private_blocks: [text(`Story ${index}.`, 'title')],
    }),
  );
  sandbox.breakRequest(INBOX_REQUEST, inboxAnswer(messages), { times: Infinity });
  await app.launch({ brand: 'tamsel' });
  await shownList(page).hover();

  // Every try scrolls 2000 further, a quarter of a second apart. Thirty stories of 500 lie above
  // Story 30, so it is some 15,000 pixels down and takes several turns to be mounted.
  await expect(async () => {
    await page.mouse.wheel(0, 2000);
    expect(await card(page, 'Story 30.').count()).toBe(1);
  }).toPass({ intervals: [250] });
  // Some thirty cards have gone by at this point, so fewer than 25 means that those left behind
  // were taken out again.
  expect(await cards(page).count()).toBeLessThan(25);
});

/** How much lighter the lightest point of a control is than the darkest, as accessibility guidelines have it. */
async function contrastOf(control: Locator) {
  // Dropping the alpha channel leaves three bytes a pixel, which the cutting into threes below
  // depends on.
  const { data } = await sharp(await control.screenshot())
    .removeAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  // Undoes the sRGB curve, so that light can be added up: 0 stays 0, and 255 becomes 1. The
  // default only serves the type, as a chunk might lack an entry.
  const linear = (value = 0) =>
    value / 255 <= 0.04045 ? value / 255 / 12.92 : ((value / 255 + 0.055) / 1.055) ** 2.4;
  const lights = chunk([...data], 3).map(
    ([red, green, blue]) => 0.2126 * linear(red) + 0.7152 * linear(green) + 0.0722 * linear(blue),
  );
  // Black and white together give 1.05 / 0.05 = 21, and a control of one flat colour gives 1.
  return (Math.max(...lights) + 0.05) / (Math.min(...lights) + 0.05);
}

test('search and bag stand out from every part of a story', async ({ app, page }) => {
  await app.launch({ brand: 'tamsel' });
  await expect(card(page, FIRST_STORY)).toBeVisible();
  await expect(page.getByTestId('splash')).toBeHidden();
  await shownList(page).hover();

  // The controls are checked before each scroll, so at offsets 0, 170, 340 and on to 1870 if the
  // list is long enough, with different parts of the stories beneath them.
  for (const _step of range(12)) {
    for (const name of ['Search', 'Cart']) {
      const control = page.getByRole('button', { name }).first();
      // Polled with a new screenshot each time, since the control may need a moment to settle
      // after the scroll.
      await expect.poll(() => contrastOf(control)).toBeGreaterThan(3);
    }
    await page.mouse.wheel(0, 170);
  }
});
