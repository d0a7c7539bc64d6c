import type { CustomerAccount } from '@/commerce/records/customer';
import { loadFurtherData } from '@/features/signIn/flow/signInSteps';
import type { AuthModalOptions } from '@/features/signIn/types';
import { logError } from '@/foundation/errors/logError';
import { pendingCall } from '@/foundation/pending/pending';
import { keyboard } from '@/platform/keyboard/keyboard';
import { useAppDispatch } from '@/state/hooks';

const FURTHER_DATA_DELAY_MS = 3500;

/** Slides the style quiz in over the form, and settles when the quiz ends. */
const showStyleQuizDrawer = pendingCall('styleQuiz');

/** What a sign-in or create-account modal does with its account: the style quiz when it is due, then `settle`. */
export function useAuthModalSuccess(options: AuthModalOptions, settle: () => void) {
  const dispatch = useAppDispatch();
  const {
    forceShowStyleQuizModal,
    dismissStyleQuizModal,
    fromFilterModal,
    currentScreenRoutePath = '',
  } = options;

  return async (account: CustomerAccount) => {
    keyboard.dismiss();
    if (forceShowStyleQuizModal || !(dismissStyleQuizModal || account.c_vorerozivoroStyleQuiz)) {
      await showStyleQuizDrawer({ fromFilterModal, currentScreenRoutePath }).catch(logError);
    }
    loadFurtherData(dispatch, account, FURTHER_DATA_DELAY_MS);
    settle();
  };
}
