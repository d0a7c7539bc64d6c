import { getStateCode } from '@/foundation/constants/regions';

/** What a text field asks for. By it the field reads what phones type, suggest and fill in. */
export type FieldKind =
  | 'text'
  /** Sentences, which may have lines. */
  | 'message'
  | 'street'
  | 'password'
  | 'email'
  | 'phone'
  | 'state'
  | 'zip'
  | 'cardNumber'
  | 'month'
  | 'year'
  | 'securityCode'
  | 'giftCard'
  | 'initials';

const PLAIN_SIGNS: [sign: RegExp, plain: string][] = [
  [/[‘’‚‛ʻʼ′]/g, "'"],
  // The last one may be half of an é still.
  [/´(?=.)/g, "'"],
  [/[“”„‟″]/g, '"'],
  [/[‐‑‒–—―−]/g, '-'],
  [/…/g, '...'],
  [/[\t\u00A0\u2000-\u200A\u202F\u205F\u3000]/g, ' '],
  // Contacts hold numbers between marks that tell in which direction to read them.
  [/[\u00AD\u200B\u200E\u200F\u202A-\u202E\u2060\u2066-\u2069\uFEFF]/g, ''],
];

/**
 * The signs of a plain keyboard for those that phones put in their place, such as ’ for '. Each takes the room of the other
 * while somebody types, so the cursor stays.
 */
export const toPlainText = (text: string): string =>
  PLAIN_SIGNS.reduce((plain, [sign, replacement]) => plain.replace(sign, replacement), text)
    .replace(/[！-～]/g, (wide) => String.fromCharCode(wide.charCodeAt(0) - 0xfee0))
    .normalize('NFC');

const withoutBlanks = (text: string) => text.replace(/\s/g, '');

/** Android pastes and fills in several lines where there is room for one. */
const onOneLine = (text: string, separator: string) =>
  text
    .split(/\s*[\r\n\u2028\u2029]\s*/)
    .filter((line, _, lines) => line || lines.length === 1)
    .join(separator);

const ZIP_LENGTH = 5;

/** Keeps one hyphen, after the fifth character of a longer code. */
function readZip(text: string): string {
  const typed = text.trim();
  if (typed.length <= ZIP_LENGTH) return typed;
  const code = typed.replace(/(\d)[ -]+(?=\d)/g, '$1').replaceAll('-', '');
  return `${code.slice(0, ZIP_LENGTH)}-${code.slice(ZIP_LENGTH)}`;
}

const MONTHS = ['jan', 'feb', 'mar', 'apr', 'may', 'jun', 'jul', 'aug', 'sep', 'oct', 'nov', 'dec'];

/** The month of a date such as "03/2028", "2028-03", "0328" or "March 2028". */
function findMonth(date: string): string | undefined {
  const month = MONTHS.indexOf(date.trim().slice(0, 3).toLowerCase()) + 1;
  return month ? String(month).padStart(2, '0') : date.replace(/20\d\d/, '').match(/\d\d?/)?.[0];
}

const EXTENSION = /(\d)\s*(?:[,;#\n]|ext|x).*/is;

/** `isWhole` is true for what arrives in one go: pasted, suggested or filled in. */
type Reader = (text: string, isWhole: boolean) => string;

const readers: Record<Exclude<FieldKind, 'password'>, Reader> = {
  text: (text) => onOneLine(text, ' '),
  message: (text) => text,
  street: (text) => onOneLine(text, ', '),
  email: (text) => text.trim(),
  // A number that is typed stays as it is typed.
  phone: (text, isWhole) =>
    (isWhole &&
      text
        .replace(EXTENSION, '$1')
        .replace(/[^\d+]/g, '')
        .match(/^(?:\+?1)?(\d{10})$/)?.[1]) ||
    text.trim(),
  // "New" may become "New York", and must not be cut to Nebraska's code on the way.
  state: (text) => getStateCode(text) ?? text.trimStart(),
  zip: readZip,
  cardNumber: withoutBlanks,
  // Some password managers fill in the whole date.
  month: (text, isWhole) => (isWhole && findMonth(text)) || text.trim(),
  year: (text, isWhole) =>
    text.match(isWhole ? /20(\d\d)/ : /^20(\d\d)$/)?.[1] ??
    // The stroke of "03/28" lands here, as the second digit of a month leads to the year.
    ((isWhole && text.match(/\d\d$/)?.[0]) || text.replace(/^[\s/.-]+/, '').trimEnd()),
  securityCode: withoutBlanks,
  // Printed in groups.
  giftCard: (text) => text.replace(/[^\da-z]/gi, ''),
  initials: (text) => text.replace(/[^a-z]/gi, ''),
};

/** Half of any other is another one: what arrives whole, and is too long, is left to the form's rules. */
const CUT_KINDS: FieldKind[] = ['text', 'message', 'street', 'giftCard', 'initials'];

/** The part of a text in which it differs from the one before. */
function findChange(text: string, before: string) {
  const growth = text.length - before.length;
  let start = 0;
  while (start < before.length && text[start] === before[start]) start++;
  let end = text.length;
  while (end > start && end - growth > start && text[end - 1] === before[end - growth - 1]) end--;
  return { start, end };
}

/** The text of a field after a change, of which the phone tells the outcome. */
export function readField(
  kind: FieldKind,
  arrived: string,
  before: string,
  maxLength = Number.POSITIVE_INFINITY,
): string {
  if (kind === 'password') return arrived;
  const read = readers[kind];
  const plain = toPlainText(arrived);
  // Two blanks make a phone end the sentence. Only a message has sentences, but "St. " may be a suggestion.
  const isEnded = kind !== 'message' && plain === `${before.trimEnd()}. ` && !/\b[a-z][a-z]?$/i.test(before);
  const text = isEnded ? `${before.trimEnd()} ` : plain;
  // Filled in again.
  if (read(text, true) === before) return before;
  const { start, end } = findChange(text, before);
  const isWhole = end - start > 1;

  let result = read(text, isWhole);
  if (isWhole && !CUT_KINDS.includes(kind)) return result;
  const room = Math.max(maxLength, before.length);
  for (let cut = end; result.length > room && cut > start; ) {
    cut = Math.max(start, cut - (result.length - room));
    result = read(text.slice(0, cut).replace(/[\uD800-\uDBFF]$/, '') + text.slice(end), isWhole);
  }
  return result;
}

/** What a saved record or another app has for a field, as if it had been filled in. */
export const readValue = (text = '', kind: FieldKind = 'text'): string => readField(kind, text, '').trim();

/** The text of a field once the shopper has left it. */
export function settleField(kind: FieldKind, text: string): string {
  if (kind === 'state') return text.toUpperCase();
  if (kind === 'month') return text.replace(/^[1-9]$/, '0$&');
  return text;
}
