/*
 * Presses are held back for 500 ms, and whether they still may open something is decided when that
 * time is up. The first press shows that opening works at all, so the two later ones prove that it
 * was stopped.
 */
import { renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { askForScreen } from '@/framework/navigator/askForScreen';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { useDebouncedOpening } from './useDebouncedOpening';

test('a press opens nothing once the shopper has gone to another screen, or asked for one', () => {
  jest.useFakeTimers();
  let isInView = true;
  const wrapper = ({ children }: PropsWithChildren) => (
    <InViewContext value={isInView}>{children}</InViewContext>
  );
  const open = jest.fn();
  const { result, rerender } = renderHook(() => useDebouncedOpening(open, 500), { wrapper });

  result.current('first');
  jest.advanceTimersByTime(500);
  expect(open.mock.calls).toEqual([['first']]);

  result.current('second');
  // The wrapper reads this variable only while rendering, so the hook learns of it through the
  // rerender.
  isInView = false;
  rerender({});
  jest.advanceTimersByTime(500);
  expect(open).toHaveBeenCalledTimes(1);

  isInView = true;
  rerender({});
  result.current('third');
  // Another screen has been pressed, and is still on its way.
  askForScreen();
  // The screen is still in view here, so only the request for another one can hold "third" back.
  jest.advanceTimersByTime(500);
  expect(open).toHaveBeenCalledTimes(1);
  jest.useRealTimers();
});
