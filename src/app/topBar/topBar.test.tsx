/*
 * Tests the top bar in a launched app with a few bare routes instead of the real ones. Presses
 * travel through the button listener to the navigator, and the resulting stack of paths is
 * compared. The bag icons are tested as components that the bar's options name, and a toast is
 * shown over the same small app.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { Notification } from '@/foundation/toast/Notification';
import type { RouteEntry } from '@/framework/router/types';
import { Navigation } from '@/platform/navigation/Navigation';
import { shareTestStore } from '@/testing/createTestStore';
import { launchApp } from '@/testing/launchApp';
import { adobeHits } from '@/testing/vendors';
import { listenForTopBarButtons } from './listenForTopBarButtons';
import { registerTopBarComponents } from './registerTopBarComponents';

const component = () => null;
/**
 * The ids are the ones the listener has handlers for. The texts are only there for `press` to find
 * the buttons by.
 */
const topBarStyle = {
  leftButtons: [{ id: 'topbar-back-button', text: 'Leave' }],
  rightButtons: [{ id: 'topbar-bag-button', text: 'Bag' }],
};
const routes: RouteEntry[] = [
  { initialPath: 'home', tab: { id: 'HOME' }, children: [{ path: 'home', component }] },
  { path: 'product', component, topBarStyle },
  { path: 'cart', component },
  { path: 'core/:id', component },
];
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

// Once is enough for all launches in the file, because the handler asks the `Injector` for the
// navigator at each press and so gets the current one.
beforeAll(listenForTopBarButtons);
beforeAll(registerTopBarComponents);
afterEach(() => jest.restoreAllMocks());

// The referrer '/shop' is no story, so going back just pops the product and leaves '/home'. With
// '/core/1' the product is popped and the story opened in its place. The bag button ignores the
// referrer and puts '/cart' on top.
test.each([
  ['Bag', undefined, ['/home', '/product', '/cart']],
  ['Leave', '/shop', ['/home']],
  ['Leave', '/core/1', ['/home', '/core/1']],
])('"%s" on a product opened from %s leaves %j', async (button, referrer, paths) => {
  const { navigator } = await launchApp({ router: { routes } });
  await act(() => navigator.open('/product', { referrer }));
  await press(button);
  expect(navigator.stacks[0]?.children.map(({ pathname }) => pathname)).toEqual(paths);
});

test.each([
  ['BagIcon', 0],
  ['CategoryBagIcon', 1],
])('"%s" opens the bag and reports %d times', async (name, reports) => {
  const { app, navigator } = await launchApp({ router: { routes } });
  if (app.store) shareTestStore(app.store);
  // Names the component by its registered name, as real options do, and puts it on the tab's root
  // screen.
  await act(async () =>
    Navigation.mergeOptions('HOME', { topBar: { rightButtons: [{ id: 'bag', component: { name } }] } }),
  );
  // The icon's code is imported on demand, so the button is not there at once and has to be waited
  // for.
  await screen.findByRole('button', { name: 'Cart' });
  await press('Cart');
  expect(navigator.location.pathname).toBe('/cart');
  await waitFor(() => expect(adobeHits('Cart creation')).toHaveLength(reports));
});

test('a toast comes over the screen and goes', async () => {
  await launchApp({ router: { routes } });
  await act(async () => Notification.showToast('Saved', { duration: 1000 }));
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  // `queryByText` gives null for a missing text, where `getByText` would throw.
  await waitFor(() => expect(screen.queryByText('Saved')).not.toBeOnTheScreen());
});
