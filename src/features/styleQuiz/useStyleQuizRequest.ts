import { brandRules } from '@/foundation/brand/brandRules';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useWhenInView } from '@/platform/navigation/useWhenInView';
import { useAppSelector } from '@/state/hooks';
import { getShowStyleQuizModal } from '@/state/selectors/global';
import { useOpenAfterQuiz, useShowStyleQuiz } from './useShowStyleQuiz';

/** On the main brand, shows the quiz that a sign-in has asked for. For the first tab, which is always mounted. */
export function useStyleQuizRequest(): void {
  const isRequested = useAppSelector(getShowStyleQuizModal) && brandRules.hasStyleQuiz;
  const navigator = useNavigator();
  const showStyleQuiz = useShowStyleQuiz();
  const openAfterQuiz = useOpenAfterQuiz();

  useWhenInView(isRequested, async () =>
    openAfterQuiz((await showStyleQuiz?.({ navigator }))?.redirectRoutePath),
  );
}
