/*
 * Defines the actions that carry poll notices and unsent drafts to the polls reducer, each naming
 * its poll by id. A notice is reported either by a lookup or by a completed subscription, in the
 * same shape.
 */
import type { SurveyResponse } from '@/commerce/survey/wire';
import { actionTypeGenerator } from '@/state/async/actionTypeGenerator';

/** A member's request to be told of one release. */
export interface NotifyPollRecord extends SurveyResponse {
  email?: string;
}

interface PollReport {
  pollId: string;
}

/**
 * Without `notify` the lookup found no response; the reducer then files only the poll id and the
 * email.
 */
export interface NoticeReport extends PollReport {
  notify?: NotifyPollRecord;
  email?: string;
}

const types = actionTypeGenerator('POLLS');

export const pollsActions = {
  getNotifySurveyResponses: types.async<NoticeReport>('GET_NOTIFY_SURVEY_RESPONSES'),
  completeNotifyPoll: types.value<NoticeReport>('COMPLETE_NOTIFY_POLL'),
  setDraft: types.value<PollReport & { draft: string }>('SET_DRAFT'),
  removeNotifyPoll: types.value<PollReport>('REMOVE_NOTIFY_POLL'),
};
