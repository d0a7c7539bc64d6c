/*
 * Answers with a sandbox token through the recording wrapper, without asking a push service.
 */
import { recordingSdk, vendorAnswer } from '@/platform/vendors/recording';
import type { PushTokenSource } from './types';

export const FirebaseMessagingModule = recordingSdk<PushTokenSource>('pushToken', {
  getToken: async () => vendorAnswer('pushToken', 'getToken', 'sandbox-push-token'),
});
