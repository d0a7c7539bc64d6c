/*
 * Describes the phone that the app runs on, as Expo and React Native report it. Plain values are
 * read once, at load, and fall back to an empty string; the id and the user agent are asked for on
 * each call.
 */
import * as Application from 'expo-application';
import Constants from 'expo-constants';
import { modelName } from 'expo-device';
import { Platform } from 'react-native';
import type { Device, OS } from './types';

/**
 * Whatever is not Android counts as iOS.
 */
export const os: OS = Platform.OS === 'android' ? 'android' : 'ios';

export const device: Device = {
  osVersion: String(Platform.Version),
  apiLevel: os === 'android' ? Number(Platform.Version) : 0,
  model: modelName ?? '',
  bundleId: Application.applicationId ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  buildNumber: Application.nativeBuildVersion ?? '',
  getUniqueId: async () =>
    os === 'android' ? Application.getAndroidId() : ((await Application.getIosIdForVendorAsync()) ?? ''),
  getUserAgent: async () => (await Constants.getWebViewUserAgentAsync()) ?? '',
};
