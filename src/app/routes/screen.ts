import { productPage } from '@/features/engagement/AnimatedScreen/pages';
import { defaultTopBar, headerNoDivider, topBarHidden } from '@/foundation/navigation/topBarPresets';
import type { RouteRecord } from '@/framework/router/types';
import { screens } from './screens';

export const plainTopBar = { ...defaultTopBar, ...headerNoDivider };

/** The next steps on the way to an order. */
const likelyNext = new Map<RouteRecord['loadComponent'], RouteRecord['leadsTo']>([
  [screens.ForYou, [screens.Cart]],
  [screens.FeedScreen, [screens.Cart]],
  [screens.Shop, [screens.Category]],
  [screens.Category, [screens.ProductIndex]],
  [screens.ProductIndex, [productPage.load, screens.Cart]],
  [screens.PDPScreen, [screens.Cart]],
  [screens.Cart, [screens.Checkout, screens.PDPScreen]],
  [screens.Checkout, [screens.OrderReview]],
]);

/**
 * A screen route. Unless it names a top bar, its screen draws its own. Its title is a function where it has to be looked
 * up, or a launch would look up the texts of all routes.
 */
export const screen = (route: RouteRecord): RouteRecord => ({
  topBarStyle: topBarHidden,
  leadsTo: likelyNext.get(route.loadComponent),
  ...route,
});
