/*
 * Checks the greeting at each hour where it changes.
 */
import { generateGreetings } from './generateGreetings';

afterEach(() => jest.useRealTimers());

it.each([
  ['04:59', 'Good Evening'],
  ['05:00', 'Good Morning'],
  ['12:00', 'Good Afternoon'],
  ['18:00', 'Good Evening'],
])('greets at %s with %s', (time, greeting) => {
  // A time without a zone is read as local, like getHours.
  jest.useFakeTimers({ now: new Date(`2025-03-04T${time}:00`) });
  expect(generateGreetings()).toBe(greeting);
});
