/*
 * Shows the linked story whose `messageId` is in the route, and takes 'root' when that parameter
 * is absent or empty.
 */
import { LinkedStory } from '@/features/engagement/story/LinkedStory';
import { decodeLeniently } from '@/foundation/utils/url';
import { useRouteParams } from '@/framework/navigator/routeHooks';
import type { ScreenProps } from '@/framework/router/types';

export function CoreStory({ componentId }: ScreenProps) {
  const messageId = decodeLeniently(useRouteParams().messageId || 'root');
  return <LinkedStory componentId={componentId} messageId={messageId} />;
}
