/*
 * Turns a fixed table of releases into messages for the `calendar` inbox. Dates are kept as a
 * number of days from now, and `eventInfo` joins the date to the id of the release's survey.
 */
import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { addressesAt } from '@/sandbox/engagement/addresses';
import { cover, message } from '@/sandbox/engagement/blocks';
import type { Section } from '@/sandbox/engagement/types';
import { sampleSurveys } from '@/sandbox/surveys/sampleSurveys';

/** Releases that are closer than this are counted down to. */
const COUNTDOWN_DAYS = 14;

export const REGATTA_CAPSULE_IN_DAYS = 3;

/** Dated anew whenever it is sent, so that no release goes stale. */
export const releasedIn = (days: number) => ({
  isCountdown: days < COUNTDOWN_DAYS,
  readable: {
    // A getter runs at each read, JSON.stringify included, so a message held in memory still gives
    // a fresh date. Spreading the result of `releasedIn` keeps it, but spreading `readable` itself
    // would freeze the date. Read on 1 May with 3 days, it gives 4 May at 10:00:00.
    get date() {
      return format(addDays(new Date(), days), "yyyy-MM-dd'T'10:00:00");
    },
  },
});

/**
 * With a limit of 14 days, the releases at 3 and 12 days are counted down to, and those at 24, 40
 * and 61 are not.
 */
const RELEASES: [survey: { id: string }, inDays: number, eyebrow: string, title: string, picture: string][] =
  [
    [
      sampleSurveys.regattaCapsule,
      REGATTA_CAPSULE_IN_DAYS,
      'Collaboration',
      'The Regatta Capsule',
      'coast-capsule',
    ],
    [sampleSurveys.archiveCable, 12, 'From the archive', 'The First Cable Knit', 'closeup-sweaters-archive'],
    [sampleSurveys.highlandCoat, 24, 'Limited edition', 'The Highland Coat', 'highlands-coat'],
    [sampleSurveys.courtWhites, 40, 'App exclusive', 'Court Whites', 'court-whites'],
    [sampleSurveys.eveningEdit, 61, 'Members first', 'The Evening Edit', 'alcove-women-gown'],
  ];

/** Tamsel's releases. */
export const calendar: Section = (origin) => ({
  messages: RELEASES.map(([{ id: pollId }, inDays, eyebrow, title, picture]) => {
    const card = cover(addressesAt(origin).darkPicture(picture), 0.66, { eyebrow, title });
    return message(
      'calendar',
      title,
      { private_blocks: [card] },
      { eventInfo: { pollId, ...releasedIn(inDays) } },
    );
  }),
});
