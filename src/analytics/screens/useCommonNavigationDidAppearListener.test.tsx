/*
 * Launches an app with two pages in one tab, then pushes and pops, to check which path and
 * previous path each screen view carries.
 */
import { act } from '@testing-library/react-native';
import * as screenViews from '@/analytics/events/screenViews';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';
import { launchApp } from '@/testing/launchApp';
import { useCommonNavigationDidAppearListener } from './useCommonNavigationDidAppearListener';

function Page({ componentId }: ScreenProps) {
  useCommonNavigationDidAppearListener(componentId, useRoutePath(), 'page', 'section');
  return null;
}

const children = ['a', 'b'].map((path) => ({ path, component: Page }));

test('every appearance is reported with the screen that was seen before it', async () => {
  const report = jest.spyOn(screenViews, 'generalScreenViewEvent');
  const { navigator } = await launchApp({
    router: { routes: [{ initialPath: 'a', tab: { id: 'A' }, children }] },
  });
  await act(() => navigator.push('/b'));
  await act(() => navigator.pop());

  // Only the third and fourth arguments are compared. The first page has nothing before it, and
  // going back to it counts as a new appearance, with /b as the previous page.
  expect(report.mock.calls.map(([, , path, previous]) => [path, previous])).toEqual([
    ['/a', undefined],
    ['/b', '/a'],
    ['/a', '/b'],
  ]);
});
