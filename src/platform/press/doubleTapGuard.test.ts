/*
 * Feeds touches at set times and places to the guard's responder handler; true means that the root
 * view takes the touch.
 */
import { doubleTapGuard, noteChange } from './doubleTapGuard';

const { onStartShouldSetResponderCapture: isTaken } = doubleTapGuard;

/**
 * The guard keeps its last touch between tests, so the times rise from one test to the next.
 */
function touch(at: number, pageY: number, target = { isConnected: true }) {
  jest.setSystemTime(at);
  return isTaken({ nativeEvent: { pageX: 100, pageY }, target });
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('the second tap of a double one never reaches what the first has brought up', () => {
  expect(touch(1000, 500)).toBe(false);
  // The same button, as for one more unit.
  expect(touch(1200, 500)).toBe(false);

  jest.setSystemTime(1300);
  noteChange();
  // 200 ms and 5 points after a touch that a change has followed. The next tap counts, as the
  // change at 1300 is older than this touch.
  expect(touch(1400, 505)).toBe(true);
  expect(touch(1600, 505)).toBe(false);
});

test('nor the line that has moved up in place of a removed one', () => {
  const button = { isConnected: true };
  expect(touch(5000, 300, button)).toBe(false);
  button.isConnected = false;
  expect(touch(5200, 300)).toBe(true);
});

test('a tap elsewhere, or a later one, counts', () => {
  touch(9000, 300);
  noteChange();
  expect(touch(9200, 700)).toBe(false);
  noteChange();
  // Near enough, but 400 ms after the last touch.
  expect(touch(9600, 700)).toBe(false);
});
