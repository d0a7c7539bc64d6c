import { os } from '@/platform/device/device';
import { onFrameMessage } from '@/platform/simulator/onFrameMessage';
import { pressBack, simulatedBackButton } from './simulatedBackButton';

// As on a phone, React Native's `Modal` takes the key itself.
// Here it is drawn beside the root, and closes when Escape is released.
const isModalOpen = () => document.querySelector('body > :not(#root) [aria-modal]') !== null;

/** With the keyboard up, the first press only closes that. */
function closeKeyboard(): boolean {
  const field = document.activeElement;
  if (!(field instanceof HTMLElement && field.matches('textarea, input:not([type=checkbox])'))) return false;
  field.blur();
  return true;
}

if (os === 'android') {
  onFrameMessage('back', () => {
    if (closeKeyboard()) return;
    if (isModalOpen()) document.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape' }));
    else pressBack();
  });
  // Text fields let no key event through to the window.
  window.addEventListener('keydown', ({ key }) => key === 'Escape' && closeKeyboard(), { capture: true });
  window.addEventListener('keydown', (event) => {
    if (event.key === 'Escape' && !event.defaultPrevented && !isModalOpen()) pressBack();
  });
}

export const backHandler = simulatedBackButton;
