/*
 * Lists the screens of the discover tab, which one brand has. A story at `discover/:id` uses the
 * same screen as `feed/:id` and `for-you/:id`, so a change to it affects all three.
 */
import { SCREEN_TITLE } from '@/foundation/constants/texts';
import type { RouteRecord } from '@/framework/router/types';
import { screen } from './screen';
import { screens } from './screens';

export const DiscoverRoutes: RouteRecord[] = [
  screen({
    path: 'discover',
    exact: true,
    title: SCREEN_TITLE,
    statusBarStyle: { style: 'light' },
    loadComponent: screens.Discover,
  }),
  screen({ path: 'discover/:id', exact: true, title: SCREEN_TITLE, loadComponent: screens.DiscoverStory }),
  screen({ path: 'qmmag', title: SCREEN_TITLE, loadComponent: screens.QMMag }),
];
