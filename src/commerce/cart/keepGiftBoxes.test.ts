/*
 * Checks that a basket which gained no gift-box line is not tried again.
 */
import { aCart, aCartLine } from '@/testing/records';
import { keepGiftBoxes } from './keepGiftBoxes';

test('where the shop keeps no line for its gift boxes, a garment is boxed anew only once', async () => {
  const cart = aCart({ items: [aCartLine({ c_hasGiftBox: true })] });
  const basket = { updateCartItem: jest.fn(), addGiftToCart: jest.fn().mockResolvedValue(cart) };
  for (let look = 0; look < 2; look++) expect(await keepGiftBoxes(basket, cart)).toBe(cart);
  // Both calls belong to the first look: unboxed, then boxed again.
  expect(basket.addGiftToCart).toHaveBeenCalledTimes(2);
});
