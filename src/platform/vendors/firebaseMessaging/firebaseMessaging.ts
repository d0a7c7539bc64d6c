/*
 * Answers with a fixed push token unless another answer or an error was staged.
 */
import { recordingSdk, vendorAnswer } from '@/platform/vendors/recording';
import type { FirebaseMessaging } from './types';

export const FirebaseMessagingModule = recordingSdk<FirebaseMessaging>('firebaseMessaging', {
  getToken: async () => vendorAnswer('firebaseMessaging', 'getToken', 'sandbox-push-address'),
});
