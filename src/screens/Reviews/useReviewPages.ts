import { useEffect, useEffectEvent, useState } from 'react';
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

const logged = (error: unknown) => void logError(error);

/** One page of a product's reviews. It stays on screen until the next has arrived. */
export function useReviewPages(productId: string) {
  const [wanted, setWanted] = useState(FIRST);
  const [shown, setShown] = useState<Choice & { reviews?: Review[]; total: number }>({ ...FIRST, total: 0 });
  const [statistics, setStatistics] = useState<ReviewStatistics>();
  const [ended, setEnded] = useState({ details: false, statistics: false });

  useEffect(
    () =>
      followRequest(
        fetchReviewDetails(productId, wanted.page, { sort: wanted.sort }).catch(logged),
        (page) => {
          if (page) setShown({ ...wanted, reviews: page.reviews, total: page.total });
          setEnded((held) => ({ ...held, details: true }));
        },
      ),
    [productId, wanted],
  );

  const getReviewsStatistic = useEffectEvent((id: string, _page: number) =>
    followRequest(fetchReviewStatistics(id).catch(logged), (latest) => {
      if (latest) setStatistics(latest);
      setEnded((held) => ({ ...held, statistics: true }));
    }),
  );
  // Each turn of the page asks again, as the count may have grown; a sort does not.
  useEffect(() => getReviewsStatistic(productId, wanted.page), [productId, wanted.page]);

  return {
    loading: !ended.details || !ended.statistics,
    statistics,
    reviews: shown.reviews ?? [],
    /** Unlike a product that the service does not know, which has an empty page. */
    hasFailed: !shown.reviews && !statistics,
    page: shown.page,
    pageCount: Math.ceil((statistics?.reviewCount ?? shown.total) / REVIEWS_PER_PAGE),
    sort: wanted.sort,
    chooseSort: (sort: string) => setWanted({ page: shown.page, sort }),
    /** Counted from the page in view, so that one which failed to load is not skipped. */
    turnPage: (step: 1 | -1) => setWanted({ page: shown.page + step, sort: wanted.sort }),
  };
}

export type ReviewPages = ReturnType<typeof useReviewPages>;
