/*
 * Fills two recommenders, resets one and compares how many products each has left.
 */
import { recommendedProductActions } from '@/state/product/productActions';
import { createTestStore } from '@/testing/createTestStore';
import { aProduct } from '@/testing/records';
import { resetRecommendedStyleQuizProducts } from './resetRecommendedStyleQuizProducts';

it('empties what the style quiz has recommended, and nothing else', () => {
  const { dispatch, getState } = createTestStore();
  // The cart's entry is there to show that the reset does not reach beyond its own key.
  for (const recommenderKey of ['CART', 'STYLE_QUIZ'] as const)
    dispatch({
      type: recommendedProductActions.get,
      recommenderKey,
      recommendationProducts: [aProduct()],
    });

  resetRecommendedStyleQuizProducts(dispatch);
  const { CART, STYLE_QUIZ } = getState().product.recommendedProducts;
  // The reset entry may stay, but its list must be empty: 1 product for the cart, 0 for the quiz.
  expect([CART, STYLE_QUIZ].map((entry) => entry?.recommendations.length)).toEqual([1, 0]);
});
