import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { REVIEWS_PER_PAGE } from '@/commerce/reviews/BazaarvoiceDataSource';
import {
  fetchReviewDetails,
  fetchReviewStatistics,
  sortOptionsForReviews,
} from '@/commerce/reviews/fetchReviews';
import type { Review, ReviewStatistics } from '@/commerce/reviews/types';
import { useKept } from '@/foundation/hooks/useKept';
import { isEqual } from '@/foundation/utils/isEqual';

interface Choice {
  page: number;
  sort: string;
}

interface ReviewPage extends Choice {
  reviews: Review[];
  total: number;
}

type Summary = Pick<ReviewStatistics, 'averageRating' | 'reviewCount' | 'ratingDistribution'>;

const NO_REVIEWS: Summary = { averageRating: 0, reviewCount: 0, ratingDistribution: [] };

const FIRST: Choice = { page: 1, sort: sortOptionsForReviews[0].value };

async function fetchPage(productId: string, choice: Choice): Promise<ReviewPage> {
  const { reviews = [], total = 0 } =
    (await fetchReviewDetails(productId, choice.page, { sort: choice.sort })) ?? {};
  return { ...choice, reviews, total };
}

/** One page of a product's reviews. It stays on screen until the next has arrived. */
export function useReviewPages(productId: string) {
  const [wanted, setWanted] = useState(FIRST);
  const details = useQuery({
    queryKey: ['reviews', productId, wanted],
    queryFn: () => fetchPage(productId, wanted),
  });
  const summary = useQuery({
    // Each turn of the page asks again, as the count may have grown; a sort does not.
    queryKey: ['reviewStatistics', productId, wanted.page],
    // The service may not know the product.
    queryFn: async () => (await fetchReviewStatistics(productId)) ?? null,
  });
  const shown = useKept(details.data);
  const statistics = useKept(summary.data) ?? (shown?.total === 0 ? NO_REVIEWS : undefined);
  const { page, sort } = shown ?? wanted;

  // After a failure the choice is still the wanted one, and is asked for again.
  const choose = (choice: Choice) => (isEqual(choice, wanted) ? void details.refetch() : setWanted(choice));

  return {
    loading: (!shown && details.isPending) || (!statistics && summary.isPending),
    statistics,
    reviews: shown?.reviews ?? [],
    hasFailed: details.isLoadingError,
    retry() {
      for (const query of [details, summary]) if (query.isError) void query.refetch();
    },
    page,
    pageCount: Math.ceil((statistics?.reviewCount ?? shown?.total ?? 0) / REVIEWS_PER_PAGE),
    /** The order of the reviews on show, until those in another order have arrived. */
    sort,
    /** Starts at the first page, where the reviews are that the shopper asked for. */
    chooseSort: (chosen: string) => choose({ ...FIRST, sort: chosen }),
    /** Counted from the page in view, so that one which failed to load is not skipped. */
    turnPage: (step: 1 | -1) => choose({ page: page + step, sort: details.isError ? sort : wanted.sort }),
  };
}

export type ReviewPages = ReturnType<typeof useReviewPages>;
