/*
 * Plays the device's services for tests, from storage and links to permissions and downloads. Most
 * answers come from the shared `fakeDevice`, and what the app asks for is recorded there, so a
 * test sets its state first and inspects it afterwards. Links and connection changes reach the app
 * through `deviceEvents`, while a download is requested from the sandbox.
 */
import type { ShowAlert } from '@/platform/alert/types';
import type { BiometricSensor } from '@/platform/biometrics/types';
import { simulatedPhones } from '@/platform/device/simulatedPhones';
import type { Device } from '@/platform/device/types';
import type { DownloadFile } from '@/platform/files/types';
import type { HapticKind } from '@/platform/haptics/types';
import type { InAppBrowser } from '@/platform/inAppBrowser/types';
import { linkTarget } from '@/platform/linking/linkTarget';
import type { Linking } from '@/platform/linking/types';
import type { Network } from '@/platform/network/types';
import type { Permissions } from '@/platform/permissions/types';
import type { OpenShareSheet } from '@/platform/share/types';
import type { KeyValueStore } from '@/platform/storage/types';
import { deviceEvents, fakeDevice } from '@/testing/device';
import { sandbox } from '@/testing/sandbox';

/**
 * Chosen once, when the module loads, so the global must name the platform before this module is
 * imported.
 */
const phone = simulatedPhones[globalThis.__TEST__.os];

export const device: Device = {
  osVersion: phone.osVersion,
  apiLevel: phone.apiLevel,
  model: phone.model,
  bundleId: 'com.example.shop',
  appVersion: '1.2.3',
  buildNumber: '1',
  getUniqueId: async () => 'test-device',
  getUserAgent: async () => phone.userAgent,
};

export const storage: KeyValueStore = {
  // Only a missing key gives null; a stored empty string comes back as it is, since `??` leaves it
  // alone.
  getItem: async (key) => fakeDevice.storage.get(key) ?? null,
  setItem: async (key, value) => void fakeDevice.storage.set(key, value),
  removeItem: async (key) => void fakeDevice.storage.delete(key),
  getAllKeys: async () => [...fakeDevice.storage.keys()],
};

type Keychain = { keychainService?: string };
/**
 * The service is part of the key, so one name can hold separate items: "token" is kept as
 * "auth/token" in the service "auth", and as "/token" without one.
 */
const itemId = (name: string, options?: Keychain) => `${options?.keychainService ?? ''}/${name}`;

/**
 * Refuses just the kind of operation that the test has named, so reads can fail while writes still
 * work, or the reverse.
 */
function vaultItems(operation: 'reads' | 'writes') {
  if (fakeDevice.refusedByVault === operation) throw new Error('User interaction is not allowed');
  return fakeDevice.secureStorage;
}

function needKey(options?: Keychain) {
  const { lostKey } = fakeDevice;
  // A lost key without a service matches the `undefined` in the list and so affects items of any
  // service; one with a service affects that service alone.
  if (lostKey && [undefined, options?.keychainService].includes(lostKey.service))
    throw new Error(lostKey.message);
}

export const secureStore = {
  getItem: (name: string) => fakeDevice.secureStorage.get(itemId(name)) ?? null,
  async getItemAsync(name: string, options?: Keychain) {
    const item = vaultItems('reads').get(itemId(name, options)) ?? null;
    // An absent item needs no key, so it gives null even when the key is lost.
    if (item !== null) needKey(options);
    return item;
  },
  async setItemAsync(name: string, value: string, options?: Keychain) {
    // Both checks come before the write, so a failed save leaves the former value in place.
    const items = vaultItems('writes');
    needKey(options);
    items.set(itemId(name, options), value);
  },
  deleteItemAsync: async (name: string, options?: Keychain) =>
    void vaultItems('writes').delete(itemId(name, options)),
};

export const alert: ShowAlert = (title, message, buttons = [{ text: 'OK' }], options) => {
  fakeDevice.alerts.push({ title, message, buttons, options });
};

export const linking: Linking = {
  getInitialURL: async () => fakeDevice.initialURL,
  onOpenURL: deviceEvents.link.subscribe,
  canOpenURL: async (url) => linkTarget(url) !== undefined,
  async openURL(url) {
    const target = linkTarget(url);
    if (!target) throw new Error(`Unable to open URL: ${url}`);
    // A link to a system app is just recorded; any other known link returns to the app as an
    // incoming one.
    if (target.systemApp) fakeDevice.openedLinks.push(url);
    else deviceEvents.link.emit(url);
  },
  async openSettings() {
    fakeDevice.settingsOpened += 1;
  },
};

export const network: Network = {
  onChange(listener) {
    // The listener hears the present state at once and need not wait for a change.
    listener(fakeDevice.online);
    return deviceEvents.connection.subscribe(listener);
  },
  refresh: async () => fakeDevice.online,
};

export const permissions: Permissions = {
  check: async (permission) => fakeDevice.permissions[permission] ?? 'denied',
  async request(permission) {
    const status = fakeDevice.permissions[permission] ?? 'denied';
    // Only "denied" leads to a prompt. The answer is stored, so later checks see it, and a shopper
    // who answers "denied" is prompted again at the next request.
    if (status !== 'denied') return status;
    fakeDevice.permissionPrompts.push(permission);
    fakeDevice.permissions[permission] = fakeDevice.permissionAnswer;
    return fakeDevice.permissionAnswer;
  },
};

export const biometricSensor: BiometricSensor = {
  getType: async () => fakeDevice.biometry,
  async prompt({ message }) {
    fakeDevice.biometricPrompts.push(message);
    // An Error set as the answer becomes a rejection; the prompt has been recorded either way.
    if (fakeDevice.biometricAnswer instanceof Error) throw fakeDevice.biometricAnswer;
    return fakeDevice.biometricAnswer;
  },
};

export const inAppBrowser: InAppBrowser = {
  open: async (url) => void fakeDevice.openedLinks.push(url),
  openAuth: (url, redirectUrl) => fakeDevice.signIn(url, redirectUrl),
  closeAuth: () => undefined,
};

export const downloadFile: DownloadFile = async ({ url, fileName, headers }) => {
  const response = await sandbox().request(url, { headers });
  if (!response.ok) throw new Error(`Unable to download a file: the response has status ${response.status}`);
  const { byteLength } = await response.arrayBuffer();
  return { size: byteLength, open: async () => void fakeDevice.openedFiles.push(fileName) };
};

export const playHaptic = (kind: HapticKind) => void fakeDevice.haptics.push(kind);

export const share: OpenShareSheet = async (content) => {
  fakeDevice.shared.push(content);
  return true;
};
