/*
 * Empties the style quiz's recommendations by sending the usual action without any products.
 */
import type { Dispatch } from 'redux';
import { recommendedProductActions } from '@/state/product/productActions';

export function resetRecommendedStyleQuizProducts(dispatch: Dispatch): void {
  dispatch({ type: recommendedProductActions.get, recommenderKey: 'STYLE_QUIZ' });
}
