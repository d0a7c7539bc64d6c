import { ChangeAppIconNotification } from './ChangeAppIconNotification';
import { useChangeAppIcon } from './useChangeAppIcon';

/** Checks the stored icon at start-up. It draws only when Android has to be told of a swap to the default. */
export function QMChangeAppIconController() {
  const { notificationIcon, closeNotification } = useChangeAppIcon();
  return (
    <ChangeAppIconNotification selectedAppIcon={notificationIcon} closeNotification={closeNotification} />
  );
}
