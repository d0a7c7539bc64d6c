/*
 * Checks the order of the data hooks and the making of a store, with a single slice whose text
 * shows what has happened to it.
 */
import { StoreManager, type StoreSettings } from './StoreManager';

type State = { trail: string };
const reducers: StoreSettings<State>['reducers'] = {
  trail: (trail = 'default', { type }) => (type === 'mark' ? `${trail}!` : trail),
};
/**
 * Each hook adds its mark to the text it is given, so the result shows both which hooks ran and in
 * what order.
 */
const appending =
  (mark: string): StoreSettings<State>['cachedData'] =>
  async ({ initialState }) => ({ initialState: { trail: `${initialState.trail} ${mark}` } });

test('the data hooks run in order, and the uncached one can be skipped', async () => {
  const manager = new StoreManager({
    reducers,
    initialState: { trail: 'start' },
    cachedData: appending('cached'),
    uncachedData: appending('fresh'),
  });
  expect(await manager.updatedInitialState()).toEqual({ trail: 'start cached fresh' });
  expect(await manager.updatedInitialState(false)).toEqual({ trail: 'start cached' });
});

test('the store starts from the slices’ defaults and runs function actions', async () => {
  // Without an initial state the slice is undefined at first, and the reducer's default parameter
  // fills it.
  const store = await new StoreManager({ reducers }).getStateStore();
  store.dispatch((dispatch) => dispatch({ type: 'mark' }));
  expect(store.getState()).toEqual({ trail: 'default!' });
});
