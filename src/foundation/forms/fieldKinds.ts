import { difference } from 'es-toolkit/array/difference';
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
  [/[‘’‚‛ʻʼ′´]/g, "'"],
  [/[“”„‟″]/g, '"'],
  [/[‐‑‒–—―−]/g, '-'],
  [/…/g, '...'],
  [/[\t\u00A0\u2000-\u200A\u202F\u205F\u3000]/g, ' '],
  // Contacts hold numbers between marks that tell in which direction to read them, and an iPhone's dictation keeps a place.
  [/[\u00AD\u200B\u200E\u200F\u202A-\u202E\u2060\u2066-\u2069\uFEFF\uFFFC]/g, ''],
  // The decimal point of Arabic numbers.
  [/٫/g, '.'],
];

/** Those of Arabic, Persian and Urdu, and of India's other scripts, whose rows of ten begin at different places. */
const FOREIGN_DIGITS = /[٠-٩۰-۹]|([०-९০-৯੦-੯૦-૯୦-୯௦-௯౦-౯೦-೯൦-൯])/g;

/** The signs of a plain keyboard for those that phones put in their place, such as ’ for '. */
export const toPlainText = (text: string): string =>
  PLAIN_SIGNS.reduce((plain, [sign, replacement]) => plain.replace(sign, replacement), text)
    .replace(/[！-～]/g, (wide) => String.fromCharCode(wide.charCodeAt(0) - 0xfee0))
    .replace(FOREIGN_DIGITS, (digit, isOfIndia) => String((digit.charCodeAt(0) % 16) - (isOfIndia ? 6 : 0)))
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

/** `isWhole` is that of `TypedText`. */
type Reader = (text: string, isWhole: boolean) => string;

interface KindRules {
  read: Reader;
  /** The field shows at once what was read. Any other shows what was typed, as a text keyboard may be at work on a word. */
  isEchoed?: true;
  /** What the form gets of a text that has been read. */
  complete?: (text: string) => string;
  /** Half of any other is another one: what arrives whole, and is too long, is left to the form's rules. */
  isCut?: true;
}

const kinds: Record<FieldKind, KindRules> = {
  // Keyboards put a blank after each word that they offer, and some before.
  text: { read: (text) => onOneLine(text, ' '), complete: (text) => text.trim() },
  message: { read: (text) => text },
  street: { read: (text) => onOneLine(text, ', '), complete: (text) => text.trim() },
  password: { read: (text) => text },
  email: { read: (text) => text.trim() },
  phone: {
    // A number that is typed stays as it is typed.
    read: (text, isWhole) =>
      (isWhole &&
        text
          .replace(EXTENSION, '$1')
          .replace(/[^\d+]/g, '')
          .match(/^(?:\+?1)?(\d{10})$/)?.[1]) ||
      text.trim(),
    isEchoed: true,
  },
  state: {
    read: (text) => getStateCode(text) ?? text.trim(),
    complete: (text) => text.toUpperCase(),
  },
  zip: { read: readZip, isEchoed: true },
  cardNumber: { read: withoutBlanks, isEchoed: true },
  month: {
    // Some password managers fill in the whole date.
    read: (text, isWhole) => (isWhole && findMonth(text)) || text.trim(),
    complete: (text) => text.replace(/^[1-9]$/, '0$&'),
    isEchoed: true,
  },
  year: {
    read: (text, isWhole) =>
      text.match(isWhole ? /20(\d\d)/ : /^20(\d\d)$/)?.[1] ??
      // The stroke of "03/28" lands here, as the second digit of a month leads to the year.
      ((isWhole && text.match(/\d\d$/)?.[0]) || text.replace(/^[\s/.-]+/, '').trimEnd()),
    isEchoed: true,
  },
  securityCode: { read: withoutBlanks, isEchoed: true },
  // Printed in groups.
  giftCard: { read: (text) => text.replace(/[^\da-z]/gi, ''), isEchoed: true, isCut: true },
  initials: { read: (text) => text.replace(/[^a-z]/gi, ''), isEchoed: true, isCut: true },
};

export const isEchoed = (kind: FieldKind): boolean => kinds[kind].isEchoed === true;

/** A field's text while somebody types. */
export interface TypedText {
  /** What the phone's own field held after the last key. */
  arrived: string;
  /** What the field is to show. */
  shown: string;
  /** What the form gets. */
  value: string;
  /** It has come in one go, pasted or filled in: several digits, or letters as in `isFilledIn`. */
  isWhole: boolean;
  /** Something has been typed since the field has the focus. */
  hasKeys?: true;
  /** The keys for which there was no room. */
  surplus: string;
  /** Where in `arrived` the phone has ended a sentence by itself, of which only a message has any. */
  stops: number[];
}

/** The text of a field in which nothing has been typed yet. */
export const asTyped = (value = ''): TypedText => ({
  arrived: value,
  shown: value,
  value,
  isWhole: false,
  surplus: '',
  stops: [],
});

/** The part of a text in which it differs from the one before. */
function findChange(text: string, before: string) {
  const growth = text.length - before.length;
  let start = 0;
  while (start < before.length && text[start] === before[start]) start++;
  let end = text.length;
  while (end > start && end - growth > start && text[end - 1] === before[end - growth - 1]) end--;
  return { start, end, growth };
}

const wordsOf = (text: string) => text.toLowerCase().match(/[^\s.,]+/g) ?? [];

/**
 * Whether a text of letters has come in one go. Keyboards offer single words, and a dictation sets right what is there: only
 * what is filled in brings several new words, and a comma or a line's end before some of them.
 */
function isFilledIn(text: string, before: string): boolean {
  const { start, end, growth } = findChange(text, before);
  const change = text.slice(start, end);
  const replaced = before.slice(start, end - growth);
  return /[,\n]\s*\S/.test(change) && difference(wordsOf(change), wordsOf(replaced)).length > 2;
}

/** Finds the full stops that the phone has put in place of a second blank. They move with the text around them. */
function findStops(arrived: string, before: TypedText): number[] {
  const { start, end, growth } = findChange(arrived, before.arrived);
  const stops = before.stops.flatMap((place) => {
    if (place < start) return [place];
    return place >= end - growth ? [place + growth] : [];
  });
  // Android takes the first blank out before. But "St. " may be a suggestion.
  const isEnded = arrived === `${before.arrived.trimEnd()}. ` && !/\b[a-z][a-z]?$/i.test(before.arrived);
  return isEnded ? [...stops, arrived.length - 2] : stops;
}

/** The text of a field after a change, of which the phone tells the outcome. */
export function readField(
  kind: FieldKind,
  arrived: string,
  before: TypedText = asTyped(),
  maxLength = Number.POSITIVE_INFINITY,
): TypedText {
  const { read, complete = (text) => text, isCut } = kinds[kind];
  if (kind === 'password') return asTyped(arrived);
  if (!isEchoed(kind)) {
    const stops = kind === 'message' ? [] : findStops(arrived, before);
    const text = [...stops].reverse().reduce((rest, at) => rest.slice(0, at) + rest.slice(at + 1), arrived);
    const isWhole = isFilledIn(toPlainText(arrived), toPlainText(before.arrived));
    return { ...asTyped(arrived), value: complete(read(toPlainText(text), isWhole)), isWhole, stops };
  }

  let text = toPlainText(arrived);
  if (read(text, true) === before.shown && !text.startsWith(before.shown)) {
    const { start, growth } = findChange(text, before.shown);
    // Filled in again.
    if (!before.hasKeys || growth !== -1) return { ...before, arrived };
    // The hyphen of a ZIP code comes back, so its deletion takes the digit before it.
    text = text.slice(0, start - 1) + text.slice(start);
  }

  // A quick key arrives before the phone's own field shows what was read of the one before.
  const isOvertaking = arrived.slice(0, -1) === before.arrived;
  const { start, end } = findChange(text, isOvertaking ? text.slice(0, -1) : before.shown);
  const isWhole = end - start > 1;
  const shown = read(text, isWhole);
  // Some type all four digits of a year.
  const room = Math.max(kind === 'year' && shown.startsWith('20') ? 4 : maxLength, before.shown.length);
  if (!isWhole && shown.length > room)
    return { ...before, arrived, isWhole, surplus: before.surplus + text.slice(start, end) };
  const fitting = isCut ? shown.slice(0, room) : shown;
  return { ...asTyped(fitting), arrived, value: complete(fitting), isWhole, hasKeys: true };
}

/** What a saved record or another app has for a field, as if it had been filled in. */
export const readValue = (text = '', kind: FieldKind = 'text'): string => readField(kind, text).value.trim();
