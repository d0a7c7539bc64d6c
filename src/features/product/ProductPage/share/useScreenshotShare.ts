import { useState } from 'react';
import { logError } from '@/foundation/errors/logError';
import { checkPermissionForScreenshot, screenshotsNeedPermission } from '@/foundation/permissions/files';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { useWhileInView } from '@/platform/navigation/useWhileInView';
import { onScreenshot } from '@/platform/screenshots/onScreenshot';

/** Offers the share panel after a screenshot, but only while the screen is the one in front. */
export function useScreenshotShare() {
  const [showShareModal, setShowShareModal] = useState(false);
  const [isAllowed, setIsAllowed] = useState(!screenshotsNeedPermission());

  // Android reports no screenshot before the permission is held, so it is settled first.
  useWhenInView(!isAllowed, () => checkPermissionForScreenshot().then(setIsAllowed, logError));
  useWhileInView(isAllowed, () => onScreenshot(() => setShowShareModal(true)));

  return { showShareModal, onCloseModal: () => setShowShareModal(false) };
}
