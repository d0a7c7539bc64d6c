import { doNothing } from '@/foundation/utils/noop';
import { recordFailure } from '@/platform/failures/recordFailure';
import { Navigation } from '@/platform/navigation/Navigation';

export const GLADLY_NOTIFICATION_ID = 'GLADLY_NOTIFICATION_MODAL';

export function dismissGladlyNotification(): void {
  // It fails when no card is up, as at most sign-outs.
  Navigation.dismissOverlay(GLADLY_NOTIFICATION_ID).catch(doNothing);
}

/** Shows a new message's card, in place of the last one's. */
export function displayGladlyNotification(message: string): void {
  dismissGladlyNotification();
  Navigation.showOverlay({
    component: {
      id: GLADLY_NOTIFICATION_ID,
      name: GLADLY_NOTIFICATION_ID,
      passProps: { message },
      options: {
        layout: { componentBackgroundColor: 'transparent' },
        overlay: { interceptTouchOutside: false },
      },
    },
  }).catch(recordFailure);
}
