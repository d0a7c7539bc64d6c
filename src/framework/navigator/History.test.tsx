/*
 * Checks navigation from the outside: each test launches an app with the routes below, moves
 * through it by the navigator, by presses or by links, and compares the screens shown with the
 * navigator's location and stacks. `Probe` stands for most screens and prints the route it was
 * given. Screens that are slow or fail are driven by the mocks `askSlowly` and `loadFlaky`, which
 * a test must set before it opens their routes.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Button, Text } from 'react-native';
import { useDependencyContext } from '@/framework/di/useDependency';
import { env } from '@/framework/env/env';
import type { RouteEntry } from '@/framework/router/types';
import { Navigation } from '@/platform/navigation/Navigation';
import { storage } from '@/platform/storage/storage';
import { fakeDevice, openLink } from '@/testing/device';
import { launchApp } from '@/testing/launchApp';
import { PARAM_CONTEXT_TOKEN } from './routeContexts';
import { useRouteData, useRouteParams, useRoutePath, useRouteQuery } from './routeHooks';

/**
 * The counter tells a kept screen from a new one: `pressed 1` means that the same instance
 * survived, `pressed 0` that it was mounted afresh.
 */
function Probe() {
  const [presses, setPresses] = useState(0);
  return (
    <>
      <Text>{`at ${useRoutePath()}`}</Text>
      <Text>{JSON.stringify([useRouteParams(), useRouteQuery(), useRouteData()])}</Text>
      <Button title={`pressed ${presses}`} onPress={() => setPresses(presses + 1)} />
    </>
  );
}

/**
 * Reads the parameters through the token instead of a route hook.
 */
const Injected = () => <Text>{`item ${useDependencyContext(PARAM_CONTEXT_TOKEN)?.id}`}</Text>;

const loadFlaky = jest.fn();
const askSlowly = jest.fn();
const tab = (name: string): RouteEntry => ({
  initialPath: name,
  tab: { id: name.toUpperCase(), accessibilityLabel: name },
  children: [
    { path: name, component: Probe },
    { path: `${name}/:id`, title: ({ data }) => `Title ${data.title}`, component: Probe },
  ],
});
/**
 * The last entry has no path and takes what the others do not, such as `/formal`, or `/members`
 * when its guard refuses.
 */
const routes: RouteEntry[] = [
  tab('home'),
  tab('shop'),
  { path: 'cart', component: Probe },
  { path: 'form', exact: true, startsOver: true, component: Probe },
  { path: 'form/:step', component: Probe },
  { path: 'order', staysOpen: true, component: Probe },
  { path: 'members', component: Probe, canActivate: ({ query }) => query.member === 'yes' },
  { path: 'unreachable', component: Probe, canActivate: () => Promise.reject(new Error('no answer')) },
  // Asked once each.
  { path: 'slow', component: Probe, canActivate: () => askSlowly() },
  { path: 'slower', component: Probe, canActivate: () => askSlowly() },
  { path: 'slowest', component: Probe, canActivate: () => askSlowly() },
  { path: 'flaky', loadComponent: loadFlaky },
  { title: 'Fallback', component: Probe },
];

const onError = jest.fn();
const launch = () => launchApp({ router: { routes }, onError });
const press = (role: string, name: string) =>
  act(async () => fireEvent.press(screen.getByRole(role, { name })));
/**
 * Covered screens are kept but not found by the query, so one screen in front gives a list of one.
 * With no `Probe` in front this throws.
 */
const shownPaths = () => screen.getAllByText(/^at /).map(({ props }) => props.children);

// The mock is shared by the tests, so errors reported in one would otherwise count in the next.
beforeEach(() => onError.mockClear());

test('a path opens its screen in its tab, with parameters, query, data and title', async () => {
  const { navigator } = await launch();
  await act(() => navigator.open('/shop/7?size=M', { title: 'Oxford' }));

  // In the order parameters, query, data: `7` comes from the path and stays a string, `M` from the
  // search part, and the title from the second argument.
  expect(screen.getByText('[{"id":"7"},{"size":"M"},{"title":"Oxford"}]')).toBeOnTheScreen();
  expect(screen.getByRole('heading', { name: 'Title Oxford' })).toBeOnTheScreen();
  expect(screen.getByRole('tab', { name: 'shop', selected: true })).toBeOnTheScreen();
  expect(navigator.location).toMatchObject({
    pathname: '/shop/7',
    search: '?size=M',
    state: { title: 'Oxford' },
  });
});

test('each tab keeps its stack, covered screens keep their state, and the navigator follows the shopper', async () => {
  const { navigator } = await launch();
  const visited: string[] = [];
  const stopListening = navigator.listen(({ pathname }) => visited.push(pathname));

  await press('button', 'pressed 0');
  // `push` keeps to the tab in front, so `/shop/1` lands on the home stack although the shop tab
  // has a route for it.
  await act(() => navigator.push(`${env.app.urlScheme}://shop/1`));
  await press('tab', 'shop');
  await act(() => navigator.open('cart'));
  expect(navigator.stacks.map(({ children }) => children.map(({ pathname }) => pathname))).toEqual([
    ['/home', '/shop/1'],
    ['/shop', '/cart'],
  ]);

  await press('tab', 'home');
  expect(shownPaths()).toEqual(['at /shop/1']);
  // From here on moves are not recorded, so going back does not add a fifth entry to `visited`.
  stopListening();
  await press('button', 'Back');
  expect(screen.getByRole('button', { name: 'pressed 1' })).toBeOnTheScreen();
  expect(visited).toEqual(['/shop/1', '/shop', '/cart', '/shop/1']);

  // The home stack is already down to its first screen, so this pop must leave it there.
  await act(() => navigator.pop());
  expect(shownPaths()).toEqual(['at /home']);
});

test('a tab’s own path goes back to its first screen and hands it the new query', async () => {
  const { navigator } = await launch();
  await act(() => navigator.open('/shop/1'));
  // Leaves `/shop/1` on the shop stack while another tab is in front, so the next call has both to
  // change tab and to clear that stack.
  await act(() => navigator.open('/home'));
  await act(() => navigator.open('/shop?sale=true'));
  expect(shownPaths()).toEqual(['at /shop?sale=true']);
  expect(navigator.stacks[1]?.children).toHaveLength(1);
});

test('two navigations to one route that overlap each keep their own route', async () => {
  const { navigator } = await launch();
  // Both match `shop/:id` and start before either has finished. Going back afterwards shows that
  // the second did not overwrite the first one's parameters.
  await act(() => Promise.all([navigator.open('/shop/1'), navigator.open('/shop/2')]));
  expect(shownPaths()).toEqual(['at /shop/2']);
  await act(() => navigator.pop());
  expect(shownPaths()).toEqual(['at /shop/1']);
});

test('a double tap opens one screen', async () => {
  const { navigator } = await launch();
  // Two equal pushes at once add one screen to `/home`, which makes two.
  await act(() => Promise.all([navigator.push('/shop/1'), navigator.push('/shop/1')]));
  expect(navigator.stacks[0]?.children).toHaveLength(2);

  // The earlier push is over by now, so the same path counts as a new wish and is stacked again.
  await act(() => navigator.push('/shop/1'));
  expect(navigator.stacks[0]?.children).toHaveLength(3);
});

/**
 * A promise to be settled by hand. The executor runs at once, so `answer` is already the real
 * `resolve` when the pair is returned.
 */
function createAnswer<Value>(): [(value: Value) => void, Promise<Value>] {
  let answer: (value: Value) => void = () => undefined;
  const promise = new Promise<Value>((resolve) => {
    answer = resolve;
  });
  return [answer, promise];
}

test('a screen that is ready late opens nothing over what the shopper has reached since', async () => {
  const { navigator } = await launch();
  const [answer, slowAnswer] = createAnswer<boolean>();
  const [find, slowSearch] = createAnswer<[string]>();
  askSlowly.mockReturnValue(slowAnswer);

  // The first two are left waiting for the guard and the search, while the last two go through and
  // count as the shopper's later moves.
  await act(async () => {
    void navigator.open('/slow');
    void navigator.openWhenReady(slowSearch);
    void navigator.open('/home/2');
    void navigator.open('/shop/7');
  });
  expect(shownPaths()).toEqual(['at /shop/7']);
  // Both answers would allow a screen to open, so only their lateness can keep it away.
  await act(async () => {
    answer(true);
    find(['/cart']);
  });
  expect(shownPaths()).toEqual(['at /shop/7']);
  // Looks behind the shop tab too: a late screen must not have been put on the home stack unseen.
  await press('tab', 'home');
  expect(shownPaths()).toEqual(['at /home/2']);

  // With no move in between, the same call does open its screen.
  await act(() => navigator.openWhenReady(Promise.resolve(['/cart'])));
  expect(shownPaths()).toEqual(['at /cart']);
});

test('a screen that the shopper has left behind on its way opens when it is asked for again', async () => {
  const { navigator } = await launch();
  const [answer, slowAnswer] = createAnswer<boolean>();
  askSlowly.mockReturnValue(slowAnswer);

  await act(async () => {
    void navigator.open('/slowest');
    void navigator.open('/shop/7');
  });
  // The guard of the first request is still unanswered. The second must not be dropped as a double
  // tap of it, since `/shop/7` was opened in between.
  await act(async () => {
    void navigator.open('/slowest');
    answer(true);
  });
  expect(shownPaths()).toEqual(['at /slowest']);
});

test('of two screens on their way the one pressed last ends up in front', async () => {
  const { navigator } = await launch();
  const [answer, slowAnswer] = createAnswer<boolean>();
  const [find, slowSearch] = createAnswer<[string]>();
  askSlowly.mockReturnValue(slowAnswer);

  await act(async () => {
    void navigator.openWhenReady(slowSearch);
    void navigator.open('/slower');
  });
  // The search was started first but is ready first as well, so `/cart` opens. That must not
  // cancel `/slower`, which was asked for later.
  await act(async () => find(['/cart']));
  expect(shownPaths()).toEqual(['at /cart']);
  await act(async () => answer(true));
  expect(shownPaths()).toEqual(['at /slower']);
});

test('a refused path, another site’s address and another app’s reach the fallback; a guard that fails is reported', async () => {
  const { navigator } = await launch();
  await act(() => navigator.open('/members?member=yes'));
  expect(screen.queryByText('Fallback')).toBeNull();
  await act(() => navigator.open('/members'));
  expect(screen.getByText('Fallback')).toBeOnTheScreen();

  for (const uri of ['mailto:care@other.example?subject=Wool', 'https://other.example/cart']) {
    await act(() => navigator.open(uri));
    // The fallback gets the whole address as data, so it can still tell what was asked for.
    expect(navigator.location.state).toEqual({ uri });
  }
  await act(() => navigator.open('/unreachable'));
  // The address left by the loop's last round is still there: a guard that fails opens nothing,
  // not even the fallback.
  expect(navigator.location.state).toEqual({ uri: 'https://other.example/cart' });
  expect(onError).toHaveBeenCalledWith(new Error('no answer'));
});

test('a URL from outside, as a push message has, opens the app’s screen only for the storefront’s address', async () => {
  const { app, navigator } = await launch();
  await act(() => app.openUrl('https://other.example/members?member=yes'));
  expect(navigator.location.state).toEqual({ uri: 'https://other.example/members?member=yes' });
  // The storefront's address is cut off and the query kept; without `member=yes` the guard would
  // refuse.
  await act(() => app.openUrl(`${env.app.siteName}/members?member=yes`));
  expect(navigator.location.pathname).toBe('/members');
});

test('a screen whose code fails to load can be tried again', async () => {
  const { navigator } = await launch();
  // The rejection holds for every call until it is replaced, so the code has to be replaced before
  // the button is pressed.
  loadFlaky.mockRejectedValue(new Error('lost'));
  await act(() => navigator.open('/flaky'));
  loadFlaky.mockResolvedValue(Probe);
  await press('button', 'Try again');
  expect(shownPaths()).toEqual(['at /flaky']);
});

test('a route that starts over takes the place of its own screens, and of no others', async () => {
  const { navigator } = await launch();
  // The third path finds `/formal` on top and is added. The last one finds `/form`, `/form/1` and
  // `/form/2` on top, takes the place of all three, and stops at `/formal`, which merely begins
  // with the same letters.
  for (const path of ['/form', '/formal', '/form', '/form/1', '/form/2', '/form']) {
    await act(() => navigator.open(path));
  }
  const paths = navigator.stacks[0]?.children.map(({ pathname }) => pathname);
  expect(paths).toEqual(['/home', '/form', '/formal', '/form']);
});

test('every way to a screen that stays open leads back to it, wherever it lies', async () => {
  const { navigator } = await launch();
  await act(() => navigator.open('/order', { from: 'bag' }));
  await press('button', 'pressed 0');
  await act(() => navigator.open('/cart'));
  await act(() => navigator.open('/shop/1'));

  // Tries the path once with a query and once with data, as neither may lead to a second `/order`.
  for (const [to, data] of [['/order?from=mail'], ['/order', { from: 'bag' }]] as const) {
    // Puts the shop tab in front, so the order has to be found on a stack that is not shown.
    await act(() => Navigation.selectTab(1));
    await act(() => navigator.open(to, data));
    expect(screen.getByRole('button', { name: 'pressed 1' })).toBeOnTheScreen();
    // `/cart`, which lay above the order, is gone, while the shop stack is untouched.
    expect(navigator.stacks.map(({ children }) => children.map(({ pathname }) => pathname))).toEqual([
      ['/home', '/order'],
      ['/shop', '/shop/1'],
    ]);
  }
});

test('a screen reaches its route through the published contexts, also when it is shown by name', async () => {
  const { navigator } = await launchApp({
    router: { routes: [tab('home'), { path: 'item/:id', component: Injected }] },
  });
  await act(() => navigator.open('/item/7'));
  expect(screen.getByText('item 7')).toBeOnTheScreen();

  // Only the name of the screen is given here, without a route, so the `7` has to come from the
  // navigation before.
  await act(() => Navigation.setStackRoot('HOME', { component: { name: '/item/:id' } }));
  expect(screen.getByText('item 7')).toBeOnTheScreen();
});

test('the router’s placeholder stands in until a tab’s code has loaded', async () => {
  let arrive: (component: typeof Probe) => void;
  const code = new Promise<typeof Probe>((resolve) => {
    arrive = resolve;
  });
  // Keeps the tab's settings and replaces its screens with one whose code stays pending until
  // `arrive` is called.
  const slowTab = { ...tab('shop'), children: [{ path: 'shop', loadComponent: () => code }] };
  await launchApp({ router: { routes: [tab('home'), slowTab], loading: <Text>loading</Text> } });
  await press('tab', 'shop');
  expect(screen.getByText('loading')).toBeOnTheScreen();

  await act(async () => arrive(Probe));
  expect(screen.queryByText('loading')).not.toBeOnTheScreen();
  expect(shownPaths()).toEqual(['at /shop']);
});

describe('at start', () => {
  const link = (path: string) => `${env.app.urlScheme}://${path}`;
  // Fills the store as an earlier run would have left it. The path is kept as JSON, so `/cart` is
  // stored with its quotes. Call it before the launch, which is when the kept screen is read.
  const keep = (path: string) => {
    fakeDevice.storage.set('devKeepPage', 'true');
    fakeDevice.storage.set('lastScreen', JSON.stringify(path));
  };

  test('the launch link wins over the kept screen, and later links open and are kept', async () => {
    keep('/cart');
    fakeDevice.initialURL = link('shop/1');
    await launch();
    await screen.findByText('at /shop/1');

    await act(async () => openLink(link('shop/2?a=1')));
    await screen.findByText('at /shop/2?a=1');
    // Shows that the path is kept together with its query.
    expect(fakeDevice.storage.get('lastScreen')).toBe('"/shop/2?a=1"');
  });

  test('a launch link that cannot be read counts as none, and the kept screen opens', async () => {
    keep('/cart');
    await launchApp({
      router: { routes },
      onError,
      getInitialURL: () => Promise.reject(new Error('no link')),
    });
    await screen.findByText('at /cart');
    expect(onError).toHaveBeenCalledWith(new Error('no link'));
  });

  test('a store that cannot be read does not stop the app', async () => {
    // Makes every read fail, not just that of the kept screen.
    const getItem = jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('locked'));
    await launch();
    // Done ahead of the expectations, so that one that fails does not leave the store locked for
    // later tests.
    getItem.mockRestore();
    expect(shownPaths()).toEqual(['at /home']);
    expect(onError).toHaveBeenCalledWith(new Error('locked'));
  });
});
