/*
 * Tests the listing tile as a whole: choosing a colour, promotion text, which picture and route a
 * product opens with, and the delayed toggle of the heart. Most tests load a sample product from
 * the commerce data source, and the rest build a small one. The heart's tests use the guest
 * wishlist in a test store and read the result from both the screen and that store.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedProduct } from '@/commerce/records/product';
import { samples } from '@/sandbox/catalogue/samples';
import { fetchProductLists } from '@/state/productLists/fetchProductLists';
import { GuestWishlist } from '@/state/productLists/GuestWishlist';
import { getIsInWishlist } from '@/state/selectors/wishlist';
import { createTestStore } from '@/testing/createTestStore';
import { passTime } from '@/testing/interactions';
import { aProduct } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { adobeHits, callsTo } from '@/testing/vendors';
import { ProductIndexGridItemComponent } from './ProductIndexGridItemComponent';

/**
 * Gives back another mock function, so the result can itself be called. The tests look only at the
 * arguments of the outer call.
 */
const openProductDetailsPage = jest.fn(() => jest.fn());
const size = { width: 194, height: 241 };
const tile = (item: NormalizedProduct) => (
  <ProductIndexGridItemComponent
    item={item}
    gridItemDimensions={size}
    openProductDetailsPage={openProductDetailsPage}
  />
);
const loadPolo = () => commerceDataSource.fetchProduct(samples.polo.id);
/**
 * Matches only the start of the label, since more text can follow these words.
 */
const pressTitle = () => fireEvent.press(screen.getByLabelText(/^Product title/));
const swatch = (name: string) => screen.getByRole('radio', { name });

afterEach(() => {
  jest.useRealTimers();
  // Undoes the spy that makes GuestWishlist.addItem fail, so that later tests can add again.
  jest.restoreAllMocks();
  openProductDetailsPage.mockClear();
});

test('a swatch picks the colour that the product opens in, and stays with its product', async () => {
  const polo = await loadPolo();
  renderWithApp(tile(polo));
  // The polo has seven colours: four dots here, and the other three behind the "+ 3" pressed
  // below.
  expect(screen.getAllByRole('radio')).toHaveLength(4);

  fireEvent.press(swatch('White'));
  fireEvent.press(screen.getByText('+ 3'));
  expect(openProductDetailsPage).toHaveBeenCalledWith(
    polo,
    expect.objectContaining({ optionValue: 'White' }),
    'White',
  );
  // Only the press on White counts as a swatch click; the press on the plus adds no hit.
  expect(adobeHits('PLP swatch click')).toHaveLength(1);

  // The same mounted tile now gets another product id. White must not carry over to it, but has to
  // be there again when the first product returns.
  screen.rerender(tile({ ...polo, id: 'another' }));
  expect(swatch('Navy')).toBeChecked();
  screen.rerender(tile(polo));
  expect(swatch('White')).toBeChecked();
});

test('a promotion that was written as HTML shows as text', async () => {
  // Covers three things at once: tags are removed, the line break becomes a space, and the &amp;
  // entity is decoded.
  const promotion = { promotion_id: 'p', callout_msg: '<b>25% off</b><br />shoes &amp; bags' };
  renderWithApp(tile({ ...(await loadPolo()), promotionsDetails: [promotion] }));
  expect(screen.getByText('25% off shoes & bags')).toBeOnTheScreen();
});

test('a colour without a picture opens from the card image', async () => {
  // With no image groups there is no picture for White, so the first card image is passed, still
  // together with the chosen colour.
  const polo = { ...(await loadPolo()), imageGroups: {} };
  renderWithApp(tile(polo));

  fireEvent.press(swatch('White'));
  pressTitle();
  expect(openProductDetailsPage).toHaveBeenCalledWith(polo, polo.images[0], 'White');
});

test("a product shown with the search hit's picture opens as a screen", () => {
  const { navigator } = renderWithApp(tile(aProduct({ pipFallbackImage: 'https://images.example/p1' })));
  fireEvent.press(screen.getByLabelText('Product grid image'));
  pressTitle();

  // Both the image and the title open the plain product route, without a picture or a colour.
  expect(navigator.open.mock.calls).toEqual([['/product/P1'], ['/product/P1']]);
  expect(openProductDetailsPage).not.toHaveBeenCalled();
});

describe('the heart', () => {
  const heart = () => screen.getByLabelText('Favorite');

  // The product and the lists load on real timers. The fake ones start just before rendering, so
  // the tile's own waits run on the clock that passTime moves.
  async function renderGuestTile() {
    const polo = await loadPolo();
    const store = createTestStore();
    await fetchProductLists(store.dispatch);
    jest.useFakeTimers();
    renderWithApp(tile(polo), { store });
    return { isListed: () => getIsInWishlist(store.getState(), polo.id) };
  }

  test('toggles once for a burst of presses, half a second after the last', async () => {
    const { isListed } = await renderGuestTile();
    fireEvent.press(heart());
    await passTime(300);
    fireEvent.press(heart());
    // The second press at 300 ms restarts the wait, so 799 ms after the first press nothing has
    // happened yet. The next 50 ms pass the 800 mark, and the two presses give one toggle instead
    // of cancelling out.
    await passTime(499);
    expect(heart()).not.toBeSelected();

    await passTime(50);
    expect(heart()).toBeSelected();
    expect(isListed()).toBe(true);

    fireEvent.press(heart());
    await passTime(550);
    expect(isListed()).toBe(false);
    // The list holds a single pair although the heart was toggled twice, so removing reports no
    // action.
    expect(callsTo('dynatrace')).toEqual([
      ['enterManualAction', 'PLP Favorite'],
      ['leaveAction', 'PLP Favorite'],
    ]);
  });

  test('falls back and shows an error for three seconds when adding fails', async () => {
    await renderGuestTile();
    // Rejects only after 100 ms, which leaves a moment in which the add is still under way.
    jest
      .spyOn(GuestWishlist, 'addItem')
      .mockImplementation(() => new Promise((_, reject) => setTimeout(reject, 100, new Error('Full'))));
    fireEvent.press(heart());
    await passTime(500);
    // The heart is filled before the add has finished, and is disabled meanwhile so that it cannot
    // be pressed again.
    expect(heart()).toBeSelected();
    expect(heart()).toBeDisabled();

    await passTime(100);
    expect(heart()).not.toBeSelected();
    expect(screen.getByText(/Something went wrong/)).toBeOnTheScreen();
    await passTime(3000);
    expect(screen.queryByText(/Something went wrong/)).toBeNull();
  });

  test('still adds its own product when the tile is given to another during the wait', async () => {
    const { isListed } = await renderGuestTile();
    fireEvent.press(heart());
    // The same tile gets another product while the half second is still running. The waiting add
    // must keep to the polo, and the heart must show the state of the new product.
    screen.rerender(tile(aProduct()));
    await passTime(550);

    expect(isListed()).toBe(true);
    expect(heart()).not.toBeSelected();
  });
});
