import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';

export function showErrorNotification(): void {
  Notification.showToast(string(keys.socialLogin.error), {
    type: 'error',
    duration: 5000,
    dismissable: true,
    textStyle: { fontSize: 12, lineHeight: 18 },
  });
}
