/*
 * Drives a category listing of 120 products the way a shopper would: it grows the list, loses the
 * connection, filters, drags the filter sheet, races two queries and opens a product. Each test
 * launches the app straight into the listing by a link, so none depends on the state another
 * leaves. Progress is read from the "Showing x of y" line inside the product list. Where the list
 * is about to change, a test first waits for the old line to go, so that what it reads next
 * belongs to the new list.
 */
import { listingLink, productList, readAllTiles, scrollToEnd, tileTitles } from '@/e2e/support/listing';
import { expect, test } from '@/e2e/support/test';
import { sampleCategories } from '@/sandbox/catalogue/samples';

test('a listing grows by "View 30 More" and "View all", with no product twice', async ({ app, page }) => {
  await app.launch({ link: listingLink(sampleCategories.of120) });
  await expect(tileTitles(page).first()).toBeVisible();

  await scrollToEnd(page);
  await expect(productList(page).getByText('Showing 30 of 120')).toBeVisible();
  // The old count has to vanish before the next scroll. Otherwise the scroll could end at the
  // thirtieth product, before the next ones have arrived.
  await page.getByRole('button', { name: 'View 30 More' }).click();
  await expect(productList(page).getByText('Showing 30 of 120')).toBeHidden();
  await scrollToEnd(page);
  await expect(productList(page).getByText('Showing 60 of 120')).toBeVisible();
  // Tiles need not stand in the document in the order in which they are seen. The titles are
  // therefore sorted by their place on the screen, the largest y first, and the label of the
  // lowest one is kept.
  const lastSeen = await tileTitles(page).evaluateAll(
    (titles) =>
      titles.toSorted((a, b) => b.getBoundingClientRect().y - a.getBoundingClientRect().y)[0]?.ariaLabel ??
      '',
  );

  await page.getByRole('button', { name: 'View all' }).click();
  await expect(productList(page).getByText('Showing 60 of 120')).toBeHidden();
  // The product that was lowest before the tap must still be on the screen, so the list may not
  // jump while it grows from 60 to 120. The exact name keeps out products whose longer names
  // contain this one.
  await expect(page.getByRole('button', { name: lastSeen, exact: true }).first()).toBeInViewport();

  const tiles = await readAllTiles(page);
  expect(tiles).toHaveLength(120);
  // A set drops repeats: 120 tiles with one product drawn twice would pass the length check but
  // give a size of 119 here.
  expect(new Set(tiles).size).toBe(120);
  await expect(productList(page).getByText('Showing 120 of 120')).toBeVisible();
});

test('pictures that were lost with the connection come back with it', async ({ app, page, context }) => {
  // The list keeps a few rows ready far outside the screen.
  const countShownPictures = () =>
    page
      .getByTestId('image-strip')
      .locator('img')
      .evaluateAll(
        (pictures: HTMLImageElement[]) =>
          pictures.filter((picture) => {
            // A picture that has not loaded has a natural width of 0. The other two conditions ask
            // for an overlap with the window: in one that is 800 high, a picture whose top is at
            // 900 does not count, nor does one whose bottom is at -10.
            const { top, bottom } = picture.getBoundingClientRect();
            return picture.naturalWidth > 0 && bottom > 0 && top < window.innerHeight;
          }).length,
      );
  await app.launch({ link: listingLink(sampleCategories.of120) });
  // Some picture must have loaded while online, or the zero further down would prove nothing about
  // the lost connection.
  await expect.poll(countShownPictures).toBeGreaterThan(0);
  await context.setOffline(true);
  await scrollToEnd(page);
  await expect.poll(countShownPictures).toBe(0);

  // Nothing is scrolled or tapped after this, so the pictures have to be asked for again by the
  // app itself.
  await context.setOffline(false);
  await expect.poll(countShownPictures).toBeGreaterThan(0);
});

test('a colour narrows the listing, shows as a chip, and clears', async ({ app, page }) => {
  await app.launch({ brand: 'tamsel', os: 'android', link: listingLink(sampleCategories.of120) });
  await page.getByRole('button', { name: 'Filter & Sort' }).click();
  const filters = page.getByRole('dialog', { name: 'Filter & Sort' });
  await filters.getByRole('button', { name: 'Color' }).click();
  const purple = filters.getByRole('checkbox', { name: 'Purple' });
  // The number is taken from the checkbox's own text by dropping all that is not a digit, so
  // "Purple (12)" would give 12. Any other digit in that text would be joined to it.
  const count = Number((await purple.innerText()).replace(/\D/g, ''));
  await purple.click();
  await filters.getByRole('button', { name: 'Apply (1)' }).click();

  // The line may lie below the screen, so it needs to exist but not to be visible.
  await expect(productList(page).getByText(`Showing ${count} of ${count}`)).toBeAttached();
  await expect(tileTitles(page)).toHaveCount(count);

  await page.getByRole('button', { name: 'Remove filter refinement - Purple' }).click();
  // Without this wait the next check could be met by a tile of the list that is still narrowed.
  await expect(productList(page).getByText(`Showing ${count} of ${count}`)).toBeHidden();
  await expect(tileTitles(page).first()).toBeVisible();
  await scrollToEnd(page);
  await page.getByRole('button', { name: 'Show More' }).click();
  await expect(productList(page).getByText('Showing 30 of ')).toBeHidden();
  await scrollToEnd(page);
  await expect(productList(page).getByText('Showing 60 of ')).toBeVisible();
});

test('the last filter group opens above the footer, and a mouse drag scrolls without picking or selecting', async ({
  app,
  page,
}) => {
  await app.launch({ link: listingLink(sampleCategories.of120) });
  await page.getByRole('button', { name: 'Filter & Sort' }).click();
  const filters = page.getByRole('dialog', { name: 'Filter & Sort' });
  // The name matches any checkbox with a dollar sign in it. A locator is looked up anew at each
  // use, so it can be made before the price group is open.
  const lastPrice = filters.getByRole('checkbox', { name: '$' }).last();
  await filters.getByRole('button', { name: 'Price', exact: true }).click();

  await expect(filters.getByText('Sort By')).not.toBeInViewport();
  await expect(lastPrice).toBeInViewport({ ratio: 1 });

  // The drag starts on a price checkbox, where a press could be taken for a pick. Eight steps send
  // moves along the way instead of a single jump.
  await filters.getByRole('checkbox', { name: '$' }).first().hover();
  await page.mouse.down();
  await page.mouse.move(100, 840, { steps: 8 });
  await page.mouse.up();

  await expect(filters.getByText('Sort By')).toBeInViewport();
  // A disabled "Clear" shows that the drag has picked no price, and the empty selection below that
  // it has marked no text.
  await expect(filters.getByRole('button', { name: 'Clear' })).toBeDisabled();
  expect(await page.evaluate(() => String(getSelection()))).toBe('');
});

test('a slow answer to an old query never replaces a newer one', async ({ app, page, sandbox }) => {
  const quickFilter = (name: string) =>
    page.getByRole('button', { name: `Quick filter refinement - ${name}` });
  await app.launch({ link: listingLink(sampleCategories.of120) });
  // The stall holds for each request that matches until it is mended, so a repeated request for
  // blazers cannot slip through early.
  const slow = sandbox.breakRequest('Blazers', 'stall', { times: Number.POSITIVE_INFINITY });

  await quickFilter('Blazers').click();
  // The first query must really be under way before the second is chosen, or there would be no
  // race.
  await slow.reached;
  await quickFilter('Hats').click();
  await expect(tileTitles(page).first()).toBeVisible();
  const hats = await tileTitles(page).allInnerTexts();

  // The wait is set up before the stall ends, since an answer that came first would be missed.
  // After that, finished() waits for the whole body, so the app has had the late answer before the
  // tiles are compared.
  const lateProducts = page.waitForResponse(/\/products\/\(/);
  slow.mend();
  await (await lateProducts).finished();
  await page.getByRole('button', { name: 'Filter & Sort' }).click();
  // The 1 in the button's name shows that one filter is in force, although two were tapped.
  await page.getByRole('button', { name: 'Apply (1)' }).click();

  await expect(tileTitles(page)).toHaveText(hats);
  await expect(page.getByRole('button', { name: 'Remove filter refinement - Hats' })).toBeVisible();
});

test('a tile opens its product in the picked colour, and the listing is still there', async ({
  app,
  page,
}) => {
  await app.launch({ link: listingLink(sampleCategories.of120) });
  const swatch = page.getByRole('radio', { name: 'White' }).first();
  await swatch.click();
  await page.getByRole('button', { name: 'Product grid image' }).first().click();

  await expect(page.getByRole('button', { name: 'Select Size' })).toBeVisible();
  await expect(page.getByRole('radio', { name: /White/, checked: true })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Filter & Sort' })).toBeHidden();

  await page.getByRole('button', { name: 'Back', exact: true }).click();
  // The swatch is the same one as before. If the listing had been built anew on the way back, the
  // picked colour would be lost.
  await expect(page.getByRole('heading', { name: 'New Arrivals' })).toBeVisible();
  await expect(swatch).toBeChecked();
});
