/*
 * Checks what the add-to-bag button of a carousel tile does, through the rendered app and the
 * sandbox shop rather than through mocks of the shop. A product that comes down to one variant
 * goes into the bag; one that leaves a choice open, or has no stock, opens its page instead. The
 * surrounding modal is played by a mock, whose calls show when it would close. The last test
 * covers the page indicator on its own.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { NormalizedProduct } from '@/commerce/records/product';
import { Notification } from '@/foundation/toast/Notification';
import { samples } from '@/sandbox/catalogue/samples';
import { aProduct } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { PageIndicatorComponent } from './PageIndicatorComponent';
import { QMProductCarousel } from './QMProductCarousel';

const { variantId } = samples.singleVariant;
const variant = { id: variantId, priceType: 'basic' as const, optionValues: [] };
/**
 * The base case that can be added straight away: a master with a single variant and with stock.
 * The tests below override one field at a time.
 */
const master = aProduct({
  type: { master: true },
  variants: [variant],
  inventory: { orderable: true, stock: 3 },
});
const addButton = () => screen.getByRole('button', { name: 'Add to bag' });

/**
 * Returns right after the press, while the button is still busy, so the tests have to wait for the
 * outcome themselves.
 */
function pressAddToBag(product: NormalizedProduct) {
  const dismissModal = jest.fn();
  const { navigator } = renderWithApp(
    <QMProductCarousel itemsData={[product]} showAddToBagButton dismissModal={dismissModal} />,
  );
  fireEvent.press(addButton());
  return { navigator, dismissModal };
}

// Undoes the fake timers and the showToast spy, which would otherwise carry over into the next
// test.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

it.each([
  ['a variant', aProduct({ id: variantId, type: { variant: true } })],
  ['the only variant of a product', master],
])('adds %s, and closes the surrounding modal on the way to the bag', async (_, product) => {
  const { dismissModal } = pressAddToBag(product);
  const viewBag = await screen.findByText('View my bag (1)');
  // The bag holds the variant's id in both cases, also where the tile showed the master.
  expect(sandbox().shop.readBasket()?.quantities).toEqual({ [variantId]: 1 });
  // Adding leaves the modal open; it closes only when the shopper goes on to the bag.
  expect(dismissModal).not.toHaveBeenCalled();

  await act(async () => fireEvent.press(viewBag));
  expect(dismissModal).toHaveBeenCalledTimes(1);
});

// Each row spoils one condition for adding directly, and overrides the same field of the master.
it.each([
  ['several variants', { variants: [variant, variant] }],
  ['no stock', { inventory: { orderable: false, stock: 0 } }],
  ['several fits', { c_ProductSet: true }],
])('opens the page of a product with %s', async (_, fields) => {
  const { navigator, dismissModal } = pressAddToBag({ ...master, ...fields });
  // The button becomes enabled again once the press has been dealt with, so the checks after this
  // see its result.
  await waitFor(() => expect(addButton()).toBeEnabled());
  expect(dismissModal).toHaveBeenCalledTimes(1);
  expect(navigator.open).toHaveBeenCalledWith('/product/P1', {});
});

it('says so when the add is refused, and confirms nothing', async () => {
  const toast = jest.spyOn(Notification, 'showToast').mockImplementation();
  // Has to come before the press, so that the shop refuses this very request.
  sandbox().shop.sellOut(variantId);
  pressAddToBag(master);
  // Checked without waiting: the button is disabled as soon as it is pressed, and stays so until
  // the refusal arrives.
  expect(addButton()).toBeDisabled();
  await waitFor(() => expect(addButton()).toBeEnabled());
  expect(screen.queryByText('Item Added to Bag')).not.toBeOnTheScreen();
  expect(toast).toHaveBeenCalledTimes(1);
});

// From the first page of 4 to the third the line grows from 1/4 to 3/4. The clock advances 600 ms
// to get past the 500 ms animation.
it('fills the page indicator up to the current page', () => {
  jest.useFakeTimers();
  renderWithApp(<PageIndicatorComponent currentIndex={0} itemsCount={4} />);
  expect(screen.getByTestId('page-progress')).toHaveStyle({ width: '25%' });
  screen.rerender(<PageIndicatorComponent currentIndex={2} itemsCount={4} />);
  act(() => jest.advanceTimersByTime(600));
  expect(screen.getByTestId('page-progress')).toHaveStyle({ width: '75%' });
});
