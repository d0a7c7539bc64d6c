/*
 * Opens the similar items sheet and checks its three outcomes besides plain success: the page's
 * recommendations as a substitute, a message when there are none of those either, and a retry
 * after a failure. The answers of the sandbox are broken before the sheet opens, since opening it
 * is what sends the request.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { samples } from '@/sandbox/catalogue/samples';
import { aProduct } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { SimilarItemsComponent } from './SimilarItemsComponent';

/**
 * The products passed in play the part of the page's own recommendations; without them there is
 * nothing to fall back on.
 */
function openSheet(externalProducts?: NormalizedProduct[]) {
  const view = renderWithApp(
    <SimilarItemsComponent productId={samples.polo.id} ymal={{ externalProducts }} />,
  );
  fireEvent.press(screen.getByRole('button', { name: 'See Similar Items' }));
  return view;
}

it('falls back on the page’s recommendations when nothing is similar', async () => {
  sandbox().breakRequest('similar-items', { status: 200, body: { recs: [] } });
  // Without a price the tile must not offer the add-to-bag button, which is checked below.
  const { navigator } = openSheet([aProduct({ price: undefined })]);
  const tile = await screen.findByLabelText('You may also like product image');
  expect(screen.queryByLabelText('Add to bag')).not.toBeOnTheScreen();

  fireEvent.press(tile);
  // The tag shows that the tile was offered as a recommendation, not as a similar item.
  expect(navigator.open).toHaveBeenCalledWith('/product/P1', expect.objectContaining({ xSellType: 'YMAL' }));
});

it('says so when it has nothing to offer', async () => {
  sandbox().breakRequest('similar-items', { status: 200, body: { recs: [] } });
  openSheet();
  expect(await screen.findByText(/there were no similar items/)).toBeOnTheScreen();
});

// One answer that cannot be parsed and one error status: both must lead to a retry, not to the
// message for an empty list.
it.each(['not-json' as const, { status: 500, body: {} }])(
  'a failure does not pass for having nothing to offer (%#)',
  async (failure) => {
    sandbox().breakRequest('similar-items', failure);
    openSheet();
    fireEvent.press(await screen.findByRole('button', { name: 'Try again' }));
    // The retry is answered normally, and its label belongs to similar items, not to
    // recommendations.
    expect(await screen.findAllByLabelText('Similar item product image')).not.toEqual([]);
  },
);
