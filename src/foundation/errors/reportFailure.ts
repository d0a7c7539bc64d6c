import { Notification } from '@/foundation/toast/Notification';
import { hasSignedOut } from '@/framework/session/session';
import { explainFailure } from './explainFailure';
import { isNetworkFailure, logError } from './logError';

/** Where something that the shopper asked for ends when it fails, and the screen has no place to say so. */
export function reportFailure(error: unknown): void {
  logError(error);
  if (isNetworkFailure(error) || hasSignedOut(error)) return;
  Notification.showToast(explainFailure(error), { type: 'error' });
}
