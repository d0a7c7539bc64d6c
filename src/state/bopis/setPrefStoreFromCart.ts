import type { Dispatch } from 'redux';
import { pullStoreFromCart } from '@/commerce/cart/pickup';
import { commerceDataSource } from '@/commerce/dataSource';
import type { NormalizedCart } from '@/commerce/records/cart';
import { withinSession } from '@/framework/session/session';
import { latestCounts } from '@/platform/utils/latestCounts';
import { getPreferredStore } from './choices';

const beginStoreRead = latestCounts();

/** Makes the store of the bag's pick-up lines, if it has any, the store chosen for pick-up. */
export async function setPrefStoreFromCart(dispatch: Dispatch, cart: NormalizedCart): Promise<void> {
  const storeId = pullStoreFromCart(cart);
  if (!storeId) return;
  const isOvertaken = beginStoreRead();
  const store = await withinSession(commerceDataSource.getMyStore(storeId));
  if (!isOvertaken()) getPreferredStore(dispatch, store);
}
