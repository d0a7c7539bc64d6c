import { ExplainedError } from '@/foundation/errors/ExplainedError';
import { keys, string } from '@/foundation/i18n/i18n';

/** Refuses what only Commerce Cloud can do, while the shop runs on something else. Trying again would not help. */
export class NotOfferedError extends ExplainedError {
  constructor(cause: string) {
    super(string(keys.errors.notOffered), { cause });
  }
}
