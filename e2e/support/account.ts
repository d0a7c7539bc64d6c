import { expect, type Page } from '@playwright/test';
import { button } from './locators';
import { accountTab } from './signIn';

type TabTitle = 'Overview' | 'Wishlist' | 'Orders/Returns' | 'Settings';

export const expectAccountTab = (page: Page, title: TabTitle) =>
  expect(button(page, title)).toHaveAttribute('aria-pressed', 'true');

/** Opens one of the four tabs of a member's account page. */
export async function openAccountTab(page: Page, title: TabTitle) {
  await accountTab(page).click();
  await button(page, title).click();
  await expectAccountTab(page, title);
}

export const orderCard = (page: Page, { number }: { number: string }) =>
  page.getByRole('group', { name: `Order #${number}` });

/** The numbers of the order cards, from the top. */
export async function shownOrders(page: Page) {
  const titles = await page.getByRole('heading', { name: /^Order #/ }).allTextContents();
  return titles.map((title) => title.replace('Order #', ''));
}
