/*
 * Reports the camera as missing, and has both ways to start it `unavailable`.
 */
import { unavailable } from '@/platform/vendors/unlinked';
import type { ARCameraModule } from './types';

const start = unavailable('The try-on camera');

export const SnapCamerakit: ARCameraModule = {
  isAvailable: false,
  startSnap: start,
  startSnapWithLens: start,
};
