import { recordFailure } from '@/platform/failures/recordFailure';
import { permissions } from '@/platform/permissions/permissions';

/** The prompt is the system's, so it shows with or without the SDK. Nobody waits for the answer. */
export function requestPushPermission(): void {
  permissions.request('notifications').catch(recordFailure);
}
