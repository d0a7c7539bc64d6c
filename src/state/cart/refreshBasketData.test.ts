/*
 * Runs refreshBasketData against a store built from the app's own reducers and reads the reload
 * flag back from its state: set when some stack holds the bag and none holds checkout.
 */
import { combineReducers, legacy_createStore as createStore } from 'redux';
import { reducers } from '@/state/reducers';
import { refreshBasketData } from './refreshBasketData';

it.each([
  [[['/shop', '/cart', '/product/1']], true],
  [[['/cart'], ['/cart/checkout']], false],
  [[['/shop']], false],
])('with the stacks %j, asks the bag to reload: %p', (paths, isAsked) => {
  const store = createStore(combineReducers(reducers));
  const stacks = paths.map((stack) => ({
    children: stack.map((pathname) => ({ pathname, search: '', hash: '' })),
  }));

  refreshBasketData({ stacks }, store.dispatch);
  expect(Boolean(store.getState().global.forceRefreshBasket)).toBe(isAsked);
});
