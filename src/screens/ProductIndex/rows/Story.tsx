/*
 * Renders the story of an engagement message with a renderer that is loaded on first use, and
 * renders nothing for a message without one.
 */
import { lazy, Suspense } from 'react';
import type { EngagementMessage } from '@/commerce/records/engagement';
import { EDITORIAL_PATH } from '@/foundation/destinations/stories';

// Most listings have no story, and need not wait for the renderer's code.
const EngagementComp = lazy(async () => ({
  default: (await import('@/features/engagement/renderer/EngagementComp')).EngagementComp,
}));

export function Story({ message }: { message: EngagementMessage }) {
  const json = message.content?.story;
  if (!json) return null;
  // `Suspense` has no fallback, so the place stays empty until the import is done.
  return (
    <Suspense>
      <EngagementComp
        noScrollView
        id={message.id}
        name={message.title}
        discoverPath={EDITORIAL_PATH}
        json={json}
      />
    </Suspense>
  );
}
