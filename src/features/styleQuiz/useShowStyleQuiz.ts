import { logError } from '@/foundation/errors/logError';
import { sleep } from '@/foundation/utils/sleep';
import { env } from '@/framework/env/env';
import { useModals } from '@/framework/modals/useModals';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import type { VorerozivoroModalProps, VorerozivoroModalResult } from './types';

/** Long enough for the quiz to have left the screen. */
const REDIRECT_DELAY_MS = 1000;

type ShowStyleQuiz = (props?: Partial<VorerozivoroModalProps>) => Promise<VorerozivoroModalResult>;

/**
 * Gives the opener of the style quiz, whose code loads on first use, or nothing in a build without the quiz. A failure
 * is logged, and gives an empty result.
 */
export function useShowStyleQuiz(): ShowStyleQuiz | undefined {
  const { showModal } = useModals();
  const currentScreenRoutePath = useRoutePath() ?? '';

  if (!env.app.vorerozivoro) return undefined;
  return async (props) => {
    try {
      const quiz = import('./VorerozivoroModal').then((code) => code.VorerozivoroModal);
      return (await showModal(quiz, { currentScreenRoutePath, ...props })) ?? {};
    } catch (error) {
      logError(error);
      return {};
    }
  };
}

/** Gives the function that opens a path of the quiz's result, when there is one. */
export function useOpenAfterQuiz(): (path: string | undefined) => void {
  const navigator = useNavigator();
  return (path) => {
    if (path && path !== navigator.location.pathname)
      void navigator.openWhenReady(sleep(REDIRECT_DELAY_MS).then(() => [path]));
  };
}
