import { toOrderReview } from '@/foundation/destinations/checkout';
import type { AppStore, RunningApp } from '@/framework/app/types';
import { getObservableFromStore } from '@/framework/store/getObservableFromStore';
import { recordFailure } from '@/platform/failures/recordFailure';
import { distinctUntilChanged, map } from '@/platform/utils/rx';
import { recoverOrder } from '@/state/cart/placeOrder';
import { getCustomerId } from '@/state/selectors/account';
import { getCartId } from '@/state/selectors/cart';
import { getNetworkStatus } from '@/state/selectors/global';

/**
 * An app that is quit during an order, or loses the connection, never sees the answer. Once the bag has given way
 * to a new one, this opens the confirmation, or the empty bag would have the shopper order again.
 */
export function confirmMissedOrders(store: AppStore, { history }: RunningApp['router']): void {
  async function confirm() {
    const order = await recoverOrder();
    if (!order) return;
    const { open } = history;
    const customerIdFromProps = getCustomerId(store.getState());
    await open(...toOrderReview({ order, open, productDetails: [], customerIdFromProps }));
  }

  getObservableFromStore(store)
    .pipe(
      map((state) => getNetworkStatus(state) && getCartId(state)),
      distinctUntilChanged(),
    )
    .subscribe((canAsk) => void (canAsk && confirm().catch(recordFailure)));
}
