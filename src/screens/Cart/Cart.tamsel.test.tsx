/**
 * @brand tamsel
 * @os android
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { samples } from '@/sandbox/catalogue/samples';
import { catchUpWithBasket } from '@/state/cart/changeBasket';
import { getRemovedItems } from '@/state/selectors/cart';
import { getWishlistProductIds } from '@/state/selectors/wishlist';
import { bagSettles, fillBag, openBag } from '@/testing/openBag';
import { sandbox } from '@/testing/sandbox';

test('a product of the main label is set aside on the wishlist, and the shopper is told', async () => {
  // The fill goes through the app and puts the dress in the bag first; opening the bag is what
  // moves it out.
  const { store } = await openBag(await fillBag([samples.dress]));

  expect(screen.getByText('Your Shopping Bag is Empty')).toBeOnTheScreen();
  expect(getRemovedItems(store.getState())).toMatchObject([{ productId: samples.dress.variantId }]);
  expect(getWishlistProductIds(store.getState())).toEqual([samples.dress.variantId]);
  // Closing the notice also empties the store's record of removed items, while the wishlist is not
  // touched by it.
  fireEvent.press(screen.getByRole('button', { name: /^Close/ }));
  expect(getRemovedItems(store.getState())).toEqual([]);
});

// Here the dress turns up after the bag's first check, so a check made only on opening would miss
// it.
test('a product of the main label that arrives by a silent read is set aside too', async () => {
  const { store } = await openBag(await fillBag([samples.polo]));
  const { shop } = sandbox();
  // Written straight into the shop's basket, so the app knows nothing of the line until it catches
  // up.
  shop.putInBasket(shop.readBasket()?.customerId ?? '', samples.dress.variantId);
  await act(() => catchUpWithBasket(store.dispatch));

  await screen.findByText(/^This product is not shoppable/);
  // The one line left is the polo: the dress was taken out of the shop's basket too, not just
  // hidden.
  expect(shop.readBasket()?.lines).toHaveLength(1);
  await bagSettles();
});
