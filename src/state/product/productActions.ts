/*
 * Defines the actions through which products, site content, return texts and recommendations reach
 * the product reducer. Recommendations have their own prefix, though the same reducer handles
 * them.
 */
import type { ProductContent } from '@/commerce/records/content';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ContentAssetDocument } from '@/commerce/wire/content';
import { actionTypeGenerator } from '@/state/async/actionTypeGenerator';
import type { RecommendationsKey } from '@/state/types';

/**
 * The key decides which id matters: `productId` files a PDP entry, `categoryId` a CATEGORY entry,
 * and other keys use neither.
 */
export interface RecommendationsReport {
  recommenderKey: RecommendationsKey;
  recommendationProducts?: NormalizedProduct[];
  noRecommendationResults?: boolean;
  requestProductIds?: string[];
  productId?: string;
  categoryId?: string;
}

const product = actionTypeGenerator('PRODUCT');
const recommended = actionTypeGenerator('RECOMMENDED_PRODUCT');

export const productActions = {
  get: product.async<NormalizedProduct>('GET'),
  getContent: product.value<ProductContent>('GET_CONTENT'),
  getReturnDescription: product.value<ContentAssetDocument>('GET_RETURN_DESCRIPTION'),
};

/**
 * `get` carries the report's fields beside the type, not under `value` as `setStyleQuizLoading`
 * does.
 */
export const recommendedProductActions = {
  get: recommended.value<never, RecommendationsReport>('GET'),
  setStyleQuizLoading: recommended.value<boolean>('SET_LOADING'),
};
