import { type EditedReader, flag, record, text } from '@/commerce/normalizers/edited';
import type { EngagementMessage } from '@/commerce/records/engagement';
import { isObject } from '@/foundation/utils/emptiness';
import { parseJson } from '@/foundation/utils/parseJson';
import { readDate } from '@/foundation/utils/readDate';
import { readMembers } from './readMembers';
import type { MessageDocument } from './wire';

export interface EngagementInboxRecord extends Omit<MessageDocument, 'published' | 'message'> {
  published: Date;
  message: EngagementMessage;
  /** Published since this device last fetched its inbox. */
  isNew?: boolean;
}

const eventInfo: EditedReader<EngagementMessage['eventInfo']> = (value, name) => {
  const event = record(value, name);
  return (
    event && {
      pollId: event.read('pollId', text),
      isCountdown: event.read('isCountdown', flag),
      readable: { date: event.read('readable', record)?.read('date', text) },
    }
  );
};

/** What files a message, and dates it. Its blocks are tried one by one as they are drawn. */
function readMessage(document: MessageDocument): EngagementMessage | undefined {
  const name = `The message ${document.id}`;
  const content = parseJson(document.message);
  const message = record(content, name);
  if (!isObject(content) || !message) return undefined;
  readMembers(content, name);
  return {
    ...content,
    id: message.read('id', text) ?? document.id,
    title: message.read('title', text),
    inbox: message.read('inbox', text),
    tab: message.read('tab', text),
    category: message.read('category', text),
    feedRefinementOption: message.read('feedRefinementOption', text),
    wardrobeType: message.read('wardrobeType', text),
    wardrobeBrandOption: message.read('wardrobeBrandOption', text),
    eventInfo: message.read('eventInfo', eventInfo),
  };
}

/** A message that cannot be read is left out, so that it does not take the others with it. */
export const readRecords = (documents: (MessageDocument | null)[]): EngagementInboxRecord[] =>
  documents.flatMap((document) => {
    const message = document && readMessage(document);
    return message ? [{ ...document, published: readDate(document.published, 'GMT'), message }] : [];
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
