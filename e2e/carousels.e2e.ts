/*
 * Swipes the carousels of the Discover scenes, of stories and of an account page, and checks where
 * they come to rest, which position they announce and what a tap on a slide opens. A test opens a
 * screen, lets `find` scroll to the carousel, and in the snapping tests compares the slide's edge
 * with where it rested before the swipe. The tests made from the table of kinds and the one that
 * swipes the hero drop the autoplay timer before launch; those about the passing of time leave it
 * running.
 */
import type { Locator, Page } from '@playwright/test';
import type { App } from '@/e2e/support/App';
import { expectAccessible } from '@/e2e/support/accessibility';
import { appLink } from '@/e2e/support/appLink';
import { currentSlide, edgeAtRest, leftEdge, swipe } from '@/e2e/support/carousel';
import { button, heading } from '@/e2e/support/locators';
import { expect, test } from '@/e2e/support/test';
import { watchCommits } from '@/e2e/support/watchCommits';
import { samples } from '@/sandbox/catalogue/samples';

/** The wait before a timer bar starts, and its fill. */
const SLIDE_MS = 500 + 6000;

/**
 * The progress bar carries the position in its accessible name, such as "Slide 2 of 3".
 */
const position = (carousel: Locator) => carousel.getByRole('progressbar');
const shownText = (page: Page, text: string) => page.getByText(text).filter({ visible: true }).first();

async function openDiscover({ page }: App, scene: string) {
  await page.getByRole('tab', { name: 'Discover' }).click();
  await page.getByRole('tab', { name: scene, exact: true }).click();
}

/** A list draws its lower blocks only once it has been scrolled towards them. */
async function find(page: Page, kind: string) {
  const carousel = page.getByTestId(kind).filter({ visible: true }).first();
  // Each try scrolls on by 400 pixels while the carousel is not drawn yet, then looks for its
  // slide. The short timeouts make a try fail early, so that the next can scroll further. Once the
  // carousel exists, the scrolling stops.
  await expect(async () => {
    if ((await carousel.count()) === 0)
      await page
        .getByTestId('engagement-list')
        .filter({ visible: true })
        .evaluate((list) => list.scrollBy(0, 400), undefined, { timeout: 500 });
    await expect(currentSlide(carousel)).toBeVisible({ timeout: 500 });
  }).toPass();
  await carousel.evaluate((element) => element.scrollIntoView({ block: 'center' }));
  // Hovering waits until it stands still. Its slide may give way to the next one meanwhile.
  await carousel.hover();
  return carousel;
}

async function expectSnapped(carousel: Locator, label: string, restingEdge: number) {
  await expect(position(carousel)).toHaveAccessibleName(label);
  // Polled, since the slide may still be moving after the swipe. Less than 2 pixels off counts as
  // at rest: with a resting edge of 20, 21.5 passes and 22 does not.
  await expect.poll(async () => Math.abs((await leftEdge(carousel)) - restingEdge)).toBeLessThan(2);
}

/** Drops the timer that moves a carousel on, so that a slow machine finds it where the last swipe left it. */
const withoutAutoplay = (page: Page) =>
  page.addInitScript((slideMs) => {
    const start = window.setTimeout;
    Object.assign(window, {
      // A timer of exactly 6500 ms is not started and gets the id 0, which no real timer has, so
      // clearing it does nothing. Other delays go to the browser's own function unchanged.
      setTimeout: (run: () => void, ms?: number, ...rest: unknown[]) =>
        ms === slideMs ? 0 : start(run, ms, ...rest),
    });
  }, SLIDE_MS);

interface Kind {
  kind: string;
  scene: string;
  /** The carousel is in this label's story. */
  label?: string;
  /**
   * The total that both the progress bar and the counter must name.
   */
  slides: number;
  /** A text of the page that the second slide opens. */
  opens: string;
}

const KINDS: Kind[] = [
  { kind: 'timed-hero-carousel', scene: 'Stories', slides: 3, opens: 'the same six looms' },
  { kind: 'grow-carousel', scene: 'Stories', slides: 4, opens: 'packed at the top of the case' },
  { kind: 'slider-carousel', scene: 'Stories', slides: 3, opens: 'by single-track road' },
  { kind: 'card-carousel', scene: 'Stories', slides: 5, opens: samples.sale.name },
  { kind: 'stacked-carousel', scene: 'Brands', slides: 4, opens: 'stitch for stitch' },
  { kind: 'stacked-carousel-b', scene: 'Brands', label: 'Davrin Olvesk', slides: 4, opens: 'Oxford Shirt' },
  { kind: 'product-carousel-qm', scene: 'Brands', label: 'Davrin Olvesk', slides: 4, opens: 'Terracotta' },
];

for (const { kind, scene, label, slides, opens } of KINDS) {
  test(`the ${kind} swipes, snaps, shows its position and opens its slide`, async ({ app, page }) => {
    // Has to come before the launch, as an init script takes effect when a page loads.
    await withoutAutoplay(page);
    await app.launch();
    await openDiscover(app, scene);
    if (label) await button(page, label).click();
    const carousel = await find(page, kind);
    // Measured before the swipe: the second slide must come to rest at the same edge as the first.
    const restingEdge = await edgeAtRest(carousel);
    await expect(position(carousel)).toHaveAccessibleName(`Slide 1 of ${slides}`);

    // A negative distance drags to the left and brings the next slide, here from 1 to 2.
    await swipe(carousel, -90);
    await expectSnapped(carousel, `Slide 2 of ${slides}`, restingEdge);
    await expect(carousel.getByTestId('carousel-counter')).toHaveText(`2 / ${slides}`);

    await currentSlide(carousel).click();
    await expect(shownText(page, opens)).toBeVisible();
  });
}

// Each row holds a brand, the path of a story and the heading of the shelf that its second picture
// opens.
for (const [brand, path, opens] of [
  ['qm', 'core/terrace-dress', 'Sweaters'],
  ['tamsel', 'feed/core/regatta', 'Shirts'],
] as const) {
  test(`${brand}: the pictures in a story swipe, snap, show their position and open their shelf`, async ({
    app,
    page,
  }) => {
    await app.launch({ brand, link: appLink(path) });
    const carousel = await find(page, 'story-carousel');
    const restingEdge = await edgeAtRest(carousel);

    await swipe(carousel, -90);
    const place = '2 / 3';
    // The place is either written out or the name of an image, and `or` accepts both forms.
    await expect(carousel.getByText(place).or(carousel.getByRole('img', { name: place }))).toBeVisible();
    // The same tolerance as in `expectSnapped`, which would also ask for the name of a progress
    // bar.
    await expect.poll(async () => Math.abs((await leftEdge(carousel)) - restingEdge)).toBeLessThan(2);

    await currentSlide(carousel).click();
    await expect(heading(page, opens)).toBeVisible();
    await expect(button(page, 'Filter & Sort')).toBeVisible();
  });
}

test('the hero goes round in both directions', async ({ app, page }) => {
  await withoutAutoplay(page);
  await app.launch();
  await openDiscover(app, 'Stories');
  const hero = await find(page, 'timed-hero-carousel');
  // The copies that close the loop are only seen.
  await expect(hero.getByRole('button')).toHaveCount(3);

  // Swiping back from the first of three slides has to wrap to the third, and swiping on from
  // there has to return to the first. The hero's slides rest at an edge of 0.
  await swipe(hero, 90);
  await expectSnapped(hero, 'Slide 3 of 3', 0);
  await expect(currentSlide(hero).getByRole('button')).toHaveAccessibleName('In Praise of Tennis Whites');
  await expectAccessible(page, 'Discover');
  await swipe(hero, -90);
  await expectSnapped(hero, 'Slide 1 of 3', 0);
});

test('the page stands still while the time of a slide runs', async ({ app, page }) => {
  const countCommits = await watchCommits(page);
  await app.launch();
  await openDiscover(app, 'Stories');
  await find(page, 'timed-hero-carousel');
  // Longer than the wait before the bar moves, so that it moves in each.
  await expect
    .poll(async () => {
      // This first result is dropped, so that commits from before the wait are not counted in the
      // second that is checked. Polling forgives a second in which the slide changed or something
      // was still loading; one quiet second is enough.
      await countCommits();
      await page.waitForTimeout(1000);
      return countCommits();
    })
    .toBe(0);
});

test('a double tap opens one story, and the hero moves on after going back', async ({ app, page }) => {
  await app.launch();
  await openDiscover(app, 'Stories');
  const hero = await find(page, 'timed-hero-carousel');
  await hero.dblclick();
  // One Back must be enough, which it would not be had the second tap opened another story.
  await button(page, 'Back').click();

  // Autoplay runs in this test, so the label must change by itself. It is compared with whichever
  // slide is shown now, as the hero may have moved on before the taps.
  const left = await position(hero).getAttribute('aria-label');
  await expect(position(hero)).not.toHaveAttribute('aria-label', left ?? '');
});

test('the second brand counts its cards below them', async ({ app, page }) => {
  await app.launch({ brand: 'tamsel' });
  // The feed loads this brand's inbox.
  await expect(page.getByTestId('engagement-list')).toBeVisible();
  // Opened after the feed is visible, since leaving sooner could find the inbox not loaded yet.
  await app.openLink(appLink('account/store-locator'));
  const carousel = await find(page, 'card-carousel');
  await expect(carousel.getByTestId('carousel-counter')).toHaveText('1 / 3');
  await swipe(carousel, -90);
  await expect(carousel.getByTestId('carousel-counter')).toHaveText('2 / 3');
});
