/*
 * Checks the readers of gift boxes and pick-up stores on lines that the normalizers make from a
 * raw basket, so the mapping of its field names is covered too.
 */
import { CartCommerceCloudNormalized } from '@/commerce/normalizers/cart/CartCommerceCloudNormalized';
import { DemandwareNormalizer } from '@/commerce/normalizers/DemandwareNormalizer';
import { CART_GIFT_BOX_ID } from '@/foundation/constants/commerce';
import { getCurrentNumberOfGiftWrappedItems, getItemIdOfGiftWrap } from './giftWrap';
import { pullStoreFromCart } from './pickup';

const basket = {
  basket_id: 'b1',
  product_items: [
    { item_id: 'boxes', product_id: CART_GIFT_BOX_ID, quantity: 3 },
    { item_id: 'here', quantity: 1, c_fromStoreId: 's1' },
    { item_id: 'there', quantity: 1, c_fromStoreId: 's2' },
  ],
};
const items = CartCommerceCloudNormalized.items(basket, DemandwareNormalizer.cart(basket, 'USD'));

it('reads the gift-box line, and counts no boxes in a bag without one', () => {
  const read = (lines: typeof items) => [
    getItemIdOfGiftWrap(lines),
    getCurrentNumberOfGiftWrappedItems(lines),
  ];
  expect(read(items)).toEqual(['boxes', 3]);
  // Without the first line there is no gift-box line, so the count falls back to 0.
  expect(read(items.slice(1))).toEqual([undefined, 0]);
});

it('finds the pick-up store', () => {
  // Two stores are named, and the earlier line's wins.
  expect(pullStoreFromCart({ items })).toBe('s1');
});
