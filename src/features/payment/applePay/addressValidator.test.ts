/*
 * Checks the validator's message as the shopper reads it: its heading, the order of its lines, and
 * which rules differ for billing and for pick-up. Each case starts from one good address and
 * changes a few fields.
 */
import { newYorkAddress } from '@/testing/commerce';
import { addressValidator } from './addressValidator';

const address = { ...newYorkAddress, phone: '+1 (212) 555-0142', emailAddress: 'maya@example.com' };

it('lists every broken rule under the shipping heading', () => {
  // 'ny' has the right length, so that rule is silent, but it is not in the list of states and not
  // in capitals, which gives two lines. The empty e-mail gives just the line for a missing value,
  // as its pattern is not tried.
  expect(addressValidator({ ...address, stateCode: 'ny', emailAddress: '' }, false, false)).toBe(
    [
      'Your details entered are incorrect, please review the shipping address details and please try again:',
      '',
      '• Please enter a valid two-character state abbreviation',
      '• State code must be uppercase',
      '• Email is required',
    ].join('\n'),
  );
});

it.each([
  [{ firstName: 'Björn' }, 'First name no special characters : ö'],
  [{ firstName: 'J. 3' }, 'First name no special characters : .'],
  [{ lastName: "'Neil" }, "Last name no special characters : '"],
  [{ address2: 'Apt 4 & 5' }, 'Address line 2 no special characters : &'],
  [{ city: '東京' }, 'Please enter a valid city'],
  [{ postalCode: '1001A' }, 'Please enter a valid zip code'],
  [{ phone: '555-0142' }, 'Please enter a valid phone number'],
])('refuses %j', (change, message) => {
  // Splitting at the bullets leaves the heading as the first part, which `slice` drops. Comparing
  // the whole list also proves that no second rule complains.
  expect(
    addressValidator({ ...address, ...change }, false, false)
      .split('\n• ')
      .slice(1),
  ).toEqual([message]);
});

it('asks no e-mail of a billing address, and lets pick-up names hold digits and full stops', () => {
  const billing = { ...address, emailAddress: undefined, firstName: 'J. 3', lastName: 'St. John' };
  // With the pick-up patterns, the full stops and the digit pass. The next line refuses the same
  // address under the delivery patterns.
  expect(addressValidator(billing, true, true)).toBe('');
  expect(addressValidator(billing, false, true)).toMatch(/review the billing address/);
});
