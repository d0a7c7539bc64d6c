/*
 * Exercises the bag against a sandbox shop: its payment buttons, packaging, promo codes, and above
 * all the check that takes out lines which cannot be bought and tells the shopper. Most tests fill
 * a bag, change the shop or break a request behind the app's back, then open the bag and compare
 * three things: the screen, the store and the shop's own basket. The order of these steps matters,
 * since many cases are about what the app had already read when the change came.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Profiler } from 'react';
import { commerceDataSource } from '@/commerce/dataSource';
import { PaymentMethods } from '@/commerce/payments/types';
import { doNothing } from '@/foundation/utils/noop';
import { sleep } from '@/foundation/utils/sleep';
import { Navigation } from '@/platform/navigation/Navigation';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { login } from '@/state/account/login';
import { logout } from '@/state/account/logout';
import { addToCart } from '@/state/cart/addToCart';
import { cartActions } from '@/state/cart/cartActions';
import { catchUpWithBasket, takeTurn } from '@/state/cart/changeBasket';
import { fetchCart } from '@/state/cart/fetchCart';
import { fetchAvailablePayments } from '@/state/cart/payments';
import { applyPromo } from '@/state/cart/promos';
import { updateCartItem } from '@/state/cart/updateCartItem';
import { setReferenceGuestBasketUpdated, setShowCheckoutNotication } from '@/state/global/setters';
import { GuestWishlist } from '@/state/productLists/GuestWishlist';
import { getCart, getCartItems } from '@/state/selectors/cart';
import { getReferenceGuestBasketUpdated } from '@/state/selectors/global';
import { getWishlistProductIds } from '@/state/selectors/wishlist';
import { requestsTo } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { bagSettles, fillBag, openBag } from '@/testing/openBag';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { adobeHits, sentTo } from '@/testing/vendors';
import { Cart } from './Cart';
import { getPaymentButtons } from './getPaymentButtons';
import { BagNotices } from './notices/BagNotices';

const { polo, sale, singleVariant, whiteGlove, giftCard } = samples;
const { ApplePay, PayPal, Klarna, Checkout, Empty } = PaymentMethods;
/**
 * The same variant as the polo; the store id alone makes it a pick-up line.
 */
const pickUpPolo = { ...polo, storeId: sampleStores.stocked };

/**
 * Part of the address of the bag's check request, used both to break that request and to count it.
 */
const CHECK = 'isBasketCall=true';
/**
 * What the shop holds, not what the store believes, so a removal seen only on screen does not pass
 * for a real one.
 */
const basket = () => sandbox().shop.readBasket();
const packaging = () => screen.getByRole('checkbox', { name: 'Reduced packaging' });

// Spies on the shared data source and on navigation would otherwise leak into the next test.
afterEach(() => jest.restoreAllMocks());

// Each method has a fixed place, and Empty holds the place of one that is not offered. A bag with
// only pick-up loses the first two and keeps Klarna third.
test.each([
  ['a delivered line', [polo], [ApplePay, PayPal, Klarna, Checkout]],
  ['some pick-up', [pickUpPolo, sale], [Empty, PayPal, Klarna, Checkout]],
  ['only pick-up', [pickUpPolo], [Empty, Empty, Klarna, Checkout]],
  ['a gift card', [polo, giftCard], [ApplePay, PayPal, Empty, Checkout]],
])('the payment buttons of a bag with %s', async (_name, lines, buttons) => {
  const store = await fillBag(lines);
  // Until the methods have been fetched, checkout is the only button.
  expect(getPaymentButtons(store.getState())).toEqual([Empty, Empty, Empty, Checkout]);
  await fetchAvailablePayments(store.dispatch);
  expect(getPaymentButtons(store.getState())).toEqual(buttons);
});

test('the packaging is what the basket says, whoever chose it', async () => {
  const { store } = await openBag(await fillBag([polo]));
  // Fails the first change alone. The box must then go back to unchecked, and the second press
  // goes through.
  sandbox().breakRequest('/shipments/me', { status: 500 });
  fireEvent.press(packaging());
  await waitFor(() => expect(packaging()).toBeEnabled());
  expect(packaging()).not.toBeChecked();

  fireEvent.press(packaging());
  await waitFor(() => expect(adobeHits('Eco packaging selected')).toHaveLength(1));
  expect(packaging()).toBeChecked();
  expect(basket()?.reducedPackaging).toBe(true);
  screen.unmount();

  // Changes the choice in the shop while the store still remembers it as checked. On reopening
  // with the same store, the shop's answer has to win.
  for (const held of sandbox().shop.baskets.values()) held.reducedPackaging = false;
  await openBag(store);
  expect(packaging()).not.toBeChecked();
  expect(basket()?.reducedPackaging).toBe(false);
});

test.each(['member', 'guest'])(
  'a line that the app cannot sell moves to the %s’s wishlist, with a notice that leads there',
  async (shopper) => {
    const store = createTestStore();
    if (shopper === 'member') await signInMember(store);
    const { navigator } = await openBag(await fillBag([polo, whiteGlove], store));

    expect(screen.getByText(/not shoppable via the app/)).toBeOnTheScreen();
    expect(getWishlistProductIds(store.getState())).toContain(whiteGlove.variantId);
    // The polo is still in the bag, so losing the other line does not block the checkout.
    expect(screen.getByRole('button', { name: 'Checkout' })).toBeOnTheScreen();
    fireEvent.press(screen.getByText('View wishlist'));
    expect(navigator.open).toHaveBeenCalledWith('/account');
    // A guest's account is one page, and must not leave the request to the member who signs in next.
    expect(store.getState().global.redirectAccountTab).toBe(shopper === 'member' ? 'wishlist' : undefined);
  },
);

test('what the check takes out of a member’s bag is not on the wishlist of who comes after them', async () => {
  const store = createTestStore();
  await signInMember(store);
  // Taken before the spy is set, so that the replacement can call the real check without calling
  // itself; bind keeps its "this".
  const check = commerceDataSource.checkNonShoppableItems.bind(commerceDataSource);
  // Signs the member out between the shop's answer and the app's handling of it. The removed line
  // then arrives when a guest is using the app.
  jest.spyOn(commerceDataSource, 'checkNonShoppableItems').mockImplementationOnce(async (id) => {
    const cart = await check(id);
    await logout(store.dispatch);
    return cart;
  });
  await openBag(await fillBag([whiteGlove], store));

  expect((await GuestWishlist.load()).items).toEqual([]);
  expect(screen.queryByText(/not shoppable via the app/)).toBeNull();
});

test('a member whose bag as a guest is refused by the shop is told, until it has come over', async () => {
  const store = await fillBag([polo]);
  // Refuses every merge until it is mended, so the guest's polo stays out of the member's bag.
  const refusal = sandbox().breakRequest('/merge', { status: 403 }, { times: Infinity });
  await login(store.dispatch, shopSamples.member, { skipAdditionalData: true, waitForCart: true });
  await openBag(store);
  expect(await screen.findByText(/before you signed in could not be added yet/)).toBeOnTheScreen();
  expect(screen.queryByText(samples.polo.name)).toBeNull();
  const value = getCart(store.getState());
  // Stores an equal cart as a new object, as an ordinary read would. The notice has to survive it,
  // because the guest's bag has still not been merged.
  act(() => void store.dispatch({ type: cartActions.get.done, value: { ...value } }));
  expect(screen.getByText(/before you signed in/)).toBeOnTheScreen();

  refusal.mend();
  await act(() => catchUpWithBasket(store.dispatch));
  expect(await screen.findByText(samples.polo.name)).toBeOnTheScreen();
  await waitFor(() => expect(screen.queryByText(/before you signed in/)).not.toBeOnTheScreen());
  await bagSettles();
});

test('the closed section of the promo codes says when none applies any more, and else that one does', async () => {
  const store = await fillBag([singleVariant]);
  const { twentyFiveOffHundred, tenPercentOff } = shopSamples.coupons;
  // Put straight into the shop's baskets, so the bag opens with a code that the app never applied
  // itself.
  for (const { coupons } of sandbox().shop.baskets.values())
    coupons.push({ id: 'lapsed', code: twentyFiveOffHundred });
  await openBag(store);
  expect(await screen.findByText('A promo code does not apply')).toBeOnTheScreen();

  await act(() => applyPromo(store.dispatch, tenPercentOff));
  expect(screen.getByText('Promo code applied')).toBeOnTheScreen();
});

test('what is added once the bag has shown an add whose answer was lost is a further one', async () => {
  const store = createTestStore();
  // The shop carries out this add, but the app does not get to hear of it.
  const lost = sandbox().breakRequest(/POST .*\/items/, 'lose-answer');
  const adding = addToCart(store.dispatch, polo.variantId).catch(doNothing);
  await lost.reached;
  // Starts after the add has reached the shop and before the app gives up on it, so the app cannot
  // read the basket to find out what became of the add.
  const outage = sandbox().breakRequest('/baskets', 'drop', { times: Infinity });
  await adding;
  outage.mend();
  await openBag(store);

  await act(() => addToCart(store.dispatch, polo.variantId));
  // One from the add with the lost answer and one from the second. Had the second been taken for a
  // retry of the first, the quantity would be 1.
  expect(basket()?.quantities).toEqual({ [polo.variantId]: 2 });
  await bagSettles();
});

test('a line that arrives unseen, as from another device, is checked before the shopper can go on', async () => {
  const { store } = await openBag(await fillBag([polo]));
  // The shop gets the line without the app; the catch-up below is the app's first sight of it.
  sandbox().shop.putInBasket(basket()?.customerId ?? '', whiteGlove.variantId);
  await act(() => catchUpWithBasket(store.dispatch));

  expect(await screen.findByText(/not shoppable via the app/)).toBeOnTheScreen();
  await bagSettles();
  // The button is usable again once the check is over and the line is gone.
  expect(screen.getByRole('button', { name: 'Checkout' })).toBeEnabled();
  expect(basket()?.quantities).toEqual({ [polo.variantId]: 1 });
});

test.each([
  ['delivery', sale],
  ['pick-up', { ...sale, storeId: sampleStores.stocked }],
])(
  'a withdrawn product for %s leaves the open bag with a notice, also after a failed read',
  async (_, line) => {
    const store = await fillBag([polo, line]);
    sandbox().shop.stock.withdraw(sale.variantId);
    // The pattern ends at "baskets", so only the plain read of the basket fails and requests for
    // its items still work.
    sandbox().breakRequest(/GET .*\/baskets$/, { status: 500 });
    await fetchCart(store.dispatch);
    // Nothing has been removed yet: that is left to the open bag.
    expect(basket()?.lines).toHaveLength(2);

    await openBag(store);
    expect(await screen.findByText(/no longer available/)).toBeOnTheScreen();
    await waitFor(() => expect(basket()?.quantities).toEqual({ [polo.variantId]: 1 }));
    await bagSettles();
  },
);

test('a sold-out line stays when the shopper leaves the bag before its turn', async () => {
  const store = await fillBag([polo, sale]);
  sandbox().shop.sellOut(sale.variantId);
  await fetchCart(store.dispatch);
  // Holds the quantity change in its turn, so that a removal by the notices has to queue behind
  // it.
  const slow = sandbox().breakRequest(/PATCH .*\/items\//, 'stall');
  const { itemId = '' } = getCartItems(store.getState())[0] ?? {};
  // Not awaited, as it cannot finish before the stalled request is let go.
  void updateCartItem(store.dispatch, itemId, { quantity: 2 });
  const { unmount } = renderWithApp(<BagNotices />, { store });
  await act(() => slow.reached);
  // Leaves while the removal is still waiting. Only then is the request let go, so the removal's
  // turn would come after the notices are gone.
  unmount();
  slow.mend();

  // An empty turn ends after those queued before it, so the basket below is the final one.
  await takeTurn(async () => undefined);
  expect(basket()?.quantities).toEqual({ [polo.variantId]: 2, [sale.variantId]: 1 });
});

test('a sold-out line that has to stay takes nothing back of what was said of another', async () => {
  const store = await fillBag([polo, sale, singleVariant]);
  const { shop } = sandbox();
  for (const { variantId } of [sale, singleVariant]) shop.sellOut(variantId);
  // The third line as filled, which is the single variant. Its removal fails each time, while the
  // sale item can go.
  const { id: stuckId } = shop.readBasket()?.lines[2] ?? {};
  sandbox().breakRequest(`/items/${stuckId}`, { status: 500 }, { times: Infinity });
  await openBag(store);

  // Its removal is tried again when the other has gone.
  await waitFor(() => expect(requestsTo(`/items/${stuckId}`)).toHaveLength(2));
  // Leaves time for a further attempt, or for a notice to be withdrawn, before the final state is
  // compared.
  await act(() => sleep(100));
  expect(basket()?.quantities).toEqual({ [polo.variantId]: 1, [singleVariant.variantId]: 1 });
  expect(screen.getByText(/no longer available/)).toBeOnTheScreen();
});

test('what is taken out after a notice was closed has a notice of its own', async () => {
  const { store } = await openBag(await fillBag([polo, whiteGlove]));
  fireEvent.press(screen.getByRole('button', { name: 'Close out of stock notification' }));
  expect(screen.queryByText(/not shoppable via the app/)).toBeNull();

  sandbox().shop.putInBasket(basket()?.customerId ?? '', whiteGlove.variantId);
  await act(() => catchUpWithBasket(store.dispatch));
  expect(await screen.findByText(/not shoppable via the app/)).toBeOnTheScreen();
  // The product whose notice was closed is not counted again: the new notice speaks of one item
  // and shows no "+1".
  expect(screen.queryByText('+1')).toBeNull();
  await bagSettles();
});

test('a design that can no longer be made leaves the bag, and the shopper is told', async () => {
  const store = await fillBag([{ ...samples.designed, custom: { c_unmadeRecipeId: 'r1' } }, sale]);
  const check = commerceDataSource.checkNonShoppableItems.bind(commerceDataSource);
  // Acts as a shop that drops the design during the check: the first line is set to quantity 0,
  // the real check runs on what is left, and its answer gets the removed variants as JSON text,
  // the form in which the app reads them.
  jest.spyOn(commerceDataSource, 'checkNonShoppableItems').mockImplementationOnce(async (id) => {
    await commerceDataSource.customUpdateCartItemQty(basket()?.lines[0]?.id ?? '', 0);
    return { ...(await check(id)), c_removedCYOUnmadeProducts: JSON.stringify([samples.designed.variantId]) };
  });
  await openBag(store);

  expect(basket()?.quantities).toEqual({ [sale.variantId]: 1 });
  expect(screen.getByText(/we removed your custom item from your bag/)).toBeOnTheScreen();
  // Unlike a line that the app cannot sell, a removed design is not put on the wishlist.
  expect(getWishlistProductIds(store.getState()) ?? []).toEqual([]);
});

test('a re-attached guest basket is read again, and is no second view of the bag', async () => {
  const { store } = await openBag(await fillBag([polo]));
  sandbox().shop.putInBasket(basket()?.customerId ?? '', sale.variantId);
  // The flag alone has to bring about the new read; the test does not fetch the basket itself.
  act(() => setReferenceGuestBasketUpdated(store.dispatch, true));

  await screen.findByText('Your Bag (2)');
  await bagSettles();
  // The flag is taken down after use, so it does not cause another read.
  expect(getReferenceGuestBasketUpdated(store.getState())).toBe(false);
  // The one view is from opening the bag. The read that the flag caused adds none.
  expect(sentTo('dynatrace', 'enterAutoAction').filter(([name]) => name === 'view cart')).toHaveLength(1);
});

test('closing the checkout notification has the bag checked again, which three failures end', async () => {
  const { store } = await openBag(await fillBag([polo]));
  const outage = sandbox().breakRequest(CHECK, { status: 500 }, { times: Infinity });
  // Returns the running total of check requests, not those of one round.
  const returnToBag = async () => {
    act(() => setShowCheckoutNotication(store.dispatch, true));
    fireEvent.press(screen.getByText('RETURN TO CART'));
    await bagSettles();
    return requestsTo(CHECK).length;
  };

  // Opening the bag made one check. Each return then tries three times and gives up: 1 + 3 = 4,
  // and 4 + 3 = 7. The array is filled in order, so the second return starts after the first has
  // settled.
  expect([await returnToBag(), await returnToBag()]).toEqual([4, 7]);
  // A check that could not be made does not keep the shopper from the checkout.
  expect(screen.getByRole('button', { name: 'Checkout' })).toBeEnabled();
  outage.mend();
  // With the shop answering again, one request is enough: 7 + 1 = 8.
  expect(await returnToBag()).toBe(8);
});

test('a line that sold out before the app was quit waits for the open bag, which removes it and says so', async () => {
  const { dispatch } = await fillBag([polo, sale]);
  sandbox().shop.sellOut(sale.variantId);
  await fetchCart(dispatch);
  // Gives a removal that did not wait for the bag time to happen before the app is "quit".
  await sleep(100);
  // A new store on the same shop stands for the restarted app. Nothing is added to it, so what it
  // knows of the bag comes from the shop.
  await openBag(await fillBag([], createTestStore()));

  expect(await screen.findByText(/no longer available/)).toBeOnTheScreen();
  await waitFor(() => expect(basket()?.quantities).toEqual({ [polo.variantId]: 1 }));
  expect(await screen.findByRole('button', { name: 'Checkout' })).toBeEnabled();
});

test('a line that is back in stock by the time the bag is opened stays', async () => {
  const store = await fillBag([polo, sale]);
  sandbox().shop.sellOut(sale.variantId);
  await fetchCart(store.dispatch);
  // The store still holds the sold-out answer when the bag opens, so the removal has to go by a
  // newer one.
  sandbox().shop.stock.set(sale.variantId, 5);
  await openBag(store);

  expect(screen.getByRole('button', { name: 'Checkout' })).toBeEnabled();
  expect(screen.queryByText(/no longer available/)).toBeNull();
  expect(basket()?.lines).toHaveLength(2);
});

test('the start of its check draws nothing of a bag that is opening', async () => {
  const store = await fillBag([polo]);
  // Keeps the bag in its opening state until the read is mended at the end.
  const read = sandbox().breakRequest(/^GET .*\/baskets/, 'stall');
  const countDrawing = jest.fn();
  const bag = (
    <Profiler id="bag" onRender={countDrawing}>
      <Cart componentId="/cart" />
    </Profiler>
  );
  renderWithApp(bag, { store });
  await act(() => read.reached);
  // The payment buttons arrive on their own and redraw the bag. They are waited for, along with a
  // short pause, so that their drawing is not counted below.
  await waitFor(() => expect(getPaymentButtons(store.getState())).toContain(ApplePay));
  await act(() => sleep(50));

  // Forgets the drawing done so far, which leaves only what the start of the check causes.
  countDrawing.mockClear();
  act(() => void store.dispatch({ type: cartActions.check.start }));
  expect(countDrawing).not.toHaveBeenCalled();
  read.mend();
  await bagSettles();
});

test('a sold-out line that cannot be removed is not tried without end', async () => {
  // Makes the bag count as visible throughout.
  jest.spyOn(Navigation, 'isVisible').mockReturnValue(true);
  const store = await fillBag([polo, sale]);
  sandbox().shop.sellOut(sale.variantId);
  sandbox().breakRequest('/items/', { status: 500 }, { times: Infinity });
  await openBag(store);

  // Ten short waits, each in an act of its own, let updates and effects follow one another, so an
  // endless retry would show as a growing number of requests.
  for (let turn = 0; turn < 10; turn++) await act(() => sleep(40));
  expect(requestsTo('/items/').length).toBeGreaterThan(0);
  // Together with the line above: the removal was tried, but not more than twice in about 400
  // milliseconds.
  expect(requestsTo('/items/').length).toBeLessThanOrEqual(2);
  // The line is still in the bag, so nothing may say that it was removed.
  expect(screen.queryByText(/no longer available/)).toBeNull();
});
