/*
 * Lists the screens of the feed tab: the feed, its stories and its core messages.
 */
import { SCREEN_TITLE } from '@/foundation/constants/texts';
import { keys } from '@/foundation/i18n/i18n';
import type { RouteRecord } from '@/framework/router/types';
import { screen } from './screen';
import { screens } from './screens';
import { upper } from './titles';

export const FeedRoutes: RouteRecord[] = [
  screen({
    path: 'feed',
    // Titled with the `forYou` text, while the label of the tab itself uses `feed`.
    title: () => upper(keys.screenTitles.forYou),
    statusBarStyle: { style: 'light' },
    hidesTabs: true,
    loadComponent: screens.FeedScreen,
  }),
  screen({ path: 'feed/:id', exact: true, title: SCREEN_TITLE, loadComponent: screens.DiscoverStory }),
  screen({
    path: 'feed/core/:messageId',
    exact: true,
    title: SCREEN_TITLE,
    loadComponent: screens.CoreStory,
  }),
];
