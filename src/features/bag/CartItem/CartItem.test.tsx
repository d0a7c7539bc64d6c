import { fireEvent, screen } from '@testing-library/react-native';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { bagLine, fillBag, openBag } from '@/testing/openBag';
import { aCartLine, aProduct } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { CartItem } from './CartItem';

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
  expect(screen.getByText(details)).toBeOnTheScreen();
});

test('the chosen way of delivery is said to be chosen', () => {
  renderWithApp(<CartItem item={aCartLine()} />);
  expect(screen.getByRole('button', { name: 'Delivery' })).toBeSelected();
  expect(screen.getByRole('button', { name: 'Pick Up' })).not.toBeSelected();
});

test('few left online are low stock for a delivery, not for a pick-up', () => {
  const itemDetails = aProduct({ stockLevel: 1, inventory: { orderable: true } });
  renderWithApp(<CartItem item={aCartLine()} itemDetails={itemDetails} />);
  expect(screen.getByText('Low Stock')).toBeOnTheScreen();
  screen.rerender(<CartItem item={aCartLine({ c_fromStoreId: '1001' })} itemDetails={itemDetails} />);
  expect(screen.queryByText('Low Stock')).toBeNull();
});

test('promotion messages last from one basket check to the next', () => {
  const c_appliedProductPromotion = [
    { showMessageInCart: true, name: 'Internal', overridePromoNameInCart: '25% off' },
    { showMessageInCart: false, name: 'Hidden' },
  ];
  renderWithApp(<CartItem item={aCartLine({ isBasketCallData: true, c_appliedProductPromotion })} />);

  screen.rerender(<CartItem item={aCartLine()} />);
  expect(screen.getByText('25% off')).toBeOnTheScreen();
  screen.rerender(<CartItem item={aCartLine({ isBasketCallData: true })} />);
  expect(screen.queryByText('25% off')).toBeNull();
});

test('a pick-up that its store can no longer fill says so, and the delivered line beside it does not', async () => {
  const store = await fillBag([samples.polo, { ...samples.polo, storeId: sampleStores.stocked }]);
  sandbox().shop.sellOut(samples.polo.variantId, sampleStores.stocked);
  await openBag(store);

  expect(
    await bagLine(1).findByText('The store has none of these left. You can have them delivered.'),
  ).toBeOnTheScreen();
  expect(bagLine(0).queryByText(/in stock|the store/i)).toBeNull();
});
