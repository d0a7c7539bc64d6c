import { commerceReports } from '@/analytics/commerceReports';
import { setCommerceReporter } from '@/commerce/commerceReporter';
import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';
import { ToastId } from '@/foundation/toast/types';
import type { QVAppBeta } from '@/framework/app/QVAppBeta';
import { registerExternalData as register } from '@/framework/app/registries';
import type { AppStore, RunningApp } from '@/framework/app/types';
import { getObservableFromStore } from '@/framework/store/getObservableFromStore';
import { map } from '@/platform/utils/rx';
import { logout } from '@/state/account/logout';
import { setReferenceGuestBasketUpdated } from '@/state/global/setters';
import { registerExternalActions } from '@/state/productLists/registerExternalActions';
import { getCustomerId } from '@/state/selectors/account';
import { getWishlistProductIds } from '@/state/selectors/wishlist';
import { onLaunchApp } from './onLaunchApp';
import { registerEventHandlers } from './registerEventHandlers';

/** A refusal can come at any moment, even while the shopper pays, and the bag is the member's. */
async function endRefusedSession({ dispatch }: AppStore): Promise<void> {
  await logout(dispatch);
  Notification.showToast(string(keys.account.loginBar.title), {
    id: ToastId.SignedOut,
    type: 'error',
    dismissable: true,
    duration: null,
  });
}

/** Gives the commerce client its way up to analytics and to the store. */
function connectCommerceReports({ store }: RunningApp): void {
  setCommerceReporter({
    ...commerceReports,
    guestBasketHandedOver: () => store && setReferenceGuestBasketUpdated(store.dispatch, true),
    memberSessionRefused: () => store && endRefusedSession(store),
  });
}

/** Offers engagement content the wish list's product ids and the customer id. */
function registerExternalData({ store }: RunningApp): void {
  if (!store) return;
  const states = getObservableFromStore(store);
  register('productList', states.pipe(map(getWishlistProductIds)));
  register('customerId', states.pipe(map(getCustomerId)));
}

/** The steps of start-up that follow the making of the app object. */
export async function finishStartUp(app: QVAppBeta): Promise<QVAppBeta> {
  connectCommerceReports(app);
  await registerExternalActions(app);
  registerExternalData(app);
  registerEventHandlers(app);
  await onLaunchApp(app);
  return app;
}
