import { useEffect, useState } from 'react';
import { logError } from '@/foundation/errors/logError';
import { asyncOpenSettings } from '@/foundation/permissions/asyncOpenSettings';
import { hasCameraPermission, requestCameraPermission } from '@/foundation/permissions/camera';
import type { CameraStatus } from '@/platform/barcodeCamera/types';

/** Asks for the camera when first drawn. `isPermitted` is unknown until the answer. */
export function useCameraAccess() {
  const [isPermitted, setPermitted] = useState<boolean>();
  useEffect(() => {
    requestCameraPermission().then(setPermitted, logError);
  }, []);

  async function onAllowCameraAccess() {
    if (await requestCameraPermission()) setPermitted(true);
    // Not waited for: the button must work again even if the shopper never leaves the app.
    else asyncOpenSettings().then(hasCameraPermission).then(setPermitted, logError);
  }

  const onCameraStatusChange = (status: CameraStatus) => setPermitted(status === 'READY');

  return { isPermitted, onAllowCameraAccess, onCameraStatusChange };
}
