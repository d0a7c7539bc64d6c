/*
 * Answers for each permission whether it is granted, and asks for it, in one set of statuses. A
 * call picks the permission's pair of operations from a table: one that wraps Expo's check and
 * request, one that wraps React Native's Android module, or one that says "unavailable" without
 * asking the system. Which pair applies depends on the platform and on what the build's config
 * declares or blocks.
 */
import { Camera } from 'expo-camera';
import Constants from 'expo-constants';
import {
  getBackgroundPermissionsAsync,
  getForegroundPermissionsAsync,
  requestBackgroundPermissionsAsync,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { getPermissionsAsync, requestPermissionsAsync } from 'expo-notifications';
import { getTrackingPermissionsAsync, requestTrackingPermissionsAsync } from 'expo-tracking-transparency';
import { type Permission as AndroidPermission, PermissionsAndroid } from 'react-native';
import { appState } from '@/platform/appState/appState';
import { os } from '@/platform/device/device';
import { isExpoGo } from '@/platform/expoGo/isExpoGo';
import type { Permission, PermissionStatus, Permissions } from './types';

type Operations = Record<keyof Permissions, () => Promise<PermissionStatus>>;
type ExpoCall = () => Promise<{ granted: boolean; canAskAgain: boolean }>;

/**
 * Wraps a call without making it; the call runs each time the returned function does.
 */
const statusOf = (call: ExpoCall) => async (): Promise<PermissionStatus> => {
  const { granted, canAskAgain } = await call();
  if (granted) return 'granted';
  // A refusal stays "denied" only while the system would still show its prompt, so "blocked" means
  // that asking again is useless.
  return canAskAgain ? 'denied' : 'blocked';
};

const throughExpo = (check: ExpoCall, request: ExpoCall): Operations => ({
  check: statusOf(check),
  request: statusOf(request),
});

const unavailable: Operations = { check: async () => 'unavailable', request: async () => 'unavailable' };

/**
 * Keyed by the strings that `PermissionsAndroid.request` resolves with.
 */
const ANDROID_ANSWERS = { granted: 'granted', denied: 'denied', never_ask_again: 'blocked' } as const;

/** What a release's manifest leaves out, Android would call refused. */
const isBlocked = (name: AndroidPermission) =>
  Constants.expoConfig?.android?.blockedPermissions?.includes(name) ?? false;

const androidOnly = (name: AndroidPermission): Operations =>
  os === 'android' && !isBlocked(name)
    ? {
        // The check knows only yes or no, so a permission that is "blocked" by its request is
        // still "denied" here.
        check: async () => ((await PermissionsAndroid.check(name)) ? 'granted' : 'denied'),
        request: async () => ANDROID_ANSWERS[await PermissionsAndroid.request(name)],
      }
    : unavailable;

/** iOS drops the question unseen when it is asked before the app is active, as it is at launch. */
async function requestTracking() {
  // When the app is already active no change may come to wait for, so the present state is looked
  // at first.
  if (appState.current() !== 'active') {
    await new Promise<void>((resolve) => {
      const stop = appState.onChange((status) => {
        if (status !== 'active') return;
        // Unsubscribes at the first "active"; states before it, such as "inactive", keep the
        // request waiting.
        stop();
        resolve();
      });
    });
  }
  return requestTrackingPermissionsAsync();
}

/** Expo Go never declares it, and a release only for an SDK that uses it. Elsewhere even the check would throw. */
const declaresBackgroundLocation = () =>
  !isExpoGo &&
  Constants.expoConfig?.android?.permissions?.includes('android.permission.ACCESS_BACKGROUND_LOCATION');

/** Functions, so that a library runs only when it is first asked. */
const operations: Record<Permission, () => Operations> = {
  location: () => throughExpo(getForegroundPermissionsAsync, requestForegroundPermissionsAsync),
  locationAlways: () =>
    declaresBackgroundLocation()
      ? throughExpo(getBackgroundPermissionsAsync, requestBackgroundPermissionsAsync)
      : unavailable,
  camera: () => throughExpo(Camera.getCameraPermissionsAsync, Camera.requestCameraPermissionsAsync),
  notifications: () => throughExpo(getPermissionsAsync, requestPermissionsAsync),
  // The check goes straight to the library; only the request has to wait for the app to be active.
  tracking: () => (os === 'ios' ? throughExpo(getTrackingPermissionsAsync, requestTracking) : unavailable),
  readStorage: () => androidOnly('android.permission.READ_EXTERNAL_STORAGE'),
  writeStorage: () => androidOnly('android.permission.WRITE_EXTERNAL_STORAGE'),
  readMediaImages: () => androidOnly('android.permission.READ_MEDIA_IMAGES'),
};

export const permissions: Permissions = {
  // The pair is chosen anew at each call, so nothing about a permission is kept between calls.
  check: (permission) => operations[permission]().check(),
  request: (permission) => operations[permission]().request(),
};
