import { recordFailure } from '@/platform/failures/recordFailure';
import { permissions } from '@/platform/permissions/permissions';
import { Braze } from '@/platform/vendors/braze/braze';
import { asyncOpenSettings } from './asyncOpenSettings';
import { isAllowed } from './isAllowed';

export const hasNotificationPermission = (): Promise<boolean> =>
  permissions.check('notifications').then(isAllowed, () => false);

/** The messaging SDK does the asking, so that it registers the push token too. */
export function silentRequestNotificationPermission(): void {
  try {
    Braze.requestPushPermission({ alert: true, badge: true, sound: true, provisional: false });
  } catch (error) {
    // The app works without push messages.
    recordFailure(error);
  }
}

/**
 * Asks for notifications; once refused for good, by way of the system settings. It waits for the answer, which the messaging SDK
 * does not tell: its own question would stand over the next page.
 */
export async function requestNotificationPermission(): Promise<void> {
  try {
    const status = await permissions.check('notifications');
    if (isAllowed(status)) return;
    const answer = await permissions.request('notifications');
    if (status === 'blocked' && answer === 'blocked') await asyncOpenSettings();
    // Android would ask once more whoever has refused.
    if (await hasNotificationPermission()) silentRequestNotificationPermission();
  } catch (error) {
    // Onboarding goes on either way.
    recordFailure(error);
  }
}
