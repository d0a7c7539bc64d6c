/*
 * Presses the bar's real buttons, found by role and name, and checks what comes out of it: routes
 * opened, screens closed and analytics hits. The cases are a store without a bag, a store with two
 * items, and taps in quick succession.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { samples } from '@/sandbox/catalogue/samples';
import { addToCart } from '@/state/cart/addToCart';
import { createTestStore } from '@/testing/createTestStore';
import { pressButton } from '@/testing/interactions';
import { renderWithApp } from '@/testing/renderWithApp';
import { adobeHits } from '@/testing/vendors';
import { HeaderComponent } from './HeaderComponent';

test('without a bag, the bag button opens it unreported, and back pops', () => {
  const { navigator, closeScreen } = renderWithApp(<HeaderComponent isCartScreen />);
  expect(screen.getByRole('heading')).toHaveTextContent('Your Bag');
  // Without a text, Android would go on saying the last one after the bag was emptied.
  expect(screen.getByRole('button', { name: 'Cart' })).toHaveAccessibilityValue({ text: '0' });
  pressButton('Cart');
  pressButton('Back');
  expect(navigator.open).toHaveBeenCalledWith('/cart', { takeRequests: expect.anything() });
  expect(closeScreen).toHaveBeenCalled();
  // The whole list is compared, so a report from the bag button would fail the test too. It sends
  // none while the cart has no id.
  expect(adobeHits().map(({ name }) => name)).toEqual(['Back button click']);
});

test('title and badge count the bag’s items, and a screen can take over the back button', async () => {
  const store = createTestStore();
  // One variant, twice: the 2 expected below is the number of items, not of different products.
  await addToCart(store.dispatch, samples.polo.variantId, 2);
  const backButtonHandler = jest.fn();
  const { closeScreen } = renderWithApp(
    <HeaderComponent isCartScreen backButtonHandler={backButtonHandler} />,
    {
      store,
    },
  );

  expect(screen.getByRole('heading')).toHaveTextContent('Your Bag (2)');
  const bagButton = screen.getByRole('button', { name: 'Cart' });
  expect(bagButton).toHaveTextContent('2');
  expect(bagButton).toHaveAccessibilityValue({ text: '2' });
  pressButton('Cart');
  // The cart has an id by now, so the same press that went unreported above leaves a hit.
  expect(adobeHits('Mini cart checkout click')).toMatchObject([{ data: { identifier: expect.any(String) } }]);
  pressButton('Back');
  expect(backButtonHandler).toHaveBeenCalled();
  // The handler replaces the closing and does not merely run before it.
  expect(closeScreen).not.toHaveBeenCalled();
});

test('the second tap of a double one goes back no further', () => {
  const { closeScreen } = renderWithApp(<HeaderComponent />);
  // The time of a tap is read from its event, so the test can set the gaps without waiting.
  const tapAt = (timestamp: number) =>
    fireEvent.press(screen.getByRole('button', { name: 'Back' }), { nativeEvent: { timestamp } });
  // The tap at 1150 follows the first by 150 ms and is dropped. The one at 1900 comes 750 ms after
  // that and counts again.
  tapAt(1000);
  tapAt(1150);
  expect(closeScreen).toHaveBeenCalledTimes(1);
  tapAt(1900);
  expect(closeScreen).toHaveBeenCalledTimes(2);
});
