import { generalScreenViewEvent } from '@/analytics/events/screenViews';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { useAppStore } from '@/state/hooks';
import { startTracking } from '@/state/inStore/geofenceTracking';
import { getPermissions } from '@/state/inStore/getPermissions';
import { getCustomerId } from '@/state/selectors/account';

type OptIn = 'welcomeoptin' | 'notificationsoptin' | 'locationoptin';

/** What both brands' pages need: the location request and the report of an opt-in page. Neither rejects. */
export function useOnboardingController(currentScreenRoutePath: string) {
  const store = useAppStore();
  const pathOf = (page: OptIn) => `${currentScreenRoutePath}/${page}`;

  return {
    async requestLocationPermission(): Promise<void> {
      await getPermissions();
      if (featureEnabled(Features.IN_STORE_EXPERIENCE)) void startTracking(store.dispatch, false);
    },

    reportOptIn(page: OptIn, previous?: OptIn): void {
      const customerId = getCustomerId(store.getState());
      void generalScreenViewEvent(page, 'optin', pathOf(page), previous ? pathOf(previous) : '', customerId);
    },
  };
}
