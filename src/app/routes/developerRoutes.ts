/*
 * Adds a showcase of the foundations under `account` and a `quick-access` screen outside the tabs.
 * `AccountRoutes` spreads the first list and `routes` the second, so the release module has to
 * export the same two names.
 */
import { keys } from '@/foundation/i18n/i18n';
import type { RouteRecord } from '@/framework/router/types';
import { plainTopBar, screen } from './screen';
import { upper } from './titles';

// The showcase's screens are loaded from here, and not from `screens`, so that a release build holds none of them.

const showcase = (path: string, loadComponent: RouteRecord['loadComponent']) =>
  screen({
    path: `account/foundations${path}`,
    // One title serves the showcase and its samples alike.
    title: () => upper(keys.screenTitles.foundations),
    loadComponent,
  });

/**
 * The four samples share one module. As a function, it starts the import when a sample is first
 * opened, and later calls get the module already loaded.
 */
const headerSamples = () => import('@/screens/Foundations/headers/headerSamples');

export const foundationsRoutes: RouteRecord[] = [
  showcase('', async () => (await import('@/screens/Foundations/Foundations')).Foundations),
  showcase('/headerWithOneLine', async () => (await headerSamples()).HeaderWithOneLine),
  showcase('/headerWithTwoLines', async () => (await headerSamples()).HeaderWithTwoLines),
  showcase('/HeaderWithoutBackButton', async () => (await headerSamples()).HeaderWithoutBackButton),
  showcase('/HeaderWithOnlyIcons', async () => (await headerSamples()).HeaderWithOnlyIcons),
];

export const developerRoutes: RouteRecord[] = [
  {
    path: 'quick-access',
    title: 'Dev',
    quickDevMenu: true,
    topBarStyle: plainTopBar,
    loadComponent: async () => (await import('@/screens/Development/Development')).Development,
  },
];
