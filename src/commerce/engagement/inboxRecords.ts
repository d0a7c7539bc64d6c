import type { EngagementMessage } from '@/commerce/records/engagement';
import { isObject } from '@/foundation/utils/emptiness';
import { parseJson } from '@/foundation/utils/parseJson';
import type { MessageDocument } from './wire';

export interface EngagementInboxRecord extends Omit<MessageDocument, 'published' | 'message'> {
  published: Date;
  message: EngagementMessage;
  /** Published since this device last fetched its inbox. */
  isNew?: boolean;
}

/** A message that cannot be read is left out, so that it does not take the others with it. */
export const readRecords = (documents: (MessageDocument | null)[]): EngagementInboxRecord[] =>
  documents.flatMap((document) => {
    const message = parseJson(document?.message);
    return document && isObject(message)
      ? [{ ...document, published: new Date(document.published), message: { id: document.id, ...message } }]
      : [];
  });

const PIN_RANKS: Record<string, number> = { top: -1, bottom: 1 };

/** Between the pinned messages, those that the editors have not placed yet come first. */
export const sortRecords = (records: EngagementInboxRecord[], sort: string[]): EngagementInboxRecord[] =>
  records
    .map((record) => {
      const rank = PIN_RANKS[record.message.content?.pin ?? ''] ?? 0;
      return { record, place: rank * (sort.length + 1) + sort.indexOf(record.id) };
    })
    .sort((a, b) => a.place - b.place)
    .map(({ record }) => record);
