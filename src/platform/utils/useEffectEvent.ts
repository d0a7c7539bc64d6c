import { useInsertionEffect, useRef, useState } from 'react';

/**
 * A function for effects and what they start, which does as the latest render says. React's own, as of 19.2, keeps to the
 * first render in components made with `memo` or `forwardRef`.
 */
export function useEffectEvent<Args extends unknown[], Result>(callback: (...args: Args) => Result) {
  const latest = useRef(callback);
  useInsertionEffect(() => {
    latest.current = callback;
  });
  const [event] = useState(
    () =>
      (...args: Args): Result =>
        latest.current(...args),
  );
  return event;
}
