/*
 * Sends a screen view for each answer that has a page, as soon as it arrives and so before its
 * transition has ended. The views form a chain through a ref: each one names the path before it,
 * starting from the screen the quiz was opened on.
 */
import { useEffect, useRef } from 'react';
import { generalScreenViewEvent } from '@/analytics/events/screenViews';
import { isFinished, lastPageOf } from '@/features/styleQuiz/conversation/quizDocument';
import { getAnalyticsScreenViewPageNamePrefix } from '@/features/styleQuiz/conversation/quizReports';
import type { VorerozivoroData } from '@/features/styleQuiz/conversation/types';
import { previousRoute } from '@/foundation/navigation/previousRoute';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { useAppSelector } from '@/state/hooks';
import { getCustomerId } from '@/state/selectors/account';

const PAGE_TYPE = 'stylequiz';

/** Reports each answer's page. Gives the function that makes the last of them the app's previous page. */
export function useQuizScreenViews(answer: VorerozivoroData | undefined, currentScreenRoutePath: string) {
  const customerId = useAppSelector(getCustomerId);
  const lastQuizPath = useRef(currentScreenRoutePath);

  const handOverPath = () => {
    // Makes the next screen outside the quiz see the last quiz page as the one before it.
    previousRoute.value = lastQuizPath.current;
  };

  const report = useEffectEvent((document: VorerozivoroData) => {
    const page = lastPageOf(document);
    if (!page) return;
    // The page 'shopping-for-page' is named 'stylequiz:categories', and that name is added to the
    // route for its path. A finished page is ':success' whatever its slug.
    const name = PAGE_TYPE + (isFinished(page) ? ':success' : getAnalyticsScreenViewPageNamePrefix(page));
    const path = `${currentScreenRoutePath}/${name}`;
    void generalScreenViewEvent(
      name,
      PAGE_TYPE,
      path,
      lastQuizPath.current,
      customerId,
      document.pages?.length,
    );
    lastQuizPath.current = path;
    // The end page hands over by itself; leaving earlier depends on the caller using the returned
    // function.
    if (isFinished(page)) handOverPath();
  });

  useEffect(() => {
    if (answer) report(answer);
  }, [answer]);

  return handOverPath;
}
