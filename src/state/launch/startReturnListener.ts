import type { Dispatch } from 'redux';
import type { CustomerAccount } from '@/commerce/records/customer';
import { brandRules } from '@/foundation/brand/brandRules';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import type { AppStore } from '@/framework/app/types';
import { onReturn } from '@/platform/appState/onReturn';
import type { Unsubscribe } from '@/platform/events/createEmitter';
import { recordFailure } from '@/platform/failures/recordFailure';
import { fetchAccount } from '@/state/account/fetchAccount';
import { catchUpWithBasket } from '@/state/cart/changeBasket';
import { fetchShopData } from '@/state/cms/fetchShopData';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { fetchProductContent } from '@/state/product/productContent';
import { fetchProductLists } from '@/state/productLists/fetchProductLists';
import { getCustomerId } from '@/state/selectors/account';
import { getCart } from '@/state/selectors/cart';
import { resumeMemberSession } from './resumeMemberSession';

const HALF_AN_HOUR = 30 * 60_000;

/** What the launch reads for everybody, and no screen by itself. */
function readContentAgain(dispatch: Dispatch, account?: CustomerAccount): void {
  fetchProductContent(dispatch).catch(recordFailure);
  if (featureEnabled(Features.SHOP_TAB)) fetchShopData(dispatch).catch(recordFailure);
  if (brandRules.opensWithStories) void fetchStories(dispatch, account);
}

/**
 * Meanwhile the bag may have changed in another tab or on another device, or its prices and stock. In half an hour a
 * member may have ordered, or changed the account, too, and the editors have published.
 */
export function startReturnListener(store: AppStore): Unsubscribe {
  const { dispatch, getState } = store;
  let readAt = Date.now();
  return onReturn(() => {
    if (getCart(getState())) void catchUpWithBasket(dispatch);
    const customerId = getCustomerId(getState());
    if (!customerId) void resumeMemberSession(store);
    if (Date.now() - readAt < HALF_AN_HOUR) return;
    const finish = (account?: CustomerAccount) => {
      readAt = Date.now();
      readContentAgain(dispatch, account);
    };
    if (!customerId) return finish();
    fetchAccount(dispatch).then(finish, recordFailure);
    fetchProductLists(dispatch, customerId).catch(recordFailure);
  });
}
