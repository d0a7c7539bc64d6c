import { os } from '@/platform/device/device';
import { onFrameMessage } from '@/platform/simulator/onFrameMessage';
import { pressBack, simulatedBackButton } from './simulatedBackButton';

// As on a phone, React Native's `Modal` takes the key itself.
// Here it is drawn beside the root, and closes when Escape is released.
const isModalOpen = () => document.querySelector('body > :not(#root) [aria-modal]') !== null;

if (os === 'android') {
  onFrameMessage('back', () =>
    isModalOpen() ? document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' })) : pressBack(),
  );
  window.addEventListener('keydown', (event) => {
    if (event.key === 'Escape' && !event.defaultPrevented && !isModalOpen()) pressBack();
  });
}

export const backHandler = simulatedBackButton;
