/*
 * Measures how much work a listing of 2,000 products causes: how many tiles are mounted at a time,
 * and which are rendered by a scroll or by a heart. The three steps share one page and one record
 * of rendered tiles, and taking from that record gives what was rendered since it was last taken.
 * Each measurement therefore needs a settled list before it, or earlier renders would be counted
 * with it.
 */
import type { Page } from '@playwright/test';
import { listingLink, productList, scrollBy, viewAll } from '@/e2e/support/listing';
import { expect, test } from '@/e2e/support/test';
import { watchTileRenders } from '@/e2e/support/tileRenders';
import { sampleCategories } from '@/sandbox/catalogue/samples';

/**
 * The most tiles that may be mounted at any moment of a scroll, out of the 2,000 listed.
 */
const MAX_MOUNTED_TILES = 80;

/** The products whose pictures are in view. A picture's address holds its product's id. */
const productsInView = (page: Page) =>
  productList(page).evaluate((list) => {
    // Visibility is judged against the list's own box, not the window. Strips outside it, or
    // without a product id in their picture's address, yield an empty array, which flatMap drops.
    const frame = list.getBoundingClientRect();
    return [...list.querySelectorAll('[data-testid="image-strip"]')].flatMap((strip) => {
      const { top, bottom } = strip.getBoundingClientRect();
      const id = strip.querySelector('img')?.src.match(/s7-(\d+)/)?.[1];
      return id && bottom > frame.top && top < frame.bottom ? id : [];
    });
  });

/** A browser leaves pictures for later that are far from view, as in a row that waits to be used again. */
const picturesToCome = (page: Page) =>
  productList(page)
    .getByRole('progressbar', { includeHidden: true })
    .evaluateAll(
      (all) => all.filter((each) => Math.abs(each.getBoundingClientRect().top) < 2 * innerHeight).length,
    );

test('a listing of 2,000 products stays light', async ({ app, page }) => {
  test.slow();
  const takeRenderedTiles = await watchTileRenders(page);
  // The list answers a scroll some frames later, so a quiet moment right after one says nothing.
  const settle = () => expect.poll(() => scrollBy(page, 0, 30).then(takeRenderedTiles)).toEqual([]);
  await app.launch({ link: listingLink(sampleCategories.of2000) });
  await viewAll(page, 2000);
  await settle();

  await test.step('scrolling mounts few tiles', async () => {
    // The list is scrolled in both directions and the larger figure counts. It must also be above
    // zero, since a count that found no tiles would pass the limit.
    const mostTiles = Math.max(await scrollBy(page, 60, 150), await scrollBy(page, -120, 100));
    expect(mostTiles).toBeGreaterThan(0);
    expect(mostTiles).toBeLessThanOrEqual(MAX_MOUNTED_TILES);
  });

  await test.step('scrolling redraws no tile that stays in view', async () => {
    // A picture that arrives during the scroll could redraw its tile and be taken for an effect of
    // scrolling.
    await expect.poll(() => picturesToCome(page)).toBe(0);
    await settle();
    const before = await productsInView(page);
    await scrollBy(page, 20, 20);
    const stayed = (await productsInView(page)).filter((id) => before.includes(id));
    const rendered = await takeRenderedTiles();

    // Both lists must hold something. With no tile that stayed, or none rendered, the comparison
    // below would pass without testing anything.
    expect(stayed).not.toEqual([]);
    expect(rendered).not.toEqual([]);
    expect(rendered.filter((id) => stayed.includes(id))).toEqual([]);
  });

  await test.step('a heart redraws one tile', async () => {
    const hearts = page.getByRole('button', { name: 'Favorite' });
    for (const index of [0, 1]) {
      await hearts.nth(index).scrollIntoViewIfNeeded();
      await settle();
      // A dispatched event clicks without Playwright's own scrolling and pointer moves, which
      // could render tiles of their own.
      await hearts.nth(index).dispatchEvent('click');
      await expect(hearts.nth(index)).toHaveAttribute('aria-pressed', 'true');
      // The render is counted after the heart is both pressed and enabled again, so a redraw
      // caused by either change is included.
      await expect(hearts.nth(index)).toBeEnabled();
      expect(await takeRenderedTiles()).toHaveLength(1);
    }
  });
});
