/*
 * Decides what follows a successful modal sign-in or join: either the style quiz, or loading the
 * further data and settling at once. With the quiz up, settling is left to the drawer or the
 * system back button, and the load waits for an effect cleanup. The caller must render the
 * returned quizDrawer, or a quiz that is due can't be seen or finished.
 */
import { Suspense, useEffect, useState } from 'react';
import type { CustomerAccount } from '@/commerce/records/customer';
import { loadFurtherData } from '@/features/signIn/flow/loadFurtherData';
import type { AuthModalOptions } from '@/features/signIn/types';
import { useSystemBack } from '@/foundation/hooks/useSystemBack';
import { useDependency } from '@/framework/di/useDependency';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { useAppStore } from '@/state/hooks';
import { STYLE_QUIZ_DRAWER_TOKEN } from './styleQuizDrawer';

const FURTHER_DATA_DELAY_MS = 3500;

/** What a sign-in or create-account modal does with its account: the style quiz when it is due, then `settle`. */
export function useAuthModalSuccess(options: AuthModalOptions & { componentId: string }, settle: () => void) {
  const { forceShowStyleQuizModal, dismissStyleQuizModal, currentScreenRoutePath = '' } = options;
  const store = useAppStore();
  const hasLeft = useHasLeft();
  const Drawer = useDependency(STYLE_QUIZ_DRAWER_TOKEN);
  // Nothing here sets this back to false, so the cleanup below runs when the modal unmounts. The
  // load takes the store and not the account given to handleSuccess, so it can see answers saved
  // during the quiz.
  const [isTakingQuiz, setIsTakingQuiz] = useState(false);

  // A link can close the modal under the quiz, too.
  useEffect(
    () => (isTakingQuiz ? () => loadFurtherData(store, FURTHER_DATA_DELAY_MS) : undefined),
    [isTakingQuiz, store],
  );

  function handleSuccess(account: CustomerAccount) {
    keyboard.dismiss();
    // Forcing wins over dismissing: with both set the quiz is due. With neither set, it is due
    // only if the account's quiz field is falsy.
    const isQuizDue = forceShowStyleQuizModal || !(dismissStyleQuizModal || account.c_vorerozivoroStyleQuiz);
    // Returns without settling, since the drawer will do that. With no drawer supplied, or once
    // hasLeft() is true, it falls through so that settle is still called.
    if (isQuizDue && Drawer && !hasLeft()) return setIsTakingQuiz(true);
    loadFurtherData(store, FURTHER_DATA_DELAY_MS);
    settle();
  }

  useSystemBack(options.componentId, isTakingQuiz ? settle : undefined);

  const quizDrawer =
    isTakingQuiz && Drawer ? (
      <Suspense>
        <Drawer currentScreenRoutePath={currentScreenRoutePath} closeStyleQuiz={settle} />
      </Suspense>
    ) : null;

  return { handleSuccess, quizDrawer };
}
