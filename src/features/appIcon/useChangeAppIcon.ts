import { useCallback, useEffect, useState } from 'react';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { followRequest } from '@/foundation/utils/followRequest';
import { isAndroid } from '@/foundation/utils/os';
import { changeAppIconHandler, initAppIconData } from './appIconChoice';
import { type AppIcon, defaultAppIcon } from './appIconsSet';

/** The icon in effect and the way to change it. A shopper whose icon is no longer offered is moved to the default. */
export function useChangeAppIcon() {
  const [currentIcon, setCurrentIcon] = useState(defaultAppIcon);
  const [notificationIcon, setNotificationIcon] = useState<AppIcon>();

  const changeAppIcon = useCallback(async (icon: AppIcon) => {
    if (!featureEnabled(Features.APP_ICONS)) return;
    await changeAppIconHandler(icon);
    setCurrentIcon(icon);
    // iOS tells of the change itself.
    if (isAndroid) setNotificationIcon(icon);
  }, []);

  useEffect(() => {
    if (!featureEnabled(Features.APP_ICONS)) return;
    return followRequest(initAppIconData(), ({ icon, isWithdrawn }) => {
      if (isWithdrawn) return changeAppIcon(icon);
      return icon === defaultAppIcon ? undefined : setCurrentIcon(icon);
    });
  }, [changeAppIcon]);

  return {
    currentIcon,
    changeAppIcon,
    notificationIcon,
    closeNotification: () => setNotificationIcon(undefined),
  };
}
