/*
 * Turns two navigation events into analytics: a tab selection becomes a bottom navigation click,
 * and the appearance of a listed shop route becomes a screen view. Both listeners are added in one
 * call, which belongs once per process, since a second would report everything twice.
 */
import { bottomNavClickAnalyticsEvent } from '@/analytics/events/navigation';
import { getAnalyticsExternalComponentName, getAnalyticsPageType } from '@/analytics/screens/pageNames';
import { reportScreenView } from '@/analytics/screens/reportScreenView';
import { tabs } from '@/foundation/navigation/tabs';
import type { RunningApp } from '@/framework/app/types';
import { Navigation } from '@/platform/navigation/Navigation';
import { getCustomerId } from '@/state/selectors/account';

/** The screens whose appearance is also reported as a category view. */
const externalScreenRoutes = ['/shop', '/shop/:categoryId', '/shop/men'];

/** Reports each change of tab, and each appearance of a shop screen. */
export function registerEventHandlers({ store }: RunningApp): void {
  // Undefined matches no index, so the first selection is reported even for tab 0. Selections 0,
  // 0, 2, 0 report 0, 2, 0.
  let reportedTab: number | undefined;
  Navigation.addListener('bottomTabSelected', ({ selectedTabIndex }) => {
    if (selectedTabIndex === reportedTab) return;
    reportedTab = selectedTabIndex;
    bottomNavClickAnalyticsEvent(selectedTabIndex, tabs[selectedTabIndex]);
  });

  Navigation.addListener('componentDidAppear', ({ componentName: routePath }) => {
    // Compares route patterns as text: '/shop/:categoryId' matches that registered name, not a
    // path with a real id.
    if (!externalScreenRoutes.includes(routePath)) return;
    reportScreenView(
      {
        routePath,
        page: getAnalyticsExternalComponentName(routePath),
        section: getAnalyticsPageType(routePath),
      },
      store && getCustomerId(store.getState()),
    );
  });
}
