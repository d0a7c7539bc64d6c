/*
 * Reads product settings, return descriptions and recommendations. The settings may be undefined
 * until the site's content has loaded, so callers must cope with their absence.
 */
import { DEFAULT_RETURN_DESCRIPTION_ASSET_ID } from '@/foundation/constants/commerce';
import type { AppState, RecommendationsEntry, RecommendationsKey } from '@/state/types';

export const getProductContentSelector = (state: AppState) => state.product.content;
/** The most units that one line may hold. */
export const getMaxStockLevel = (state: AppState) => state.product.content.maxStockLevel;
export const getAccountPrivacyPolicy = (state: AppState) => state.product.content.accountPrivacyPolicy;
export const getKlarnaSettings = (state: AppState) => state.product.content.klarnaSettings;

export const getReturnDescriptionSelector = (state: AppState) => state.product.returnDescription;

export const getDefaultReturnDescriptionSelector = (state: AppState) =>
  state.product.returnDescription[DEFAULT_RETURN_DESCRIPTION_ASSET_ID];

/**
 * Covers the style quiz's recommendations alone; the other kinds have no loading flag here.
 */
export const getStyleQuizLoading = (state: AppState) => state.product.recommendedProducts.loading;

/**
 * Each call makes a new selector, but that selector returns the stored entry itself, so its result
 * stays the same until the entry changes.
 */
export const getRecommendedProductsSelector =
  (recommenderKey: RecommendationsKey, productIds?: string[], categoryId?: string) =>
  ({ product: { recommendedProducts } }: AppState): RecommendationsEntry | undefined => {
    switch (recommenderKey) {
      case 'PDP':
        // Only the first id counts: ['A', 'B'] reads the entry filed under 'A'.
        return recommendedProducts.PDP?.[productIds?.[0] ?? ''];
      case 'CATEGORY':
        return recommendedProducts.CATEGORY?.[categoryId ?? ''];
      default:
        return recommendedProducts[recommenderKey];
    }
  };
