/*
 * Rejects both consent calls as unavailable and reports the service as missing.
 */
import { unavailable } from '@/platform/vendors/unlinked';
import type { ConsentSdk } from './types';

const refuse = unavailable('The consent service');

export const consent: ConsentSdk = { isAvailable: false, startSDK: refuse, showPreferenceCenter: refuse };
