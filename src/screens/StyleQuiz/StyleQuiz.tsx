import { useEffect } from 'react';
import { UnknownMember } from '@/features/account/MembersOnly';
import { useShowStyleQuiz } from '@/features/styleQuiz/useShowStyleQuiz';
import { toSignIn } from '@/foundation/destinations/signIn';
import { tellUnavailable } from '@/foundation/toast/tellUnavailable';
import { useRoutePath } from '@/framework/navigator/routeHooks';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';
import { useHasLeft } from '@/platform/navigation/useHasLeft';
import { useEffectEvent } from '@/platform/utils/useEffectEvent';
import { useAppSelector } from '@/state/hooks';
import { getIsAccountKnown, getIsLoggedIn } from '@/state/selectors/account';

/**
 * Where a link to the quiz leads: an empty screen under the quiz, which takes it away when it ends. A guest's answers
 * could not be kept, so a guest signs in first.
 */
export function StyleQuiz() {
  const navigator = useNavigator();
  const closeScreen = useCloseScreen();
  const hasLeft = useHasLeft();
  const showStyleQuiz = useShowStyleQuiz();
  const redirectTo = useRoutePath();
  const isAccountKnown = useAppSelector(getIsAccountKnown);
  const isLoggedIn = useAppSelector(getIsLoggedIn);

  const show = useEffectEvent(async () => {
    if (hasLeft()) return closeScreen();
    if (!showStyleQuiz) {
      tellUnavailable('styleQuiz');
      return closeScreen();
    }
    if (!isLoggedIn) {
      await closeScreen();
      return navigator.open(...toSignIn({ openStyleQuizModal: true, redirectTo }));
    }

    // Where the quiz may lead on from. A link that arrives while it is saved or leaves keeps its page.
    let { location } = navigator;
    const isHere = () => navigator.location === location;
    await showStyleQuiz({
      fromStyleQuizScreen: true,
      navigator: {
        async pop() {
          const wasHere = isHere();
          await closeScreen();
          if (wasHere) location = navigator.location;
        },
        open: async (to) => void (isHere() && (await navigator.open(to))),
      },
    });
    // It may never have shown, or have been closed from outside.
    await closeScreen();
  });
  useEffect(() => {
    if (isAccountKnown) void show();
  }, [isAccountKnown]);

  return isAccountKnown ? null : <UnknownMember />;
}
