import { Navigation } from '@/platform/navigation/Navigation';
import { Notification } from './Notification';
import { TOAST_COMPONENT_NAME } from './presentToast';

/** Must run once before the first toast. */
export function registerToast(): void {
  Navigation.registerComponent(TOAST_COMPONENT_NAME, () => Notification);
}
