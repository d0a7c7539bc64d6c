import type { EngagementMessage, InboxBlock } from '@/commerce/records/engagement';
import { recordsOf } from '@/features/engagement/renderer/Block';
import { palette } from '@/foundation/theme/palette';
import { env } from '@/framework/env/env';

export interface Release {
  item: EngagementMessage;
  /** The release's card. */
  imageOverlay: InboxBlock;
}

/** The messages that have a card to show. */
export const releasesOf = (items: EngagementMessage[]): Release[] =>
  items.flatMap((item) => {
    const blocks = recordsOf(item.content?.private_blocks);
    const imageOverlay = blocks.find(({ private_type }) => private_type === 'ImageWithOverlay');
    return imageOverlay ? { item, imageOverlay } : [];
  });

/** The release's survey, where there are surveys. Its id also names the device's record of it, so only a number is taken. */
export function pollIdOf({ eventInfo }: EngagementMessage): string {
  if (!env.app.alchemerDataSource) return '';
  const pollId = String(eventInfo?.pollId ?? '');
  return /^\d+$/.test(pollId) ? pollId : '';
}

export const getTextColor = ({ textOverlay }: InboxBlock) =>
  textOverlay?.items?.[0]?.textStyle?.color ?? palette.textButtonLabelPrimary;
