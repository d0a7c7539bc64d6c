/*
 * Pins which phone numbers are regrouped with dots and which come back just as they were typed.
 */
import { normalizePhone } from './normalizeAddress';

test.each([
  ['2125550142', '212.555.0142'],
  ['212-555-0142', '212.555.0142'],
  ['+1 (212) 555-0142', '212.555.0142'],
  ['1.212.555.0142', '1.212.555.0142'],
  ['020 7946 0958 ext. 2', '020 7946 0958 ext. 2'],
  [undefined, ''],
])('the phone number %p is shown as %p', (phone, shown) => {
  expect(normalizePhone(phone)).toBe(shown);
});
