/*
 * Holds the notices and the drafts, both keyed by poll id, so that a change to one poll leaves the
 * others alone. Lookups and completed subscriptions are filed in the same way.
 */
import { accountActions } from '@/state/account/accountActions';
import { emptyAPIResult } from '@/state/async/apiResult';
import { mapReducersArray, on, persistentAsyncReducer } from '@/state/async/mapReducers';
import type { PollsState } from '@/state/types';
import { type NoticeReport, pollsActions } from './pollsActions';

/**
 * Replaces the poll's whole entry and does not merge: after a removal only the empty status is
 * left, without the earlier email or response id.
 */
const withNotice = (state: PollsState, pollId: string, notice: object): PollsState => ({
  ...state,
  notices: { ...state.notices, [pollId]: notice },
});

const fileNotice = (state: PollsState, { value: { notify, pollId, email } }: { value: NoticeReport }) =>
  withNotice(state, pollId, { ...notify, pollId, email });

/**
 * Logging out empties the drafts, while this reducer leaves the notices untouched.
 */
export const pollsReducer = mapReducersArray<PollsState>(
  [
    persistentAsyncReducer(pollsActions.getNotifySurveyResponses, 'notices', { success: fileNotice }),
    on(pollsActions.completeNotifyPoll, fileNotice),
    on(pollsActions.setDraft, (state, { value: { pollId, draft } }) => ({
      ...state,
      drafts: { ...state.drafts, [pollId]: draft },
    })),
    on(accountActions.logout, (state) => ({ ...state, drafts: {} })),
    on(pollsActions.removeNotifyPoll, (state, { value }) => withNotice(state, value.pollId, { status: '' })),
  ],
  { notices: emptyAPIResult(), drafts: {} },
);
