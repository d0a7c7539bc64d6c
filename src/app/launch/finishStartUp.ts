import { commerceReports } from '@/analytics/commerceReports';
import { setCommerceReporter } from '@/commerce/commerceReporter';
import type { QVAppBeta } from '@/framework/app/QVAppBeta';
import { registerExternalData as register } from '@/framework/app/registries';
import type { RunningApp } from '@/framework/app/types';
import { getObservableFromStore } from '@/framework/store/getObservableFromStore';
import { map } from '@/platform/utils/rx';
import { logout } from '@/state/account/logout';
import { setReferenceGuestBasketUpdated } from '@/state/global/setters';
import { registerExternalActions } from '@/state/productLists/registerExternalActions';
import { getCustomerId } from '@/state/selectors/account';
import { getWishlistProductIds } from '@/state/selectors/wishlist';
import { onLaunchApp } from './onLaunchApp';
import { registerEventHandlers } from './registerEventHandlers';

/** Gives the commerce client its way up to analytics and to the store. */
function connectCommerceReports({ store }: RunningApp): void {
  setCommerceReporter({
    ...commerceReports,
    guestBasketHandedOver: () => store && setReferenceGuestBasketUpdated(store.dispatch, true),
    memberSessionRefused: () => store && logout(store.dispatch),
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
