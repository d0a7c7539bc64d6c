/*
 * Shows a failure as an error toast that can be dismissed. It takes a translation key, not
 * finished words, and falls back to the general social login text.
 */
import { keys, string } from '@/foundation/i18n/i18n';
import type { TranslationKey } from '@/foundation/i18n/types';
import { textSize } from '@/foundation/theme/textSize';
import { Notification } from '@/foundation/toast/Notification';

export function showErrorNotification(text: TranslationKey = keys.socialLogin.error): void {
  Notification.showToast(string(text), {
    type: 'error',
    duration: 5000,
    dismissable: true,
    textStyle: { fontSize: textSize.label, lineHeight: 18 },
  });
}
