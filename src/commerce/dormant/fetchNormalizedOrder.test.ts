/*
 * Checks the price of a fetched line in three cases: without a discounted price it is 100, with
 * one it is 70, and an explicit null gives none.
 */
import { fetchNormalizedOrder } from './fetchNormalizedOrder';

it('prices the lines of a fetched order after their discounts', () => {
  const line = { quantity: 1, price: 100 };
  const { productItems } = fetchNormalizedOrder({
    product_items: [
      line,
      { ...line, price_after_item_discount: 70 },
      { ...line, price_after_item_discount: null },
    ],
  });
  expect(productItems.map(({ totalPrice }) => totalPrice?.value.toNumber())).toEqual([100, 70, undefined]);
});
