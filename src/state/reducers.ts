/*
 * Ties each slice of the app state to the reducer that computes it. Redux passes an action to all
 * the combined reducers, so one action can change several slices, as loaded inbox messages do for
 * discover and tamselEngagement.
 */
import type { ReducersMapObject } from 'redux';
import { accountReducer } from './account/accountReducer';
import { bopisReducer } from './bopis/bopisReducer';
import { cartReducer } from './cart/cartReducer';
import { categoryReducer } from './category/categoryReducer';
import { cmsReducer } from './cms/cmsReducer';
import { discoverReducer } from './discover/discoverReducer';
import { tamselEngagementReducer } from './discover/tamselEngagementReducer';
import { globalReducer } from './global/globalReducer';
import { inStoreReducer } from './inStore/inStoreReducer';
import { pollsReducer } from './polls/pollsReducer';
import { productReducer } from './product/productReducer';
import { productListsReducer } from './productLists/productListsReducer';
import { recentlyViewedReducer } from './recentlyViewed/recentlyViewedReducer';
import type { AppState } from './types';

/**
 * The keys are the names under which the state is read, so renaming one breaks its readers. The
 * type rejects a key that AppState lacks.
 */
export const reducers: ReducersMapObject<AppState> = {
  category: categoryReducer,
  recentlyViewed: recentlyViewedReducer,
  cart: cartReducer,
  product: productReducer,
  productLists: productListsReducer,
  bopis: bopisReducer,
  account: accountReducer,
  discover: discoverReducer,
  inStore: inStoreReducer,
  global: globalReducer,
  tamselEngagement: tamselEngagementReducer,
  polls: pollsReducer,
  cms: cmsReducer,
};
