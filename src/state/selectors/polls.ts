/*
 * Reads what a shopper has drafted for a poll and the notice kept under a poll's id, both
 * undefined when absent.
 */
import { isObject } from '@/foundation/utils/emptiness';
import type { NotifyPollRecord } from '@/state/polls/pollsActions';
import type { AppState } from '@/state/types';

export const getPollDraft = (state: AppState, pollId: string): string | undefined =>
  state.polls.drafts[pollId];

const getNotifyPolls = (state: AppState) => state.polls.notices;

export function getNotice(state: AppState, pollId: string): NotifyPollRecord | undefined {
  // The same record holds `loading` and `error` beside the notices, so what is found need not be
  // one.
  const notice = getNotifyPolls(state)[pollId];
  return isObject(notice) ? notice : undefined;
}
