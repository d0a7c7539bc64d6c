import { keys, string } from '@/foundation/i18n/i18n';
import { ExplainedError } from './ExplainedError';
import { isNetworkFailure } from './logError';

/** What the shopper is told of a failure, wherever the screen says it. */
export function explainFailure(error: unknown, otherwise = string(keys.errors.common)): string {
  if (error instanceof ExplainedError) return error.message;
  return isNetworkFailure(error) ? string(keys.errors.appOffline.network) : otherwise;
}
