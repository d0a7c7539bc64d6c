/*
 * Gets recommended products in two steps: the recommendation service gives ids, and the commerce
 * source turns them into products for the store. Both fetchers guard against a session that
 * changes while they wait. The quiz fetcher also asks once for each division and drops results
 * that a later call has overtaken.
 */
import type { Dispatch } from 'redux';
import { einsteinDataSource } from '@/commerce/recommendations/einsteinDataSource';
import type { RecommenderKey } from '@/commerce/recommendations/types';
import type { StyleQuizResults } from '@/commerce/records/customer';
import type { NormalizedProduct } from '@/commerce/records/product';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { holdSession, withinSession } from '@/framework/session/session';
import { latestCounts } from '@/platform/utils/latestCounts';
import { valueAction } from '@/state/async/valueAction';
import { requireCommerceCloud } from '@/state/requireCommerceCloud';
import { type RecommendationsReport, recommendedProductActions } from './productActions';

const QUIZ_PARAMS = {
  all_images: true,
  colorFilterEnabledParam: false,
  colorFilterPriceBooksEnabledParam: false,
};
const QUIZ_EXPAND = ['availability', 'images', 'options', 'prices', 'variations', 'set_products'];

const idsOf = (recommendations: { id: string }[]) => recommendations.map(({ id }) => id);

function storeRecommendations(dispatch: Dispatch, report: RecommendationsReport): void {
  dispatch({ type: recommendedProductActions.get, ...report });
}

/** A failure leaves what the store holds. A build without the service has no recommendations. */
export async function fetchRecommendedProducts(
  dispatch: Dispatch,
  recommenderKey: RecommenderKey,
  requestProductIds?: string[],
  categoryId?: string,
): Promise<NormalizedProduct[]> {
  const source = requireCommerceCloud();
  // Taken before the first wait, so that the check below compares with the session in which the
  // request began.
  const checkSession = holdSession();
  const found = await einsteinDataSource?.fetchRecommendedProducts(
    recommenderKey,
    requestProductIds,
    categoryId,
  );
  // Without the recommendation service `found` is undefined and the list empty, which ends as an
  // entry marked as having no results.
  const ids = idsOf(found ?? []);
  const recommendationProducts = await source.fetchProducts(ids);
  // Must stay between the last wait and the dispatch. Its result is not used, so it can keep
  // products out of the store only by throwing.
  checkSession();
  // The first requested id becomes the key: a request for `A` and `B` is filed under `A`. Whether
  // there are no results is judged by the recommended ids, not by the products loaded for them.
  storeRecommendations(dispatch, {
    recommenderKey,
    productId: requestProductIds?.[0],
    categoryId,
    recommendationProducts,
    noRecommendationResults: ids.length === 0,
    requestProductIds,
  });
  return recommendationProducts;
}

/** Each answer's slug begins with the division that it was given for. */
function answersFor(division: string, { interests, style, brand }: StyleQuizResults): StyleQuizResults {
  // With the feature on, `kids` also takes styles that begin with `boys_` or `girls_`. Brands are
  // matched by the division's own prefix alone. The underscore keeps a division from matching a
  // longer word that merely begins with its name.
  const hasSubdivisions = division === 'kids' && featureEnabled(Features.STYLE_QUIZ);
  const stylePrefixes = hasSubdivisions ? [division, 'boys', 'girls'] : [division];
  return {
    division: [division],
    interests,
    style: style.filter((slug) => stylePrefixes.some((prefix) => slug.startsWith(`${prefix}_`))),
    brand: brand.filter((slug) => slug.startsWith(`${division}_`)),
  };
}

/**
 * Shared by all calls, as each has to learn of the ones begun after it.
 */
const beginQuizFetch = latestCounts();

/**
 * At launch a guest's fetch can be overtaken by the member's: only the latest is stored, and only its failure counts.
 * That leaves what the store holds.
 */
export async function fetchRecommendedStyleQuizProducts(
  dispatch: Dispatch,
  answers: StyleQuizResults,
): Promise<void> {
  const source = requireCommerceCloud();
  // Called before anything is awaited, so the order of the calls decides which is the latest, not
  // the order of the answers.
  const isOvertaken = beginQuizFetch();
  const fetchDivision = async (division: string) => {
    const found = await einsteinDataSource?.fetchStyleQuizRecommendedProducts(answersFor(division, answers));
    return source.fetchProducts(idsOf(found ?? []), QUIZ_PARAMS, QUIZ_EXPAND);
  };
  try {
    // The divisions are fetched together, and one failure rejects them all. Results keep the order
    // of the answers: `[[a, b], [c]]` is stored as `a, b, c`.
    const products = await withinSession(Promise.all(answers.division.map(fetchDivision)));
    if (isOvertaken()) return;
    storeRecommendations(dispatch, { recommenderKey: 'STYLE_QUIZ', recommendationProducts: products.flat() });
  } catch (error) {
    // An overtaken call that fails resolves as if it had succeeded, so its caller cannot take this
    // as proof that products were stored.
    if (!isOvertaken()) throw error;
  }
}

export const setStyleQuizLoading = valueAction(recommendedProductActions.setStyleQuizLoading);
