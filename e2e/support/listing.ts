import { expect, type Page } from '@playwright/test';
import { appLink } from './appLink';

export const listingLink = (categoryId: string) => appLink(`shop/pindex/${categoryId}`);

export const tileTitles = (page: Page) => page.getByRole('button', { name: /^Product title/ });

/** The listing on top; those under it stay in the page. */
export const productList = (page: Page) => page.getByTestId('product-list').filter({ visible: true });

/** Scrolls to the end, which moves as the list measures the rows that it reaches. */
export function scrollToEnd(page: Page) {
  return productList(page).evaluate(async (list) => {
    for (let restingFrames = 0; restingFrames < 10; ) {
      const before = list.scrollTop;
      list.scrollTop = list.scrollHeight;
      await new Promise(requestAnimationFrame);
      restingFrames = list.scrollTop === before ? restingFrames + 1 : 0;
    }
  });
}

/**
 * Scrolls through the whole list and gives the lead picture of every tile on the way. The list draws a row
 * some time after it comes into view, so each step waits for the next row, or for the count under the last.
 */
export function readAllTiles(page: Page) {
  return productList(page).evaluate(async (list) => {
    const topOf = (element: Element) =>
      element.getBoundingClientRect().y - list.getBoundingClientRect().y + list.scrollTop;
    const pictures: string[] = [];

    for (let readRow = -list.clientHeight / 4; ; ) {
      list.scrollTop = readRow;
      await new Promise(requestAnimationFrame);
      const comingUp = (selector: string) =>
        [...list.querySelectorAll(selector)].filter(
          (element) => topOf(element) > readRow + 100 && topOf(element) < readRow + list.clientHeight,
        );

      const strips = comingUp('[data-testid="image-strip"]');
      const nextRow = Math.min(...strips.map(topOf));
      const row = strips.filter((strip) => topOf(strip) < nextRow + 1);
      const shown = row.flatMap((strip) => strip.querySelector('img')?.src ?? []);
      if (row.length === 0) {
        if (comingUp('[dir]').some(({ textContent }) => textContent?.startsWith('Showing'))) return pictures;
      } else if (shown.length === row.length) {
        pictures.push(...shown);
        readRow = nextRow;
      }
    }
  });
}

/** Scrolls as a finger does, a step each frame. Gives the most tiles that were mounted at once. */
export const scrollBy = (page: Page, step: number, frames: number) =>
  productList(page).evaluate(
    async (list, { step, frames }) => {
      let mostTiles = 0;
      for (let frame = 0; frame < frames; frame++) {
        list.scrollTop += step;
        await new Promise(requestAnimationFrame);
        mostTiles = Math.max(mostTiles, list.querySelectorAll('[data-testid="image-strip"]').length);
      }
      return mostTiles;
    },
    { step, frames },
  );

/** Loads all of a listing's `total` products, and goes back to its middle. */
export async function viewAll(page: Page, total: number) {
  await expect(tileTitles(page).first()).toBeVisible();
  await scrollToEnd(page);
  await page.getByRole('button', { name: 'View all' }).click();
  await expect(async () => {
    await scrollToEnd(page);
    await expect(productList(page).getByText(`Showing ${total} of ${total}`)).toBeVisible({ timeout: 1000 });
  }).toPass();
  await productList(page).evaluate((list) => {
    list.scrollTop = list.scrollHeight / 2;
  });
}
