import { commerceReports } from '@/analytics/commerceReports';
import { setCommerceReporter } from '@/commerce/commerceReporter';
import type { RunningApp } from '@/framework/app/types';
import { logout } from '@/state/account/logout';
import { setReferenceGuestBasketUpdated } from '@/state/global/setters';

/** Gives the commerce client its way up to analytics and to the store. */
export function connectCommerceReports({ store }: RunningApp): void {
  setCommerceReporter({
    ...commerceReports,
    guestBasketHandedOver: () => store && setReferenceGuestBasketUpdated(store.dispatch, true),
    memberSessionRefused: () => store && logout(store.dispatch),
  });
}
