import type { Dispatch } from 'redux';
import { pullStoreFromCart } from '@/commerce/cart/pickup';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedCart } from '@/commerce/records/cart';
import { withinSession } from '@/framework/session/session';
import { getPreferredStore } from './choices';

let latestId: string | undefined;

/** Makes the store of the bag's pick-up lines, if it has any, the store chosen for pick-up. */
export async function setPrefStoreFromCart(dispatch: Dispatch, cart: NormalizedCart): Promise<void> {
  const storeId = pullStoreFromCart(cart);
  if (!storeId) return;
  latestId = storeId;
  const store = await withinSession(commerceDataSource.getMyStore(storeId));
  if (storeId === latestId) getPreferredStore(dispatch, store);
}
