import type { AlertButton, AlertOptions } from '@/platform/alert/types';
import { setAppState } from '@/platform/appState/simulatedAppState';
import type { BiometryType } from '@/platform/biometrics/types';
import { createEmitter } from '@/platform/events/createEmitter';
import type { HapticKind } from '@/platform/haptics/types';
import { CookieJar, type StoredCookie } from '@/platform/http/CookieJar';
import type { AuthResult } from '@/platform/inAppBrowser/types';
import { LOWER_MANHATTAN, type Place } from '@/platform/location/simulatedLocation';
import type { Permission, PermissionStatus } from '@/platform/permissions/types';
import type { ShareContent } from '@/platform/share/types';
import { resetVendors } from '@/platform/vendors/recording';

export { pressBack } from '@/platform/backHandler/simulatedBackButton';
export { setAppState };

interface ShownAlert {
  title: string;
  message?: string;
  buttons: AlertButton[];
  options?: AlertOptions;
}

interface DeviceState {
  storage: Map<string, string>;
  /** Keyed by keychain service, "/" and item name. */
  secureStorage: Map<string, string>;
  /** What the secure store refuses at the moment. */
  refusedByVault: 'reads' | 'writes' | undefined;
  /** The keychain service whose key Android has lost, or every one for now, and what it says of that. */
  lostKey: { service?: string; message: string } | undefined;
  cookies: StoredCookie[];
  /** The alerts on screen, oldest first. */
  alerts: ShownAlert[];
  initialURL: string | null;
  /** Links that left the app. */
  openedLinks: string[];
  /** The names of the downloads that were handed to a viewer. */
  openedFiles: string[];
  settingsOpened: number;
  online: boolean;
  /** A permission that is not listed has not been asked for yet. */
  permissions: Partial<Record<Permission, PermissionStatus>>;
  permissionPrompts: Permission[];
  /** What the user answers to a permission prompt. */
  permissionAnswer: PermissionStatus;
  place: Place;
  biometry: BiometryType | undefined;
  biometricPrompts: string[];
  /** Whether the user passes the biometric prompt, or how it fails. */
  biometricAnswer: boolean | Error;
  /** Plays the user in the system's sign-in sheet. */
  signIn(url: string, redirectUrl: string): Promise<AuthResult>;
  haptics: HapticKind[];
  shared: ShareContent[];
}

const freshState = (): DeviceState => ({
  storage: new Map(),
  secureStorage: new Map(),
  refusedByVault: undefined,
  lostKey: undefined,
  cookies: [],
  alerts: [],
  initialURL: null,
  openedLinks: [],
  openedFiles: [],
  settingsOpened: 0,
  online: true,
  permissions: {},
  permissionPrompts: [],
  permissionAnswer: 'granted',
  place: LOWER_MANHATTAN,
  biometry: globalThis.__TEST__.os === 'ios' ? 'FaceID' : 'Biometrics',
  biometricPrompts: [],
  biometricAnswer: true,
  signIn: async () => ({ type: 'cancel' }),
  haptics: [],
  shared: [],
});

/** The phone under test: read what the app did to it, or set what the app will find. */
export const fakeDevice = freshState();

export const deviceEvents = {
  link: createEmitter<string>(),
  connection: createEmitter<boolean>(),
  screenshot: createEmitter(),
};

export const cookieJar = new CookieJar({
  read: () => fakeDevice.cookies,
  write(cookies) {
    fakeDevice.cookies = cookies;
  },
});

export function resetDevice(): void {
  Object.assign(fakeDevice, freshState());
  setAppState('active');
  resetVendors();
}

/** Presses a button of the newest alert, which closes it. */
export function pressAlertButton(text: string): void {
  const button = fakeDevice.alerts.at(-1)?.buttons.find((candidate) => candidate.text === text);
  if (!button) throw new Error(`No alert on screen has the button "${text}".`);
  fakeDevice.alerts.pop();
  button.onPress?.();
}

export const openLink = deviceEvents.link.emit;

export function setOnline(online: boolean): void {
  fakeDevice.online = online;
  deviceEvents.connection.emit(online);
}

/** The shopper looks at another app for a moment. */
export function leaveAndReturn(): void {
  setAppState('background');
  setAppState('active');
}
