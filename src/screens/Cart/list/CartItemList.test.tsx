/*
 * Runs the whole bag screen against a sandbox shop and checks what shoppers see, what the shop's
 * basket ends up holding and which requests, toasts, announcements and analytics hits go out. A
 * test usually fills a bag, opens it, presses buttons by line and label, and waits for the basket
 * or the screen to catch up. Several stall or break requests on purpose, to fix the order in which
 * overlapping changes arrive. Quantities start at one unless the sample says otherwise.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { CTA_DEBOUNCE_TIMEOUT } from '@/foundation/constants/timing';
import { Notification } from '@/foundation/toast/Notification';
import { sleep } from '@/foundation/utils/sleep';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { shopSamples } from '@/sandbox/shop/shopSamples';
import { Cart } from '@/screens/Cart/Cart';
import { addToProductList } from '@/state/productLists/addToProductList';
import { requireWishlistId } from '@/state/productLists/fetchProductLists';
import { requestsTo } from '@/testing/commerce';
import { createTestStore, signInMember } from '@/testing/createTestStore';
import { fakeDevice } from '@/testing/device';
import { bagLine, bagSettles, fillBag, openBag } from '@/testing/openBag';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { adobeHits } from '@/testing/vendors';

const { polo, sale, monogram, giftCard, giftBox } = samples;
/**
 * Read afresh on each call, so that waitFor sees the basket change between its tries.
 */
const basket = () => sandbox().shop.readBasket();
const press = (place: number, name: string) => fireEvent.press(bagLine(place).getByRole('button', { name }));
/**
 * Gives the labels in the order in which they are drawn, without the first two enabled buttons of
 * the line. Disabled buttons are missing from the result, so a label that is absent may still be
 * on the screen.
 */
const enabledButtons = (place: number) =>
  bagLine(place)
    .getAllByRole('button', { disabled: false })
    .map(({ props }) => props.accessibilityLabel)
    .slice(2);

test('each kind of line offers only what can be done with it', async () => {
  const monogrammed = { ...monogram, custom: { c_isMonogramProduct: true } };
  await openBag(await fillBag([{ variantId: polo.lowStockVariantId }, monogrammed, giftCard]));

  // The monogrammed line can go down but not up, and offers no enabled pick-up, move or edit. The
  // gift card can only be removed.
  expect([0, 1, 2].map(enabledButtons)).toEqual([
    ['Decrease', 'Increase', 'Pick Up', 'Remove cart item', 'Move cart item', 'Edit cart item'],
    ['Decrease', 'Remove cart item'],
    ['Remove cart item'],
  ]);
  // A bag has as many buttons of each name as lines.
  const hints = bagLine(0)
    .getAllByRole('button')
    .map(({ props }) => props.accessibilityHint);
  // A set folds equal hints into one, so this holds only if every button of the line carries the
  // product's name.
  expect(new Set(hints)).toEqual(new Set([polo.name]));
  expect(bagLine(0).getByText('Low Stock')).toBeOnTheScreen();
  expect(bagLine(1).getByText(/not eligible for store pick up/)).toBeOnTheScreen();
  await waitFor(() => expect(fakeDevice.storage.get('hideFirstSwipeAnimation')).toBe('true'));
});

test('the hint that a line can be swiped waits for a shopper who sees it', async () => {
  const store = await fillBag([polo]);
  const page = (isInView: boolean) => (
    <InViewContext value={isInView}>
      <Cart componentId="/cart" />
    </InViewContext>
  );
  // Rendered out of view first. After 700 ms the flag must still be unset, and only the second
  // render, in view, may set it.
  renderWithApp(page(false), { store });
  await act(() => sleep(700));
  expect(fakeDevice.storage.get('hideFirstSwipeAnimation')).toBeUndefined();

  screen.rerender(page(true));
  await waitFor(() => expect(fakeDevice.storage.get('hideFirstSwipeAnimation')).toBe('true'));
});

test('a burst of presses is one step, and two boxed lines changed together keep their boxes counted', async () => {
  const custom = { c_hasGiftBox: true };
  await openBag(
    await fillBag([
      { ...polo, custom },
      { ...sale, custom },
    ]),
  );

  // The two presses on the first line count as one step, from 1 to 2. Both lines then hold 2, and
  // each unit has its box: 2 + 2 = 4.
  press(0, 'Increase');
  press(0, 'Increase');
  press(1, 'Increase');

  await waitFor(() => expect(screen.getAllByText('Qty: 2')).toHaveLength(2));
  expect(basket()?.quantities).toEqual({ [polo.variantId]: 2, [sale.variantId]: 2, [giftBox.variantId]: 4 });
  await bagSettles();
});

test('"+" and "−" at once undo each other, and take no line out of the bag', async () => {
  await openBag(await fillBag([polo, sale]));
  press(0, 'Increase');
  press(0, 'Decrease');
  press(1, 'Increase');

  // The first line's presses add up to 1 + 1 - 1 = 1, so it has nothing to send. The single
  // request that is counted below belongs to the second line.
  await waitFor(() => expect(basket()?.quantities).toEqual({ [polo.variantId]: 1, [sale.variantId]: 2 }));
  await bagSettles();
  expect(requestsTo('/items/')).toHaveLength(1);
});

test('a "+" while the one before is still on the way comes after it', async () => {
  await openBag(await fillBag([polo]));
  const first = sandbox().breakRequest(/PATCH .*\/items\//, 'stall');
  press(0, 'Increase');
  // The second press must come once the first request is under way, or both would merge into one
  // step. Waiting past the debounce time then makes it a step of its own while the first is still
  // held back. The end is 1 + 1 + 1 = 3.
  await act(() => first.reached);
  press(0, 'Increase');
  await act(() => sleep(CTA_DEBOUNCE_TIMEOUT + 50));
  first.mend();

  await waitFor(() => expect(basket()?.quantities).toEqual({ [polo.variantId]: 3 }));
  await bagSettles();
});

test('a "+" that waited behind one that failed is taken, too', async () => {
  const toast = jest.spyOn(Notification, 'showToast').mockImplementation();
  await openBag(await fillBag([{ ...polo, custom: { c_hasGiftBox: true } }]));
  // One PATCH is held back and one answers with a 500, so the first step fails while the second
  // waits behind it. The bag ends at 2 rather than 3, with a single toast for the step that was
  // lost.
  const boxes = sandbox().breakRequest(/PATCH .*\/items\//, 'stall');
  sandbox().breakRequest(/PATCH .*\/items\//, { status: 500 });
  press(0, 'Increase');
  await act(() => boxes.reached);
  press(0, 'Increase');
  await act(() => sleep(CTA_DEBOUNCE_TIMEOUT + 50));
  boxes.mend();

  expect(await screen.findByText('Qty: 2')).toBeOnTheScreen();
  expect(toast).toHaveBeenCalledTimes(1);
  await bagSettles();
  toast.mockRestore();
});

test.each(['Increase', 'Pick Up'])('"%s" goes with its line when that is removed at once', async (name) => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  const toast = jest.spyOn(Notification, 'showToast').mockImplementation();
  await openBag(await fillBag([polo, { ...sale, storeId: sampleStores.stocked }]));
  // Stalling the product request keeps the pressed action from finishing before the removal.
  const stock = sandbox().breakRequest('/products/', 'stall');
  press(0, name);
  press(0, 'Remove cart item');
  await waitFor(() => expect(basket()?.quantities).toEqual({ [sale.variantId]: 1 }));
  stock.mend();
  // Waits past the debounce time, so that a step left over from the removed line would have had
  // its chance to go out and raise a toast.
  await act(() => sleep(CTA_DEBOUNCE_TIMEOUT + 50));
  await bagSettles();

  expect(toast).not.toHaveBeenCalled();
  expect(adobeHits('cartRemove')).toHaveLength(1);
  expect(say).toHaveBeenCalledWith(`Removed - ${polo.name}`, { queue: true });
  toast.mockRestore();
});

test('a line that is switched to delivery while its "+" is on the way ends with both', async () => {
  await openBag(await fillBag([{ ...polo, storeId: sampleStores.stocked }]));
  const step = sandbox().breakRequest(/PATCH .*\/items\//, 'stall');
  press(0, 'Increase');
  await act(() => step.reached);
  // The switch to delivery is pressed while the quantity request hangs. Neither change may
  // overwrite the other: the line ends with 2 units and no store.
  press(0, 'Delivery');
  step.mend();

  await waitFor(() => expect(basket()?.lines).toMatchObject([{ quantity: 2, storeId: undefined }]));
  await bagSettles();
});

test('stepping a pick-up line down to nothing gives up its store, and is reported and said as a removal', async () => {
  const say = jest.spyOn(AccessibilityInfo, 'announceForAccessibilityWithOptions').mockClear();
  await openBag(await fillBag([{ ...polo, storeId: sampleStores.stocked }]));
  press(0, 'Decrease');

  expect(await screen.findByText('Your Shopping Bag is Empty')).toBeOnTheScreen();
  // A single request carries both changes. The store is given up with null because JSON keeps a
  // null, whereas a property set to undefined would drop out of the body.
  expect(requestsTo('/items/').map(({ body }) => JSON.parse(body))).toEqual([
    { quantity: 0, c_fromStoreId: null },
  ]);
  await waitFor(() => expect(adobeHits('cartRemove')).toHaveLength(1));
  expect(say).toHaveBeenLastCalledWith(`Removed - ${polo.name}`, { queue: true });
});

test('a step over the stock says what is left', async () => {
  const toast = jest.spyOn(Notification, 'showToast').mockImplementation();
  await openBag(await fillBag([{ ...polo, quantity: 2 }]));
  // With 2 in the bag and 2 in stock, a step to 3 is refused. Afterwards the stock falls to 1,
  // below what the bag holds, and the message must follow the new figure.
  sandbox().shop.stock.set(polo.variantId, 2);
  press(0, 'Increase');
  await waitFor(() => expect(toast).toHaveBeenLastCalledWith('Only 2 left in stock.', expect.anything()));

  sandbox().shop.stock.set(polo.variantId, 1);
  press(0, 'Increase');
  await waitFor(() => expect(toast).toHaveBeenLastCalledWith('Only 1 left in stock.', expect.anything()));
  await bagSettles();
  toast.mockRestore();
});

test('a quantity or a removal that the shop turns down says so, and the line stays as it was', async () => {
  const toast = jest.spyOn(Notification, 'showToast').mockImplementation();
  await openBag(await fillBag([polo]));
  sandbox().breakRequest('/items/', { status: 500 }, { times: Infinity });

  press(0, 'Increase');
  // The removal waits for the first toast. Pressed at once, it would take the pending step with
  // it, and only one failure would be told.
  await waitFor(() => expect(toast).toHaveBeenCalledTimes(1));
  press(0, 'Remove cart item');
  await waitFor(() => expect(toast).toHaveBeenCalledTimes(2));
  expect(await screen.findByText('Qty: 1')).toBeOnTheScreen();
  await bagSettles();
  toast.mockRestore();
});

test('a line leaves the bag only once it is on the wishlist', async () => {
  const store = createTestStore();
  const { id } = shopSamples.member;
  await signInMember(store);
  // Puts the product on the wishlist through the app first, so the store has seen it there before
  // the shop's own list is emptied. A move that trusted the store's copy would then drop the line
  // without saving the wish.
  await addToProductList(store.dispatch, await requireWishlistId(store), polo.variantId, id);
  await openBag(await fillBag([polo], store));

  // The website has taken the wish off the list since.
  const list = sandbox().shop.members.get(id)?.productLists[0];
  if (list) list.items = [];
  const outage = sandbox().breakRequest(/^POST .*product_lists/, { status: 500 }, { times: Infinity });
  press(0, 'Move cart item');
  await waitFor(() => expect(bagLine(0).queryByLabelText('Loading')).not.toBeOnTheScreen());
  // While the wishlist request fails, the line has to stay in the basket and no confirmation may
  // show.
  expect(basket()?.quantities).toEqual({ [polo.variantId]: 1 });
  expect(screen.queryByText('Added to Wishlist')).toBeNull();

  outage.mend();
  press(0, 'Move cart item');
  expect(await screen.findByText('Added to Wishlist')).toBeOnTheScreen();
  expect(basket()?.quantities).toEqual({});
  // The list object is the shop's own, so this reads what the second move has added to it. Without
  // a list, undefined fails the match.
  expect(list?.items).toMatchObject([{ productId: polo.variantId }]);
});

test('the row of pick-ups names the store at which the bag waits, whatever was chosen last', async () => {
  const { stocked, alsoStocked } = sampleStores;
  await fillBag([{ ...polo, storeId: stocked }]);
  sandbox().breakRequest(`/stores/${alsoStocked}`, { status: 500 }, { times: 9 });
  // The second bag waits at another store than the one before it. The row has to name the same
  // street in its text and in the hint for screen readers.
  await openBag(await fillBag([{ ...sale, storeId: alsoStocked }]));
  const row = screen.getByRole('button', { name: 'Edit pick up store' });
  expect(row).toHaveTextContent(/84 Greene Street/);
  expect(row).toHaveProp('accessibilityHint', expect.stringContaining('84 Greene Street'));
});

test("pick-up uses the bag's store when it has the product, and looks for another when it has not", async () => {
  const storeId = sampleStores.stocked;
  const { navigator } = await openBag(await fillBag([{ ...polo, storeId }, sale]));
  await screen.findByText(/Madison Avenue/);

  // Sold out at the bag's store, the product can't join the pick-up there, so the press opens the
  // store finder. Its pickUpListId holds only the line that is already a pick-up.
  sandbox().shop.sellOut(sale.variantId, storeId);
  press(1, 'Pick Up');
  await waitFor(() =>
    expect(navigator.open).toHaveBeenCalledWith('/cart/cart-items/find-store', {
      allProductIds: [polo.variantId, sale.variantId],
      isFromCart: true,
      itemId: basket()?.lines[1]?.id,
      pickUpListId: [polo.variantId],
      productVariantId: sale.variantId,
    }),
  );

  sandbox().shop.stock.set(sale.variantId, 5, storeId);
  // A press on a disabled button does nothing, so the test waits until the line accepts one again.
  await waitFor(() => expect(bagLine(1).getByRole('button', { name: 'Pick Up' })).toBeEnabled());
  press(1, 'Pick Up');
  await screen.findByText('Pick Up (2 items)');
  press(0, 'Delivery');
  await screen.findByText('Pick Up (1 item)');
  expect(basket()?.lines.map(({ storeId }) => Boolean(storeId))).toEqual([false, true]);
  await bagSettles();
});

test('a pick-up joins the others where another device has moved them, once the shopper knows of that', async () => {
  const { stocked, alsoStocked } = sampleStores;
  await openBag(await fillBag([{ ...polo, storeId: alsoStocked }, sale]));
  sandbox().shop.movePickUps(stocked);
  press(1, 'Pick Up');
  await screen.findByText(/Madison Avenue/);
  // The first press brings up the new address but leaves the second line as it was. Only the press
  // after that, with the address on the screen, joins it to the pick-up.
  expect(basket()).toMatchObject({
    pickUpStoreId: stocked,
    lines: [{ storeId: stocked }, { storeId: undefined }],
  });

  await waitFor(() => expect(bagLine(1).getByRole('button', { name: 'Pick Up' })).toBeEnabled());
  press(1, 'Pick Up');
  await screen.findByText('Pick Up (2 items)');
  expect(basket()?.pickUpStoreId).toBe(stocked);
  await bagSettles();
});

test('editing opens the product page on that line', async () => {
  const { navigator } = await openBag(await fillBag([{ ...polo, custom: { c_masterProdId: polo.id } }]));
  press(0, 'Edit cart item');

  // The path takes the master product's id, while the variant and the basket line travel as
  // parameters, so the page can tell which line it edits.
  expect(navigator.open).toHaveBeenCalledWith(
    `/product/${polo.id}`,
    expect.objectContaining({
      editCartItemMode: true,
      editableCartItemID: basket()?.lines[0]?.id,
      preselectedVariantID: polo.variantId,
    }),
  );
});
