/*
 * Gives screens review calls for a single product, on one client shared by them all. Each call
 * goes through `firstOf`, which takes the first item of the client's list and wraps any failure.
 */
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { env } from '@/framework/env/env';
import { BazaarvoiceDataSource } from './BazaarvoiceDataSource';
import type { ReviewQuery } from './types';

export const sortOptionsForReviews = [
  { label: 'Highest Rated', value: 'Rating:desc' },
  { label: 'Lowest Rated', value: 'Rating:asc' },
  { label: 'Most Helpful', value: 'Helpfulness:desc' },
  { label: 'Most Recent', value: 'SubmissionTime:desc' },
] as const;

const { bazaarvoice } = env.app.dataSource;
/**
 * Decided once, when the module loads; a feature switched on later does not create a client.
 */
const client =
  bazaarvoice && featureEnabled(Features.REVIEWS) ? new BazaarvoiceDataSource(bazaarvoice) : undefined;

/** The client answers with a list of products; screens ask about one. */
async function firstOf<Result>(
  ask: (source: BazaarvoiceDataSource) => Promise<Result[]>,
): Promise<Result | undefined> {
  try {
    if (!client) throw new Error('Reviews are switched off');
    // The `await` keeps a rejection inside the `try`. An empty list gives undefined, not an error.
    return (await ask(client))[0];
  } catch (cause) {
    throw new Error(String(cause), { cause });
  }
}

/**
 * The options are spread last, so an `ids` or `page` among them replaces the argument.
 */
export const fetchReviewDetails = (ids: string, page: number, options?: Partial<ReviewQuery>) =>
  firstOf((source) => source.fetchReviewDetails({ ids, page, ...options }));

export const fetchReviewStatistics = (ids: string) =>
  firstOf((source) => source.fetchReviewStatistics({ ids }));

export const fetchReviewSummary = (ids: string) => firstOf((source) => source.fetchReviewSummary({ ids }));
