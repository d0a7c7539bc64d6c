import { groupBy } from 'es-toolkit/array/groupBy';
import { mapValues } from 'es-toolkit/object/mapValues';
import type { EngagementMessage } from '@/commerce/records/engagement';

/**
 * Files messages into the buckets: the magazine's by their tab, all others by their inbox or else
 * under `fallback`. A message that fits nowhere is dropped.
 */
export function filterTabs<Bucket extends string, Message extends EngagementMessage>(
  messages: Message[],
  buckets: Record<Bucket, Message[]>,
  fallback?: NoInfer<Bucket>,
  magazineInbox?: string,
): Record<Bucket, Message[]> {
  const bucketOf = ({ inbox, tab = '' }: Message) => {
    if (magazineInbox && (!inbox || inbox === magazineInbox)) return tab;
    return inbox && Object.hasOwn(buckets, inbox) ? inbox : (fallback ?? '');
  };
  const filed = groupBy(messages, bucketOf);
  return mapValues(buckets, (earlier, name) => [...earlier, ...(filed[name] ?? [])]);
}
