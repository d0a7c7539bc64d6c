/*
 * Opens no camera: each start settles with what `vendorAnswer` gives, and a throw there becomes a
 * rejection.
 */
import { recordingSdk, vendorAnswer } from '@/platform/vendors/recording';
import type { ARCameraModule } from './types';

export const SnapCamerakit = recordingSdk<ARCameraModule>('arCamera', {
  isAvailable: true,
  startSnap: async () => vendorAnswer('arCamera', 'startSnap', undefined),
  startSnapWithLens: async () => vendorAnswer('arCamera', 'startSnapWithLens', undefined),
});
