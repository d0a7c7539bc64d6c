/*
 * Renders the notice with one product and with three, checking the wording, the count over the
 * picture and the close button.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { renderWithApp } from '@/testing/renderWithApp';
import { NonShoppableItemsComponent } from './NonShoppableItemsComponent';

it.each([
  [['A'], /^This product is not shoppable/, []],
  [['A', 'B', 'C'], /^These products are not shoppable/, ['+3']],
])('tells of the products %j until it is closed', (productIDs, message, counts) => {
  const onClose = jest.fn();
  const items = productIDs.map((id) => ({ id: id, productId: id, isDesign: false }));
  renderWithApp(<NonShoppableItemsComponent items={items} onClose={onClose} />);

  expect(screen.getByRole('alert')).toHaveTextContent(message);
  // With one product the query matches nothing and yields an empty list, so the same assertion
  // also proves that no count is drawn.
  expect(screen.queryAllByText(/^\+/).map(({ props }) => props.children)).toEqual(counts);

  fireEvent.press(screen.getByRole('button', { name: 'Close notification' }));
  expect(onClose).toHaveBeenCalled();
});
