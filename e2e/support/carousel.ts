import { expect, type Locator } from '@playwright/test';

export const currentSlide = (carousel: Locator) => carousel.getByTestId('current-slide');

/** Drags the slides a short way with the mouse, which is enough to turn to the next one. */
export async function swipe(carousel: Locator, distance: number) {
  const { mouse } = carousel.page();
  const row = carousel.getByTestId('snap-carousel');
  await row.scrollIntoViewIfNeeded();
  const box = await row.boundingBox();
  if (!box) throw new Error('The carousel is not drawn');
  const [x, y] = [box.x + box.width / 2, box.y + box.height / 2];
  await mouse.move(x, y);
  await mouse.down();
  await mouse.move(x + distance, y, { steps: 6 });
  await mouse.up();
}

export const leftEdge = async (carousel: Locator) =>
  (await currentSlide(carousel).boundingBox())?.x ?? Number.NaN;

/** Waits until the current slide, and the page that is still settling round it, have come to rest. */
export async function edgeAtRest(carousel: Locator) {
  const edges: number[] = [];
  await expect(async () => {
    edges.unshift(await leftEdge(carousel));
    expect(edges.slice(1, 3)).toEqual([edges[0], edges[0]]);
  }).toPass({ intervals: [250] });
  return leftEdge(carousel);
}
