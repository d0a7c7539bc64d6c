import { useCallback, useEffect, useRef } from 'react';
import { useIsInView } from './InViewContext';

/** Gives a test for the end of a wait: whether the caller's screen has been closed, covered or left for another tab. */
export function useHasLeft(): () => boolean {
  const isInView = useIsInView();
  const isHere = useRef(true);

  useEffect(() => {
    isHere.current = isInView;
    return () => {
      isHere.current = false;
    };
  }, [isInView]);

  return useCallback(() => !isHere.current, []);
}
