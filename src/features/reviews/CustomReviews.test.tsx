/*
 * Checks the title and accordion presentations of the reviews, closed and opened.
 */
import { render, screen } from '@testing-library/react-native';
import { pressButton } from '@/testing/interactions';
import { CustomReviews } from './CustomReviews';

const reviews = [{ id: '1', rating: 4, title: 'Wears well', user: {} }];

test('the count stands alone, or heads a section that opens to the sorted reviews', () => {
  render(<CustomReviews type="title" reviewsCount={12} />);
  expect(screen.getByText('Reviews (12)')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();

  // From here on, screen refers to this second render. The count of 12 is independent of the
  // single review passed in, and the list must stay out of the tree until the press.
  render(<CustomReviews type="accordion" reviewsCount={12} reviews={reviews} />);
  expect(screen.queryByText('Wears well')).toBeNull();
  pressButton('Reviews');
  expect(screen.getByLabelText('Sort reviews picker')).toBeOnTheScreen();
  expect(screen.getByText('Wears well')).toBeOnTheScreen();
});
