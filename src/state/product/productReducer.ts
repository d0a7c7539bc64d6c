/*
 * Keeps products, site content, return texts and recommendations in one state. Each action
 * replaces only its own part, and recommendations are filed by the recommender that they came
 * from.
 */
import { pick } from 'es-toolkit/object/pick';
import { accountActions } from '@/state/account/accountActions';
import { valueReducer } from '@/state/async/handlers';
import { mappedAsyncReducer, mapReducersArray, on } from '@/state/async/mapReducers';
import type { ProductState, RecommendationsEntry, RecommendedProducts } from '@/state/types';
import { productActions, type RecommendationsReport, recommendedProductActions } from './productActions';

/**
 * Returns a new object and leaves the other recommenders' entries as they were.
 */
function fileRecommendations(known: RecommendedProducts, report: RecommendationsReport): RecommendedProducts {
  const { recommenderKey, productId = '', categoryId = '' } = report;
  // Missing lists become empty ones, so an entry always has both lists and a definite flag.
  const entry: RecommendationsEntry = {
    recommendations: report.recommendationProducts ?? [],
    noRecommendationResults: Boolean(report.noRecommendationResults),
    requestProductIds: report.requestProductIds ?? [],
  };
  // A report for PDP with product `A1` lands in `PDP.A1` beside those of other products. A second
  // report for `A1` replaces the first.
  switch (recommenderKey) {
    case 'PDP':
      return { ...known, PDP: { ...known.PDP, [productId]: entry } };
    case 'CATEGORY':
      return { ...known, CATEGORY: { ...known.CATEGORY, [categoryId]: entry } };
    // The remaining recommenders have one entry each, so a new report overwrites the last,
    // whichever products it was asked for.
    default:
      return { ...known, [recommenderKey]: entry };
  }
}

/**
 * A return text without an id leaves the state unchanged, as there is no key to file it under. On
 * logout the `loading` flag goes together with the personal recommendations, since only the two
 * named keys are kept.
 */
export const productReducer = mapReducersArray<ProductState>(
  [
    mappedAsyncReducer(productActions.get, 'data'),
    [productActions.getContent, valueReducer('content')],
    on(productActions.getReturnDescription, (state, { value }) =>
      value.id ? { ...state, returnDescription: { ...state.returnDescription, [value.id]: value } } : state,
    ),
    on(recommendedProductActions.get, (state, report) => ({
      ...state,
      recommendedProducts: { ...fileRecommendations(state.recommendedProducts, report), loading: false },
    })),
    // The other recommendations were chosen by the member's bag, orders, wardrobe and answers.
    on(accountActions.logout, (state) => ({
      ...state,
      recommendedProducts: pick(state.recommendedProducts, ['PDP', 'CATEGORY']),
    })),
    on(recommendedProductActions.setStyleQuizLoading, (state, { value }) => ({
      ...state,
      recommendedProducts: { ...state.recommendedProducts, loading: value },
    })),
  ],
  { data: {}, content: {}, returnDescription: {}, recommendedProducts: {} },
);
