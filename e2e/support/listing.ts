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

/** Scrolls through the whole list and gives the lead picture of every tile on the way. */
export function readAllTiles(page: Page) {
  return productList(page).evaluate(async (list) => {
    const pictureAt = new Map<string, string | undefined>();
    for (let top = 0; top < list.scrollHeight; top += list.clientHeight) {
      list.scrollTop = top;
      for (let frame = 0; frame < 4; frame++) await new Promise(requestAnimationFrame);
      for (const strip of list.querySelectorAll('[data-testid="image-strip"]')) {
        const { x, y } = strip.getBoundingClientRect();
        const distance = y - list.getBoundingClientRect().y;
        if (distance < -100 || distance > list.clientHeight) continue;
        pictureAt.set(`${x},${Math.round(distance + list.scrollTop)}`, strip.querySelector('img')?.src);
      }
    }
    return [...pictureAt.values()];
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
    await expect(page.getByText(`Showing ${total} of ${total}`)).toBeVisible({ timeout: 1000 });
  }).toPass();
  await productList(page).evaluate((list) => {
    list.scrollTop = list.scrollHeight / 2;
  });
}
