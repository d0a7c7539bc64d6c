/*
 * Keeps the state of one quiz conversation and sends its steps to the service. The first document
 * is requested on mount, and later steps post a changed copy of `held`. What comes back lands in
 * `answer`, and the page on screen changes only when the caller passes that document to `hold`,
 * which leaves time for a transition between the two.
 */
import { useEffect, useState } from 'react';
import { useOneAtATime } from '@/foundation/hooks/useOneAtATime';
import { useTimedFlag } from '@/foundation/hooks/useTimedFlag';
import { useReconnection } from '@/platform/network/useReconnection';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { newConversation, postConversation } from './postConversation';
import {
  getNewVorerozivoroData,
  lastPageOf,
  sendsAtOnce,
  withChoicePressed,
  withoutLastPage,
} from './quizDocument';
import { reportChoicePress, reportSelections } from './quizReports';
import type { PressChoice, VorerozivoroData } from './types';

/** The exchange with the quiz service. An `answer` becomes the `held` document when the caller shows it. */
export function useConversation() {
  const [answer, setAnswer] = useState<VorerozivoroData>();
  // Also carries choices pressed on the current page that have not been sent yet.
  const [held, hold] = useState<VorerozivoroData>();
  const [hasFirstLoadFailed, setHasFirstLoadFailed] = useState(false);
  const [showsError, setShowsError] = useTimedFlag();
  const { isRunning, runAlone } = useOneAtATime();
  const page = lastPageOf(held);

  const begin = () =>
    void postConversation(newConversation()).then(setAnswer, () => setHasFirstLoadFailed(true));
  const beginOnce = useEffectEvent(begin);
  useEffect(() => beginOnce(), []);
  // A first load that failed is tried again on reconnection. The flag is lowered first, so that
  // the error page gives way while the new request runs.
  useReconnection(hasFirstLoadFailed, () => {
    setHasFirstLoadFailed(false);
    begin();
  });

  /** A failed step leaves the page as it was, so that the member can press again. */
  const updateVorerozivoroData = (document: VorerozivoroData) =>
    runAlone(() => {
      setShowsError(false);
      // The failure is handled here, so a rejected post does not reject for the callers below.
      // `answer` and `held` both keep their values.
      return postConversation(document).then(setAnswer, () => setShowsError(true));
    });

  const onPressChoice: PressChoice = async (choice, questionId) => {
    const question = page?.questions?.find((each) => each.question === questionId);
    // Presses are ignored while a step is under way, as its answer would replace the document they
    // changed.
    if (!held || !page || !question || isRunning) return;
    reportChoicePress(page, choice);
    const changed = withChoicePressed(page, choice, questionId);
    // A question that takes several choices changes only the held document; `onCompletePage` sends
    // it later. For the other kinds the press is the whole answer, so the page goes out at once as
    // complete.
    if (!sendsAtOnce(question)) return hold(getNewVorerozivoroData(held, changed));
    await updateVorerozivoroData(getNewVorerozivoroData(held, { ...changed, complete: true }));
  };

  async function onCompletePage() {
    if (!held || !page || isRunning) return;
    reportSelections(page);
    await updateVorerozivoroData(getNewVorerozivoroData(held, { ...page, complete: true }));
  }

  async function returnToPreviousPage() {
    // On the first page there is no earlier one, so nothing is sent.
    const previous = held && withoutLastPage(held);
    if (previous) await updateVorerozivoroData(previous);
  }

  return {
    answer,
    held,
    hold,
    page,
    hasFirstLoadFailed,
    showsError,
    setShowsError,
    vorerozivoroDataUpdating: isRunning,
    onPressChoice,
    onCompletePage,
    returnToPreviousPage,
  };
}

export type Conversation = ReturnType<typeof useConversation>;
