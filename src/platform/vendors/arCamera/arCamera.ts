import { SnapCamerakit } from './SnapCamerakit';

export const arCamera = {
  isAvailable: SnapCamerakit.isAvailable,
  /** Settles when the camera closes or fails to open. */
  start: (lensId?: string, lensGroupId?: string): Promise<void> =>
    lensId ? SnapCamerakit.startSnapWithLens(lensId, lensGroupId) : SnapCamerakit.startSnap(),
};
