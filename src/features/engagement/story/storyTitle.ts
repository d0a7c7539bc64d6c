/*
 * Picks a story's title from the first block of its message, or gives undefined if there is no
 * such message, block or text.
 */
import { maxBy } from 'es-toolkit/array/maxBy';
import type { EngagementMessage } from '@/commerce/records/engagement';

/** The largest words on the story's card. */
export function storyTitle(
  messages: readonly EngagementMessage[] | undefined,
  id: string,
): string | undefined {
  const card = messages?.find((message) => message.id === id)?.content?.private_blocks?.[0];
  // An item without a font size counts as 0, so among 14, 32 and none the 32 wins.
  return maxBy(card?.textOverlay?.items ?? [], (item) => item?.textStyle?.fontSize ?? 0)?.text;
}
