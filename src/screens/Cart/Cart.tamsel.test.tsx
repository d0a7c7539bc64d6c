/**
 * @brand tamsel
 * @os android
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { samples } from '@/sandbox/catalogue/samples';
import { getNonTamselItems } from '@/state/selectors/cart';
import { getWishlistProductIds } from '@/state/selectors/wishlist';
import { fillBag, openBag } from '@/testing/openBag';

test('a product of the main label is set aside on the wishlist, and the shopper is told', async () => {
  const { store } = await openBag(await fillBag([samples.dress]));

  expect(screen.getByText('Your Shopping Bag is Empty')).toBeOnTheScreen();
  expect(getNonTamselItems(store.getState()).productIDs).toEqual([samples.dress.variantId]);
  expect(getWishlistProductIds(store.getState())).toEqual([samples.dress.variantId]);
  fireEvent.press(screen.getByRole('button', { name: /^Close/ }));
  expect(getNonTamselItems(store.getState()).productIDs).toEqual([]);
});
