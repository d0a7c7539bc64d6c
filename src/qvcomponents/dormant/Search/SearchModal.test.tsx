/*
 * Follows one search through the modal: it is typed and submitted, appears among the recent ones,
 * and goes when they are cleared.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { SearchModal } from './SearchModal';

it('lists a submitted search as recent until the list is cleared', async () => {
  const onInputSubmit = jest.fn();
  render(<SearchModal visible onInputSubmit={onInputSubmit} />);
  fireEvent.changeText(screen.getByLabelText('search bar'), 'linen');
  fireEvent(screen.getByLabelText('search bar'), 'submitEditing');

  expect(onInputSubmit).toHaveBeenCalledWith('linen');
  // The history updates asynchronously, so both the arrival of the row and its removal are
  // awaited.
  expect(await screen.findByLabelText('Search linen')).toBeOnTheScreen();
  expect(screen.getByLabelText('search bar')).toHaveDisplayValue('');

  fireEvent.press(screen.getByLabelText('Clear Recent Search'));
  await waitFor(() => expect(screen.queryByLabelText('Search linen')).not.toBeOnTheScreen());
});
