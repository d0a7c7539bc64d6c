/*
 * Launches an app with one tab and two further routes to check screens that act on navigation: one
 * made by `makeScreen` with a search button, and one made by `NotFound`. Both tests start from the
 * tab's first screen and open paths through the navigator.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { headerSearch, navButtonsID } from '@/foundation/dormant/topBars';
import type { RouteEntry, ScreenProps } from '@/framework/router/types';
import { launchApp } from '@/testing/launchApp';
import { useButtonEffect } from './buttons';
import { makeScreen } from './makeScreen';
import { NotFound } from './screenMap/pathForScreen';

function Searchable({ componentId }: ScreenProps) {
  const [searching, setSearching] = useState(false);
  // The text changes only if the pressed button's id is `navButtonsID.search` and the event names
  // this very screen.
  useButtonEffect(() => setSearching(true), [navButtonsID.search, componentId]);
  return <Text>{searching ? 'searching' : 'idle'}</Text>;
}

const Home = () => <Text>at home</Text>;
const routes: RouteEntry[] = [
  { initialPath: 'home', tab: { id: 'HOME' }, children: [{ path: 'home', component: Home }] },
  { path: 'searchable', component: makeScreen(Searchable, { buttons: { rightButtons: headerSearch } }) },
  { path: 'gone', component: NotFound(true) },
];
const launch = () => launchApp({ router: { routes } });

test('a screen’s declared button reaches its handler', async () => {
  const { navigator } = await launch();
  await act(() => navigator.open('/searchable'));
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Search' })));
  expect(screen.getByText('searching')).toBeOnTheScreen();
});

// Opening `/gone` must end with the home text in view, although `/searchable` was opened on top of
// it before.
test('a screen may navigate as it first shows', async () => {
  const { navigator } = await launch();
  await act(() => navigator.open('/searchable'));
  await act(() => navigator.open('/gone'));
  expect(screen.getByText('at home')).toBeOnTheScreen();
});
