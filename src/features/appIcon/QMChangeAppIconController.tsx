import { useEffect } from 'react';
import { logError } from '@/foundation/errors/logError';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { ChangeAppIconNotification } from './ChangeAppIconNotification';
import { useAppIcon } from './useChangeAppIcon';

/** Checks the stored icon at start-up. It draws only when Android has to be told of a swap to the default. */
export function QMChangeAppIconController() {
  const { read, notificationIcon, closeNotification } = useAppIcon();
  const check = useEffectEvent(() => void read().catch(logError));
  useEffect(() => check(), []);
  return notificationIcon ? (
    <ChangeAppIconNotification selectedAppIcon={notificationIcon} closeNotification={closeNotification} />
  ) : null;
}
