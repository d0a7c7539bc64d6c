/*
 * Ties start-up work for the whole app to the screen of a home tab. On mount it either opens
 * onboarding or quietly repeats the push request, while the screen's appearances drive the view
 * report and a delayed store check.
 */
import { useEffect, useRef } from 'react';
import { useCommonNavigationDidAppearListener } from '@/analytics/screens/useCommonNavigationDidAppearListener';
import { logError } from '@/foundation/errors/logError';
import { keys, string } from '@/foundation/i18n/i18n';
import { TAB_INDICATOR_ANIM_DELAY } from '@/foundation/navigation/tabs';
import { silentRequestNotificationPermission } from '@/foundation/permissions/notifications';
import { useModals } from '@/framework/modals/useModals';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useComponentDidAppear } from '@/platform/navigation/hooks';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { Dynatrace } from '@/platform/vendors/dynatrace/dynatrace';
import type { InStoreGeofence } from '@/platform/vendors/geofencing/types';
import { useAppDispatch } from '@/state/hooks';
import { canTrack, startTracking } from '@/state/inStore/geofenceTracking';
import { isFirstRun } from './isFirstRun';

function useOnboardingModal(currentScreenRoutePath: string) {
  const { showModal } = useModals();

  return async function openOnboardingModal(): Promise<void> {
    // Imported on demand, so a later start does not load the onboarding pages from here.
    const { OnboardingModal } = await import('./OnboardingModal');
    await showModal(OnboardingModal, { currentScreenRoutePath });
  };
}

function useStoreCheckOnAppear(componentId: string, geofence?: InStoreGeofence): void {
  const dispatch = useAppDispatch();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useComponentDidAppear(componentId, () => {
    if (!canTrack()) return;
    // A tab that appears twice within the delay starts the wait afresh, so one check runs instead
    // of two.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => startTracking(dispatch, true, geofence), TAB_INDICATOR_ANIM_DELAY);
  });
  // Drops a pending check on unmount, so that none starts on behalf of a tab that is gone.
  useEffect(() => () => clearTimeout(timer.current), []);
}

/**
 * What a home tab does on behalf of the app: it opens onboarding on a first run, reports its views,
 * and checks each time it appears whether the shopper is in a store.
 */
export function useFtue(componentId: string, geofence?: InStoreGeofence): void {
  const routePath = useRoutePath();
  // With no route path the opt-in pages report paths such as "/locationoptin".
  const openOnboardingModal = useOnboardingModal(routePath ?? '');

  useCommonNavigationDidAppearListener(componentId, routePath, 'welcomepage', 'home');
  useStoreCheckOnAppear(componentId, geofence);

  const openWelcomeModal = useEffectEvent(async () => {
    // A failed storage read is not a first run either, so it takes the silent request too.
    if (!(await isFirstRun())) return silentRequestNotificationPermission();

    // Entered and left at once: it marks the moment onboarding starts, not how long it takes.
    Dynatrace.enterAutoAction(string(keys.dtCustomActions.onboardingStart)).leaveAction();
    await openOnboardingModal();
  });

  useEffect(() => {
    openWelcomeModal().catch(logError);
  }, []);
}
