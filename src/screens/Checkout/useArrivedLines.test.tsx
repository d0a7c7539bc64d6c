/**
 * @brand tamsel
 */
import { act, waitFor } from '@testing-library/react-native';
import { samples } from '@/sandbox/catalogue/samples';
import { fetchCart } from '@/state/cart/fetchCart';
import { getRemovedItems } from '@/state/selectors/cart';
import { getWishlistProductIds } from '@/state/selectors/wishlist';
import { fillBag } from '@/testing/openBag';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { useArrivedLines } from './useArrivedLines';

/**
 * Both tests share this mock. Without the reset, a call left over from the first would satisfy the
 * second's wait at once.
 */
const askForBag = jest.fn();
beforeEach(() => askForBag.mockClear());

/**
 * Gives the hook a component to run in. Passing false for isPaying keeps it looking for unchecked
 * lines.
 */
function Probe() {
  useArrivedLines(askForBag, false);
  return null;
}

// The failed check must have settled in the store before the outage is mended, or the test would
// not cover a retry. The dress goes straight into the shop's basket, so the store learns of it
// from fetchCart.
test('a product of the main label that joins the order is set aside, and the bag says so, though the check before has failed', async () => {
  const store = await fillBag([samples.polo]);
  const { breakRequest, shop } = sandbox();
  const outage = breakRequest(/PATCH .*baskets/, { status: 500 }, { times: Infinity });
  renderWithApp(<Probe />, { store });
  await outage.reached;
  await waitFor(() => expect(store.getState().cart.check.error).toBeDefined());
  outage.mend();
  shop.putInBasket(shop.readBasket()?.customerId ?? '', samples.dress.variantId);
  await act(() => fetchCart(store.dispatch));

  await waitFor(() => expect(askForBag).toHaveBeenCalled());
  expect(getRemovedItems(store.getState())).toMatchObject([{ productId: samples.dress.variantId }]);
  expect(shop.readBasket()?.quantities).toEqual({ [samples.polo.variantId]: 1 });
});

// Here both products are in the bag before the hook mounts, so no later fetch is needed. The dress
// ends up on the wishlist and the polo keeps its quantity of 1.
test('after a link past the bag, a product of the main label is set aside at once', async () => {
  const store = await fillBag([samples.polo, samples.dress]);
  renderWithApp(<Probe />, { store });

  await waitFor(() => expect(askForBag).toHaveBeenCalled());
  expect(sandbox().shop.readBasket()?.quantities).toEqual({ [samples.polo.variantId]: 1 });
  expect(getWishlistProductIds(store.getState())).toEqual([samples.dress.variantId]);
});
