import { convertIOSAutofillAddress, readAutofilledAddress } from './autofill';

it.each([
  ['1 Main St, Springfield IL 62704', '1 Main St, Springfield, IL 62704'],
  ['1 Main St, Springfield, IL 62704-1234', '1 Main St, Springfield, IL 62704-1234'],
  ['12 NE Oak St, Portland OR 97201', '12 NE Oak St, Portland, OR 97201'],
  ['123 Main St, Apt 4', '123 Main St, Apt 4'],
])('converts "%s" as iOS writes it', (written, converted) => {
  expect(convertIOSAutofillAddress(written)).toBe(converted);
});

it.each([
  ['ios', '12 NE Oak St, Portland OR 97201'],
  ['android', '12 NE Oak St, Portland, OR 97201, USA'],
] as const)('splits what %s fills in', (os, text) => {
  expect(readAutofilledAddress(os, text, '')).toEqual({
    street: '12 NE Oak St',
    city: 'Portland',
    stateCode: 'OR',
    postalCode: '97201',
  });
});

it.each([
  ['ios', '123 Main St, ', '123 Main St,'],
  ['ios', '123 Main St, Salem OR', '123 Main St, Salem O'],
  ['ios', '123 Main St, Rear, Unit 12345', ''],
  ['android', '1 Main St, USA', ''],
  ['android', '1 Main St, Salem, OR 97301, USA', '1 Main St, Salem, OR 97301, US'],
] as const)('on %s takes "%s" as typed', (os, text, previous) => {
  expect(readAutofilledAddress(os, text, previous)).toBeUndefined();
});
