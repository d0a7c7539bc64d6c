import { useEffect, useState } from 'react';
import { logError } from '@/foundation/errors/logError';
import { checkPermissionForScreenshot } from '@/foundation/permissions/files';
import { useIsVisible } from '@/platform/navigation/hooks';
import { onScreenshot } from '@/platform/screenshots/onScreenshot';

/** Offers the share panel after a screenshot, but only while the screen is the one in front. */
export function useScreenshotShare(componentId: string) {
  const [showShareModal, setShowShareModal] = useState(false);
  const isInFront = useIsVisible(componentId);

  useEffect(() => {
    if (!isInFront) return;
    const onUserScreenshot = () => {
      checkPermissionForScreenshot().then((isAllowed) => isAllowed && setShowShareModal(true), logError);
    };
    return onScreenshot(onUserScreenshot);
  }, [isInFront]);

  return { showShareModal, onCloseModal: () => setShowShareModal(false) };
}
