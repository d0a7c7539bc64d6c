import { fireEvent, screen } from '@testing-library/react-native';
import { addNonTamselItems } from '@/state/cart/notices';
import { getNonTamselItems } from '@/state/selectors/cart';
import { createTestStore } from '@/testing/createTestStore';
import { renderWithApp } from '@/testing/renderWithApp';
import { NonShoppableItemsComponent } from './NonShoppableItemsComponent';

it.each([
  [['A'], /^This product is not shoppable/, []],
  [['A', 'B', 'C'], /^These products are not shoppable/, ['+3']],
])('tells of the products %j until it is closed', (productIDs, message, counts) => {
  const items = { productIDs, productImgURLs: {} };
  const store = createTestStore();
  addNonTamselItems(store.dispatch, items);
  renderWithApp(<NonShoppableItemsComponent nonTamselItems={items} />, { store });

  expect(screen.getByRole('alert')).toHaveTextContent(message);
  expect(screen.queryAllByText(/^\+/).map(({ props }) => props.children)).toEqual(counts);

  fireEvent.press(screen.getByRole('button', { name: 'Close notification' }));
  expect(getNonTamselItems(store.getState()).productIDs).toEqual([]);
});
