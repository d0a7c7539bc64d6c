/**
 * @brand tamsel
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { sleep } from '@/foundation/utils/sleep';
import { samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { addToCart } from '@/state/cart/addToCart';
import { endWish, moveToWishlist } from '@/state/cart/wishes';
import { addToProductList } from '@/state/productLists/addToProductList';
import { requireWishlistId } from '@/state/productLists/fetchProductLists';
import { getCustomerId } from '@/state/selectors/account';
import { getRemovedItems } from '@/state/selectors/cart';
import { getWishlistItem, getWishlistProductIds } from '@/state/selectors/wishlist';
import { newClient } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { bagSettles, fillBag, openBag } from '@/testing/openBag';
import { sandbox } from '@/testing/sandbox';

/**
 * Starts from dropped product lists, so that the wish made here is the only one. `wishedIds` is a
 * function because the store changes during a test, and each call reads its current state.
 */
async function wishAs(shopper: string, productId: string) {
  sandbox().shop.dropProductLists();
  const store = createTestStore();
  if (shopper === 'member') await signInMember(store);
  const listId = await requireWishlistId(store);
  await addToProductList(store.dispatch, listId, productId, getCustomerId(store.getState()));
  return { store, listId, wishedIds: () => getWishlistProductIds(store.getState()) };
}

/**
 * Reads the list as the shop holds it, to compare with the app's own state. It gives undefined
 * when the member has no list.
 */
const idsAtShop = () =>
  sandbox()
    .shop.members.get(shopSamples.member.id)
    ?.productLists[0]?.items.map(({ productId }) => productId);

describe.each(['member', 'guest'])('a %s', (shopper) => {
  test('still wishes for a product of the main label after trying to buy it from the bag’s row', async () => {
    const { variantId } = samples.dress;
    const { store, wishedIds } = await wishAs(shopper, variantId);
    await openBag(await fillBag([samples.polo], store));
    // Its row goes and comes back with the wish.
    const findButton = async () =>
      within(await screen.findByLabelText('Your Wishlist')).findByRole('button', { name: 'Add to bag' });
    const button = await findButton();
    // Holding back the deletion keeps the wish's end unfinished while the purchase goes on.
    const slow = sandbox().breakRequest(/DELETE .*product_lists/, 'stall');
    await act(async () => void fireEvent.press(button));
    // Only the member's case waits for the deletion to reach the shop; the test does not count on
    // a guest sending one.
    if (shopper === 'member') await slow.reached;
    await act(() => sleep(500));
    slow.mend();

    // The product first has to show up among the removed items. Only after that do the enabled
    // button and the settled bag show that the wish is back for good.
    await waitFor(() => expect(getRemovedItems(store.getState())).toMatchObject([{ productId: variantId }]));
    await waitFor(async () => expect(await findButton()).toBeEnabled());
    await bagSettles();
    expect(wishedIds()).toEqual([variantId]);
    if (shopper === 'member') expect(idsAtShop()).toEqual([variantId]);
  });

  // The order of calls makes the case: the wish's id is read first, the product is added to the
  // bag and moved back to the list, and only then is endWish called with the earlier id and cart.
  // That late call must not remove the wish.
  test('keeps a wish whose line has gone back to the list before the wish could end', async () => {
    const { variantId } = samples.polo;
    const { store, listId, wishedIds } = await wishAs(shopper, variantId);
    const { id = '' } = getWishlistItem(store.getState(), variantId) ?? {};
    const cart = await addToCart(store.dispatch, variantId);
    if (cart.addedLine) await moveToWishlist(store, cart.addedLine);
    await endWish(store, listId, id, cart);

    expect(wishedIds()).toEqual([variantId]);
    // An empty basket shows that the line was moved, not copied.
    expect(sandbox().shop.readBasket()?.lines).toEqual([]);
  });

  // The second client changes the line's size behind the store's back, so `addedLine` still names
  // the old variant when it is passed on. The list must nevertheless receive the large one, which
  // shows that the line's current state counts and not the copy handed in.
  test('moves a line to the list in the size that another device has given it', async () => {
    const { polo } = samples;
    const store = createTestStore();
    if (shopper === 'member') await signInMember(store);
    const { addedLine } = await addToCart(store.dispatch, polo.variantId);
    // Narrows the type for the calls below, and stops the test early if the add gave no line.
    if (!addedLine) throw new Error('Nothing was added');
    await newClient().updateCartItem(addedLine.itemId, { product_id: polo.largeVariantId, quantity: 1 });

    await moveToWishlist(store, addedLine);
    expect(getWishlistProductIds(store.getState())?.[0]).toBe(polo.largeVariantId);
    expect(sandbox().shop.readBasket()?.lines).toEqual([]);
  });
});
