/*
 * Supplies the browser's back button: on a simulated Android phone, a message from the frame or
 * Escape presses it.
 */
import { os } from '@/platform/device/device';
import { onFrameMessage } from '@/platform/simulator/onFrameMessage';
import { pressBack, simulatedBackButton } from './simulatedBackButton';

if (os === 'android') {
  onFrameMessage('back', pressBack);
  window.addEventListener('keydown', (event) => {
    // An Escape that another handler has already claimed does nothing here.
    if (event.key === 'Escape' && !event.defaultPrevented) pressBack();
  });
}

export const backHandler = simulatedBackButton;
