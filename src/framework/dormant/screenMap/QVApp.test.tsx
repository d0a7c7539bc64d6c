/*
 * Runs small apps on a fake device and checks what a user would see. `start` builds a `QVApp` from
 * three screens, draws it through `Root` and waits until it has settled; the tests then press
 * buttons and read the screen, the tab stacks or the stored values. The app sits in the shared
 * `app` variable, because `Home` needs its router when a button is pressed. The last test goes
 * without `start`, since its configurations fail.
 */
import { act, fireEvent, renderAsync, screen, waitFor } from '@testing-library/react-native';
import { Button, Text } from 'react-native';
import { useSelector } from 'react-redux';
import { Root } from '@/app/Root';
import { sleep } from '@/foundation/utils/sleep';
import { env, QVApp, type QVAppTypes } from '@/framework/dormant';
import { Navigation } from '@/platform/navigation/Navigation';
import { fakeDevice } from '@/testing/device';
import { pressWhenShown } from '@/testing/interactions';
import { sandbox } from '@/testing/sandbox';
import { configureStore } from './store';

type Props = QVAppTypes.ScreenMapProps;

const icon = { uri: 'icon.png' };
/**
 * Gives pending promises, effects and storage writes 50 ms to finish, inside `act` so that the
 * state updates they cause are applied before the next check.
 */
const settle = () => act(() => sleep(50));

function Home({ navigator }: Props) {
  const greeting = useSelector((state: { greeting: string }) => state.greeting);
  return (
    <>
      <Text>{greeting}</Text>
      <Button title="Badge" onPress={() => navigator.setTabBadge({ tabIndex: 1, badge: 3 })} />
      <Button title="Find" onPress={() => app.appRouter.url(navigator, 'product/42')} />
      <Button title="Bag link" onPress={() => app.appRouter.url(navigator, 'bag')} />
    </>
  );
}
Home.rightButtons = [
  { button: { id: 'help', text: 'Help' }, action: (navigator) => navigator.setTitle({ title: 'Helped' }) },
] satisfies QVAppTypes.NavButton[];

const Bag = () => <Text>Nothing in the bag</Text>;
const Product = ({ id, navigator }: Props & { id?: string }) => (
  <Button title={`Product ${id}`} onPress={() => navigator.popTo(undefined, 'HOME_TAB')} />
);
Product.options = (props: object) => ({ topBar: { title: { text: `No. ${'id' in props && props.id}` } } });

let app: QVApp;

async function start(config: Partial<QVAppTypes.ScreenMapAppConfig> = {}) {
  // Empties the root that an earlier test may have left. The constructor hands back no promise, so
  // the wait below takes filled stacks as the sign of a finished start, and old stacks would end
  // it too early.
  await Navigation.setRoot({ root: { bottomTabs: { children: [] } } });
  app = new QVApp({
    screens: { home: Home, bag: Bag, product: Product },
    tabs: [
      { name: 'home', label: 'Home', icon },
      { name: 'bag', label: 'Bag', icon },
    ],
    reducers: { greeting: (state = 'Hello') => state },
    version: '3.0',
    ...config,
  });
  await waitFor(() => expect(Navigation.getTabs().stacks).not.toEqual([]));
  await renderAsync(<Root />);
  await screen.findByRole('button', { name: 'development menu' });
  await settle();
}

/**
 * With these routes 'product/42' opens `product` with "42" as its `id`, and 'bag' selects the
 * second tab. The request for published pages is answered with an empty list.
 */
const withRoutes = () => {
  sandbox().breakRequest('GET /pages/PublishedPages', { status: 200, body: [] });
  return {
    routerConfig: {
      'product/:productId': { screen: 'product', passProps: { id: 'productId' } },
      bag: { tabIndex: 1 },
    },
    env: { engagement: { appId: '6', baseURL: `${env.app.siteName}/pages` } },
  };
};

test('a small app starts, changes tab and opens a path', async () => {
  const screenview = jest.fn();
  await start({
    ...withRoutes(),
    analytics: { screenview },
    cachedData: async () => ({ initialState: { greeting: 'Hi' } }),
  });
  expect(screen.getByText('Hi')).toBeOnTheScreen();
  // `Home` has no `WrappedComponent`, so it is itself what gets reported, under its function name.
  // The single call also shows that the unopened Bag tab has reported nothing yet.
  expect(screenview.mock.calls).toEqual([[Home, { url: 'Home' }]]);

  await pressWhenShown('Help');
  expect(screen.getByRole('heading', { name: 'Helped' })).toBeOnTheScreen();
  await pressWhenShown('Badge');
  expect(screen.getByRole('tab', { name: 'Bag, 3' })).toBeOnTheScreen();

  await pressWhenShown('Bag link');
  await screen.findByText('Nothing in the bag');
  fireEvent.press(screen.getByRole('tab', { name: 'Home' }));

  await pressWhenShown('Find');
  await screen.findByRole('heading', { name: 'No. 42' });
  await pressWhenShown('Product 42');
  // HOME_TAB is the id made from the tab name `home`; popping to it leaves that stack with its
  // first screen alone.
  expect(Navigation.getTabs().stacks[0]).toHaveLength(1);
  await settle();
});

test('a single-screen app has no tabs, and the kept screen comes back on top with its props', async () => {
  fakeDevice.storage.set('devKeepPage', 'true');
  const config = { appType: 'singleScreen', screen: { name: 'home' } };
  await start({ ...config, ...withRoutes() });
  expect(screen.queryByRole('tab')).toBeNull();
  await pressWhenShown('Find');
  // Leaves time for the appearance listener to write the pushed screen to storage, where the
  // second start finds it.
  await settle();
  await screen.unmountAsync();

  await start(config);
  expect(screen.getByRole('button', { name: 'Product 42' })).toBeOnTheScreen();
});

test('a kept screen that the app does not have is left out', async () => {
  fakeDevice.storage.set('devKeepPage', 'true');
  fakeDevice.storage.set('lastScreen', JSON.stringify({ componentName: 'gone' }));
  await start();
  // One screen in each stack: the stored name is not a key of `screens`, so nothing is laid over
  // Home.
  expect(Navigation.getTabs().stacks.map(({ length }) => length)).toEqual([1, 1]);
});

test('the note opens the menu, which lists the developer’s screens and can hide the note', async () => {
  fakeDevice.storage.set('devKeepPage', 'false');
  await start({ devMenuScreens: [{ name: 'bag' }] });
  expect(screen.getByText(/^3\.0 env:qm_dev$/)).toBeOnTheScreen();

  await pressWhenShown('development menu');
  await screen.findByRole('heading', { name: 'KELDANE Dev Menu' });
  expect(screen.getByRole('button', { name: 'bag' })).toBeOnTheScreen();
  expect(screen.queryByText(/Codepush|Set Expired Token/)).toBeNull();
  await pressWhenShown('Keep Last Page [active]');
  expect(fakeDevice.storage.get('devKeepPage')).toBe('');

  await pressWhenShown('Hide Dev Menu');
  await settle();
  expect(screen.getByText('Hello')).toBeOnTheScreen();
  expect(screen.queryByRole('button', { name: 'development menu' })).toBeNull();
});

test('a configuration that cannot start says why', async () => {
  // Making the app already starts it, and that failure is swallowed; calling the start methods
  // directly gives a promise whose rejection can be checked.
  const empty = new QVApp({ screens: {}, tabs: [] });
  await expect(empty.startTabApp()).rejects.toThrow('One or more tabs must be defined');
  await expect(empty.startSingleScreenApp()).rejects.toThrow('screen must be defined');
  expect(() => configureStore({}, { global: () => null })).toThrow('on key [global]');
});
