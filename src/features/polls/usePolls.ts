import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { required } from '@/commerce/client/answers';
import { alchemerQuestionId } from '@/commerce/survey/questionIds';
import { keys, string } from '@/foundation/i18n/i18n';
import { Notification } from '@/foundation/toast/Notification';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useAppSelector, useAppStore } from '@/state/hooks';
import { pollsActions } from '@/state/polls/pollsActions';
import { castVote, getPollResponse } from '@/state/polls/votes';
import { getCustomerNumber, getEmail } from '@/state/selectors/account';
import { getPollDraft } from '@/state/selectors/polls';

export enum PollTypes {
  Poll = 'poll',
  FreeText = 'freetext',
}

/** What every poll block's record holds. Editors write ids as numbers or as text. */
export interface PollFields {
  pollId?: string | number;
  questionId?: string | number;
}

/** What the service takes for the option of a question that has none. */
const FREE_TEXT_ANSWER_ID = 'value';

/** The member's stored answer, and the way to read it again. */
function usePollResponseData(pollId: string, questionId: string, email: string) {
  const { data: record, refetch } = useQuery({
    queryKey: ['poll-response', pollId, questionId, email],
    queryFn: async () =>
      required(await getPollResponse({ pollId, questionId, email }), 'The answer cannot be read'),
    enabled: pollId !== '' && email !== '',
  });
  return { record, readAgain: () => refetch({ throwOnError: true }) };
}

/** One block's poll: what the member has answered, what they are choosing or typing now, and the vote. */
export function usePolls(fields: PollFields, type: PollTypes) {
  const pollId = String(fields.pollId ?? '');
  const questionId = String(fields.questionId ?? alchemerQuestionId);
  const store = useAppStore();
  const email = useAppSelector(getEmail);
  const { record, readAgain } = usePollResponseData(pollId, questionId, email);
  // Kept apart from the record, so that no lookup can overwrite an edit.
  const draft = useAppSelector((state) => getPollDraft(state, pollId));
  const [answerUnderWay, setAnswerUnderWay] = useState<string>();
  const [sheet, setSheet] = useState({ isOpen: false, updated: false });

  const shownAnswer = answerUnderWay ?? record?.answer ?? '';
  const choice = draft ?? shownAnswer;
  const setChoice = (next: string) =>
    void store.dispatch({ type: pollsActions.setDraft, value: { pollId, draft: next } });
  const closeModal = () => setSheet((last) => ({ ...last, isOpen: false }));

  async function onVoteHandler() {
    if (!email || !choice) return;
    setChoice(choice);
    setAnswerUnderWay(choice);
    setSheet({ isOpen: true, updated: Boolean(record?.existingResponseId) });
    try {
      await castVote({
        pollId,
        questionId,
        contactId: email,
        sfccId: getCustomerNumber(store.getState()),
        ...(type === PollTypes.FreeText
          ? { answerId: FREE_TEXT_ANSWER_ID, response: choice }
          : { answerId: choice }),
      });
      await readAgain();
    } catch (error) {
      recordFailure(error);
      closeModal();
      Notification.showToast(string(keys.errors.common), { type: 'error' });
    } finally {
      setAnswerUnderWay(undefined);
    }
  }

  return {
    /** What the shopper has answered, from the submit on: the service may not have taken it yet. */
    shownAnswer,
    /** An option's id or the typed text. Empty for none. */
    choice,
    setChoice,
    isSubmitted: shownAnswer !== '' && choice === shownAnswer,
    onVoteHandler,
    sheet: { ...sheet, type, closeModal },
  };
}

export type Poll = ReturnType<typeof usePolls>;
