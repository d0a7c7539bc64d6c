import { isExists } from 'date-fns/isExists';

const MONTHS = [
  ...['january', 'february', 'march', 'april', 'may', 'june'],
  ...['july', 'august', 'september', 'october', 'november', 'december'],
];
const WEEKDAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'];
const FILLERS = ['t', 'at', 'on', 'st', 'nd', 'rd', 'th'];

const OFFSETS = new Map([
  ...['z', 'ut', 'utc', 'gmt'].map((zone) => [zone, '+0000'] as const),
  ...['edt', 'cdt', 'mdt', 'pdt'].map((zone, index) => [zone, `-0${index + 4}00`] as const),
  ...['est', 'cst', 'mst', 'pst'].map((zone, index) => [zone, `-0${index + 5}00`] as const),
]);

/**
 * A month that was written as a word has a "#". Where all are numbers, the month comes first, as in America. Beside each
 * form is its year, month and day.
 */
const DAYS: [form: RegExp, day: string][] = [
  [/^(\d{4}) #?(\d\d?) (\d\d?)$/, '$1 $2 $3'],
  [/^(\d{4})(\d\d)(\d\d)$/, '$1 $2 $3'],
  [/^#?(\d\d?) (\d\d?) (\d{4}|\d\d)$/, '$3 $1 $2'],
  [/^(\d\d?) #(\d\d?) (\d{4}|\d\d)$/, '$3 $2 $1'],
];

const TIME =
  /(\d\d?)(?=:| *[ap]m)(?::(\d\d))?(?::(\d\d(?:\.\d+)?))? *([ap]m)?(?: *([+-])(\d\d):?(\d\d)?)?(?!\d)/;

function toNumbers(word: string): string {
  const isThis = (name: string) => word.length > 2 && name.startsWith(word);
  const month = MONTHS.findIndex(isThis);
  if (month >= 0) return `#${month + 1}`;
  if (word === 'am' || word === 'pm') return word;
  return OFFSETS.get(word) ?? (FILLERS.includes(word) || WEEKDAYS.some(isThis) ? ' ' : '?');
}

/** The form that every engine reads, and in which a launch meets hundreds. */
const ISO_MOMENT = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d(\.\d{3})?Z$/;

/**
 * Reads a date as backends and editors write it, of which the phones' own `Date` reads little but ISO 8601. One that
 * cannot be read is an invalid date. `zone` is that of a text that names none.
 */
export function readDate(text: string | number = '', zone: 'GMT' | 'local'): Date {
  if (typeof text === 'string' && ISO_MOMENT.test(text)) return new Date(text);
  // Milliseconds. A day without its hyphens has eight digits.
  if (Number(text) > 1e11) return new Date(Number(text));
  const numbers = String(text)
    .toLowerCase()
    .replace(/\s+/g, ' ')
    .replace(/\(.*\)|(gmt|utc)(?= ?[+-]\d)/g, '')
    .replace(/([ap])\.m\./g, '$1m')
    .replace(/[a-z]+/g, toNumbers);
  const [time = '', hour = 0, minute = 0, second = 0, half, sign, offsetHours, offsetMinutes = 0] =
    TIME.exec(numbers) ?? [];
  const days =
    numbers
      .replace(time, ' ')
      .match(/[#?\d]+/g)
      ?.join(' ') ?? '';
  const [form, order] = DAYS.find(([known]) => known.test(days)) ?? [days, ''];
  const [year = '', month, day] = days.replace(form, order).split(' ');

  const date = [Number(year.padStart(4, '20')), Number(month) - 1, Number(day)] as const;
  const hours = half ? (Number(hour) % 12) + (half === 'pm' ? 12 : 0) : Number(hour);
  if (!isExists(...date) || hours > 24 || Number(minute) > 59) return new Date(Number.NaN);

  const moment = [...date, hours, Number(minute), 0, Math.round(Number(second) * 1000)] as const;
  if (!sign && zone === 'local') return new Date(...moment);
  const offset = Number(offsetHours ?? 0) * 60 + Number(offsetMinutes);
  return new Date(Date.UTC(...moment) - (sign === '-' ? -offset : offset) * 60_000);
}
