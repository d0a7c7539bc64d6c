/*
 * Lists the store finder and the details of one store.
 */
import { keys } from '@/foundation/i18n/i18n';
import type { RouteRecord } from '@/framework/router/types';
import { screen } from './screen';
import { screens } from './screens';
import { upper } from './titles';

export const StoresRoutes: RouteRecord[] = [
  screen({
    path: 'stores',
    exact: true,
    title: () => upper(keys.screenTitles.storesFind),
    loadComponent: screens.FindStore,
  }),
  screen({
    path: 'Stores-Details',
    exact: true,
    title: '',
    // With `?StoreID=1` the screen opens; without an id the record is passed over and the
    // website's page is shown.
    canActivate: ({ query }) => Boolean(query.StoreID),
    loadComponent: screens.FindStoreDetails,
  }),
];
