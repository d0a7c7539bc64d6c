/*
 * Registers the chat message card under its notification id, importing its module when the
 * component is asked for.
 */
import { GLADLY_NOTIFICATION_ID } from '@/analytics/liveChat/gladlyNotifications';
import { Navigation } from '@/platform/navigation/Navigation';

export function registerGladlyNotificationModal(): void {
  Navigation.registerComponent(
    GLADLY_NOTIFICATION_ID,
    async () => (await import('./GladlyNotification')).GladlyNotification,
  );
}
