/*
 * Drives `LocationHistory` over a real launched app, comparing its action, its length and the
 * navigator's path after each move. The steps build on one another, so their order matters.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { launchApp } from '@/testing/launchApp';
import { LocationHistory } from './LocationHistory';

const Page = () => <Text>page</Text>;
const routes = [
  { initialPath: 'home', tab: { id: 'HOME' }, children: [{ path: 'home', component: Page }] },
  { path: 'item/:id', component: Page },
];

test('the history goes back and forward, replaces its top screen, can be blocked and names its screen', async () => {
  const { navigator } = await launchApp({ router: { routes } });
  const history = new LocationHistory(navigator);
  const state = () => [history.action, history.length, navigator.location.pathname];
  for (const id of [1, 2, 3]) await act(() => history.push(`/item/${id}`, { id }));

  // Three screens lie above the tab's first, so going back stops after three steps of the nine,
  // and the three closed locations wait to be reopened, item 1 first.
  await act(() => history.go(-9));
  expect(state()).toEqual(['POP', 1, '/home']);
  await act(() => history.go(2));
  expect(state()).toEqual(['PUSH', 3, '/item/2']);
  expect(navigator.location.state).toEqual({ id: 2 });

  // A replacement forgets the locations ahead, item 3 here, so the step forward finds nothing and
  // leaves the action as it was.
  await act(() => history.replace('/item/4'));
  await act(() => history.goForward());
  expect(state()).toEqual(['REPLACE', 3, '/item/4']);

  const unblock = history.block();
  await act(() => history.replace('/item/5'));
  expect(state()).toEqual(['REPLACE', 3, '/item/4']);
  unblock();
  await act(() => history.push('/item/5'));
  expect(state()).toEqual(['PUSH', 4, '/item/5']);

  act(() => history.updateTitle('Renamed'));
  expect(screen.getByRole('heading', { name: 'Renamed' })).toBeOnTheScreen();
});
