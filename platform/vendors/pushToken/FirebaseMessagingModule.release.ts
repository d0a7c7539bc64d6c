/*
 * Gets the device's native push token through Expo, as a string.
 */
import { getDevicePushTokenAsync } from 'expo-notifications';
import type { PushTokenSource } from './types';

export const FirebaseMessagingModule: PushTokenSource = {
  getToken: async () => String((await getDevicePushTokenAsync()).data),
};
