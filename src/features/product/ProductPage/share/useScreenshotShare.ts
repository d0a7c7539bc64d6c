import { useEffect, useState } from 'react';
import { logError } from '@/foundation/errors/logError';
import { checkPermissionForScreenshot, screenshotsNeedPermission } from '@/foundation/permissions/files';
import { useIsVisible } from '@/platform/navigation/hooks';
import { onScreenshot } from '@/platform/screenshots/onScreenshot';

/** Offers the share panel after a screenshot, but only while the screen is the one in front. */
export function useScreenshotShare(componentId: string) {
  const [showShareModal, setShowShareModal] = useState(false);
  const [isAllowed, setIsAllowed] = useState(!screenshotsNeedPermission());
  const isInFront = useIsVisible(componentId);

  // Android reports no screenshot before the permission is held, so it is settled first.
  useEffect(() => {
    if (isInFront && !isAllowed) checkPermissionForScreenshot().then(setIsAllowed, logError);
  }, [isInFront, isAllowed]);

  useEffect(() => {
    if (isInFront && isAllowed) return onScreenshot(() => setShowShareModal(true));
  }, [isInFront, isAllowed]);

  return { showShareModal, onCloseModal: () => setShowShareModal(false) };
}
