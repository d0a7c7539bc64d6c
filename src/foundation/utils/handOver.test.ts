/*
 * Checks that a held value can be taken once, and only before its deadline.
 */
import { handOver } from './handOver';

afterEach(() => jest.useRealTimers());

it('gives to the first taker only, and not for long', () => {
  jest.useFakeTimers();
  const take = handOver('answer');
  expect([take(), take()]).toEqual(['answer', undefined]);

  const takeLate = handOver('answer');
  // Exactly 3000 is already too late.
  jest.advanceTimersByTime(3000);
  expect(takeLate()).toBeUndefined();
});
