import { useEffect, useState } from 'react';
import { REVIEWS_PER_PAGE } from '@/commerce/reviews/BazaarvoiceDataSource';
import {
  fetchReviewDetails,
  fetchReviewStatistics,
  sortOptionsForReviews,
} from '@/commerce/reviews/fetchReviews';
import type { Review, ReviewStatistics } from '@/commerce/reviews/types';
import { logError } from '@/foundation/errors/logError';
import { followRequest } from '@/foundation/utils/followRequest';

interface Choice {
  page: number;
  sort: string;
}

const FIRST: Choice = { page: 1, sort: sortOptionsForReviews[0].value };

/** One page of a product's reviews. It stays on screen until the next has arrived. */
export function useReviewPages(productId: string) {
  const [wanted, setWanted] = useState(FIRST);
  const [shown, setShown] = useState<Choice & { reviews: Review[] }>({ ...FIRST, reviews: [] });
  const [statistics, setStatistics] = useState<ReviewStatistics>();
  const [loading, setLoading] = useState(true);

  useEffect(() => {
    const details = fetchReviewDetails(productId, wanted.page, { sort: wanted.sort });
    // The list can do without the summary above it.
    const summary = fetchReviewStatistics(productId).catch((error) => void logError(error));
    return followRequest(
      Promise.all([details, summary]),
      ([page, latestStatistics]) => {
        if (page) setShown({ ...wanted, reviews: page.reviews });
        if (latestStatistics) setStatistics(latestStatistics);
        setLoading(false);
      },
      (error) => {
        logError(error);
        setLoading(false);
      },
    );
  }, [productId, wanted]);

  return {
    loading,
    statistics,
    reviews: shown.reviews,
    page: shown.page,
    pageCount: Math.ceil((statistics?.reviewCount ?? 0) / REVIEWS_PER_PAGE),
    sort: wanted.sort,
    chooseSort: (sort: string) => setWanted({ page: shown.page, sort }),
    /** Counted from the page in view, so that one which failed to load is not skipped. */
    turnPage: (step: 1 | -1) => setWanted({ page: shown.page + step, sort: wanted.sort }),
  };
}

export type ReviewPages = ReturnType<typeof useReviewPages>;
