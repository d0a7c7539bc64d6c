/*
 * Feeds `readField` the texts that a phone's keyboard, paste or autofill would send, and compares
 * what is shown, what the form gets and what is left over. Calls without a `before` start from an
 * empty field, so more than one character counts as filled in at once. The helper `type` instead
 * adds one key to what was last shown and passes the whole result on, as stops, surplus and
 * `hasKeys` live in it from key to key.
 */
import { asTyped, type FieldKind, readField, readValue, type TypedText } from './fieldKinds';

/** Types key by key, as a finger does. */
const type = (kind: FieldKind, text: string, before = '', maxLength?: number): TypedText =>
  [...text].reduce((typed, key) => readField(kind, typed.shown + key, typed, maxLength), asTyped(before));

// Two or more characters into an empty echoed field set `isWhole`, which opens the bolder
// readings. "+1 (212) 555-0142 x12" loses its extension, then its signs, and "+12125550142" gives
// up the +1. "+49 12345678" does not come down to ten digits after an optional 1, so it stays as
// it arrived.
test.each<[FieldKind, arrived: string, read: string]>([
  ['text', '“Lee’s” — 4ʼ‑B…', `"Lee's" - 4'-B...`],
  ['text', 'New\u00A0York\u200B', 'New York'],
  ['message', 'Happy birthday\uFFFC', 'Happy birthday'],
  ['text', 'Jose\u0301', 'José'],
  ['text', "Lee's\r\nSummit\n", "Lee's Summit"],
  ['street', '350 5th Ave\n\nApt 4B\n', '350 5th Ave, Apt 4B'],
  ['message', 'Dear Ada.\nMaya', 'Dear Ada.\nMaya'],
  ['password', 'it’s — “me” ', 'it’s — “me” '],
  ['email', 'o’brien@example.com ', "o'brien@example.com"],
  ['phone', '(212) 555-0142', '2125550142'],
  ['phone', '\u202A+1\u00A0(212)\u00A0555‑0142\u202C', '2125550142'],
  ['phone', '1-212-555-0142', '2125550142'],
  ['phone', '212.555.0142', '2125550142'],
  ['phone', '+1 (212) 555-0142 x12', '2125550142'],
  ['phone', '212-555-0142 ext. 12', '2125550142'],
  ['phone', '212.555.0142,,12#', '2125550142'],
  ['phone', '２１２５５５０１４２', '2125550142'],
  ['phone', '+49 12345678', '+49 12345678'],
  ['phone', '555-0142', '555-0142'],
  ['state', 'New York', 'NY'],
  ['state', 'west virginia ', 'WV'],
  ['state', 'District of Columbia', 'DC'],
  ['state', 'Washington, D.C.', 'DC'],
  ['state', 'Puerto Rico', 'PR'],
  ['state', 'N.Y.', 'NY'],
  ['state', 'New York State', 'NY'],
  ['state', 'ny', 'NY'],
  ['state', 'Narnia', 'NARNIA'],
  ['zip', '10001 ', '10001'],
  ['zip', '10001 1234', '10001-1234'],
  ['zip', '10001–1234', '10001-1234'],
  ['zip', '10001 - 1234', '10001-1234'],
  ['zip', '100011234', '10001-1234'],
  ['zip', 'K1A 0B1', 'K1A 0-B1'],
  ['cardNumber', '4111 1111 1111 1111', '4111111111111111'],
  ['month', '03/2028', '03'],
  ['month', '2028-03', '03'],
  ['month', '0328', '03'],
  ['month', '202803', '03'],
  ['month', 'March', '03'],
  ['month', '3', '03'],
  ['year', '2028', '28'],
  ['year', '03/28', '28'],
  ['year', '0328', '28'],
  ['year', '202803', '28'],
  ['securityCode', '1234 ', '1234'],
  ['giftCard', '6006 4900-0000 0100', '6006490000000100'],
  ['initials', 'M. L.', 'ML'],
])('the kind %s reads "%s", which a phone has filled in, as "%s"', (kind, arrived, read) => {
  expect(readField(kind, arrived).value).toBe(read);
});

// One key at a time is never whole in an echoed kind, so "12125550142" keeps its leading 1 here,
// while the table above would drop it. Where no fourth entry is given, the form must get just what
// is shown.
test.each<[FieldKind, typed: string, shown: string, value?: string]>([
  ['text', 'O’Brien', 'O’Brien', "O'Brien"],
  ['text', 'John Q. Public', 'John Q. Public'],
  ['text', ' Mary Ann ', ' Mary Ann ', 'Mary Ann'],
  ['text', '王小明', '王小明'],
  ['password', 'it’s ٣ ', 'it’s ٣ '],
  ['email', 'ann@example.com ', 'ann@example.com ', 'ann@example.com'],
  ['state', 'Ne', 'Ne', 'NE'],
  ['state', 'New', 'New', 'NEW'],
  ['state', 'New York', 'New York', 'NY'],
  ['state', 'Washington, DC', 'Washington, DC', 'DC'],
  ['state', 'Washington State', 'Washington State', 'WA'],
  ['phone', '(212)555-0142', '(212)555-0142'],
  ['phone', '12125550142', '12125550142'],
  ['phone', '٢١٢٥٥٥٠١٤٢', '2125550142'],
  ['zip', '12345-', '12345-'],
  ['zip', '12345 6789', '12345-6789'],
  ['zip', '۱۰۰۰۱', '10001'],
  ['cardNumber', '४१११ १११', '4111111'],
  ['month', '3', '3', '03'],
  ['month', '0', '0'],
  ['year', '2028', '28'],
  ['year', '/28', '28'],
  ['initials', 'm.1l', 'ml'],
])('the kind %s shows of "%s", typed key by key, "%s"', (kind, keys, shown, value = shown) => {
  // Only a year gets a limit, of 2; for other kinds the lookup gives undefined and the default of
  // no limit holds. "202" still fits, since a year that starts with 20 has room for four digits
  // until "2028" becomes "28".
  expect(type(kind, keys, '', { year: 2 }[String(kind)])).toMatchObject({ shown, value });
});

// Letters need a comma or line end before more text, and over two new words: ", Boston, MA 02108"
// brings three, ", Apt 12" only two. Corrected case or curly quotes bring no new words. For
// digits, two changed characters are enough.
test.each<[kind: FieldKind, before: string, arrived: string, isWhole: boolean]>([
  ['street', '', '350 5th Ave, Apt 4B', true],
  ['street', '3', '350 5th Ave\nApt 4B', true],
  ['street', '9 Elm St', '9 Elm St, Boston, MA 02108', true],
  ['street', '9 Elm St', '9 Elm St, Apt 12', false],
  ['street', '9 elm street boston mass', '9 Elm Street, Boston, MA', false],
  ['street', "1 Lee's Rd, King's Row, Ann's", '1 Lee’s Rd, King’s Row, Ann’s Gate', false],
  ['zip', '1000', '10001', false],
  ['zip', '1', '10001', true],
])('in the kind %s, after "%s", "%s" has come in one go: %s', (kind, before, arrived, isWhole) => {
  expect(readField(kind, arrived, asTyped(before)).isWhole).toBe(isWhole);
});

// The old number with a 1 before it differs by one character, and would pass for a typed key and
// show eleven digits. `readField` therefore first asks whether the whole text reads as what is
// already shown, and then keeps the old state.
test('what is filled in once more changes nothing', () => {
  const again = (kind: FieldKind, text: string, before: string) =>
    readField(kind, text, asTyped(before)).value;
  expect(again('phone', '12125550142', '2125550142')).toBe('2125550142');
  expect(again('year', "'28", '28')).toBe('28');
});

test('two blanks end a sentence in a message, and in no name', () => {
  const after = (kind: FieldKind, ...texts: string[]) =>
    texts.reduce((typed, text) => readField(kind, text, typed), asTyped()).value;
  // The stop at index 4 of "Mary. " is remembered and cut from the value, while the field goes on
  // showing it.
  expect(after('text', 'Mary', 'Mary ', 'Mary. ', 'Mary. A', 'Mary. Ann')).toBe('Mary Ann');
  // Android takes the first blank out before.
  expect(after('text', 'Mary', 'Mary. ', 'Mary. Ann')).toBe('Mary Ann');
  // Two stops are remembered here, at 4 and 9, and cut from the last to the first so that the
  // earlier index stays right. The one after Q came with other text, so it remains.
  expect(after('text', 'Mary ', 'Mary. ', 'Mary. Ann ', 'Mary. Ann. ', 'Mary. Ann. Q. Lee')).toBe(
    'Mary Ann Q. Lee',
  );
  // The cursor goes back to write something before it, and the stop itself can be taken out.
  expect(after('text', 'Mary ', 'Mary. ', 'Anna Mary. ', 'Anna Mary. Lee')).toBe('Anna Mary Lee');
  // Deleting the stop also forgets its place, so one typed there later by hand is kept.
  expect(after('text', 'Mary ', 'Mary. ', 'Mary.', 'Mary', 'Mary.')).toBe('Mary.');
  // One or two letters before the stop may be an abbreviation, so it is not taken for a sentence's
  // end.
  expect(after('text', 'St', 'St. ')).toBe('St.');
  expect(after('message', 'Love ', 'Love. ')).toBe('Love. ');
});

test('a full field of digits keeps the keys that are too much aside, and never cuts what was there', () => {
  // The ninth digit is in place, so "10001-12349" would have 11 characters where 10 fit.
  expect(type('zip', '9', '10001-1234', 10)).toMatchObject({ shown: '10001-1234', surplus: '9' });
  // Room is the larger of the limit and the length already shown: 10 here, not 3.
  expect(type('phone', '4', '2125550142', 3).shown).toBe('2125550142');
  expect(type('giftCard', '6006 4900', '', 6).shown).toBe('600649');
  expect(readField('initials', 'A. B. C.', asTyped(), 2).shown).toBe('AB');
  // Half a number is no number: a whole one that is too long is left to the rules.
  expect(readField('securityCode', '1234', asTyped(), 3).value).toBe('1234');
});

// Typing sets `hasKeys`, which alone tells a deleted hyphen from the same digits filled in again.
// After typing, "123456789" loses the 5 and reads "12346-789"; after `asTyped` it leaves the code
// as it was.
test('deleting the hyphen of a ZIP code deletes the digit before it', () => {
  const typed = type('zip', '123456789');
  expect(typed.shown).toBe('12345-6789');
  expect(readField('zip', '123456789', typed).shown).toBe('12346-789');
  expect(readField('zip', '123456789', asTyped('12345-6789')).shown).toBe('12345-6789');
});

test('a key that comes before the field shows what was read of the last one is one key', () => {
  // The keys pile up in the raw text here, rather than being added to what was shown.
  const typeQuickly = (kind: FieldKind, keys: string, maxLength: number) =>
    [...keys].reduce((typed, _, at) => readField(kind, keys.slice(0, at + 1), typed, maxLength), asTyped());
  // At "1228" the text is compared with the "122" that arrived before, so only the 8 is new and
  // joins the surplus 2. Compared with the shown "12", "28" would count as filled in and the
  // surplus would be lost.
  expect(typeQuickly('month', '1228', 2)).toMatchObject({ shown: '12', surplus: '28' });
  expect(typeQuickly('zip', '12345678901', 10)).toMatchObject({ shown: '12345-6789', surplus: '01' });
});

test('a record is read as if it had been filled in', () => {
  expect(readValue('ny ', 'state')).toBe('NY');
  // A missing value falls back to an empty text, and a missing kind to `text`.
  expect(readValue(undefined)).toBe('');
});
