import type { Page } from '@playwright/test';

export const INBOX_REQUEST = '/fetchInbox/';

/** A card, a slide or a product tile, by the words on it. */
export const card = (page: Page, words: string) => page.getByRole('button').filter({ hasText: words });

/** The list of the screen in front. */
export const shownList = (page: Page) => page.locator('[data-testid="engagement-list"]:not([inert] *)');

export async function pullToRefresh(page: Page) {
  await shownList(page).hover({ position: { x: 10, y: 120 } });
  await page.mouse.down();
  await page.mouse.move(10, 560, { steps: 8 });
  await page.mouse.up();
}

/** What the engagement API sends for these messages. */
export const inboxAnswer = (messages: { id: string }[]) => ({
  status: 200,
  body: messages.map((message) => ({
    id: message.id,
    published: '2026-09-01',
    message: JSON.stringify(message),
  })),
});
