/*
 * Checks how little of the bag is drawn when something changes, in the swipeable list and in the
 * plain one. CartItem is wrapped in a Profiler that puts the product id of a drawn line into
 * mockDrawn, and drawnBy empties that set, runs an action and gives what has gathered there. The
 * steps of the first test build on each other: quantities changed early on are still in the store
 * and the sandbox later, so their order matters.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import type { CartItemProps } from '@/features/bag/CartItem/CartItem';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { sampleStores, samples } from '@/sandbox/catalogue/samples';
import { Cart } from '@/screens/Cart/Cart';
import { CartItems } from '@/screens/CartItems/CartItems';
import { catchUpWithBasket } from '@/state/cart/changeBasket';
import { updateCartItem } from '@/state/cart/updateCartItem';
import { getCartItems } from '@/state/selectors/cart';
import { bagLine, bagSettles, fillBag } from '@/testing/openBag';
import { renderWithApp } from '@/testing/renderWithApp';
import { sandbox } from '@/testing/sandbox';

/**
 * Jest lifts the mock above this line and lets its factory use an outer variable only if the name
 * begins with "mock". Being a set, it holds a line once however often it is drawn.
 */
const mockDrawn = new Set<string>();

/** Each line is as it is, but tells when it has been drawn, wholly or in part. */
jest.mock('@/features/bag/CartItem/CartItem', () => {
  // The factory runs before the imports are ready, so it fetches what it needs itself, and the
  // real CartItem past the mock.
  const { memo, Profiler } = jest.requireActual('react');
  const { CartItem } = jest.requireActual('@/features/bag/CartItem/CartItem');
  return {
    CartItem: memo((props: CartItemProps) => (
      <Profiler id={props.item.productId} onRender={(id: string) => mockDrawn.add(id)}>
        <CartItem {...props} />
      </Profiler>
    )),
  };
});

const { polo, sale, range, promoted, dress } = samples;
const atStore = { storeId: sampleStores.stocked };

/**
 * Waits for the bag to settle before reading the set, so that lines drawn late, by an answer from
 * the shop, count too.
 */
async function drawnBy(action: () => unknown) {
  mockDrawn.clear();
  await action();
  await bagSettles();
  return [...mockDrawn];
}

/**
 * Places count from 0. It waits for a quantity of 2, so it suits only a line that holds one.
 */
async function increase(place: number) {
  fireEvent.press(bagLine(place).getByRole('button', { name: 'Increase' }));
  await waitFor(() => expect(bagLine(place).getByText('Qty: 2')).toBeOnTheScreen());
}

test('a "+" draws its own line anew, and a return to the bag only what has changed meanwhile', async () => {
  // Together they earn a discount on the whole order, of which each line has its share. Of one there is too little.
  const store = await fillBag([
    polo,
    range,
    { ...sale, ...atStore },
    { ...promoted, ...atStore },
    { ...dress, quantity: 3 },
  ]);
  // The dress was put in with a quantity of 3, so a stock of 2 brings up the text that is awaited
  // below.
  sandbox().shop.stock.set(dress.variantId, 2);
  const bag = (isInView: boolean) => (
    <InViewContext value={isInView}>
      <Cart componentId="/cart" />
    </InViewContext>
  );
  renderWithApp(bag(true), { store });
  await bagSettles();
  expect(await screen.findByText('Only 2 left in stock.')).toBeOnTheScreen();

  expect(await drawnBy(() => increase(0))).toEqual([polo.variantId]);
  expect(await drawnBy(() => increase(2))).toEqual([sale.variantId]);

  // Leaves the bag, returns, and reads the basket again. If nothing differs, even that fresh read
  // must draw no line.
  const comeBack = async () => {
    screen.rerender(bag(false));
    screen.rerender(bag(true));
    await act(() => catchUpWithBasket(store.dispatch));
  };
  expect(await drawnBy(comeBack)).toEqual([]);
  // On another device.
  for (const { lines } of sandbox().shop.baskets.values())
    for (const line of lines.filter(({ variantId }) => variantId === range.variantId)) line.quantity = 2;
  expect(await drawnBy(comeBack)).toEqual([range.variantId]);

  // Under the checkout, which has enough to draw.
  const { itemId = '' } = getCartItems(store.getState())[0] ?? {};
  screen.rerender(bag(false));
  // Changed out of view, the line is not drawn at once. The change is kept until the bag is back
  // in view, and then only that line is drawn.
  const change = () => act(() => updateCartItem(store.dispatch, itemId, { quantity: 3 }));
  expect(await drawnBy(change)).toEqual([]);
  expect(await drawnBy(() => screen.rerender(bag(true)))).toEqual([polo.variantId]);
});

test('the plain list of the bag, too, draws only the line that has changed', async () => {
  const store = await fillBag([polo, sale]);
  renderWithApp(<CartItems componentId="/cart/cart-items" />, { store });
  const { itemId = '' } = getCartItems(store.getState())[0] ?? {};

  mockDrawn.clear();
  await act(() => updateCartItem(store.dispatch, itemId, { quantity: 2 }));
  expect([...mockDrawn]).toEqual([polo.variantId]);
});
