import { logError } from '@/foundation/errors/logError';
import { presentToast } from '@/foundation/toast/presentToast';
import type { PendingFeature } from './pending';

/** Stands in for what a press opens: it tells the shopper that there is nothing to open yet. */
export function pendingAction(_feature: PendingFeature): (...args: unknown[]) => void {
  return () => void presentToast('This part of the app is not available yet.').catch(logError);
}
