import { Suspense, useState } from 'react';
import type { CustomerAccount } from '@/commerce/records/customer';
import { loadFurtherData } from '@/features/signIn/flow/loadFurtherData';
import type { AuthModalOptions } from '@/features/signIn/types';
import { useSystemBack } from '@/foundation/hooks/useSystemBack';
import { useDependency } from '@/framework/di/useDependency';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getAccount } from '@/state/selectors/account';
import { STYLE_QUIZ_DRAWER_TOKEN } from './styleQuizDrawer';

const FURTHER_DATA_DELAY_MS = 3500;

/** What a sign-in or create-account modal does with its account: the style quiz when it is due, then `settle`. */
export function useAuthModalSuccess(options: AuthModalOptions & { componentId: string }, settle: () => void) {
  const { forceShowStyleQuizModal, dismissStyleQuizModal, currentScreenRoutePath = '' } = options;
  const dispatch = useAppDispatch();
  const Drawer = useDependency(STYLE_QUIZ_DRAWER_TOKEN);
  const [isTakingQuiz, setIsTakingQuiz] = useState(false);
  const storedAccount = useAppSelector(getAccount);

  function finish(account: CustomerAccount | null) {
    if (account) loadFurtherData(dispatch, account, FURTHER_DATA_DELAY_MS);
    settle();
  }

  function handleSuccess(account: CustomerAccount) {
    keyboard.dismiss();
    const isQuizDue = forceShowStyleQuizModal || !(dismissStyleQuizModal || account.c_vorerozivoroStyleQuiz);
    if (isQuizDue && Drawer) setIsTakingQuiz(true);
    else finish(account);
  }

  // The store's account has the new answers, which the stories that load next must follow.
  const onCloseStyleQuizModal = () => finish(storedAccount);
  useSystemBack(options.componentId, isTakingQuiz ? onCloseStyleQuizModal : undefined);

  const quizDrawer =
    isTakingQuiz && Drawer ? (
      <Suspense>
        <Drawer currentScreenRoutePath={currentScreenRoutePath} closeStyleQuiz={onCloseStyleQuizModal} />
      </Suspense>
    ) : null;

  return { handleSuccess, quizDrawer };
}
