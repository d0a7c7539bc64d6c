import { useEffect, useEffectEvent } from 'react';
import { useShowStyleQuiz } from '@/features/styleQuiz/useShowStyleQuiz';
import { useNavigator } from '@/framework/navigator/useNavigator';
import { useCloseScreen } from '@/platform/navigation/useCloseScreen';

/** Where a link to the quiz leads: an empty screen under the quiz, which takes it away when it ends. */
export function StyleQuiz() {
  const navigator = useNavigator();
  const closeScreen = useCloseScreen();
  const showStyleQuiz = useShowStyleQuiz();

  const show = useEffectEvent(async () => {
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
  useEffect(() => void show(), []);

  return null;
}
