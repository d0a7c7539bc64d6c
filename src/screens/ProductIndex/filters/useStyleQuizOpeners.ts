import { useOpenJoinNowModal } from '@/features/signIn/useOpenJoinNowModal';
import { useOpenSignInModal } from '@/features/signIn/useOpenSignInModal';
import { PageLocationType } from '@/foundation/navigation/PageLocationType';
import { pendingAction } from '@/foundation/pending/pendingAction';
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
