import { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { pendingAction } from '@/foundation/pending/pendingAction';
import { useOpenJoinNowModal } from '@/src/components/SignIn/useOpenJoinNowModal';
import { useOpenSignInModal } from '@/src/components/SignIn/useOpenSignInModal';
import type { StyleQuizOpeners } from './modal/types';

const showStyleQuiz = pendingAction('styleQuiz');

export function useStyleQuizOpeners(routePath = ''): StyleQuizOpeners {
  const origin = {
    currentScreenRoutePath: routePath,
    fromFilterModal: true,
    pageLocation: PageLocationType.Fbsq,
  };

  return {
    openSignInModal: useOpenSignInModal(origin),
    openJoinNowModal: useOpenJoinNowModal(origin),
    showStyleQuizModal: (handleCompleteStyleQuiz) =>
      showStyleQuiz({
        currentScreenRoutePath: `${routePath}/filter`,
        fromFilterModal: true,
        handleCompleteStyleQuiz,
      }),
  };
}
