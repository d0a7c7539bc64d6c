/*
 * Lists the start screen of the for-you tab and its stories. Here `playsIntro` governs the hiding
 * of the tabs, which `feed` hides outright.
 */
import { FOR_YOU_SCREEN_PATH_NAME, SCREEN_TITLE } from '@/foundation/constants/texts';
import { keys } from '@/foundation/i18n/i18n';
import type { RouteRecord } from '@/framework/router/types';
import { playsIntro } from '@/platform/splashScreen/playsIntro';
import { screen } from './screen';
import { screens } from './screens';
import { upper } from './titles';

/**
 * The tab's `initialPath` is written out as `for-you`, so the constant has to stay equal to it.
 */
export const ForYouRoutes: RouteRecord[] = [
  screen({
    path: FOR_YOU_SCREEN_PATH_NAME,
    title: () => upper(keys.screenTitles.forYou),
    statusBarStyle: { style: 'light' },
    hidesTabs: playsIntro,
    loadComponent: screens.ForYou,
  }),
  screen({ path: 'for-you/:id', exact: true, title: SCREEN_TITLE, loadComponent: screens.DiscoverStory }),
];
