/*
 * Covers reading reviews in sorted pages, writing the first one in an embedded form, and buying a
 * product while the reviews service fails. `openReviews` leads from the product page to the list
 * for the first two. The expected order is worked out from the sandbox's own sample reviews, and
 * outages are set with `breakRequest`.
 */
import type { Page } from '@playwright/test';
import { sortBy } from 'es-toolkit/array/sortBy';
import type { App } from '@/e2e/support/App';
import { expectAccessible } from '@/e2e/support/accessibility';
import { addToBag, openProduct } from '@/e2e/support/addToBag';
import { openBag } from '@/e2e/support/bag';
import { checkOutAsGuest } from '@/e2e/support/checkout';
import { button, heading, option } from '@/e2e/support/locators';
import { expectOneOrder, fillCard, placeOrderButton, shownTotal } from '@/e2e/support/payment';
import { expect, test } from '@/e2e/support/test';
import { findProduct } from '@/sandbox/catalogue/catalogue';
import { samples } from '@/sandbox/catalogue/samples';
import { reviewsOf } from '@/sandbox/reviews/sampleReviews';

const { polo } = samples;

/**
 * Reads the ids in page order at one moment, without waiting for a new page of reviews, so callers
 * poll it.
 */
const shownIds = (page: Page) =>
  page.getByTestId(/^review-/).evaluateAll((entries) => entries.map(({ dataset }) => dataset.testid));

/**
 * A count of 0 is shown like any other, as `Reviews (0)`.
 */
async function openReviews(app: App, id: string, count: number) {
  await openProduct(app, id);
  await expect(button(app.page, 'Reviews')).toHaveText(`Reviews (${count})`);
  await button(app.page, 'Reviews').click();
  await expect(heading(app.page, `Reviews (${count})`)).toBeVisible();
}

test('reviews keep their sort from page to page, with none repeated', async ({ app, page }) => {
  const product = findProduct(polo.id);
  // The sort is stable: reviews with equal ratings stay in the order of `reviewsOf`, and the app's
  // list must agree with that.
  const lowestFirst = sortBy(product ? reviewsOf(product) : [], ['rating']).map(({ id }) => `review-${id}`);
  await app.launch({ os: 'android' });
  await openReviews(app, polo.id, 25);
  await expect(button(page, 'Previous page')).toBeDisabled();
  await expectAccessible(page, 'reviews');

  await button(page, 'Sort reviews picker').click();
  await option(page, 'Lowest Rated').click();
  await expect.poll(() => shownIds(page)).toEqual(lowestFirst.slice(0, 10));
  // The 25 reviews make pages of 10, 10 and 5, as `slice(20, 30)` stops at the end of the list.
  // Comparing whole slices rules out both repeats and gaps.
  for (const start of [10, 20]) {
    await button(page, 'Next page').click();
    await expect.poll(() => shownIds(page)).toEqual(lowestFirst.slice(start, start + 10));
    // The summary must be in sight after the change of page, not scrolled away by the press on
    // 'Next page'.
    await expect(page.getByText('Based on 25 Reviews')).toBeInViewport();
  }
  await expect(button(page, 'Next page')).toBeDisabled();

  await button(page, 'Read More').first().click();
  await expect(button(page, 'Read Less')).toBeVisible();
});

test('the first review of a product is written in the service’s form', async ({ app, page, sandbox }) => {
  await app.launch({ brand: 'tamsel' });
  await openReviews(app, samples.singleVariant.id, 0);

  // A form that cannot be loaded closes, and says so.
  const outage = sandbox.breakRequest('container.htm', 'drop', { times: Number.POSITIVE_INFINITY });
  await button(page, 'Write a Review').click();
  await expect(page.getByText(/^Network error/)).toBeVisible();
  await expect(heading(page, 'Reviews (0)')).toBeVisible();
  // The outage has no end of its own, so retries fail as well, and the form can load only after
  // this.
  outage.mend();

  await button(page, 'Write a Review').click();

  const form = page.frameLocator('iframe');
  await form.getByRole('textbox', { name: 'Your review' }).fill('Splendid');
  await button(form, 'Post Review').click();
  await button(form, 'Done').click();
  await expect(button(page, 'Write a Review')).toBeVisible();
  // One POST in all: neither the form that failed to load nor 'Done' sends another.
  expect(
    sandbox.requests.filter(({ method, path }) => method === 'POST' && path.startsWith('/reviews/')),
  ).toHaveLength(1);
});

test('a product is bought while the reviews service is down', async ({ app, page, sandbox }) => {
  // Set before the launch, so that no review data arrives from the start.
  sandbox.breakRequest('/reviews/data', { status: 503 }, { times: Number.POSITIVE_INFINITY });
  await app.launch();
  await addToBag(app);
  // The button keeps its name but has no count. A string is compared with the whole text, so
  // `Reviews (0)` would fail.
  await expect(button(page, 'Reviews')).toHaveText('Reviews');

  await openBag(app);
  await checkOutAsGuest(app);
  await fillCard(page);
  const total = await shownTotal(page);
  await placeOrderButton(page).click();
  await expectOneOrder(page, sandbox, [['CREDIT_CARD', total]]);
});
