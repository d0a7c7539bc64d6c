import { pendingComponent } from '@/foundation/pending/pending';
import type { EngagementMessage } from '@/state/types';

const EngagementComp = pendingComponent<{ discoverPath: string; isLoading: boolean; json: object }>(
  'engagement',
);

export function Story({ message }: { message: EngagementMessage }) {
  const json = message.content?.story;
  return json ? <EngagementComp discoverPath="/discover" isLoading={false} json={json} /> : null;
}
