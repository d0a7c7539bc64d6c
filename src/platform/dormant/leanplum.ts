/*
 * Records that a client was created, with its app id but not the key, and builds one whose methods
 * are no-ops.
 */
import { noop } from 'es-toolkit/function/noop';
import type { LeanplumClient } from '@/platform/vendors/leanplum/types';
import { recordCall, recordingSdk } from '@/platform/vendors/recording';

export function createLeanplumClient(appId: string, _key: string): LeanplumClient {
  recordCall('leanplum', 'createClient', appId);
  return recordingSdk<LeanplumClient>('leanplum', { start: noop, track: noop });
}
