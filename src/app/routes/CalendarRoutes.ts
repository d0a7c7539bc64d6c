/*
 * Lists the single screen of the calendar tab, which one brand has.
 */
import type { RouteRecord } from '@/framework/router/types';
import { screen } from './screen';
import { screens } from './screens';

export const CalendarRoutes: RouteRecord[] = [
  screen({ path: 'calendar', exact: true, loadComponent: screens.CalendarScreen }),
];
