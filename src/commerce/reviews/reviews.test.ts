/*
 * Runs the review client and the screen calls against the sandbox's reviews service. The tests
 * look at both ends: the query that was sent, and the normalized result or the error that came
 * back. Refusals and broken requests are covered too, since they must not look like a product
 * without reviews.
 */
import { env } from '@/framework/env/env';
import { samples } from '@/sandbox/catalogue/samples';
import { settings } from '@/sandbox/settings';
import { requestsTo } from '@/testing/commerce';
import { sandbox } from '@/testing/sandbox';
import { BazaarvoiceDataSource } from './BazaarvoiceDataSource';
import { fetchReviewDetails, fetchReviewStatistics, fetchReviewSummary } from './fetchReviews';

const { polo, sale } = samples;
/**
 * These come first in each query because they are the client's own parameters, set in its
 * constructor.
 */
const KEYS = `apiversion=5.4&passkey=${settings.reviewsPasskey}`;

const newClient = (config?: Partial<ConstructorParameters<typeof BazaarvoiceDataSource>[0]>) =>
  new BazaarvoiceDataSource({
    endpoint: env.app.dataSource.bazaarvoice?.endpoint ?? '',
    passkey: settings.reviewsPasskey,
    ...config,
  });

/**
 * Decoded, so that the expected texts can show ":" as it is.
 */
const lastQuery = () => decodeURIComponent(requestsTo('/reviews/').at(-1)?.url.split('?')[1] ?? '');

// In the second case a limit of 0 falls back to 10, and the repeated product filter is sent once
// without asking for filtered statistics. In the third, page 1 sends an offset of 0, whereas the
// first case, with no page, sends none.
test.each([
  [{}, `Filter=ProductId:${polo.id}&Include=Products&Stats=Reviews&Limit=10`],
  [
    { page: 3, limit: 0, sort: 'Rating:asc', filter: [`ProductId:${polo.id}`] },
    `Filter=ProductId:${polo.id}&Include=Products&Stats=Reviews&Limit=10&Sort=Rating:asc&Offset=20`,
  ],
  [
    { page: 1, limit: 4, filter: ['Rating:5'] },
    `FilteredStats=Reviews&Filter=Rating:5&Filter=ProductId:${polo.id}&Include=Products&Stats=Reviews&Limit=4&Offset=0`,
  ],
])('details for %j are asked for the first id only', async (query, parameters) => {
  await newClient().fetchReviewDetails({ ids: [polo.id, sale.id], ...query });
  expect(lastQuery()).toBe(`${KEYS}&${parameters}`);
});

test('a page of reviews comes with its place and the statistics', async () => {
  const details = await fetchReviewDetails(polo.variantId, 3, { sort: 'Rating:desc' });
  expect(details).toMatchObject({
    page: 3,
    limit: 10,
    total: 25,
    statistics: { reviewCount: 25, recommendedRatio: 20 / 25 },
  });
  // Page 3 holds the last 5 of 25 reviews, so the lowest ratings come at the end of a descending
  // sort.
  expect(details?.reviews.map(({ rating }) => rating)).toEqual([3, 3, 2, 1, 1]);
  expect(details?.reviews[0]?.dimensions).toMatchObject([{ id: 'Fit', minLabel: 'Runs small' }]);
});

test('statistics are given for every id, and pass through the middleware', async () => {
  // Reversing makes the middleware's effect visible: the polo is asked for first and comes back
  // second.
  const client = newClient({
    middleware: { fetchReviewStatistics: (_, statistics) => statistics.reverse() },
  });
  expect(await client.fetchReviewStatistics({ ids: [polo.id, samples.singleVariant.id] })).toMatchObject([
    { reviewCount: 0, recommendedRatio: 0 },
    { id: polo.id, reviewCount: 25 },
  ]);
});

test('an unknown product has no reviews, which is no failure', async () => {
  // The service answers with an empty list here, whose first item is undefined.
  expect(await fetchReviewSummary('nothing')).toBeUndefined();
  expect(await fetchReviewStatistics('nothing')).toBeUndefined();
  // Details differ from the other two: the client wraps them in a list of one even when there are
  // no reviews.
  expect(await fetchReviewDetails('nothing', 1)).toMatchObject({ reviews: [], statistics: undefined });
});

// The refusal is recognized by the answer's `HasErrors`, and the error carries the service's own
// message, which mentions the passkey.
test.each(['fetchReviewDetails', 'fetchReviewSummary', 'fetchReviewStatistics'] as const)(
  '%s rejects when the service refuses',
  (operation) =>
    expect(newClient({ passkey: 'wrong' })[operation]({ ids: polo.id })).rejects.toThrow('passkey'),
);

test.each(['drop', 'not-json'] as const)('a request that ends in "%s" rejects', async (failure) => {
  sandbox().breakRequest('/reviews/', failure);
  // `firstOf` wraps the failure, but its message includes the text of the original, so "Network"
  // is still found.
  await expect(fetchReviewSummary(polo.id)).rejects.toThrow('Network');
});
