import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from './Notification';

/** For a control that stands there although this build lacks its service. */
export const tellUnavailable = (service: keyof typeof keys.unavailable): void =>
  Notification.showToast(string(keys.unavailable[service]));
