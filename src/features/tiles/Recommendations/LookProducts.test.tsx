/*
 * Checks the look section through the rendered app: how its products are split into pages, and
 * where a press on a row or on its bag button leads.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { range } from 'es-toolkit/math/range';
import { aProduct, aVariantProduct } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { LookProducts } from './LookProducts';

/**
 * The end of range is excluded, so this makes nine pieces: two full pages and a last one with a
 * single piece.
 */
const look = range(1, 10).map((number) => aProduct({ id: `P${number}`, title: `Piece ${number}` }));
const titles = () => screen.getAllByText(/^Piece/).map(({ children }) => children.join(''));
const turn = (direction: 'prev' | 'next') =>
  fireEvent.press(screen.getByLabelText(`Carousel ${direction} arrow`));

afterEach(() => jest.useRealTimers());

it('pages four at a time, and never past either end', () => {
  renderWithApp(<LookProducts lookProducts={look} />);
  // Already on the first page, so this press must change nothing; the next one then lands on
  // pieces 5 to 8.
  turn('prev');
  turn('next');
  expect(titles()).toEqual(['Piece 5', 'Piece 6', 'Piece 7', 'Piece 8']);
  turn('next');
  turn('next');
  expect(titles()).toEqual(['Piece 9']);

  // The list shrinks while the third page is open, and the section must fall back to a page that
  // exists.
  screen.rerender(<LookProducts lookProducts={look.slice(0, 2)} />);
  expect(titles()).toEqual(['Piece 1', 'Piece 2']);
});

it('opens a row as a cross-sell, and its button on the variant', async () => {
  jest.useFakeTimers();
  const { navigator } = renderWithApp(<LookProducts lookProducts={[aVariantProduct()]} />);
  fireEvent.press(screen.getByText('Knit Shirt'));
  // Two quick presses must lead to a single opening, which is why only one cross-sell call is
  // expected below.
  fireEvent.press(screen.getByText('Knit Shirt'));
  await act(() => jest.advanceTimersByTimeAsync(500));
  await act(async () => fireEvent.press(screen.getByLabelText('Add to bag')));

  expect(navigator.open.mock.calls).toEqual([
    ['/product/V1', { title: 'Knit Shirt', productFindingMethod: 'cross-sell', xSellType: 'CTL' }],
    ['/product/V1', undefined],
  ]);
});
