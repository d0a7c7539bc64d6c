import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { featureEnabled } from '@/foundation/features/featureEnabled';
import { Features } from '@/foundation/features/types';
import { isAndroid } from '@/foundation/utils/os';
import { changeAppIconHandler, initAppIconData } from './appIconChoice';
import { type AppIcon, defaultAppIcon } from './appIconsSet';

/** Changes the icon, and reads it: a shopper whose icon is no longer offered is moved to the default. */
export function useAppIcon() {
  const [notificationIcon, setNotificationIcon] = useState<AppIcon>();

  async function change(icon: AppIcon) {
    await changeAppIconHandler(icon);
    // iOS tells of the change itself.
    if (isAndroid) setNotificationIcon(icon);
  }

  async function read() {
    const { icon, isWithdrawn } = await initAppIconData();
    if (isWithdrawn) await change(icon);
    return icon;
  }

  return { change, read, notificationIcon, closeNotification: () => setNotificationIcon(undefined) };
}

/** The icon in effect and the way to choose another. */
export function useChangeAppIcon() {
  const isOffered = featureEnabled(Features.APP_ICONS);
  const { change, read, ...notification } = useAppIcon();
  const query = useQuery({ queryKey: ['appIcon'], queryFn: read, enabled: isOffered });
  const { refetch } = query;

  async function changeAppIcon(icon: AppIcon) {
    if (!isOffered) return;
    await change(icon);
    await refetch();
  }

  return {
    // Read by who shows it, so that nobody else is drawn again when it is known.
    get currentIcon() {
      return query.data ?? defaultAppIcon;
    },
    changeAppIcon,
    ...notification,
  };
}
