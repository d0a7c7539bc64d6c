/*
 * Checks the two states of the bag screen that show no lines: a read that failed and a bag that is
 * empty. The first test also follows the way back, from the failure through the retry button to
 * the bag's line.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { samples } from '@/sandbox/catalogue/samples';
import { fetchCart } from '@/state/cart/fetchCart';
import { createTestStore } from '@/testing/createTestStore';
import { fillBag } from '@/testing/openBag';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';
import { CartItems } from './CartItems';

test('a bag that cannot be read says so, and comes with another try', async () => {
  await fillBag([samples.polo]);
  // Without a limit on times, each read fails until mend(), however many the screen makes.
  const outage = sandbox().breakRequest('/baskets', { status: 503 }, { times: Number.POSITIVE_INFINITY });
  const { store } = renderWithApp(<CartItems componentId="/cart/cart-items" />, { store: createTestStore() });
  // The rejection is swallowed because the failed state it leaves in the store is what the test
  // needs.
  await act(() => fetchCart(store.dispatch).catch(() => undefined));
  const tryAgain = screen.getByRole('button', { name: 'Try again' });

  outage.mend();
  fireEvent.press(tryAgain);
  expect(await screen.findByText(samples.polo.name)).toBeOnTheScreen();
});

test('a bag without lines is called empty', async () => {
  renderWithApp(<CartItems componentId="/cart/cart-items" />, { store: await fillBag([]) });
  expect(screen.getByText('Your Shopping Bag is Empty')).toBeOnTheScreen();
});
