/*
 * Changes the launcher icon and works out which one is in effect. A change goes to the device,
 * then to storage, then to analytics. At the start the stored id counts, and the device is asked
 * where there is none.
 */
import { BrazeAnalyticsSingleton } from '@/analytics/braze/BrazeAnalyticsSingleton';
import { saveAppIconAnalyticsEvent } from '@/analytics/events/account';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { isAndroid } from '@/foundation/utils/os';
import { launcherIcon } from '@/platform/vendors/appIcon/launcherIcon';
import { type AppIcon, type AppIconName, appIconsSet, defaultAppIcon } from './appIconsSet';
import { appStateActions } from './startAppStateListener';

const { ActiveAppIconId, ActiveAppIconName } = AsyncStorageKeys;

/** The icon whose id has since gone to another one. */
const RETIRED_ICON: AppIconName = 'espary';

/**
 * Text that is no number, such as 'x', counts as no choice; '3' becomes 3.
 */
async function getStorageActiveIconId(): Promise<number | undefined> {
  const id = Number(await getStorageValue(ActiveAppIconId));
  return Number.isNaN(id) ? undefined : id;
}

async function storeChoice({ id, name }: AppIcon): Promise<void> {
  await setStorageValue(ActiveAppIconId, id);
  await setStorageValue(ActiveAppIconName, name);
}

function logChangeIcon(title: string): void {
  void saveAppIconAnalyticsEvent(title);
  BrazeAnalyticsSingleton.getInstance()?.logAppIconChange();
}

/** Rejects, with nothing stored, when the device refuses the icon. */
export async function changeAppIconHandler(icon: AppIcon): Promise<void> {
  // Has to come first: its rejection skips the storing, the flag and the analytics below.
  await launcherIcon.setIcon(icon.name);
  await storeChoice(icon);
  if (isAndroid) appStateActions.changeIcon = true;
  logChangeIcon(icon.title);
}

/** The icon in effect, and whether the stored choice is one that is no longer offered. */
export async function initAppIconData(): Promise<{ icon: AppIcon; isWithdrawn: boolean }> {
  const id = await getStorageActiveIconId();
  const name = await (id === undefined ? launcherIcon.getIcon() : getStorageValue(ActiveAppIconName));
  // The retired name needs its own check, because its id 2 is still within the set and would find
  // another icon.
  const isWithdrawn = id !== undefined && (id >= appIconsSet.length || name === RETIRED_ICON);
  if (isWithdrawn) return { icon: defaultAppIcon, isWithdrawn };

  const icon = appIconsSet.find((each) => (id === undefined ? each.name === name : each.id === id));
  // Completes the storage. With nothing stored and 'ondrel' on the device it writes '1' and
  // 'ondrel'; an id without a name gets the name.
  if (icon && (id === undefined || !name)) await storeChoice(icon);
  // A device icon that is not in the set falls back to the default without being stored or counted
  // as withdrawn.
  return { icon: icon ?? defaultAppIcon, isWithdrawn };
}
