/*
 * Reads and changes four preferences that are kept in different places: biometrics and e-mail in
 * the app's storage, notifications and location as permissions of the phone.
 * `initPreferencesStore` gathers them into one object, and `changePreference` carries out a single
 * change. A change returns no new values, so the caller has to read again afterwards.
 */
import { faceTouchIdOffAnalyticsEvent } from '@/analytics/events/account';
import { type BiometryType, biometrics } from '@/foundation/biometrics/biometrics';
import { logError } from '@/foundation/errors/logError';
import { hasLocationPermission } from '@/foundation/permissions/location';
import { hasNotificationPermission } from '@/foundation/permissions/notifications';
import { AsyncStorageKeys } from '@/foundation/storage/AsyncStorageKeys';
import { getStorageValue, setStorageValue } from '@/foundation/storage/storageValues';
import { parseJson } from '@/foundation/utils/parseJson';
import { linking } from '@/platform/linking/linking';

export type PreferenceName = 'biometrics' | 'notifications' | 'email' | 'geo';

export interface DevicePreferences {
  values: Record<PreferenceName, boolean>;
  /** Absent on a device without biometrics. */
  biometricsAvailableType?: BiometryType;
}

async function readBiometrics() {
  const type = await biometrics.isAvailable();
  // Without a sensor the storage is not read at all, so a choice stored earlier does not count as
  // on.
  return { type, isOn: Boolean(type && (await getStorageValue(AsyncStorageKeys.UseBiometrics))) };
}

export async function initPreferencesStore(): Promise<DevicePreferences> {
  // A sensor that cannot be read is logged and then treated like a missing one, so the other three
  // preferences still load.
  const sensor = await readBiometrics().catch((error: unknown) => void logError(error));
  // `Object()` turns null or undefined into an empty object, so the lookup below cannot throw when
  // nothing was stored. E-mail is on for a real `true` alone; the text "true" would count as off.
  const stored = parseJson(await getStorageValue(AsyncStorageKeys.Preferences));

  return {
    biometricsAvailableType: sensor?.type,
    values: {
      email: Reflect.get(Object(stored), 'email') === true,
      biometrics: sensor?.isOn ?? false,
      notifications: await hasNotificationPermission(),
      geo: await hasLocationPermission(),
    },
  };
}

/**
 * Switching on takes a sensor type and a successful prompt. If either is lacking, the storage
 * stays as it was and no error is thrown, while a prompt that rejects passes its error on to the
 * caller.
 */
async function switchBiometrics(isOn: boolean, type?: BiometryType, customerId?: string): Promise<void> {
  if (!isOn) {
    faceTouchIdOffAnalyticsEvent(customerId);
    await setStorageValue(AsyncStorageKeys.UseBiometrics, '');
  } else if (type && (await biometrics.simplePrompt(type))) {
    await setStorageValue(AsyncStorageKeys.UseBiometrics, type);
  }
}

/** Carries out a change, which the shopper can still turn down. */
export async function changePreference(
  name: PreferenceName,
  value: boolean,
  { biometricsAvailableType, customerId }: Partial<DevicePreferences> & { customerId?: string },
): Promise<void> {
  switch (name) {
    case 'biometrics':
      return switchBiometrics(value, biometricsAvailableType, customerId);
    case 'email':
      return setStorageValue(AsyncStorageKeys.Preferences, { email: value });
    case 'notifications':
    case 'geo':
      // The wanted value is not used here, as the shopper changes permissions in the phone's
      // settings.
      await linking.openSettings();
  }
}
