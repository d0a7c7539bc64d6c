/*
 * Joins two sources in one emitter: a 'screenshot' message from the frame, and the Print Screen
 * key's release.
 */
import { createEmitter } from '@/platform/events/createEmitter';
import { onFrameMessage } from '@/platform/simulator/onFrameMessage';

const screenshots = createEmitter();

onFrameMessage('screenshot', () => screenshots.emit());
window.addEventListener('keyup', ({ key }) => {
  if (key === 'PrintScreen') screenshots.emit();
});

export const onScreenshot = screenshots.subscribe;
