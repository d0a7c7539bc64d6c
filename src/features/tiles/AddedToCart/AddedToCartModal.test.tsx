/*
 * Checks the added-to-bag sheet: what it shows, when it closes by itself, what stops that, and
 * where its button and suggestions lead. The timing tests switch to fake timers before they
 * render, then move the clock with passTime, so the moment of closing is exact to the millisecond.
 * The shared closeModal mock only records calls and does not turn isOpen off, so a sheet stays
 * open until a test rerenders it closed.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { AccessibilityInfo } from 'react-native';
import { Modal } from '@/platform/modal/Modal';
import { Presenter } from '@/platform/modal/Presenter';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { MultiCarousel } from '@/qvcomponents/MultiCarousel/MultiCarousel';
import { samples } from '@/sandbox/catalogue/samples';
import { addToCart } from '@/state/cart/addToCart';
import { createTestStore } from '@/testing/createTestStore';
import { fakeDevice } from '@/testing/device';
import { passTime } from '@/testing/interactions';
import { aCartLine, aProduct } from '@/testing/records';
import { renderWithApp } from '@/testing/renderWithApp';
import { adobeHits } from '@/testing/vendors';
import { AddedToCartModal } from './AddedToCartModal';

const closeModal = jest.fn();
const look = [aProduct({ id: 'L1' }), aProduct({ id: 'L2' })];
/**
 * R1 is the product that the last test expects in the carousel when no complete-the-look products
 * are given.
 */
const ymalPreferences = { productIds: ['P1'], externalProducts: [aProduct({ id: 'R1' })] };

const sheet = (props?: Partial<ComponentProps<typeof AddedToCartModal>>) => (
  <AddedToCartModal isOpen item={aCartLine()} closeModal={closeModal} {...props} />
);

// Without this, fake timers and recorded calls would carry over into the next test, and the exact
// call counts would be off.
afterEach(() => {
  jest.useRealTimers();
  closeModal.mockClear();
});

it('shows the added line and leads to the bag', async () => {
  const store = createTestStore();
  // The add goes through the test store, so the 2 in the button's text comes from the cart state
  // and not from the item prop.
  const { items } = await addToCart(store.dispatch, samples.polo.variantId, 2);
  const { navigator } = renderWithApp(sheet({ item: items[0] }), { store });
  for (const text of [samples.polo.name, '$220.00', 'Color: Navy', 'Size: M']) {
    expect(screen.getByText(text)).toBeOnTheScreen();
  }

  fireEvent.press(screen.getByText('View my bag (2)'));
  // The button's handler does not wait for the analytics event, so the hit can arrive after the
  // press has returned.
  await waitFor(() => expect(adobeHits('Cart creation')).toHaveLength(1));
  expect(closeModal).toHaveBeenCalledTimes(1);
  expect(navigator.open).toHaveBeenCalledWith('/cart', { takeRequests: expect.anything() });
});

it('closes six seconds after each opening', async () => {
  jest.useFakeTimers();
  renderWithApp(sheet());
  // These two seconds belong to the first opening. Closing drops its timer, and the second opening
  // has to count a full six seconds of its own.
  await passTime(2000);
  screen.rerender(sheet({ isOpen: false }));
  screen.rerender(sheet());

  // A new item just before the end must not restart the count: 5999 + 1 ms after the second
  // opening the sheet still closes.
  await passTime(5999);
  screen.rerender(sheet({ item: aCartLine({ title: 'Another' }) }));
  expect(closeModal).not.toHaveBeenCalled();
  await passTime(1);
  expect(closeModal).toHaveBeenCalledTimes(1);
  // One haptic for each of the two openings, and none for the change of item.
  expect(fakeDevice.haptics).toEqual(['notificationSuccess', 'notificationSuccess']);
});

it('opened while the shopper is elsewhere, closes six seconds after they are back', async () => {
  jest.useFakeTimers();
  const onScreen = (isInView: boolean) => <InViewContext value={isInView}>{sheet()}</InViewContext>;
  renderWithApp(onScreen(false));
  // Far longer than six seconds, so a count that had started out of view would already have closed
  // the sheet.
  await passTime(20_000);
  screen.rerender(onScreen(true));
  await passTime(5999);
  expect(closeModal).not.toHaveBeenCalled();
  await passTime(1);
  expect(closeModal).toHaveBeenCalledTimes(1);
});

it('waits for a sheet that is in its way, and closes six seconds after that has gone', async () => {
  jest.useFakeTimers();
  const beside = (isOpen: boolean) => (
    <Presenter>
      <Modal visible={isOpen} />
      {sheet()}
    </Presenter>
  );
  renderWithApp(beside(true));
  await passTime(20_000);
  expect(closeModal).not.toHaveBeenCalled();

  screen.rerender(beside(false));
  // Gives the waiting sheet time to appear. If its count starts anywhere within this second, it
  // ends within the next six, so the sheet has closed once by then.
  await passTime(1000);
  expect(screen.getByText('Item Added to Bag')).toBeOnTheScreen();
  await passTime(6000);
  expect(closeModal).toHaveBeenCalledTimes(1);
});

it.each([
  ['touches it', () => fireEvent.press(screen.getByText('Item Added to Bag'))],
  ['pages the carousel', () => fireEvent(screen.UNSAFE_getByType(MultiCarousel), 'slideChange')],
])('stays open once the shopper %s', async (_, touch) => {
  jest.useFakeTimers();
  // The look products put a carousel into the sheet, which the second case needs for its
  // slideChange event.
  renderWithApp(sheet({ completeTheLookProducts: look }));
  touch();
  await passTime(20_000);
  expect(closeModal).not.toHaveBeenCalled();
});

it('stays open while a screen reader reads it', async () => {
  jest.useFakeTimers();
  jest.mocked(AccessibilityInfo.isScreenReaderEnabled).mockResolvedValueOnce(true);
  renderWithApp(sheet());
  // The screen reader's answer is a promise, and this lets it settle before the long wait starts.
  await passTime(0);
  await passTime(20_000);
  expect(closeModal).not.toHaveBeenCalled();
});

it.each([
  [look.slice(0, 1), 'Style It with', 'Complete the look product image', 'L1', 'CTL'],
  [undefined, 'You May Also Like', 'You may also like product image', 'R1', 'YMAL'],
])('offers more to buy, and closes on the way there (%#)', (products, title, label, id, xSellType) => {
  // Both rows pass the preferences. The first also gives a look product, which must win; the
  // second gives none, so R1 is offered.
  const { navigator } = renderWithApp(sheet({ completeTheLookProducts: products, ymalPreferences }));
  expect(screen.getByText(title)).toBeOnTheScreen();
  expect(screen.queryByLabelText('Add to bag')).not.toBeOnTheScreen();

  fireEvent.press(screen.getByLabelText(label));
  expect(closeModal).toHaveBeenCalledTimes(1);
  expect(navigator.open).toHaveBeenCalledWith(`/product/${id}`, {
    productFindingMethod: 'cross-sell',
    xSellType,
  });
});
