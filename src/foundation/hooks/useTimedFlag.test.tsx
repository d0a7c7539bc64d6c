/*
 * Drives useTimedFlag with fake timers through a screen out of view, an app in the background and
 * at last a shopper who is looking, to show that only the last of these uses up the flag's time.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { InViewContext } from '@/platform/navigation/InViewContext';
import { setAppState } from '@/testing/device';
import { passTime } from '@/testing/interactions';
import { useTimedFlag } from './useTimedFlag';

// Done here and not at the end of the test, so that real timers also come back when an expectation
// fails.
afterEach(() => jest.useRealTimers());

it('keeps a message that came while the shopper was elsewhere until they have had time to read it', async () => {
  jest.useFakeTimers();
  let isInView = false;
  const wrapper = ({ children }: PropsWithChildren) => (
    <InViewContext value={isInView}>{children}</InViewContext>
  );
  const { result, rerender } = renderHook(() => useTimedFlag(3000), { wrapper });
  const isShown = () => result.current[0];
  act(() => result.current[1](true));
  // More than three times the 3000 ms of the flag, so a timer that ran out of view would have
  // lowered it by the next line.
  await passTime(10_000);
  expect(isShown()).toBe(true);

  isInView = true;
  // The wrapper reads isInView only when it renders, so changing the variable does nothing until
  // this call.
  rerender({});
  setAppState('background');
  await passTime(10_000);
  setAppState('active');
  // The wait starts from the full 3000 ms on coming back to the front: at 2999 the flag still
  // stands, and one more millisecond lowers it.
  await passTime(2999);
  expect(isShown()).toBe(true);
  await passTime(1);
  expect(isShown()).toBe(false);
});
