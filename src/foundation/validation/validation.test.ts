/*
 * Runs the presets through Formik's own validation, so that each row checks the message a form
 * would show and not merely whether yup refuses the value. A row names a schema, a value and the
 * expected message, with undefined for an accepted value. Many values break several rules at once,
 * which pins down the order of the rules as well as the rules themselves.
 */
import { validateYupSchema, yupToFormErrors } from 'formik';
import type { Schema } from 'yup';
import { errorMessages as messages } from './errorMessages';
import { defineSchema } from './fieldRules';
import { regexSchemaPresets } from './regexSchemaPresets';

const presets = regexSchemaPresets();
/**
 * Both numbers are grouped with hyphens, so the card type has to be found despite the separators.
 * This one makes cvv ask for four digits, the next one for three.
 */
const AMEX = '3782-822463-10005';
const VISA = '4111-1111-1111-1111';
/**
 * Presets that are functions are called here to get schemas. The last two entries check that a
 * caller can still change a finished preset: required can be added to a gift message, and optional
 * lets an empty email through while 'ann' is still refused.
 */
const schemas = {
  ...presets,
  cvv: presets.cvv(VISA),
  amexCvv: presets.cvv(AMEX),
  creditCardNumber: presets.creditCardNumber(),
  giftMessage: presets.giftMessage('field'),
  requiredMessage: presets.giftMessage('field').required(messages.required),
  optionalEmail: presets.addressEmail.optional(),
};

/** The message that a form would show under the field. */
const messageFor = (schema: Schema, field: string) =>
  validateYupSchema({ field, c_recipientEmail: 'ann@example.com' }, defineSchema({ field: schema })).then(
    () => undefined,
    (error) => yupToFormErrors<{ field: string }>(error).field,
  );

// Months count from zero, so the clock stands in the last minute of July 2026. That is the edge
// for a card: '07/26' must still pass, '06/26' must not.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 6, 31, 23, 59) }));
afterEach(() => jest.useRealTimers());

// Some rows depend on trimming or order. Three spaces count as an empty first name, ' # ' shrinks
// to one character and fails on length, and 51 hash signs break both the length and the character
// rule but report the length.
test.each<[keyof typeof schemas, string, string | undefined]>([
  ['addressFirstName', '   ', messages.firstNameRequired],
  ['addressFirstName', 'Jo#n!#', 'No special characters : #, !'],
  ['addressFirstName', '#'.repeat(51), 'Must be at most 50 characters'],
  ['addressLastName', '', messages.lastNameRequired],
  ['addressLastName', ' # ', messages.lastNameMin],
  ['firstName', "Zoë O'Neil-Ray", undefined],
  ['address1', '1 A&B $t 😀', 'No special characters : &, $, 😀'],
  ['address1', '1\tMain', messages.address1Valid],
  ['address1', "12/3 Straße #4, (O'Hare)-b.", undefined],
  ['address2', '', undefined],
  ['stateCode', 'CAL', messages.stateCodeLength],
  ['appleStateCode', 'ca', messages.stateCodeValid],
  ['zipCode', '', messages.zipCodeRequired],
  ['zipCode', '1234', messages.zipCodeMin],
  ['addressZipCode', '1234', messages.zipCodeValid],
  ['addressZipCode', 'k1a 0b1', undefined],
  ['phone', '212555010', messages.phoneNumberMinLength],
  ['phone', '212-555-0100', messages.phone],
  ['phone', '2125550100', undefined],
  ['applePhone', '+1 (212) 555-0100 x12', undefined],
  ['email', 'ann@example', messages.email],
  ['optionalEmail', '', undefined],
  ['optionalEmail', 'ann', messages.email],
  ['eGiftCardEmailConfirm', 'ann', messages.email],
  ['eGiftCardEmailConfirm', 'Ann@example.com', messages.emailMatch],
  ['eGiftCardEmailConfirm', 'ann@example.com', undefined],
  ['createAccountPassword', 'Passw0rd', messages.password],
  ['createAccountPassword', 'Passw0rd-', undefined],
  ['creditCardNumber', VISA, undefined],
  ['creditCardNumber', '4111-11', 'Card number must be at least 16 digits'],
  ['creditCardNumber', '4111-1111-1111-1112', messages.cc],
  ['creditCardNumber', '3530111333300000', messages.cc],
  ['cvv', '12a4', messages.cvvLength],
  ['cvv', '12a', messages.cvv],
  ['amexCvv', '123', messages.cvvAmexLength],
  ['expYear', '26', undefined],
  ['expYear', '25', messages.expYear],
  ['expDate', '07/26', undefined],
  ['expDate', '06/26', messages.expDate],
  ['expDate', '13/30', messages.expDate],
  ['giftMessage', 'Oh, SHIT! ❤️ café', 'Your message contains offensive language'],
  ['giftMessage', 'To a son of a bitch!', 'Your message contains offensive language'],
  ['giftMessage', 'From Uncle Dick, xxx', undefined],
  ['giftMessage', '❤️ café', "Please remove all emoji's"],
  ['giftMessage', '😀', "Please remove all emoji's"],
  ['giftMessage', 'café', 'Please remove all accent characters'],
  ['giftMessage', 'A grape from Scunthorpe #1 ❤', undefined],
  ['requiredMessage', '', messages.required],
])('%s judges "%s" with: %s', async (name, value, message) => {
  // An accepted value resolves to undefined, so toBe covers both outcomes.
  expect(await messageFor(schemas[name], value)).toBe(message);
});
