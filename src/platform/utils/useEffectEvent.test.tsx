/*
 * Checks that a function which an effect took on the first render returns the count of the second.
 */
import { render } from '@testing-library/react-native';
import { memo, useEffect } from 'react';
import { useEffectEvent } from './useEffectEvent';

const listeners: (() => number)[] = [];

const Counter = memo(({ count }: { count: number }) => {
  const read = useEffectEvent(() => count);
  // Without dependencies the effect runs once, so `listeners` holds the first render's function
  // alone.
  useEffect(() => void listeners.push(read), []);
  return null;
});

test('does as the latest render says, also in a component made with memo', () => {
  const { rerender } = render(<Counter count={1} />);
  rerender(<Counter count={2} />);
  expect(listeners.map((read) => read())).toEqual([2]);
});
