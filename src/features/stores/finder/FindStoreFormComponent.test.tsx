/*
 * Renders the finder with a route's data against the sandbox and checks both what the shopper sees
 * and what the shop's basket holds afterwards. The pick-up tests with a filled bag open the finder
 * on the same app store that filled it, search, and press a button on a store's card. Sharing that
 * app store matters, because the finder and the line ids in the route must speak of the same bag.
 * Faults and changes of stock are slipped in between these steps, so their place in a test is part
 * of what it proves.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AccessibilityInfo } from 'react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import { addVariantToBag } from '@/features/product/ProductPage/bag/addSelectionToBag';
import type { FindStoreRouteData } from '@/features/stores/types';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { Notification } from '@/foundation/toast/Notification';
import type { AppStore } from '@/framework/app/types';
import { DataContext } from '@/framework/navigator/routeContexts';
import { location } from '@/platform/location/location';
import { returns } from '@/platform/network/returns';
import { Picker } from '@/platform/picker/Picker';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { removeCartItem } from '@/state/cart/removeCartItem';
import { preferredStoreSelector } from '@/state/selectors/bopis';
import { getBopisStore, getCartItems } from '@/state/selectors/cart';
import { requestsTo } from '@/testing/commerce';
import { createTestStore, giveOwnStore } from '@/testing/createTestStore';
import { fakeDevice } from '@/testing/device';
import { pressWhenShown } from '@/testing/interactions';
import { fillBag } from '@/testing/openBag';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { adobeHits } from '@/testing/vendors';
import { FindStoreFormComponent } from './FindStoreFormComponent';

const { polo, sale } = samples;
const linen = samples.dress.variantId;
const { stocked: MADISON, alsoStocked: SOHO } = sampleStores;
/**
 * The same options that `PickUpFinder` passes, so these tests see the finder as the product page
 * and the bag open it.
 */
const SHOP = { isShop: true, hideTabs: true, hideMore: true, isThisStore: true };
const FAILURE = /something went wrong/i;

/**
 * The route's data comes through the context directly, without a router. The default app store is
 * made anew at each call, so tests that pass none share no bag.
 */
async function openFinder(
  props: ComponentProps<typeof FindStoreFormComponent> = {},
  route: FindStoreRouteData = {},
  store = createTestStore(),
) {
  const finder = (
    <DataContext value={{ ...route }}>
      <FindStoreFormComponent {...props} />
    </DataContext>
  );
  const view = renderWithApp(finder, { store });
  // Lets promises that the first render started settle inside `act`, before a test types or
  // presses.
  await act(async () => undefined);
  return view;
}

/**
 * The text changes in an `act` of its own, so that the form has drawn the new address before
 * "Search" is pressed.
 */
async function search(address = '10012') {
  await act(async () => fireEvent.changeText(screen.getByLabelText('Zip code'), address));
  await pressWhenShown('Search');
}

/**
 * Waits for the card, as results come after a request, and limits later queries to it: several
 * cards can carry the same button, and a query of the whole screen would then find too many.
 */
const card = async (name: string) => within(await screen.findByLabelText(name));

async function pressOnCard(name: string, button: string) {
  const target = (await card(name)).getByRole('button', { name: button });
  await act(async () => fireEvent.press(target));
}

describe('the search', () => {
  // "Rome" has four characters, one short of the least length. "boston" is long enough and fails
  // on its form instead, whereas a later test does search for "Boston" with a capital.
  test.each([
    ['', 'This field is required'],
    ['boston', 'Please enter correct Zip code'],
    ['Rome', 'Zip code must be at least 5 characters'],
  ])('refuses %j', async (address, message) => {
    await openFinder();
    await search(address);
    await screen.findByText(message);
    // A refused address must stop at the form: not one request for stores may have gone out.
    expect(requestsTo('/stores')).toEqual([]);
  });

  test('is reported, and remembered once, whatever the storage held', async () => {
    // Of these three entries only "Boston" is usable. The blank and the number must be gone from
    // the list expected below, and 10012, though searched for twice, must stand in it once.
    fakeDevice.storage.set(AsyncStorageKeys.FindStoreAddress, '["Boston"," ",7]');
    await openFinder();
    for (const _time of [1, 2]) {
      await search();
      await screen.findByText('5 stores within 30 miles of 10012');
    }
    expect(fakeDevice.storage.get(AsyncStorageKeys.FindStoreAddress)).toBe('["Boston","10012"]');
    expect(adobeHits('Find in store search')[0]?.data).toMatchObject({ searchKeyword: '10012' });
  });

  test('takes a ZIP code with the blank that a keyboard puts after it', async () => {
    await openFinder();
    await search('10012 ');
    await screen.findByText('5 stores within 30 miles of 10012');
    // The `$` is what proves the trimming: an address that went out with its blank encoded after
    // 10012 would not match.
    expect(requestsTo(/postal_code=10012$/)).toHaveLength(1);
  });

  test('says what it has found, leaves outlets out, and shows more on request', async () => {
    // Spying again on a method that is already spied on returns the same mock, so calls from
    // earlier tests must be cleared for the exact list below to hold.
    const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
    await openFinder();
    fireEvent.press(screen.getByLabelText('Store radius picker'));
    // The event is fired on the picker itself, with the radius as a string. The query throws
    // unless exactly one `Picker` is on the screen.
    await act(async () => fireEvent(screen.UNSAFE_getByType(Picker), 'valueChange', '300'));
    await search();
    await screen.findByText('7 stores within 300 miles of 10012');
    // Comparing the full list of calls shows that the result is spoken once, not again at a later
    // render.
    expect(say.mock.calls).toEqual([['7 stores within 300 miles of 10012', { queue: true }]]);
    // Georgetown is among the seven found but waits behind "Show More", which is why its absence
    // here and its presence below belong together.
    expect(screen.queryByText('Georgetown')).toBeNull();

    await pressWhenShown('Show More');
    expect(screen.getByText('Georgetown')).toBeVisible();
    expect(say).toHaveBeenLastCalledWith('Showing 7 of 7', { queue: true });
    // One pattern checks two things: no outlet has come in with the added stores, and the button
    // is gone once 7 of 7 are shown.
    expect(screen.queryByText(/Outlet|Show More/)).toBeNull();
  });

  // The first case fails the search for stores, the second the products request that the variant
  // in the route calls for. Either must end in the failure message, for "No stores" would be a
  // false answer.
  test.each(['/stores?', '/products/'])('tells a failure of %s from an empty result', async (request) => {
    await openFinder(SHOP, { productVariantId: polo.variantId });
    sandbox().breakRequest(request, { status: 500 });
    await search();
    await screen.findByText(FAILURE);
    expect(screen.queryByText(/No stores/)).toBeNull();
  });

  test('tells a device that cannot find itself from an empty result, and asks to switch that on at a press alone', async () => {
    const question = jest.spyOn(location, 'askToSwitchOn');
    const look = jest.spyOn(location, 'getCurrentPosition').mockRejectedValue(new Error('No fix'));
    await openFinder();
    await pressWhenShown('Store zip code location');
    await screen.findByText(FAILURE);
    expect(screen.queryByText(/No stores/)).toBeNull();
    // This makes the finder look for the position again without a press. The look is repeated, 2
    // calls in all, but the question to switch location on stays at 1.
    act(() => returns.emit());
    await waitFor(() => expect(look).toHaveBeenCalledTimes(2));
    expect(question).toHaveBeenCalledTimes(1);

    // With the real method back, the next look can succeed. "Try again" is a press, so it may ask,
    // which brings the questions to 2.
    look.mockRestore();
    await pressWhenShown('Try again');
    await screen.findByText('5 stores within 30 miles of your location');
    expect(question).toHaveBeenCalledTimes(2);
  });

  test('shows only the answer to the one that was started last', async () => {
    const { store } = await openFinder();
    const slow = sandbox().breakRequest('postal_code=Boston', 'stall');
    await search('Boston');
    // The first search must be under way before the second starts, or there would be no late
    // answer to ignore.
    await act(() => slow.reached);
    await pressWhenShown('Store zip code location');
    await screen.findByText('5 stores within 30 miles of your location');

    slow.mend();
    // The late answer holds one store and does reach the shared state, in place of the five.
    // Waiting for it shows that the finder goes by its own last search and not by whatever arrived
    // last.
    await waitFor(() => expect(store.getState().bopis.data.value).toHaveLength(1));
    expect(screen.getByText('SoHo')).toBeVisible();
    expect(screen.queryByText('Newbury Street')).toBeNull();
  });
});

describe('a pick-up', () => {
  let toast: jest.SpyInstance;
  // The toast is replaced by an empty function, so the tests read its message from the spy and not
  // from the screen.
  beforeEach(() => {
    toast = jest.spyOn(Notification, 'showToast').mockImplementation();
  });

  // Stands in for an open product page. `add` puts the variant in the bag, for delivery when it
  // gets no store, and the route's `addToCart` passes on only the store that the finder chose.
  // Both work on the app store given here, so it has to be the one that the finder is opened with.
  async function pageOf(store: AppStore, { id, variantId }: { id: string; variantId: string }) {
    const product = await commerceDataSource.fetchProduct(id);
    const products = { originalProduct: product, selectedProduct: product };
    const page = { ...products, personalizedProducts: {}, variantsFullData: {} };
    const item = { id: variantId, priceType: 'basic' as const, optionValues: [] };
    const add = (storeId?: string) => addVariantToBag(store, page, item, storeId);
    const route: FindStoreRouteData = {
      productVariantId: variantId,
      addToCart: (_update, _notify, storeId) => add(storeId),
    };
    return { add, route };
  }

  test('says nothing of the saved store’s stock when that cannot be read, until another try', async () => {
    const store = createTestStore();
    await giveOwnStore(store, SOHO);
    // Nothing mends this fault, and still the second try below succeeds: a fault set without
    // `times` does not last.
    const { reached } = sandbox().breakRequest('/products/', { status: 500 });
    await openFinder(SHOP, { productVariantId: polo.variantId }, store);
    await act(() => reached);

    const soho = await card('SoHo');
    // The pattern fits "In Stock" as well as any wording for the opposite, so an unread stock may
    // not be passed off as either.
    expect(soho.queryByText(/Stock/)).toBeNull();
    expect(soho.getByRole('button', { name: 'Ship Instead' })).toBeVisible();
    await pressWhenShown('Try again');
    expect(await soho.findByText('In Stock')).toBeVisible();
    expect(screen.queryByText(FAILURE)).toBeNull();
  });

  test('is not offered for a personalized product', async () => {
    await openFinder(SHOP, { productVariantId: polo.variantId, productVariantPersonalized: true });
    await search();
    const soho = await card('SoHo');
    expect(soho.getByText(/not eligible for store pick up/)).toBeVisible();
    // The button's own label names no store, so the hint has to tell a screen reader's user which
    // card it belongs to.
    expect(soho.getByRole('button', { name: 'Ship Instead' })).toHaveProp('accessibilityHint', 'SoHo');
    expect(soho.getByLabelText('Store phone number')).toHaveProp('accessibilityHint', '212.555.0111');
    expect(screen.queryByText('Pick up here')).toBeNull();
  });

  test('from the product page adds one, and leaves those that are to be delivered alone', async () => {
    // Marks the line for delivery, so that the check below can tell whether its gift options
    // leaked into the new one.
    const custom = { c_hasGiftBox: true, c_message1: 'Dear Ann' };
    const store = await fillBag([{ ...polo, quantity: 3, custom }]);
    await openFinder(SHOP, (await pageOf(store, polo)).route, store);
    await search();
    await pressOnCard('SoHo', 'Pick up here');

    await screen.findByText('Item Added to Bag');
    const polos = sandbox()
      .shop.readBasket()
      ?.lines.filter(({ variantId }) => variantId === polo.variantId);
    // The polo now fills two lines: the three for delivery keep their store-less state and gift
    // options, and the single one for pick-up must not carry the same pair of options.
    expect(polos).toMatchObject([
      { storeId: undefined, quantity: 3, custom },
      { storeId: expect.any(String), quantity: 1, custom: expect.not.objectContaining(custom) },
    ]);
  });

  test('of a line that has left the bag meanwhile moves no other, and says so', async () => {
    const store = await fillBag([sale, polo]);
    // Taken before the line is removed, so the route goes on naming a line that the bag no longer
    // has.
    const itemId = getCartItems(store.getState())[1]?.itemId ?? '';
    const route = { isFromCart: true, itemId, productVariantId: polo.variantId } as const;
    const { closeScreen } = await openFinder(SHOP, route, store);
    await search();
    await act(() => removeCartItem(store.dispatch, itemId));
    await pressOnCard('SoHo', 'Pick up here');

    await waitFor(() => expect(closeScreen).toHaveBeenCalledTimes(1));
    expect(toast).toHaveBeenCalledWith('This item is no longer in your bag.', { type: 'error' });
    // The sale item must still be for delivery: a missing line may not lead the finder to move the
    // one that is left.
    expect(sandbox().shop.readBasket()?.lines).toMatchObject([
      { variantId: sale.variantId, storeId: undefined },
    ]);
  });

  test('moves none that another device has moved meanwhile, before the shopper was asked', async () => {
    const store = await fillBag([{ ...sale, storeId: SOHO }]);
    await openFinder(SHOP, (await pageOf(store, polo)).route, store);
    await search();
    const { shop } = sandbox();
    // Only the shop's basket changes. The app still believes the pick-ups are at SoHo, so the
    // press on SoHo raises no question, and the shop's answer has to stop it.
    shop.movePickUps(MADISON);
    await pressOnCard('SoHo', 'Pick up here');
    await waitFor(() =>
      expect(toast).toHaveBeenCalledWith(expect.stringMatching(/has changed/), { type: 'error' }),
    );
    // The polo was not added and the pick-ups stay at Madison, since the shopper never agreed to
    // move them.
    expect(shop.readBasket()).toMatchObject({
      pickUpStoreId: MADISON,
      lines: [{ variantId: sale.variantId }],
    });

    // Once the app has learned of Madison, the same press asks first, and "Proceed" moves the sale
    // item and adds the polo, both at SoHo.
    await waitFor(() => expect(getBopisStore(store.getState())).toBe(MADISON));
    await pressOnCard('SoHo', 'Pick up here');
    await pressWhenShown('Proceed');
    await waitFor(() =>
      expect(shop.readBasket()?.lines).toMatchObject([{ storeId: SOHO }, { storeId: SOHO }]),
    );
  });

  // Three are wanted each time. With 2 at the store the message gives the number; with 0 it offers
  // delivery only if the shop has enough, so 3 online brings the offer and 0 does not.
  test.each([
    [2, 3, 'The store has only 2 of these.'],
    [0, 3, 'The store has none of these left. You can have them delivered.'],
    [0, 0, 'The store has none of these left.'],
  ])('of three is refused where the store has %i and the shop %i: "%s"', async (atStore, online, text) => {
    const store = await fillBag([{ ...polo, quantity: 3 }]);
    const itemId = getCartItems(store.getState())[0]?.itemId;
    await openFinder(SHOP, { isFromCart: true, itemId, productVariantId: polo.variantId }, store);
    await search();
    await card('SoHo');
    // Stock drops after the card was drawn, so its pick-up button is still there to press. The
    // call with a store sets that store's stock, the one without sets the online stock.
    sandbox().shop.stock.set(polo.variantId, atStore, SOHO);
    sandbox().shop.stock.set(polo.variantId, online);
    await pressOnCard('SoHo', 'Pick up here');

    await waitFor(() => expect(toast).toHaveBeenCalledWith(text, { type: 'error' }));
    expect(sandbox().shop.readBasket()?.lines).toMatchObject([{ storeId: undefined, quantity: 3 }]);
  });

  // The flags follow the order of the lines: sale, linen, polo. The polo moves from Madison to
  // SoHo in both cases, as the bag has one pick-up store; the linen joins it only when the route
  // asks for it.
  test.each<[string, string | undefined, boolean[]]>([
    ['another store for the pick-ups moves no delivered line', undefined, [false, false, true]],
    ['a line that asked for pick-up is the one that moves', linen, [false, true, true]],
  ])('from the whole bag: %s', async (_rule, productVariantId, pickedUp) => {
    const lines = [sale, { variantId: linen }, { ...polo, storeId: MADISON }];
    const store = await fillBag(lines);
    // The app must know of Madison before SoHo is pressed, because the question that "Proceed"
    // answers is about replacing a store.
    await waitFor(() => expect(preferredStoreSelector(store.getState())?.id).toBe(MADISON));
    const allProductIds = lines.map(({ variantId }) => variantId);
    const pickUpListId = [polo.variantId];
    // When no product was asked for, no line matches `undefined`, and the route gets no `itemId`.
    const itemId = getCartItems(store.getState()).find((line) => line.productId === productVariantId)?.itemId;
    await openFinder(
      SHOP,
      { isFromCart: true, allProductIds, pickUpListId, itemId, productVariantId },
      store,
    );
    await search();
    await pressOnCard('SoHo', 'Pick up here');
    await pressWhenShown('Proceed');

    const expected = pickedUp.map((isPickedUp) => ({ storeId: isPickedUp ? SOHO : undefined }));
    await waitFor(() => expect(sandbox().shop.readBasket()?.lines).toMatchObject(expected));
  });

  test('is not offered where only other lines of the bag are in stock, and shipping leads back to the bag', async () => {
    // Sold out before the finder opens, so that the search itself already reports the item as
    // missing at SoHo.
    sandbox().shop.sellOut(sale.variantId, SOHO);
    // A gift's box is no item to pick up.
    const allProductIds = [polo.variantId, sale.variantId, samples.giftBox.variantId];
    const store = await fillBag([polo, sale]);
    const itemId = getCartItems(store.getState())[1]?.itemId;
    const { closeScreen } = await openFinder(
      SHOP,
      { isFromCart: true, allProductIds, itemId, productVariantId: sale.variantId },
      store,
    );
    await search();
    // The route lists three ids, but the gift box is not counted: the polo is in stock and the
    // sale item is not, hence 1 of 2.
    expect((await card('SoHo')).getByText('1 of 2 items')).toBeVisible();
    await pressOnCard('SoHo', 'Ship Instead');

    await waitFor(() => expect(closeScreen).toHaveBeenCalledTimes(1));
    expect(sandbox().shop.readBasket()?.lines).toMatchObject([
      { storeId: undefined },
      { storeId: undefined },
    ]);
  });

  test('is for the product that it was asked for: a later add on an open page is delivered', async () => {
    const store = createTestStore();
    const [poloPage, salePage] = [await pageOf(store, polo), await pageOf(store, sale)];
    await openFinder(SHOP, poloPage.route, store);
    await search();
    await pressOnCard('SoHo', 'Pick up here');
    await screen.findByText('Item Added to Bag');

    // This add names no store. The pick-up chosen for the polo a moment ago must not carry over to
    // it.
    await act(() => salePage.add());
    expect(sandbox().shop.readBasket()?.lines).toMatchObject([
      { storeId: expect.any(String) },
      { storeId: undefined },
    ]);
  });

  test('is given up for the whole bag, which may hold more products than one request takes', async () => {
    const store = await fillBag([{ ...polo, storeId: MADISON }, sale]);
    sandbox().shop.sellOut(polo.variantId, SOHO);
    // With the two products of the bag these make 25 ids. The search has to cope with all of them
    // and still show the card.
    const others = Array.from({ length: 23 }, (_, place) => `other-${place}`);
    const allProductIds = [polo.variantId, sale.variantId, ...others];
    const { closeScreen } = await openFinder(
      SHOP,
      { isFromCart: true, allProductIds, pickUpListId: [polo.variantId] },
      store,
    );
    await search();
    await pressOnCard('SoHo', 'Ship Instead');

    await waitFor(() => expect(closeScreen).toHaveBeenCalledTimes(1));
    // The polo was to be picked up at Madison. Shipping without a single line named in the route
    // clears its store and leaves the sale item as it was.
    expect(sandbox().shop.readBasket()?.lines).toMatchObject([
      { storeId: undefined },
      { storeId: undefined },
    ]);
  });

  test('that fails after "Proceed" closes the sheet, tells so and keeps the first store', async () => {
    const store = await fillBag([{ ...polo, storeId: MADISON }]);
    await waitFor(() => expect(preferredStoreSelector(store.getState())?.id).toBe(MADISON));
    const pickUpListId = [polo.variantId];
    const { closeScreen } = await openFinder(SHOP, { isFromCart: true, pickUpListId }, store);
    await search();
    await pressOnCard('SoHo', 'Pick up here');
    // Set after the press on the card, so that the question comes up as usual and the fault meets
    // what "Proceed" sends.
    sandbox().breakRequest('isBopis=true', {
      status: 400,
      body: { fault: { type: 'InvalidStoreException' } },
    });
    await pressWhenShown('Proceed');

    await waitFor(() => expect(screen.queryByText(/limited to a single store/)).not.toBeOnTheScreen());
    expect(toast).toHaveBeenCalledWith(expect.stringMatching(FAILURE), { type: 'error' });
    expect(preferredStoreSelector(store.getState())?.id).toBe(MADISON);
    // The finder stays open, so the shopper can choose another store or try again.
    expect(closeScreen).not.toHaveBeenCalled();
  });
});
