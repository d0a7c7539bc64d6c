/*
 * Builds a press handler that runs the style quiz and then opens the path it resolved with.
 */
import { useOpenAfterQuiz, useShowStyleQuiz } from '@/features/styleQuiz/useShowStyleQuiz';
import { useRoutePath } from '@/framework/navigator/routeHooks';

/** Gives the press handler of the settings' quiz row. */
export function useStyleQuizSetting(): () => Promise<void> {
  // The fallback keeps 'undefined' out of the path when no route is known.
  const currentScreenRoutePath = `${useRoutePath() ?? ''}/settings`;
  const showStyleQuiz = useShowStyleQuiz();
  const openAfterQuiz = useOpenAfterQuiz();

  return async () => openAfterQuiz((await showStyleQuiz({ currentScreenRoutePath })).path);
}
