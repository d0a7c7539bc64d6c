/*
 * Starts the style quiz in two ways: by itself when the store asks for it, and through a press
 * handler given to the settings. Both hooks pass the quiz the route it was started from. After a
 * requested quiz, a redirect path in the result is opened with a delay; a result without one
 * leaves the user where they are.
 */
import { useEffect, useEffectEvent } from 'react';
import { isTamsel } from '@/foundation/brand/isTamsel';
import { useDebouncedCallback } from '@/foundation/hooks/useDebouncedCallback';
import { pendingCall } from '@/foundation/pending/pending';
import { pendingAction } from '@/foundation/pending/pendingAction';
import { doNothing } from '@/foundation/utils/noop';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useAppSelector } from '@/state/hooks';
import { getShowStyleQuizModal } from '@/state/selectors/global';

type ShowQuiz = (props: {
  currentScreenRoutePath: string;
}) => Promise<{ path?: string; redirectRoutePath?: string } | undefined>;

const showRequestedQuiz: ShowQuiz = pendingCall('styleQuiz');
const showChosenQuiz: ShowQuiz = async () => void pendingAction('styleQuiz')();

/** Long enough for the quiz to have left the screen. */
const REDIRECT_DELAY_MS = 1000;

function useOpenAfterQuiz() {
  const navigator = useNavigator();
  // Debounced, so of two paths given within the delay only the later one is opened.
  return useDebouncedCallback((path: string) => void navigator.open(path), REDIRECT_DELAY_MS);
}

/** On the main brand, shows the quiz that a sign-in has asked for. */
export function useStyleQuizRequest(): void {
  // The selector hook has to stay on the left of `&&`. On the right it would be skipped for some
  // brands, and hooks must run on each render.
  const isRequested = useAppSelector(getShowStyleQuizModal) && !isTamsel();
  const currentScreenRoutePath = useRoutePath() ?? '';
  const openAfterQuiz = useOpenAfterQuiz();

  // As an effect event it reads the latest route without the effect depending on it, so a route
  // change during a request does not show the quiz again.
  const show = useEffectEvent(async () => {
    const result = await showRequestedQuiz({ currentScreenRoutePath });
    if (result?.redirectRoutePath) openAfterQuiz(result.redirectRoutePath);
  });
  useEffect(() => {
    // Runs when the request turns true. A request that stays true shows nothing more; it has to
    // turn false first. A failure is dropped, since nobody pressed anything that would need an
    // answer.
    if (isRequested) show().catch(doNothing);
  }, [isRequested]);
}

/** Gives the press handler of the settings' quiz row. */
export function useStyleQuizSetting(): () => Promise<void> {
  const routePath = useRoutePath() ?? '';
  const openAfterQuiz = useOpenAfterQuiz();

  return async () => {
    const result = await showChosenQuiz({ currentScreenRoutePath: `${routePath}/settings` });
    if (result?.path) openAfterQuiz(result.path);
  };
}
