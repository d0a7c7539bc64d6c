/*
 * Covers what surrounds shopping for a member: the inbox and its badge, the chat, and the choice
 * of an app icon. Messages from outside are played in as vendor events, and calls to the vendors
 * are read back from a record. Several tests restart the app or reopen a screen, to show that a
 * state was kept and not merely displayed.
 */
import type { Page } from '@playwright/test';
import { expectAccessible } from '@/e2e/support/accessibility';
import { appLink } from '@/e2e/support/appLink';
import { button, heading } from '@/e2e/support/locators';
import { accountTab, signIn } from '@/e2e/support/signIn';
import { expect, test } from '@/e2e/support/test';

/** What the app changes in its page while the browser draws 30 frames. */
const changesAtRest = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<number>((done) => {
        let changes = 0;
        let frames = 0;
        const observer = new MutationObserver((records) => {
          // Each record is one change to an attribute or to a list of children. Styles rewritten
          // from script would show up here, while an animation run by the browser itself leaves no
          // record.
          changes += records.length;
        });
        observer.observe(document, { subtree: true, childList: true, attributes: true });
        const look = () => (++frames < 30 ? requestAnimationFrame(look) : done(changes));
        look();
      }),
  );

test('a card opens and is then read, and the badge follows', async ({ app, page, sandbox }) => {
  await app.launch();
  await signIn(page);
  await accountTab(page).click();
  await expect(accountTab(page)).toHaveAccessibleName('Account, 3');
  await button(page, 'Account inbox, 3').click();
  // The card's accessible name starts with its title and also holds its age, so one pattern checks
  // both.
  const offer = page.getByRole('button', { name: /^With Our Compliments.*3 hours ago/ });
  await expect(offer).toBeVisible();
  await expectAccessible(page, 'inbox');

  await offer.click();
  await expect(page.getByText('Use the code WELCOME10')).toBeVisible();
  await expectAccessible(page, 'inbox message');
  // The poll gives the request time to arrive, and the length of 1 also fails if the message asks
  // for coupons twice.
  await expect.poll(() => sandbox.requests.filter(({ path }) => path.endsWith('/coupons'))).toHaveLength(1);
  await button(page, 'Back').click();
  await expect(offer).toBeVisible();
  await button(page, 'Back').click();
  // Opening one of three messages leaves two unread. The badge is on the tab, so it is looked at
  // after both screens are closed.
  await expect(accountTab(page)).toHaveAccessibleName('Account, 2');

  await app.restart();
  await accountTab(page).click();
  await expect(button(page, 'Account inbox, 2')).toBeVisible();
  // An empty set of cards replaces those that were there. The names then end without a number,
  // rather than with a zero.
  await app.sendVendorEvent('braze', 'contentCardsUpdated', { cards: [] });
  await expect(accountTab(page)).toHaveAccessibleName('Account');
  await button(page, 'Account inbox').click();
  await expect(page.getByText('No Messages')).toBeVisible();
});

test('the inbox badge pulses without the page being drawn again', async ({ app, page }) => {
  await app.launch();
  await signIn(page);
  await accountTab(page).click();
  await expect(button(page, 'Account inbox, 3')).toBeVisible();
  // The page may still be settling just after it opens, so this is tried until a whole stretch of
  // frames passes without a change.
  await expect.poll(() => changesAtRest(page)).toBe(0);
  // An animation must be running at the same time, or a badge that does not pulse would pass as
  // well.
  expect(await page.evaluate(() => document.getAnimations().length)).toBeGreaterThan(0);
});

test('a chat message shows its card, which opens the chat', async ({ app, page }) => {
  await app.launch();
  await accountTab(page).click();
  // Two messages come in a row, and the card may show just the later one. The earlier one must
  // then be found in the opened chat.
  await app.sendVendorEvent('chat', 'message', 'Are you still there?');
  await app.sendVendorEvent('chat', 'message', 'We have it in your size.');
  await expect(page.getByText('We have it in your size.')).toBeVisible();
  await expect(page.getByText('Are you still there?')).toBeHidden();

  await button(page, 'OPEN MESSAGE').click();
  const chat = page.getByRole('dialog', { name: "Let's Chat" });
  await expect(chat.getByText('Are you still there?')).toBeVisible();
  await expect(button(page, 'OPEN MESSAGE')).toBeHidden();
  await chat.getByRole('textbox', { name: 'Message' }).fill('Please hold it for me');
  await button(chat, 'Send').click();
  await expect(chat.getByText('nobody is at the desk')).toBeVisible();
  await expectAccessible(page, 'chat');
  await button(chat, 'Close').click();
  await expect(chat).toBeHidden();

  // The chat was closed in between, so the message sent before has to have outlived its dialog.
  await app.openLink(appLink('chat'));
  await expect(chat.getByText('Please hold it for me')).toBeVisible();
});

for (const os of ['ios', 'android'] as const) {
  test(`a chosen icon is still chosen after a restart on ${os}`, async ({ app, page }) => {
    // The locator is looked up at each use, so the same one serves before the choice, after it and
    // after the restart.
    const current = page.getByRole('img', { name: /^Current/ });
    async function openChooser() {
      await accountTab(page).click();
      await button(page, 'Choose app icon').click();
    }

    await app.launch({ os });
    await openChooser();
    await expect(current).toHaveAccessibleName('Current, Blue');
    // There is nothing to save while the icon in use is also the chosen one.
    await expect(button(page, 'Save preferences')).toBeDisabled();
    await expect(
      page.getByText('White, Winter Edition, Rendalo Regatta, Earth, Unity and Lumaro'),
    ).toBeVisible();
    await expectAccessible(page, 'icon chooser');

    await button(page, 'App icon, Winter Edition').click();
    await expect(page.getByText('Winter Edition Icon', { exact: true })).toBeVisible();
    await button(page, 'Save preferences').click();
    // Android asks for one more confirmation, and the icon changes after that.
    if (os === 'android') await button(page, 'Ok').click();
    await expect(current).toHaveAccessibleName('Current, Winter Edition');
    // The array must match in length too, so the icon is set exactly once. The name that is passed
    // on is "nibbert", not the label on the screen.
    expect(await app.vendorCalls('appIcon', 'setIcon')).toMatchObject([{ args: ['nibbert'] }]);

    await app.restart();
    await openChooser();
    await expect(current).toHaveAccessibleName('Current, Winter Edition');
    await button(page, 'Close modal').click();
    await expect(heading(page, 'Choose your preferred')).toBeHidden();
  });
}
