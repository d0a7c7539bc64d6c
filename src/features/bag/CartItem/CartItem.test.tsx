/*
 * Tests a bag line at two levels. Some tests render it alone from a made-up record; others fill a
 * basket in the sandbox shop, set its stock and open the whole bag. The checkout summary is
 * rendered for the same lines where both must agree on stock or quantity.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { BagSummary } from '@/screens/Checkout/summary/BagSummary';
import { CartShortInfo } from '@/screens/Checkout/summary/CartShortInfo';
import { getCart, getCartItems } from '@/state/selectors/cart';
import { requestsTo } from '@/testing/commerce';
import { bagLine, bagSettles, fillBag, openBag } from '@/testing/openBag';
import { aCartLine, aProduct, usd } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { CartItem } from './CartItem';
import { describeShortage } from './lineRules';

// Attributes that cannot be parsed cost the initials alone: the colour is still shown.
test.each([
  ['{"TX":"ABC"}', 'Navy\nInitials: ABC'],
  ['not JSON', 'Navy'],
])('the monogram details of %s', (attributes, details) => {
  const optionItems = [
    { id: 'monogramType', value: 'Yes', text: 'Yes' },
    { id: 'OMS_TC1', value: 'navy', text: 'Navy' },
    { id: 'OMS_CT1', value: '', text: '' },
  ];
  renderWithApp(
    <CartItem
      item={aCartLine({ c_isMonogramProduct: true, optionItems, c_cyoAttributeSets: [attributes] })}
    />,
  );

  fireEvent.press(screen.getByRole('button', { name: 'Monogram details' }));
  // A string has to match the whole text, so this also shows that the "Yes" of monogramType is
  // left out.
  expect(screen.getByText(details)).toBeOnTheScreen();
});

// Undefined means that nothing is said. Two in stock for a line of three bring the message, unless
// more can be back-ordered.
test.each<[string, Partial<NormalizedProduct['inventory']>, number, string | undefined]>([
  ['none of them there', {}, 0, undefined],
  ['some of them there', { backorderable: true }, 2, undefined],
  ['no more to come', {}, 2, 'Only 2 left in stock.'],
])('three that can be ordered, with %s', (_, inventory, stockLevel, shortage) => {
  const product = aProduct({ stockLevel, inventory: { orderable: true, ...inventory } });
  expect(describeShortage(aCartLine({ quantity: 3 }), product)).toBe(shortage);
});

test('the chosen way of delivery is said to be chosen', () => {
  renderWithApp(<CartItem item={aCartLine()} />);
  // Asks for the selected state that a screen reader gets, not for a look.
  expect(screen.getByRole('button', { name: 'Delivery' })).toBeSelected();
  expect(screen.getByRole('button', { name: 'Pick Up' })).not.toBeSelected();
});

test('a pick-up joins the others at the store that was chosen last, though their lines name two', async () => {
  const { stocked, alsoStocked } = sampleStores;
  const lines = [
    { ...samples.sale, storeId: stocked },
    { ...samples.polo, storeId: alsoStocked },
  ];
  // The last product has no store, so it starts as a delivery, at index 2.
  const store = await fillBag([...lines, samples.singleVariant]);
  const item = getCartItems(store.getState())[2];
  if (item) renderWithApp(<CartItem item={item} />, { store });
  fireEvent.press(screen.getByRole('button', { name: 'Pick Up' }));

  // The store of the second line wins: the new pick-up takes it, and the first line is moved there
  // as well.
  const expected = Array(3).fill({ storeId: alsoStocked });
  await waitFor(() => expect(sandbox().shop.readBasket()?.lines).toMatchObject(expected));
});

test('few left are low stock where the line comes from: online, or in its store', async () => {
  const { stock } = sandbox().shop;
  // The polo is scarce online and the sale item in the store. Of the three lines, 0 and 2 are
  // therefore low, while 1 is the polo from the store, whose stock there was not lowered.
  stock.set(samples.polo.variantId, 3);
  stock.set(samples.sale.variantId, 3, sampleStores.stocked);
  const store = await fillBag([
    samples.polo,
    ...[samples.polo, samples.sale].map((product) => ({ ...product, storeId: sampleStores.stocked })),
  ]);
  const { unmount } = await openBag(store);
  expect(await bagLine(2).findByText('Low Stock')).toBeOnTheScreen();
  expect(bagLine(0).getByText('Low Stock')).toBeOnTheScreen();
  expect(bagLine(1).queryByText('Low Stock')).toBeNull();
  // The bag has to go before the summary is rendered, or its own labels would be counted among the
  // two below.
  unmount();

  renderWithApp(<BagSummary cart={getCart(store.getState())} />, { store });
  fireEvent.press(screen.getByRole('button', { name: 'In your bag (3)' }));
  await waitFor(() => expect(screen.getAllByText('Low Stock')).toHaveLength(2));
});

test('the stock of all pick-ups is read together, and stands until one asks for more and it has been read again', async () => {
  const { stocked: storeId } = sampleStores;
  const { stock } = sandbox().shop;
  stock.set(samples.polo.variantId, 2, storeId);
  stock.set(samples.sale.variantId, 3, storeId);
  await openBag(
    await fillBag([samples.polo, samples.sale, samples.dress].map((each) => ({ ...each, storeId }))),
  );
  expect(await screen.findAllByText('Low Stock')).toHaveLength(2);
  // Waits for the new quantity to show, so that one press is done before the next step.
  const increase = async (place: number, quantity: string) => {
    fireEvent.press(bagLine(place).getByRole('button', { name: 'Increase' }));
    expect(await bagLine(place).findByText(quantity)).toBeOnTheScreen();
  };
  // Two are wanted and two were read, so the known stock still answers and no second request goes
  // out. Settling first lets a late request show up in the count.
  await increase(0, 'Qty: 2');
  await bagSettles();
  expect(requestsTo('bopis_stores')).toHaveLength(1);

  stock.set(samples.polo.variantId, 30, storeId);
  const reading = sandbox().breakRequest('bopis_stores', 'stall');
  await increase(0, 'Qty: 3');
  await waitFor(() => expect(requestsTo('bopis_stores')).toHaveLength(2));
  expect(bagLine(1).getByText('Low Stock')).toBeOnTheScreen();
  reading.mend();
  // The polo now has 30, so the label that remains is the sale item's, with 3 in stock.
  await waitFor(() => expect(screen.getAllByText('Low Stock')).toHaveLength(1));
  await bagSettles();
});

test.each(['c_isVirtualGiftCard', 'c_isDonationProduct'])(
  'equal lines of %s say how many they are',
  (kind) => {
    // Three at 75 make the line's price of 225.
    const item = aCartLine({ [kind]: true, quantity: 3, c_gcPrice: 75, price: usd(225) });
    renderWithApp(<CartItem item={item} />);
    expect(screen.getByText('Qty: 3')).toBeOnTheScreen();
    // These kinds have no stepper, so the quantity is shown as plain text.
    expect(screen.queryByRole('button', { name: 'Increase' })).toBeNull();
    screen.unmount();

    renderWithApp(<CartShortInfo item={item} />);
    expect(screen.getByText('Quantity: 3')).toBeOnTheScreen();
    expect(screen.getByText('Item Total: $225.00')).toBeOnTheScreen();
  },
);

// Each kind of recipe id reaches the designer under its own parameter. No itemDetails are passed,
// which stands for a product that has not been read.
test.each([
  [{ c_fluidRecipeId: 'r1', c_cyoProductId: 'CYO1' }, 'fluidRecipeId=r1&cyoProductId=CYO1'],
  [{ c_unmadeRecipeId: 'r2' }, 'designId=r2'],
])('a design is changed in its designer, also while its product cannot be read: %j', (design, saved) => {
  const { navigator } = renderWithApp(<CartItem item={aCartLine(design)} />);
  fireEvent.press(screen.getByRole('button', { name: 'Cart product image' }));
  expect(navigator.push).toHaveBeenCalledWith(
    '/external',
    expect.objectContaining({ uri: expect.stringContaining(saved) }),
  );
  expect(screen.queryByRole('button', { name: 'Increase' })).toBeNull();
});

test('promotion messages last from one basket check to the next', () => {
  const c_appliedProductPromotion = [
    { showMessageInCart: true, name: 'Internal', overridePromoNameInCart: '25% off' },
    { showMessageInCart: false, name: 'Hidden' },
  ];
  renderWithApp(<CartItem item={aCartLine({ isBasketCallData: true, c_appliedProductPromotion })} />);

  // This line carries no promotions but does not come from a basket check either, so the earlier
  // message stays. The next one does come from a check, and its lack of promotions counts.
  screen.rerender(<CartItem item={aCartLine()} />);
  expect(screen.getByText('25% off')).toBeOnTheScreen();
  screen.rerender(<CartItem item={aCartLine({ isBasketCallData: true })} />);
  expect(screen.queryByText('25% off')).toBeNull();
});

test('a pick-up that its store can no longer fill says so, and the delivered line beside it does not', async () => {
  const store = await fillBag([samples.polo, { ...samples.polo, storeId: sampleStores.stocked }]);
  // Sold out after the basket was filled, so the line is already a pick-up when its store runs
  // dry.
  sandbox().shop.sellOut(samples.polo.variantId, sampleStores.stocked);
  await openBag(store);

  expect(
    await bagLine(1).findByText('The store has none of these left. You can have them delivered.'),
  ).toBeOnTheScreen();
  // The pattern covers the wording of both online and store shortages.
  expect(bagLine(0).queryByText(/in stock|the store/i)).toBeNull();
});
