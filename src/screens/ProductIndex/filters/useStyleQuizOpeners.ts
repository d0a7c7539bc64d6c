/*
 * Collects the callbacks with which the filter modal opens sign-in, joining and the style quiz.
 * All three are told the route path and that they come from the filter modal.
 */
import { useOpenJoinNowModal } from '@/features/signIn/useOpenJoinNowModal';
import { useOpenSignInModal } from '@/features/signIn/useOpenSignInModal';
import { useShowStyleQuiz } from '@/features/styleQuiz/useShowStyleQuiz';
import { PageLocationType } from '@/foundation/navigation/PageLocationType';
import type { StyleQuizOpeners } from './modal/types';

export function useStyleQuizOpeners(routePath = ''): StyleQuizOpeners {
  const showStyleQuiz = useShowStyleQuiz();
  const origin = {
    currentScreenRoutePath: routePath,
    fromFilterModal: true,
    pageLocation: PageLocationType.Fbsq,
  };

  // The quiz opener is falsy when showStyleQuiz is, so callers must check it before calling. Its
  // path gets a "/filter" suffix, which the other two do not.
  return {
    openSignInModal: useOpenSignInModal(origin),
    openJoinNowModal: useOpenJoinNowModal(origin),
    showStyleQuizModal:
      showStyleQuiz &&
      ((handleCompleteStyleQuiz) =>
        void showStyleQuiz({
          currentScreenRoutePath: `${routePath}/filter`,
          fromFilterModal: true,
          handleCompleteStyleQuiz,
        })),
  };
}
