/*
 * Checks the drawers of the web shell by what is on the screen, using a header whose buttons call
 * the toggles. One drawer takes the default options and the other sets its own. Fake timers let a
 * test stop just before and just after a slide ends. The first test has to stay ahead of the
 * group, whose setup registers the context with the shared `Injector`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Button, Text } from 'react-native';
import {
  dummyHistory,
  Injector,
  makeDrawer,
  NavigatorContext,
  useWebShell,
  WEB_SHELL_CONTEXT_TOKEN,
  WebShellContext,
  WebShellProvider,
} from '@/framework/dormant';
import { createEmitter } from '@/platform/events/createEmitter';
import { passTime, pressButton } from '@/testing/interactions';

const Menu = makeDrawer(({ close }) => <Button title="Menu" onPress={close} />);
const Bag = makeDrawer(() => <Text>Bag</Text>, {
  width: 200,
  slideShell: true,
  overlayOpacity: 0.8,
  animationDuration: '50ms',
});

function Toggles() {
  const { toggleLeftDrawer, toggleRightDrawer } = useWebShell();
  return (
    <>
      <Button title="Flip left" onPress={() => toggleLeftDrawer()} />
      <Button title="Open right" onPress={() => toggleRightDrawer(true)} />
    </>
  );
}

/**
 * Swaps the navigator's `listen` for an emitter, so that `navigate` can announce a location
 * without a real history.
 */
function renderShell() {
  const navigations = createEmitter<typeof dummyHistory.location>();
  render(
    <NavigatorContext value={{ ...dummyHistory, listen: navigations.subscribe }}>
      <WebShellProvider
        header={Toggles}
        footer={() => <Text>Footer</Text>}
        leftDrawer={Menu}
        rightDrawer={Bag}
      />
    </NavigatorContext>,
  );
  return { navigate: () => act(() => navigations.emit(dummyHistory.location)) };
}

const overlay = () => screen.getByRole('button', { name: 'Close drawer' });

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the toggles do nothing until the context is registered', () => {
  renderShell();
  pressButton('Flip left');
  expect(screen.getByText('Footer')).toBeOnTheScreen();
  expect(screen.queryByText('Menu')).toBeNull();
});

describe('with the context registered', () => {
  beforeAll(() => Injector.provide({ provide: WEB_SHELL_CONTEXT_TOKEN, useValue: WebShellContext }));

  test('a plain drawer covers 60% of the dimmed page, and stays until it has slid out', async () => {
    renderShell();
    pressButton('Flip left');
    expect(screen.getByTestId('left-drawer')).toHaveStyle({ width: '60%', left: 0 });
    expect(overlay()).toHaveStyle({ opacity: 0.5 });

    pressButton('Flip left');
    // The default slide takes 300 ms: at 299 the content is still mounted, though the drawer is
    // already placed outside the edge, and one more millisecond removes it.
    await passTime(299);
    expect(screen.getByTestId('left-drawer')).toHaveStyle({ left: '-60%' });
    expect(overlay()).toHaveStyle({ opacity: 0 });
    await passTime(1);
    expect(screen.queryByText('Menu')).toBeNull();
  });

  test('a drawer can push the page aside', () => {
    renderShell();
    pressButton('Open right');
    // A right drawer that is 200 wide moves the page by 200 to the left.
    expect(screen.getByTestId('shell-page')).toHaveStyle({ marginLeft: -200 });
    expect(overlay()).toHaveStyle({ opacity: 0.8 });
  });

  test.each(['the overlay', 'a navigation'])('%s closes both drawers', async (cause) => {
    const { navigate } = renderShell();
    pressButton('Flip left');
    pressButton('Open right');
    expect(screen.getAllByText(/Menu|Bag/)).toHaveLength(2);

    if (cause === 'the overlay') fireEvent.press(overlay());
    else navigate();
    // Long enough for both slides: 300 ms for the left drawer and 50 ms for the right one.
    await passTime(300);
    expect(screen.queryByText(/Menu|Bag/)).toBeNull();
  });
});
