/*
 * Covers three ways of reading an address from one line of text. The first only puts in a comma
 * that iOS leaves out, the second splits at the commas and tolerates gaps, and the third works
 * backwards from the end and gives undefined unless it finds a whole address.
 */
import { convertIOSAutofillAddress, convertStringAddress, readAddressLine } from './autofill';

// The comma goes between city and state. 'NE' before 'Oak St' is a direction here, although it is
// also a state code, and must stay untouched.
it.each([
  ['1 Main St, Springfield IL 62704', '1 Main St, Springfield, IL 62704'],
  ['1 Main St, Springfield, IL 62704-1234', '1 Main St, Springfield, IL 62704-1234'],
  ['12 NE Oak St, Portland OR 97201', '12 NE Oak St, Portland, OR 97201'],
  ['123 Main St, Apt 4', '123 Main St, Apt 4'],
])('converts "%s" as iOS writes it', (written, converted) => {
  expect(convertIOSAutofillAddress(written)).toBe(converted);
});

it.each([
  ['', '', '', '', ''],
  ['1 Main St, Springfield', '1 Main St', 'Springfield', '', ''],
  ['1 Main St, Springfield, IL 62704, USA', '1 Main St', 'Springfield', 'IL', '62704'],
])('splits "%s", however much is missing', (text, street, city, stateCode, postalCode) => {
  expect(convertStringAddress(text)).toEqual({ street, city, stateCode, postalCode });
});

/**
 * The expected result of most lines below. Each case lists only what differs from it, so an empty
 * object means exactly this address.
 */
const read = { street: '350 5th Ave', city: 'New York', stateCode: 'NY', postalCode: '10118' };

// The hard cases are words with two meanings. 'Ste. 4' and 'Ste B' are suites and go to
// `address2`, while 'Ste. Marie' and 'Ste. Genevieve' belong to the city. In 'New York New York,
// 10118' the first pair is the city and the second the state. A unit without a comma before it, as
// in '350 5th Ave #4B', stays in the street.
it.each([
  ['350 5th Ave, New York, NY 10118, USA', {}],
  ['350 5th Ave, New York NY 10118, United States', {}],
  ['350 5th Ave, New York, New York 10118, U.S.A.', {}],
  ['350 5th Ave, New York New York, 10118', {}],
  ['350 5th Ave\nNew York, N.Y. 10118\nUnited States of America\n', {}],
  ['350 5th Ave, New York, NY 10118 1234, USA', { postalCode: '10118-1234' }],
  [
    '350 5th ave, new york, ny 101181234',
    { street: '350 5th ave', city: 'new york', postalCode: '10118-1234' },
  ],
  ['350 5th Ave, New York, NY, USA', { postalCode: '' }],
  ['350 5th Ave, Apt 4B, New York, NY 10118, USA', { address2: 'Apt 4B' }],
  ['350 5th Ave, Apt. 4B New York NY 10118, US', { address2: 'Apt. 4B' }],
  ['350 5th Ave , # 4B,, New York, NY 10118', { address2: '# 4B' }],
  ['350 5th Ave #4B New York, NY 10118', { street: '350 5th Ave #4B' }],
  ['Suite 400, 350 5th Ave, New York, NY 10118', { address2: 'Suite 400' }],
  ['Main Tower, 350 5th Ave, New York, NY 10118.', { address2: 'Main Tower' }],
  ['P.O. Box 12 New York NY 10118', { street: 'P.O. Box 12' }],
  ['UNIT 2050 BOX 4190 APO AP 10118', { street: 'UNIT 2050 BOX 4190', city: 'APO', stateCode: 'AP' }],
  ['9 Calle Sol, San Juan, Puerto Rico 10118', { street: '9 Calle Sol', city: 'San Juan', stateCode: 'PR' }],
  ['350 5th Ave, Tower 2, 4th Floor, New York, NY 10118', { address2: 'Tower 2, 4th Floor' }],
  [
    '1 US Highway 1, Charleston West Virginia 10118',
    { street: '1 US Highway 1', city: 'Charleston', stateCode: 'WV' },
  ],
  [
    '350 Ash St, Sault Ste. Marie, MI 10118',
    { street: '350 Ash St', city: 'Sault Ste. Marie', stateCode: 'MI' },
  ],
  ['350 Ash St, Ste. Genevieve MO 10118', { street: '350 Ash St', city: 'Ste. Genevieve', stateCode: 'MO' }],
  ['350 5th Ave, Ste. 4 New York, NY 10118', { address2: 'Ste. 4' }],
  ['350 5th Ave, Ste B, New York, NY 10118', { address2: 'Ste B' }],
  ['9 NE Elm St, Washington, D.C. 10118', { street: '9 NE Elm St', city: 'Washington', stateCode: 'DC' }],
])('reads "%s" from its end', (text, difference) => {
  // Strict equality also fails on a key that is present but undefined, so `address2` must be left
  // out when there is no second line.
  expect(readAddressLine(text)).toStrictEqual({ ...read, ...difference });
});

// Each lacks something or is ambiguous. 'Apt 4B, NY 10118' has no city, 'Rose Ct' could pass for a
// town in Connecticut, and 'Unit 12345' ends in five digits that are no ZIP code. In '350 5th Ave
// New York NY 10118' nothing marks where the street ends.
it.each([
  '350 5th Ave, Apt 4B',
  '350 5th Ave, New York',
  '350 5th Ave, Apt 4B, NY 10118',
  '350 5th Ave, 4B, NY 10118',
  '12 Main St, Rose Ct',
  '350 5th Ave New York NY 10118',
  '221B Baker Street, London NW1 6XE, United Kingdom',
  '123 Main St, Rear, Unit 12345',
  '1 Main St, USA',
])('does not take "%s" for a whole address', (text) => {
  expect(readAddressLine(text)).toBeUndefined();
});
