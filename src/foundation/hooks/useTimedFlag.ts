import { useCallback, useEffect, useState } from 'react';
import { MESSAGE_SHOWING_TIME } from '@/foundation/constants/timing';
import { useIsInView } from '@/platform/navigation/InViewContext';

/**
 * A flag for a passing message: it falls by itself, `duration` after it was last raised, or after the shopper has come
 * back to the screen.
 */
export function useTimedFlag(duration = MESSAGE_SHOWING_TIME): [boolean, (isRaised: boolean) => void] {
  // A new object for every raising, so that one during a showing starts the wait again.
  const [showing, setShowing] = useState<object>();
  const isInView = useIsInView();

  useEffect(() => {
    if (!showing || !isInView) return;
    const timer = setTimeout(() => setShowing(undefined), duration);
    return () => clearTimeout(timer);
  }, [showing, isInView, duration]);

  const setFlag = useCallback((isRaised: boolean) => setShowing(isRaised ? {} : undefined), []);
  return [Boolean(showing), setFlag];
}
