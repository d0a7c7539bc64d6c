/*
 * Derives two streams from one observable of the store and registers them by name, so that readers
 * follow the state instead of a snapshot.
 */
import { registerExternalData as register } from '@/framework/app/registries';
import type { RunningApp } from '@/framework/app/types';
import { getObservableFromStore } from '@/framework/store/getObservableFromStore';
import { map } from '@/platform/utils/rx';
import { getCustomerId } from '@/state/selectors/account';
import { getWishlistProductIds } from '@/state/selectors/wishlist';

/** Offers engagement content the wish list's product ids and the customer id. */
export function registerExternalData({ store }: RunningApp): void {
  // Without a store neither name is registered.
  if (!store) return;
  const states = getObservableFromStore(store);
  register('productList', states.pipe(map(getWishlistProductIds)));
  register('customerId', states.pipe(map(getCustomerId)));
}
