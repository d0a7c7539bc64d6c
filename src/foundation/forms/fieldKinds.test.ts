import { type FieldKind, readField, settleField } from './fieldKinds';

/** Types key by key, as a finger does. */
const type = (kind: FieldKind, text: string, before = '', maxLength?: number) =>
  [...text].reduce((value, key) => readField(kind, value + key, value, maxLength), before);

test.each<[FieldKind, arrived: string, read: string]>([
  ['text', '“Lee’s” — 4ʼ‑B…', `"Lee's" - 4'-B...`],
  ['text', 'New\u00A0York\u200B', 'New York'],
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
  ['state', 'ny', 'ny'],
  ['state', 'Narnia', 'Narnia'],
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
  ['month', '3', '3'],
  ['year', '2028', '28'],
  ['year', '03/28', '28'],
  ['year', '0328', '28'],
  ['year', '202803', '28'],
  ['securityCode', '1234 ', '1234'],
  ['giftCard', '6006 4900-0000 0100', '6006490000000100'],
  ['initials', 'M. L.', 'ML'],
])('the kind %s reads "%s", which a phone has filled in, as "%s"', (kind, arrived, read) => {
  expect(readField(kind, arrived, '', 40)).toBe(read);
});

test.each<[FieldKind, typed: string, value: string]>([
  ['phone', '(212)555-0142', '(212)555-0142'],
  ['phone', '12125550142', '12125550142'],
  ['state', 'Ne', 'Ne'],
  ['state', 'New', 'New'],
  ['state', 'New York', 'NY'],
  ['state', 'west virginia', 'WV'],
  ['state', 'Arkansas', 'AR'],
  ['state', 'Washington', 'WA'],
  ['state', 'Washington, DC', 'DC'],
  ['state', 'Washington State', 'WA'],
  ['state', 'New Yrok', 'New Yrok'],
  ['zip', '12345-', '12345-'],
  ['zip', '12345 6789', '12345-6789'],
  ['year', '2028', '28'],
  ['year', '/28', '28'],
])('the kind %s makes of "%s", typed key by key, "%s"', (kind, typed, value) => {
  expect(type(kind, typed)).toBe(value);
});

test('what is filled in once more changes nothing', () => {
  expect(readField('phone', '12125550142', '2125550142')).toBe('2125550142');
  expect(readField('year', "'28", '28')).toBe('28');
});

test('an accent that is typed before its letter waits for it', () => {
  expect(type('text', 'Jos´')).toBe('Jos´');
  expect(readField('text', 'José', 'Jos´')).toBe('José');
  expect(type('text', 'O´Brien')).toBe("O'Brien");
});

test('two blanks end a sentence in a message, and in no name', () => {
  expect(readField('text', 'John. ', 'John ')).toBe('John ');
  // Android takes the first blank out before.
  expect(readField('text', 'John. ', 'John')).toBe('John ');
  expect(type('text', 'John Q. Public')).toBe('John Q. Public');
  expect(readField('text', 'St. ', 'St')).toBe('St. ');
  expect(readField('message', 'Love. ', 'Love ')).toBe('Love. ');
});

test('a limit refuses the key that is too much, wherever it is typed, and never cuts what was there', () => {
  expect(type('text', 'Maya', '', 3)).toBe('May');
  expect(readField('text', 'MXay', 'May', 3)).toBe('May');
  expect(readField('zip', '910001-1234', '10001-1234', 10)).toBe('10001-1234');
  expect(readField('text', 'Lindqvis', 'Lindqvist', 3)).toBe('Lindqvis');
  expect(readField('text', 'Maya Lindqvist', '', 6)).toBe('Maya L');
  expect(readField('text', 'ab😀', '', 3)).toBe('ab');
});

test('half a number is no number: a whole one that is too long is left to the rules', () => {
  expect(readField('securityCode', '1234', '', 3)).toBe('1234');
  expect(readField('email', 'guest@example.com.au', '', 17)).toBe('guest@example.com.au');
});

test('a month gets its second digit, and a state its capitals, once the field is left', () => {
  expect(['3', '0', '12', '03'].map((month) => settleField('month', month))).toEqual(['03', '0', '12', '03']);
  expect(settleField('state', 'ny')).toBe('NY');
});
