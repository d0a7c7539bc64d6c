/*
 * Pins down the rules for delivery addresses as tables of input and result: the name an address is
 * saved under, which addresses are restricted, when two are the same, and how form values are
 * cleaned at the start and before saving.
 */
import { normalizeAddressFormValues, startValues } from './addressForm';
import { getAddressDataForAPI } from './getAddressDataForAPI';
import { isRestrictedAddress } from './isRestrictedAddress';
import { isSameAddress } from './isSameAddress';

// A free name is kept, and a taken one gets the next number: 'Home' beside 'Home ' and 'Home-1'
// becomes 'Home-2'. Without a name the city is used. The long number lies beyond what a JavaScript
// number holds exactly; adding 1 to it as one would change nothing.
it.each([
  [' Home ', ['Home ', 'Home-1'], 'Home-2'],
  ['Home', ['Home-2'], 'Home'],
  ['Home-', ['Home-'], 'Home-1'],
  ['Home-1.5', ['Home-1.5'], 'Home-2.5'],
  ['Home-Office', ['Home-Office'], 'Home-Office-1'],
  ['12', ['12'], '12-1'],
  ['Box-90071992547409920', ['Box-90071992547409920'], 'Box-90071992547409921'],
  [undefined, [], 'Paris'],
  ['  ', ['Paris'], 'Paris-1'],
])('saves the name %p beside %p as %p', (title, taken, id) => {
  const saved = taken.map((name) => ({ id: name }));
  expect(getAddressDataForAPI({ title, city: 'Paris' }, saved)).toEqual({ id });
});

// 'Minneapolis' contains the letters 'apo', so the city has to match as a whole and not in part.
it.each([
  [{ stateCode: 'HI' }, true],
  [{ stateCode: 'hi' }, false],
  [{ address1: 'PO Box 12' }, true],
  [{ address1: 'P.O. Box 12' }, false],
  [{ city: ' APO ' }, true],
  [{ city: 'fpo' }, true],
  [{ city: 'Minneapolis' }, false],
])('%j is restricted: %p', (address, isRestricted) => {
  expect(isRestrictedAddress(address)).toBe(isRestricted);
});

// A state sets two addresses apart. An empty second line equals a missing one, and a phone number
// on one side makes no difference.
it.each([
  [{ city: 'Portland', stateCode: 'OR' }, { city: 'Portland', stateCode: 'ME' }, false],
  [{ city: 'Portland', address2: '' }, { city: 'Portland', phone: '212.555.0142' }, true],
])('%j and %j are the same address: %p', (one, other, isSame) => {
  expect(isSameAddress(one, other)).toBe(isSame);
});

it("trims every text but the address's names", () => {
  const names = { title: ' My place ', id: ' My place ' };
  expect(normalizeAddressFormValues({ ...names, firstName: ' Ann ', preferred: true })).toEqual({
    ...names,
    firstName: 'Ann',
    preferred: true,
  });
});

// The curly apostrophe becomes a straight one, the state its code, and nine digits get the hyphen
// of a long ZIP code. A field that was not saved starts as an empty text.
it('starts a form with what the website has saved, as the form writes it', () => {
  const saved = {
    city: 'Lee’s Summit',
    stateCode: 'Missouri',
    phone: '(816) 555-0142',
    postalCode: '640631234',
  };
  expect(startValues(saved)).toMatchObject({
    firstName: '',
    city: "Lee's Summit",
    stateCode: 'MO',
    phone: '8165550142',
    postalCode: '64063-1234',
  });
});
