/*
 * Launches an app with two tabs, opens the one that lies under the splash, and ends the splash's
 * animations by hand to see what the page is told at each stage. The session is then ended to
 * check the page's fresh start.
 */
import { act, screen } from '@testing-library/react-native';
import { Animated, Text } from 'react-native';
import type { ScreenProps } from '@/framework/router/types';
import { endSession } from '@/framework/session/session';
import { Navigation } from '@/platform/navigation/Navigation';
import { launchApp } from '@/testing/launchApp';
import { UnderSplash, useIsUnderSplash } from './UnderSplash';

const Page = () => <Text>{useIsUnderSplash() ? 'Covered' : 'Seen'}</Text>;

const FirstTab = ({ componentId }: ScreenProps) => (
  <UnderSplash componentId={componentId}>
    <Page />
  </UnderSplash>
);

test('the page knows that it is seen from when the intro begins to fade, and the next shopper gets none', async () => {
  // A mocked run only stores its end callback here, so the splash stands still until `endRun`
  // takes the oldest one and reports it as finished.
  const runs: Animated.EndCallback[] = [];
  jest.spyOn(Animated, 'timing').mockImplementation(() => ({
    start: (onEnd) => void (onEnd && runs.push(onEnd)),
    stop() {},
    reset() {},
  }));
  const endRun = () => act(() => runs.shift()?.({ finished: true }));
  const tab = (path: string, route: object) => ({
    initialPath: path,
    tab: { id: path },
    children: [{ path, ...route }],
  });
  const routes = [tab('shop', { component: Page }), tab('feed', { component: FirstTab, hidesTabs: true })];
  await launchApp({ router: { routes } });
  await act(async () => Navigation.selectTab(1));
  expect(screen.getByText('Covered')).toBeOnTheScreen();

  // This run ends where the fade begins, so the page counts as seen while the splash is still
  // mounted.
  endRun();
  expect(screen.getByText('Seen')).toBeOnTheScreen();
  expect(screen.getByTestId('splash')).toBeOnTheScreen();

  // The second run is the fade itself, and its end removes the splash.
  endRun();
  expect(screen.queryByTestId('splash')).toBeNull();

  await act(async () => endSession());
  expect(screen.getByText('Seen')).toBeOnTheScreen();
  expect(screen.queryByTestId('splash')).toBeNull();
});
