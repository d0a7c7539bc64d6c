import type { Dispatch } from 'redux';
import { styleQuizSubmittedAnalyticsEvent } from '@/analytics/events/styleQuiz';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { StyleQuizAnswer } from '@/features/styleQuiz/conversation/types';
import { isEqual } from '@/foundation/utils/isEqual';
import { editAccount } from '@/state/account/profile';
import { fetchStories } from '@/state/discover/fetchDiscover';
import { setStyleQuizLoading } from '@/state/product/recommendations';

/** Saves a member's answers and reloads what follows them. Without a member it does nothing. */
export async function saveStyleQuiz(
  dispatch: Dispatch,
  account: CustomerAccount | null,
  c_styleQuizData: StyleQuizAnswer[],
): Promise<CustomerAccount | undefined> {
  if (!account?.customerId) return undefined;
  const { customerId, c_vorerozivoroStyleQuiz: earlier } = account;

  // Only changed answers start the fetch of recommendations that ends this wait.
  let hasChanged = false;
  setStyleQuizLoading(dispatch, true);
  try {
    const saved = await editAccount(dispatch, customerId, { c_styleQuizData });
    const answers = saved.c_vorerozivoroStyleQuiz;
    hasChanged = Boolean(answers) && !isEqual(answers, earlier);
    void fetchStories(dispatch, saved);
    void styleQuizSubmittedAnalyticsEvent(customerId);
    return saved;
  } finally {
    if (!hasChanged) setStyleQuizLoading(dispatch, false);
  }
}
