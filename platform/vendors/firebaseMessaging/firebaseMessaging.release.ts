/*
 * Release builds link no Firebase messaging, so getToken is a stub made by unavailable.
 */
import { unavailable } from '@/platform/vendors/unlinked';
import type { FirebaseMessaging } from './types';

export const FirebaseMessagingModule: FirebaseMessaging = { getToken: unavailable('Firebase messaging') };
