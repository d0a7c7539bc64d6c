import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { addressesAt } from '@/sandbox/engagement/addresses';
import { cover, message } from '@/sandbox/engagement/blocks';
import type { Section } from '@/sandbox/engagement/types';
import { sampleSurveys } from '@/sandbox/surveys/sampleSurveys';

/** Releases that are closer than this are counted down to. */
const COUNTDOWN_DAYS = 14;

const RELEASES: [survey: { id: string }, inDays: number, eyebrow: string, title: string, picture: string][] =
  [
    [sampleSurveys.regattaCapsule, 3, 'Collaboration', 'The Regatta Capsule', 'coast-capsule'],
    [sampleSurveys.archiveCable, 12, 'From the archive', 'The First Cable Knit', 'closeup-sweaters-archive'],
    [sampleSurveys.highlandCoat, 24, 'Limited edition', 'The Highland Coat', 'highlands-coat'],
    [sampleSurveys.courtWhites, 40, 'App exclusive', 'Court Whites', 'court-whites'],
    [sampleSurveys.eveningEdit, 61, 'Members first', 'The Evening Edit', 'alcove-women-gown'],
  ];

/** Tamsel's releases. Each is dated anew whenever it is sent, so that none goes stale. */
export const calendar: Section = (origin) => ({
  messages: RELEASES.map(([{ id: pollId }, inDays, eyebrow, title, picture]) => {
    const card = cover(addressesAt(origin).backdrop(picture), 0.66, { eyebrow, title });
    const readable = {
      get date() {
        return format(addDays(new Date(), inDays), "yyyy-MM-dd'T'10:00:00");
      },
    };
    const eventInfo = { pollId, isCountdown: inDays < COUNTDOWN_DAYS, readable };
    return message('calendar', title, { private_blocks: [card] }, { eventInfo });
  }),
});
