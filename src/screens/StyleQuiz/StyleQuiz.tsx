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
    // What the quiz takes away is this screen, whatever a link has put on top of it.
    await showStyleQuiz({ navigator: { ...navigator, pop: closeScreen }, fromStyleQuizScreen: true });
    // It may never have shown, or have been closed from outside.
    await closeScreen();
  });
  useEffect(() => void show(), []);

  return null;
}
