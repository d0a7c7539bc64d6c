/*
 * Drives the wishlist carousel through a real store against the sandbox shop, from the press on a
 * tile to the basket that results. Most cases fill a guest's list through showWith, then press the
 * single add button and compare the screen with the sandbox's basket. Others write the store or
 * the device storage themselves, because they need the list to change before or after the first
 * drawing. Failures are made by breaking sandbox requests, and returns to the app by switching the
 * app state.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { TRADITIONAL_GIFT_CARD_ID } from '@/foundation/constants/commerce';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { productsIn } from '@/sandbox/catalogue/catalogue';
import { sampleCategories, samples } from '@/sandbox/catalogue/samples';
import type { Failure } from '@/sandbox/http/breakages';
import { fetchCart } from '@/state/cart/fetchCart';
import { addToProductList } from '@/state/productLists/addToProductList';
import { getGuestWishlist, requireWishlistId } from '@/state/productLists/fetchProductLists';
import { GuestWishlist } from '@/state/productLists/GuestWishlist';
import { getCustomerId } from '@/state/selectors/account';
import { getWishlistData, getWishlistProductIds } from '@/state/selectors/wishlist';
import { MINUTE, requestsTo } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { fakeDevice, setAppState } from '@/testing/device';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { adobeHits } from '@/testing/vendors';
import { WishlistCarousel } from './WishlistCarousel';

/** The tile of the given product, on a guest's list that also holds a piece of furniture. */
async function showWith(productId: string, customPrice?: number) {
  const store = createTestStore();
  const listId = await requireWishlistId(store);
  await fetchCart(store.dispatch);
  await addToProductList(store.dispatch, listId, productId, undefined, customPrice);
  // The second wish keeps the carousel on screen after the first has moved to the bag, so that
  // what follows can still be seen.
  await addToProductList(store.dispatch, listId, samples.furniture.id);
  return { listId, ...renderWithApp(<WishlistCarousel />, { store }) };
}

// Furniture has no such button, so there is only ever one.
const addButton = () => screen.queryByRole('button', { name: 'Add to bag' });
async function pressAdd() {
  const button = await screen.findByRole('button', { name: 'Add to bag' });
  // The async act lets the work that the press starts settle before the test goes on.
  await act(async () => void fireEvent.press(button));
}

// The columns are the wished product, its custom amount, the variant expected in the basket and
// the subtotal. In the second row the wish is for the traditional gift card with 150, yet the
// basket must hold the custom card's variant at '150.00'.
test.each([
  [samples.polo.variantId, undefined, samples.polo.variantId, '110.00'],
  [TRADITIONAL_GIFT_CARD_ID, 150, samples.customGiftCard.variantId, '150.00'],
])('%s moves from the list to the bag', async (productId, amount, variantId, subtotal) => {
  await showWith(productId, amount);
  await pressAdd();

  await screen.findByText('Added to Bag');
  // Furniture has no button, so its absence shows that the other tile has left.
  await waitFor(() => expect(addButton()).not.toBeOnTheScreen());
  expect(sandbox().shop.readBasket()).toMatchObject({ quantities: { [variantId]: 1 }, subtotal });
  // One press must be counted exactly once.
  await waitFor(() => expect(adobeHits('Wishlist Move to Bag')).toHaveLength(1));
});

test('a heart that is pressed on another tab is drawn here when the shopper is back', async () => {
  const page = (isInView: boolean) => (
    <InViewContext value={isInView}>
      <WishlistCarousel />
    </InViewContext>
  );
  const store = createTestStore();
  const listId = await requireWishlistId(store);
  renderWithApp(page(false), { store });
  await act(() => addToProductList(store.dispatch, listId, samples.polo.variantId));
  // Waits until the store holds the wish; otherwise the missing button below could just mean that
  // nothing had been added yet.
  await waitFor(() => expect(getWishlistData(store.getState())?.items).toHaveLength(1));
  expect(addButton()).toBeNull();

  screen.rerender(page(true));
  // Checked without waiting: the wish must be drawn by the same render that brings the carousel
  // into view.
  expect(addButton()).toBeOnTheScreen();
});

test('wishes that have lain in view for long are read again when the app comes back', async () => {
  await showWith(samples.polo.variantId);
  await screen.findByRole('button', { name: 'Add to bag' });
  const before = requestsTo(samples.polo.variantId).length;
  // Computed before Date.now is mocked, so the clock stands still 31 minutes ahead.
  const now = Date.now() + 31 * MINUTE;
  jest.spyOn(Date, 'now').mockImplementation(() => now);
  // The return to the foreground is what sets off the new read; the later clock alone does not.
  act(() => setAppState('background'));
  act(() => setAppState('active'));

  await waitFor(() => expect(requestsTo(samples.polo.variantId).length).toBeGreaterThan(before));
  jest.restoreAllMocks();
});

test('what a long list lacks after a hiccup is read when the shopper returns', async () => {
  const wishes = productsIn(sampleCategories.of120).slice(0, 30);
  const items = wishes.map(({ id }) => ({ id, productId: id }));
  // Stored before the store reads the guest's list, so all 30 wishes arrive at once, without a
  // press for each.
  fakeDevice.storage.set(GuestWishlist.storageKey, JSON.stringify(items));
  const [{ id, name } = samples.polo] = wishes;
  // Just the request for the first wish fails, and just twice, so a later read can succeed.
  const hiccup = sandbox().breakRequest(id, { status: 500 }, { times: 2 });
  const store = createTestStore();
  await getGuestWishlist(store.dispatch);
  await hiccup.reached;
  renderWithApp(<WishlistCarousel />, { store });
  await screen.findAllByRole('button', { name: 'Add to bag' });
  // The other tiles are already drawn, so the missing name belongs to the product that failed and
  // not to a list still loading.
  expect(screen.queryByText(name)).not.toBeOnTheScreen();

  act(() => setAppState('background'));
  act(() => setAppState('active'));
  expect(await screen.findByText(name)).toBeOnTheScreen();
});

test('a product that has been withdrawn stays on the list, and cannot be bought', async () => {
  // Withdrawn before it is wished for, so the list never gets to show it as available.
  sandbox().shop.stock.withdraw(samples.polo.variantId);
  await showWith(samples.polo.variantId);

  expect(await screen.findByText('No longer available')).toBeOnTheScreen();
  // One withdrawn wish must not take its neighbours down with it.
  expect(await screen.findByText(samples.furniture.name)).toBeOnTheScreen();
  expect(addButton()).not.toBeOnTheScreen();
});

test('a product with choices left opens its page, to be added from there', async () => {
  // The polo's own id, not a variant's, so there is still a choice to make.
  const { navigator, listId } = await showWith(samples.polo.id);
  await pressAdd();

  // The page is told the list and the item, which it needs to add from the wishlist. On a guest's
  // list the item's id equals the product's.
  expect(navigator.open).toHaveBeenCalledWith(
    `/product/${samples.polo.id}`,
    expect.objectContaining({ addToBagFromWishlistMode: { listId, listItemId: samples.polo.id } }),
  );
  // Expects an empty array, not undefined: the basket exists and the press put nothing in it.
  expect(sandbox().shop.readBasket()?.lines).toEqual([]);
});

/**
 * Fails without limit, so that no retry can get through and hide the message.
 */
const breakAdds = (failure: Failure) =>
  sandbox().breakRequest(/baskets/, failure, { times: Number.POSITIVE_INFINITY });

test.each([
  ['an outage', () => breakAdds({ status: 500 }), /^Something went wrong/],
  ['a lost connection', () => breakAdds('drop'), /^Network error/],
  ['an empty shelf', () => sandbox().shop.sellOut(samples.polo.variantId), /^There are no more of these/],
])('%s is told on the card, and keeps the item on the list', async (_cause, fail, message) => {
  await showWith(samples.polo.variantId);
  // Comes after showWith, whose own reading of the cart has to succeed.
  fail();
  await pressAdd();

  // Searched for within the polo's card, since a message on the neighbouring tile would be wrong.
  await within(screen.getByLabelText(samples.polo.name)).findByText(message);
  // The button is back and can be pressed, so the wish is still there to try again.
  await waitFor(() => expect(addButton()).toBeEnabled());
  expect(screen.queryByText('Added to Bag')).not.toBeOnTheScreen();
});

test('a wish that stays on the list after its add says so on its card, and the next press adds no other', async () => {
  const store = createTestStore();
  await signInMember(store);
  const listId = await requireWishlistId(store);
  await addToProductList(store.dispatch, listId, samples.polo.variantId, getCustomerId(store.getState()));
  renderWithApp(<WishlistCarousel />, { store });
  const card = within(await screen.findByLabelText(samples.polo.name));
  // Breaks the removal from the list and leaves the add alone, which gives the half-finished
  // state: in the bag and still wished for.
  const outage = sandbox().breakRequest(/DELETE .*product_lists/, 'drop', {
    times: Number.POSITIVE_INFINITY,
  });
  fireEvent.press(card.getByRole('button', { name: 'Add to bag' }));

  await card.findByText(/^This is in your bag/);
  expect(screen.getByText('Added to Bag')).toBeOnTheScreen();
  outage.mend();
  // With removal working again, this press has to finish the move without a second add.
  fireEvent.press(card.getByRole('button', { name: 'Add to bag' }));

  await waitFor(() => expect(getWishlistProductIds(store.getState())).not.toContain(samples.polo.variantId));
  // One piece after two presses; a repeated add would make it 2.
  expect(sandbox().shop.readBasket()?.quantities).toEqual({ [samples.polo.variantId]: 1 });
});
