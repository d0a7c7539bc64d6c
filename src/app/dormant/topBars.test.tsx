/*
 * Puts ready-made top bars on the one page of a small app and checks what a shopper sees and sets
 * off. The first test merges each bar into the options of the HOME tab and expects a press on its
 * button to reach the listeners. The second sends scroll offsets through the shared emitter and
 * counts the fades of the title.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { toMerged } from 'es-toolkit/object/toMerged';
import { Animated } from 'react-native';
import { registerTopBarComponents } from '@/app/topBar/registerTopBarComponents';
import {
  animatedTitle,
  defaultTransparentTopBar,
  headerBackButton,
  headerBackToSearch,
  modal,
  navWebView,
} from '@/foundation/dormant/topBars';
import { eventEmitter } from '@/foundation/navigation/scrollOffsets';
import type { RouteEntry } from '@/framework/router/types';
import { Navigation } from '@/platform/navigation/Navigation';
import { launchApp } from '@/testing/launchApp';

const component = () => null;
const routes: RouteEntry[] = [
  { initialPath: 'home', tab: { id: 'HOME' }, children: [{ path: 'home', component }] },
];
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })));

beforeAll(registerTopBarComponents);
afterEach(() => jest.restoreAllMocks());

test.each([
  ['Close modal', modal],
  ['Back', { ...defaultTransparentTopBar, rightButtons: headerBackButton }],
  ['Search', { ...navWebView, rightButtons: headerBackToSearch }],
])('a top bar can offer "%s" beside its title', async (name, topBar) => {
  const { navigator } = await launchApp({ router: { routes } });
  const pressed = jest.fn();
  // Listens before the press, and takes note of the button's id alone.
  const stopListening = Navigation.addListener('buttonPressed', ({ buttonId }) => pressed(buttonId));
  await act(async () =>
    Navigation.mergeOptions('HOME', { topBar: toMerged(topBar, { title: { text: 'Shirts' } }) }),
  );

  expect(screen.getByRole('heading', { name: 'Shirts' })).toBeOnTheScreen();
  await press(name);
  stopListening();
  expect(pressed).toHaveBeenCalledWith(topBar.rightButtons?.[0]?.id);
  // The press is merely reported: even "Back" leaves the page where it was.
  expect(navigator.location.pathname).toBe('/home');
});

test('the animated title follows the offset of its own path alone', async () => {
  await launchApp({ router: { routes } });
  // Spied on after the launch, so the launch's own animations are not counted.
  const timing = jest.spyOn(Animated, 'timing');
  const passProps = { title: 'Shirts', path: '/shirts' };
  await act(async () =>
    Navigation.mergeOptions('HOME', {
      topBar: toMerged(animatedTitle, { title: { component: { passProps } } }),
    }),
  );
  // The offsets follow once the title is drawn. It may count as hidden until then, and a plain
  // query can pass over it.
  await screen.findByText('Shirts', { includeHiddenElements: true });

  for (const [path, offset] of [
    ['/coats', 200],
    ['/shirts', 5],
    ['/shirts', 6],
    ['/shirts', 30],
  ] as const) {
    act(() => eventEmitter.next({ path, offset }));
  }
  // Fades to 0 are left out. Of the four offsets only one may bring the title in, so a second 1
  // means that "/coats" moved it, too, or that scrolling on began the fade anew.
  const fadesIn = timing.mock.calls.filter(([, { toValue }]) => Number(toValue) > 0);
  expect(fadesIn.map(([, { toValue }]) => toValue)).toEqual([1]);
});
