/*
 * Creates a client that only records its calls. The creation is recorded too, with the app id
 * alone.
 */
import noop from 'lodash/noop';
import { recordCall, recordingSdk } from '@/platform/vendors/recording';
import type { LeanplumClient } from './types';

export function createLeanplumClient(appId: string, _key: string): LeanplumClient {
  recordCall('leanplum', 'createClient', appId);
  return recordingSdk<LeanplumClient>('leanplum', { start: noop, track: noop });
}
