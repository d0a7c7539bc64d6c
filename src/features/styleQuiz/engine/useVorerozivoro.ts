/*
 * Joins the conversation, its transition and its screen views, and adds the ways out of the quiz.
 * Leaving early closes it without saving, while completing turns the held document into answers,
 * saves them and then closes. The conversation's answer feeds both the transition and the screen
 * views, and the transition calls back into the conversation to hold it.
 */
import { useEffect, useState } from 'react';
import {
  styleQuizBackButtonAnalyticsEvent,
  styleQuizSkipForNowAnalyticsEvent,
} from '@/analytics/events/styleQuiz';
import { prepareStyleQuizGroupsData } from '@/features/styleQuiz/conversation/quizDocument';
import { useConversation } from '@/features/styleQuiz/conversation/useConversation';
import type { VorerozivoroProps } from '@/features/styleQuiz/types';
import { STYLE_CHOICES_PRELOAD } from '@/foundation/constants/styleQuiz';
import { logError } from '@/foundation/errors/logError';
import { preloadImages } from '@/platform/image/preloadImages';
import { setShowStyleQuizModal } from '@/state/global/setters';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getAccount } from '@/state/selectors/account';
import { getShowStyleQuizModal } from '@/state/selectors/global';
import { saveStyleQuiz } from './saveStyleQuiz';
import { usePageTransition } from './usePageTransition';
import { useQuizScreenViews } from './useQuizScreenViews';

export function useVorerozivoro(props: VorerozivoroProps) {
  const { closeStyleQuiz, currentScreenRoutePath, handleCompleteStyleQuiz } = props;
  const dispatch = useAppDispatch();
  const account = useAppSelector(getAccount);
  const isRequested = useAppSelector(getShowStyleQuizModal);
  const conversation = useConversation();
  const transition = usePageTransition(conversation);
  const handOverPath = useQuizScreenViews(conversation.answer, currentScreenRoutePath);
  const [hasSaveFailed, setHasSaveFailed] = useState(false);
  const { held, setShowsError } = conversation;

  useEffect(() => {
    // Preloading only saves time later, so a failure is logged and the quiz goes on.
    preloadImages(STYLE_CHOICES_PRELOAD).catch(logError);
  }, []);

  useEffect(() => {
    // The request has been met once the quiz is mounted, so it is taken down, also when it is
    // raised again while the quiz is open.
    if (isRequested) setShowStyleQuizModal(dispatch, false);
  }, [isRequested, dispatch]);

  function leave() {
    // The `true` is passed only when the member leaves without completing; `completeStyleQuiz`
    // closes with no argument.
    closeStyleQuiz(true);
    handOverPath();
  }

  function handleSkipStyleQuiz() {
    void styleQuizSkipForNowAnalyticsEvent();
    leave();
  }

  // The top bar's back button leaves the whole quiz. Going back one page is `returnToPreviousPage`
  // in the conversation.
  function onPressTopBarBackButton() {
    void styleQuizBackButtonAnalyticsEvent();
    leave();
  }

  /** A failed save keeps the quiz open with its answers, for another try. */
  async function completeStyleQuiz() {
    if (!held) return;
    setShowsError(false);
    // Both handlers go to one `then`, so an error thrown by `handleCompleteStyleQuiz` is not
    // mistaken for a failed save.
    await saveStyleQuiz(dispatch, account, prepareStyleQuizGroupsData(held)).then(
      (saved) => {
        try {
          // Without a member nothing is saved and `saved` is undefined: the callback is passed
          // over, but the quiz still closes. The `finally` closes it even when the callback
          // throws.
          if (saved) handleCompleteStyleQuiz?.(saved);
        } finally {
          closeStyleQuiz();
        }
      },
      () => {
        setShowsError(true);
        // Stays set for as long as the quiz is mounted, so the end page keeps offering the way out
        // during another try.
        setHasSaveFailed(true);
      },
    );
  }

  return {
    conversation,
    transition,
    userName: props.userName ?? account?.firstName,
    hasSaveFailed,
    leave,
    handleSkipStyleQuiz,
    onPressTopBarBackButton,
    completeStyleQuiz,
  };
}
