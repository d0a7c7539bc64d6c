/*
 * Lists the shop tab's routes, which both brands share except for `shop` and `shop/:categoryId`.
 * Those two either open category screens or redirect to a default product listing, depending on
 * the brand and, for one brand, on the `SHOP_TAB` feature. The choice is made once, as the module
 * loads, so a later change of the feature has no effect on it.
 */
import { getBrandObject } from '@/foundation/brand/getBrandObject';
import { SCREEN_TITLE } from '@/foundation/constants/texts';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { keys } from '@/foundation/i18n/i18n';
import { defaultPIPCategory } from '@/foundation/navigation/shopPaths';
import type { RouteRecord } from '@/framework/router/types';
import { screen } from './screen';
import { screens } from './screens';
import { givenTitle, reviewsTitle, upper } from './titles';

const categoryRoutes: RouteRecord[] = [
  screen({ path: 'shop/:categoryId', title: SCREEN_TITLE, loadComponent: screens.Category }),
  screen({ path: 'shop', title: SCREEN_TITLE, loadComponent: screens.Shop }),
];

/**
 * With `men-shop-all` as the default category this is `shop/pindex/men-shop-all`.
 */
const defaultListing = `shop/pindex/${defaultPIPCategory}`;
/**
 * The category asked for is dropped: `/shop/anything` leads to the default listing too. The target
 * has three segments, so neither redirect matches it again.
 */
const listingRedirects: RouteRecord[] = [
  { path: 'shop/:categoryId', redirect: defaultListing },
  { path: 'shop', redirect: defaultListing },
];

export const ShopRoutes: RouteRecord[] = [
  screen({
    path: 'shop/sign-in',
    // Opens `Account`, as `cart/sign-in` does.
    title: () => upper(keys.screenTitles.signIn),
    loadComponent: screens.Account,
  }),
  screen({
    path: 'shop/join',
    title: () => upper(keys.screenTitles.createAccount),
    loadComponent: screens.JoinNow,
  }),
  screen({ path: 'shop/product/:productId/reviews', title: reviewsTitle, loadComponent: screens.Reviews }),
  screen({
    path: 'shop/product/:productId/store',
    // Keeps the shopper under the shop tab's paths, unlike `product/:productId/store`.
    title: () => upper(keys.screenTitles.shopStoresFind),
    loadComponent: screens.PDPFindStore,
  }),
  screen({
    path: 'shop/native-pindex/:categoryId',
    title: givenTitle(''),
    loadComponent: screens.ProductIndex,
  }),
  screen({
    path: 'shop/product/:productId',
    title: givenTitle(SCREEN_TITLE),
    loadComponent: screens.PDPScreen,
  }),
  screen({ path: 'shop/pindex/:categoryId', loadComponent: screens.ProductIndex }),
  screen({ path: 'shop/pindex/:categoryId/r/:refinementFilter+', loadComponent: screens.ProductIndex }),
  screen({ path: 'shop/pindex/r/:refinementFilter+', loadComponent: screens.ProductIndex }),
  screen({ path: 'shop/pindex', loadComponent: screens.ProductIndex }),
  // Last, so that "pindex" is never taken for a category.
  ...getBrandObject({
    vevozadurodu: categoryRoutes,
    tamsel: featureEnabled(Features.SHOP_TAB) ? categoryRoutes : listingRedirects,
  }),
];
