/*
 * Renders the in-store carousel and the promo block within the app wrapper, then checks what the
 * shopper sees and which path a press opens on the returned navigator.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { pressButton } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { InStoreCarousel } from './InStoreCarousel';
import { StoreEventsPromoComponent } from './StoreEventsPromoComponent';

test('a product shows five colours and counts the rest, and no stars without reviews', () => {
  // Seven colours against the carousel's limit of five leave two over, hence the `+ 2` that is
  // pressed below.
  const values = [...'ABCDEFG'].map((value) => ({ name: value, value, available: value !== 'B' }));
  const product = {
    id: '7',
    primaryCategoryId: 'men',
    options: [{ id: 'color', name: 'Color', values }],
    review: { statistics: { averageRating: 4, reviewCount: 0 } },
  };
  const { navigator } = renderWithApp(<InStoreCarousel items={[product]} />);

  expect(screen.getAllByRole('radio')).toHaveLength(5);
  expect(screen.getByRole('radio', { name: 'B' })).toBeDisabled();
  // The average is 4 but the count is 0, so the missing count alone has to keep the stars away.
  expect(screen.queryByRole('img')).toBeNull();
  pressButton('+ 2');
  expect(navigator.open).toHaveBeenCalledWith('/shop/product/7', { category: 'men' });
});

test('several cards are counted, and only one with a location leads anywhere', () => {
  const cards = [
    { id: '1', title: 'Tasting', subtitle: 'Friday' },
    { id: '2', title: 'Tailoring', subtitle: 'Sunday', location: '/external', html: '<p>Hi</p>' },
  ];
  const { navigator } = renderWithApp(
    <StoreEventsPromoComponent title="Events" storeEventsPromosList={cards} />,
  );

  expect(screen.getByText('1/2')).toBeOnTheScreen();
  expect(screen.getByRole('button')).toHaveAccessibleName('Tailoring');
  // Both titles are pressed, yet one call is expected, since the first card has no `location`.
  for (const { title } of cards) fireEvent.press(screen.getByText(title));
  expect(navigator.open.mock.calls).toEqual([['/external', { html: '<p>Hi</p>' }]]);
});
