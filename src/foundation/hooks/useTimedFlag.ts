import { useCallback, useState } from 'react';
import { MESSAGE_SHOWING_TIME } from '@/foundation/constants/timing';
import { whileInFront } from '@/platform/appState/whileInFront';
import { useWhileInView } from '@/platform/navigation/useWhileInView';

/**
 * A flag for a passing message: it falls by itself, `duration` after it was last raised, or after the shopper has come
 * back to the screen or the app.
 */
export function useTimedFlag(duration = MESSAGE_SHOWING_TIME): [boolean, (isRaised: boolean) => void] {
  // A new object for every raising, so that one during a showing starts the wait again.
  const [showing, setShowing] = useState<object>();
  useWhileInView(showing, () =>
    whileInFront(() => {
      const timer = setTimeout(() => setShowing(undefined), duration);
      return () => clearTimeout(timer);
    }),
  );

  const setFlag = useCallback((isRaised: boolean) => setShowing(isRaised ? {} : undefined), []);
  return [Boolean(showing), setFlag];
}
