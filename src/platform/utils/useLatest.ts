import { type RefObject, useLayoutEffect, useRef } from 'react';

/** The value of the latest render, for timers and listeners that outlive the render that made them. */
export function useLatest<T>(value: T): Readonly<RefObject<T>> {
  const latest = useRef(value);
  useLayoutEffect(() => {
    latest.current = value;
  });
  return latest;
}
