/*
 * Checks that the dot index, counted from 0, is announced and shown counted from 1: index 2 is
 * slide 3.
 */
import { render, screen } from '@testing-library/react-native';
import { Pagination } from './Pagination';

test('a pagination tells where a carousel stands that has no frame', () => {
  render(<Pagination dotsLength={4} activeDotIndex={2} width={200} />);
  expect(screen.getByRole('progressbar', { name: 'Slide 3 of 4' })).toBeOnTheScreen();
  expect(screen.getByTestId('carousel-counter')).toHaveTextContent('3 / 4');
});
