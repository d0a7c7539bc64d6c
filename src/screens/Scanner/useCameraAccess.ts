import { useEffect, useState } from 'react';
import { logError } from '@/foundation/errors/logError';
import { hasCameraPermission, requestCameraPermission } from '@/foundation/permissions/camera';
import { useReturn } from '@/platform/appState/useReturn';
import type { CameraStatus } from '@/platform/barcodeCamera/types';
import { linking } from '@/platform/linking/linking';

/** Asks for the camera when first drawn. `isPermitted` is unknown until the answer. */
export function useCameraAccess() {
  const [isPermitted, setPermitted] = useState<boolean>();
  useEffect(() => {
    requestCameraPermission().then(setPermitted, logError);
  }, []);
  // The shopper may come from the settings of the phone.
  useReturn(() => void hasCameraPermission().then(setPermitted));

  async function onAllowCameraAccess() {
    if (await requestCameraPermission()) setPermitted(true);
    else linking.openSettings().catch(logError);
  }

  const onCameraStatusChange = (status: CameraStatus) => setPermitted(status === 'READY');

  return { isPermitted, onAllowCameraAccess, onCameraStatusChange };
}
