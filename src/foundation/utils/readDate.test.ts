/*
 * Checks readDate with texts that fix their own moment, texts that depend on the zone argument,
 * and texts that it must refuse.
 */
import { readDate } from './readDate';

/**
 * An invalid date would make toISOString throw; undefined shows up as a plain mismatch instead.
 */
const iso = (date: Date) => (Number.isNaN(date.getTime()) ? undefined : date.toISOString());

// The phones' own `Date` reads hardly any of them.
it.each([
  ['2027-01-02T10:00:00.000+0000', '2027-01-02T10:00:00.000Z'],
  ['2027-01-02T10:00:00.123-05:00', '2027-01-02T15:00:00.123Z'],
  ['2027-01-02 10:00:00 EST', '2027-01-02T15:00:00.000Z'],
  ['Wed Dec 30 10:00:00 GMT 2026', '2026-12-30T10:00:00.000Z'],
  ['Wed Dec 30 2026 10:00:00 GMT+0100 (CET)', '2026-12-30T09:00:00.000Z'],
  ['30 Dec 2026 10:00 UTC +01:00', '2026-12-30T09:00:00.000Z'],
  ['Wed, 30 Dec 2026 10:00:00 GMT', '2026-12-30T10:00:00.000Z'],
  ['Jul. 4th, 2027 at 12 p.m. PDT', '2027-07-04T19:00:00.000Z'],
  [1_798_624_800_000, '2026-12-30T10:00:00.000Z'],
])('%s is one moment everywhere', (text, moment) => {
  expect([readDate(text, 'GMT'), readDate(text, 'local')].map(iso)).toEqual([moment, moment]);
});

// The number 20270102 is below 1e11, so it is read as eight digits and not as milliseconds. The
// year 27 is padded to 2027, and 12:05 am becomes hour 0 through 12 % 12.
it.each<[string | number, Parameters<typeof Date.UTC>]>([
  ['2027-01-02', [2027, 0, 2]],
  [20270102, [2027, 0, 2]],
  ['2027/01/02 10:00', [2027, 0, 2, 10]],
  ['January 2, 2027 10:00 AM', [2027, 0, 2, 10]],
  ['Saturday, 2 January 2027', [2027, 0, 2]],
  ['02-Jan-27 12:05 am', [2027, 0, 2, 0, 5]],
  ['01/02/2027 10:00', [2027, 0, 2, 10]],
  // Newer systems put a narrow blank before the half of the day.
  ['1/2/27, 5:00:00\u202FPM', [2027, 0, 2, 17]],
])('%s is in the zone that the caller names', (text, parts) => {
  expect(readDate(text, 'GMT')).toEqual(new Date(Date.UTC(...parts)));
  // The month needs a default because new Date with a single number would take it as milliseconds.
  const [year, month = 0, ...rest] = parts;
  expect(readDate(text, 'local')).toEqual(new Date(year, month, ...rest));
});

it.each([
  'soon',
  '',
  undefined,
  '10:00',
  '12',
  '2027-02-30',
  '13/02/2027',
  '2027-01-02 25:00',
  'Januar 2, 2027?',
])('%s is no date', (text) => expect(readDate(text, 'local').getTime()).toBeNaN());
