import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';
import { hasSignedOut } from '@/framework/session/session';
import { ExplainedError } from './ExplainedError';
import { isNetworkFailure, logError } from './logError';

/** Where something that the shopper asked for ends when it fails, and the screen has no place to say so. */
export function reportFailure(error: unknown): void {
  logError(error);
  if (isNetworkFailure(error) || hasSignedOut(error)) return;
  const text = error instanceof ExplainedError ? error.message : string(keys.errors.common);
  Notification.showToast(text, { type: 'error' });
}
