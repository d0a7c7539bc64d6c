/*
 * Checks when preloading starts, and that it can be called off, on a fake clock that also drives
 * the idle callbacks.
 */
import { preloadWhenIdle } from './preloadWhenIdle';

beforeEach(() => {
  jest.useFakeTimers();
  Object.assign(globalThis, {
    requestIdleCallback: (run: () => void) => setTimeout(run, 10),
    cancelIdleCallback: clearTimeout,
  });
});
afterEach(() => jest.useRealTimers());

test('loads what open screens lead to once the launch is over, past a load that fails', async () => {
  const failing = jest.fn(() => Promise.reject(new Error('Offline')));
  const [next, abandoned] = [jest.fn(async () => {}), jest.fn(async () => {})];
  preloadWhenIdle({ leadsTo: [failing, next] });
  await jest.advanceTimersByTimeAsync(1400);
  expect(next).not.toHaveBeenCalled();

  await jest.advanceTimersByTimeAsync(200);
  expect(next).toHaveBeenCalledTimes(1);

  // The launch is over, so the timer fires at once and the idle callback follows 10 ms later.
  // Closing after 5 ms falls between the two and must cancel the idle callback, not the timer.
  const close = preloadWhenIdle({ leadsTo: [abandoned] });
  preloadWhenIdle({ leadsTo: [next] });
  await jest.advanceTimersByTimeAsync(5);
  close?.();
  await jest.advanceTimersByTimeAsync(10);
  expect(next).toHaveBeenCalledTimes(2);
  expect(abandoned).not.toHaveBeenCalled();
});
