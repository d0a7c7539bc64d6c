import type { EngagementMessage } from '@/commerce/records/engagement';
import { pendingComponent } from '@/foundation/pending/pending';

const EngagementComp = pendingComponent<{ discoverPath: string; isLoading: boolean; json: object }>(
  'engagement',
);

export function Story({ message }: { message: EngagementMessage }) {
  const json = message.content?.story;
  return json ? <EngagementComp discoverPath="/discover" isLoading={false} json={json} /> : null;
}
