/*
 * Checks what the countdown shows for near, distant, past and unreadable dates, and how it changes
 * as time passes on a fake clock.
 */
import { render, screen } from '@testing-library/react-native';
import { passTime } from '@/testing/interactions';
import { CountdownTimer } from './CountdownTimer';

const draw = (date: string, isCountdown: boolean) =>
  render(<CountdownTimer eventInfo={{ isCountdown, readable: { date } }} />);

// The clock starts at 10:00 local time on 5 January, so 15:09 on the 7th is 2 days, 5 hours and 9
// minutes away.
beforeEach(() => jest.useFakeTimers({ now: new Date(2030, 0, 5, 10) }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2030-01-07T15:09:00', true, ' 2:5:9'],
  ['2030-01-18T00:30:00', true, '12:14:30'],
  ['2030-03-07', false, 'MAR 07'],
  ['2030-01-04T10:00:00', true, 'JAN 04'],
  ['soon', true, ''],
])('%s, counted down to: %s, reads "%s"', (date, isCountdown, text) => {
  draw(date, isCountdown);
  // The default normalizer would trim the leading space that pads a single-digit day.
  expect(screen.root).toHaveTextContent(text, { normalizer: (shown) => shown });
});

test('a countdown moves on each minute, and gives way to the date', async () => {
  // Ninety seconds ahead: after one minute 30 seconds are left, which round down to zero, and
  // after two the release has passed.
  draw('2030-01-05T10:01:30', true);
  await passTime(60_000);
  expect(screen.getByText('0:0:0')).toBeOnTheScreen();
  await passTime(60_000);
  expect(screen.getByText('JAN 05')).toBeOnTheScreen();
});
