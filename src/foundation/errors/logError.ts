import { presentOfflineToast } from '@/foundation/toast/presentOfflineToast';
import { recordFailure } from '@/platform/failures/recordFailure';

export function isNetworkFailure(error: unknown): boolean {
  if (typeof error !== 'object' || error === null || !('message' in error)) return false;
  return typeof error.message === 'string' && error.message.toLowerCase().includes('network');
}

/** Where background work ends when it fails. The shopper is told of a network failure; nothing is rethrown. */
export function logError(error: unknown): void {
  recordFailure(error);
  if (!isNetworkFailure(error)) return;
  presentOfflineToast().catch(recordFailure);
}
