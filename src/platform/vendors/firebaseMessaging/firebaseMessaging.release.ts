import { getDevicePushTokenAsync } from 'expo-notifications';
import type { FirebaseMessaging } from './types';

/** Rejects in a build that was made without the push service's configuration. */
export const FirebaseMessagingModule: FirebaseMessaging = {
  getToken: async () => String((await getDevicePushTokenAsync()).data),
};
