/*
 * Lists the screens under `account` as route records and exports the list that suits the brand.
 * Both brands share one base list, which also takes in the developers' showcase, and one brand
 * adds a store finder to it. Each brand's tab collections use the exported list as the children of
 * the account tab.
 */
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { keys, string } from '@/foundation/i18n/i18n';
import type { RouteRecord } from '@/framework/router/types';
import { foundationsRoutes } from './developerRoutes';
import { plainTopBar, screen } from './screen';
import { screens } from './screens';
import { addressTitle, upper } from './titles';

/**
 * Paths are written in full, because the tab's own path is not put in front of them.
 */
const baseAccountRoutes: RouteRecord[] = [
  screen({
    path: 'account/manage-password',
    // A function, here and below, so that the text is looked up when the title is needed and not
    // when this module loads.
    title: () => string(keys.screenTitles.managePassword),
    loadComponent: screens.ManagePassword,
  }),
  screen({
    path: 'account/profile',
    title: () => string(keys.screenTitles.profile),
    loadComponent: screens.AccountProfile,
  }),
  screen({
    path: 'account/details',
    title: () => string(keys.screenTitles.accountDetails),
    topBarStyle: plainTopBar,
    loadComponent: screens.AccountDetails,
  }),
  screen({
    path: 'account/personal-details',
    title: () => string(keys.screenTitles.personalDetails),
    topBarStyle: plainTopBar,
    loadComponent: screens.PersonalDetails,
  }),
  screen({
    path: 'account/preferences',
    title: () => upper(keys.account.preferences.title),
    loadComponent: screens.AccountPreferences,
  }),
  screen({
    path: 'account/in-store',
    title: () => upper(keys.screenTitles.inStore),
    loadComponent: screens.AccountInStore,
  }),
  screen({
    path: 'account/address-book',
    title: () => upper(keys.addressBookComponent.title),
    loadComponent: screens.AddressBook,
  }),
  screen({
    path: 'account/support',
    title: () => upper(keys.screenTitles.support),
    loadComponent: screens.Support,
  }),
  screen({
    path: 'account/about',
    title: () => upper(keys.screenTitles.about),
    loadComponent: screens.About,
  }),
  screen({
    path: 'account/contact',
    title: () => upper(keys.contactUsComponent.title),
    loadComponent: screens.ContactUs,
  }),
  screen({
    path: 'account/payments',
    title: () => upper(keys.account.accountSettings.payments),
    loadComponent: screens.AccountPayments,
  }),
  screen({ path: 'account/delivery-addresses', title: addressTitle, loadComponent: screens.DeliveryAddress }),
  screen({
    path: 'account/add-credit-card',
    title: () => upper(keys.account.payments.addNewCreditCard),
    loadComponent: screens.AddCreditCard,
  }),
  screen({
    path: 'account/orders',
    // Takes no order number: `/account/orders/1` does not match this record and ends at the
    // website's page.
    title: () => upper(keys.screenTitles.myOrders),
    loadComponent: screens.MyOrders,
  }),
  screen({
    path: 'account/order-summary',
    title: () => upper(keys.orderSummary.screenTitle),
    loadComponent: screens.OrderSummary,
  }),
  screen({
    path: 'account/wallet',
    // Titled as payment methods although the path says `wallet`; `account/payments` is a separate
    // route with another screen.
    title: () => string(keys.screenTitles.paymentMethods),
    topBarStyle: plainTopBar,
    loadComponent: screens.PaymentMethods,
  }),
  screen({ path: 'account', title: () => upper(keys.screenTitles.account), loadComponent: screens.Account }),
  ...foundationsRoutes,
];

/**
 * The same array as the base list, not a copy.
 */
const QMAccountRoutes = baseAccountRoutes;

/**
 * Spreading makes a new array, so the extra route stays out of the list that the other brand uses.
 */
const TamselAccountRoutes: RouteRecord[] = [
  ...baseAccountRoutes,
  screen({
    path: 'account/store-locator',
    // For the other brand `/account/store-locator` has no record, and the website's page is shown
    // instead.
    title: () => string(keys.screenTitles.storesFind),
    loadComponent: screens.AccountFindStore,
  }),
];

/**
 * Chosen once, when this module loads.
 */
export const AccountRoutes = getBrandObject({ vevozadurodu: QMAccountRoutes, tamsel: TamselAccountRoutes });
