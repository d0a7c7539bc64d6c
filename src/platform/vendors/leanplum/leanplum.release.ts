/*
 * Creates a client whose start and track calls do nothing.
 */
import { ignored } from '@/platform/vendors/unlinked';
import type { LeanplumClient } from './types';

export function createLeanplumClient(_appId: string, _key: string): LeanplumClient {
  return { start: ignored, track: ignored };
}
