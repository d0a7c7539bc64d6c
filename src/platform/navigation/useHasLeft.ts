import { useCallback, useEffect, useRef } from 'react';
import { usePlace } from './InViewContext';

/** Gives a test for the end of a wait: whether the caller's screen has been closed, covered or left for another tab. */
export function useHasLeft(): () => boolean {
  const place = usePlace();
  const isGone = useRef(false);

  useEffect(() => {
    isGone.current = false;
    return () => {
      isGone.current = true;
    };
  }, []);

  return useCallback(() => isGone.current || !place.isInView(), [place]);
}
