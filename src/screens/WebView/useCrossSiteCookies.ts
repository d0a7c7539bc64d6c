import { useEffect, useState } from 'react';
import { logError } from '@/foundation/errors/logError';
import { checkIOSTrackingPermission } from '@/foundation/permissions/tracking';
import { isIos } from '@/foundation/utils/os';

/**
 * On iOS cross-site cookies follow the shopper's tracking choice. A web view reads the setting only
 * when it is built, so `generation` changes once the choice is known.
 */
export function useCrossSiteCookies() {
  const [setting, setSetting] = useState({ isEnabled: !isIos, generation: 0 });

  useEffect(() => {
    if (!isIos) return;
    checkIOSTrackingPermission().then((isEnabled) => setSetting({ isEnabled, generation: 1 }), logError);
  }, []);

  return setting;
}
