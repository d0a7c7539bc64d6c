import { useLayoutEffect, useRef } from 'react';
import { shallowEqual } from 'react-redux';

/** The same object from render to render, for as long as its fields stay the same. */
export function useShallowMemo<Value extends object>(value: Value): Value {
  const committed = useRef(value);
  const stable = shallowEqual(committed.current, value) ? committed.current : value;
  useLayoutEffect(() => {
    committed.current = stable;
  });
  return stable;
}
