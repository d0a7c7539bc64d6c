/**
 * Turns a store's address, distance and opening hours into display text, without keeping any
 * state. For hours, the entry of the current weekday is found first, and form "3" then compares
 * the clock with times read into numbers such as 1730.
 */
export enum DistanceUnit {
  Mile = 'mile',
  Kilometer = 'kilometer',
}

export interface LocationAddress {
  address1: string;
  city?: string;
}

export interface Distance {
  value: number;
  unit: DistanceUnit;
}

export interface DayHours {
  /** 0 is Sunday. */
  dayOfWeek: number;
  open: string;
  close: string;
}

/**
 * Lies above 2359, the latest value the clock can give, so a midnight close lasts until the day
 * ends.
 */
const END_OF_DAY = 2400;

export const formatAddress = ({ address1 }: LocationAddress) => address1;

/** The form "full" writes the unit out. */
export function formatDistance({ value, unit }: Distance, form?: string): string {
  const [short, word] = unit === DistanceUnit.Mile ? ['mi', 'mile'] : ['km', 'kilometer'];
  if (form !== 'full') return `${value} ${short}`;
  return `${value} ${value === 1 ? word : `${word}s`}`;
}

/** Reads "9:30 PM", "6 PM" or "17:00" as hours × 100 + minutes. */
function readTime(text: string): number {
  const [, hourDigits = 0, minuteDigits = 0] =
    (text.includes(':') ? /(\d+):(\d+)/ : /(\d+)/).exec(text) ?? [];
  const half = /[AP]M/.exec(text.toUpperCase())?.[0];
  // The remainder turns 12 into 0: "12:15 AM" becomes 15 and "12:30 PM" becomes 1230.
  const hours = half ? (Number(hourDigits) % 12) + (half === 'PM' ? 12 : 0) : Number(hourDigits);
  return hours * 100 + Number(minuteDigits);
}

function isOpen({ open, close }: DayHours, date: Date): boolean {
  const now = date.getHours() * 100 + date.getMinutes();
  // Text without digits, such as "Closed", also reads as 0. The digit test keeps it from passing
  // as a midnight close.
  const closesAtMidnight = /\d/.test(close) && readTime(close) === 0;
  return now >= readTime(open) && now <= (closesAtMidnight ? END_OF_DAY : readTime(close));
}

/** The day's hours: from and to (form "1"), until when ("2"), or whether open now ("3"). */
export function formatHours(hours: readonly DayHours[], date = new Date(), form?: string): string {
  const today = hours.find(({ dayOfWeek }) => dayOfWeek === date.getDay());
  if (!today) return '';
  if (form === '2') return `Open until ${today.close}`;
  if (form === '3') return `${isOpen(today, date) ? 'Open' : 'Closed'} | Closes ${today.close}`;
  return `Open ${today.open} to ${today.close}`;
}
