import { useEffect, useEffectEvent } from 'react';
import { useShowStyleQuiz } from '@/features/styleQuiz/useShowStyleQuiz';
import { useNavigator } from '@/framework/navigator/useNavigator';

/** Where a link to the quiz leads: an empty screen under the quiz, which takes it away when it ends. */
export function StyleQuiz() {
  const navigator = useNavigator();
  const showStyleQuiz = useShowStyleQuiz();

  const show = useEffectEvent(async () => {
    await showStyleQuiz({ navigator, fromStyleQuizScreen: true });
    // The quiz never showed, or was closed from outside.
    if (navigator.location.pathname.endsWith('/stylequiz')) await navigator.pop();
  });
  useEffect(() => void show(), []);

  return null;
}
