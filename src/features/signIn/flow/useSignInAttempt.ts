import { useEffect, useRef } from 'react';
import { recordFailure } from '@/platform/failures/recordFailure';
import { useKeepScreen } from '@/platform/navigation/useKeepScreen';
import { beginSignIn } from '@/state/account/memberSession';

/**
 * Runs the sign-ins of a form. They end with it, or with the next one that begins: from then on they make nobody a
 * member, and have nothing to tell. A form that is covered, or on another tab, is still open.
 */
export function useSignInAttempt() {
  const keepScreen = useKeepScreen();
  const isOpen = useRef(false);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);

  return async (signIn: (isOvertaken: () => boolean) => Promise<unknown>): Promise<void> => {
    const hasNextBegun = beginSignIn();
    const isOvertaken = () => !isOpen.current || hasNextBegun();
    try {
      await keepScreen(signIn(isOvertaken));
    } catch (error) {
      if (!isOvertaken()) throw error;
      recordFailure(error);
    }
  };
}
