/*
 * Checks an address from the wallet and explains what is wrong with it in one text. `fieldsOf`
 * pairs each value with its rules and, where it may not be empty, a message for that case.
 * `addressValidator` runs them all and joins the complaints under a heading for shipping or
 * billing. Rules return a message or nothing, so an empty result means that the address is good.
 */
import type { AddressRequest } from '@/commerce/records/address';
import { VALID_STATES } from '@/foundation/constants/regions';
import { keys, string } from '@/foundation/i18n/i18n';
import { errorMessages as messages } from '@/foundation/validation/errorMessages';
import { atLeast, atMost, check, type FieldRule, matches } from '@/foundation/validation/fieldRules';
import { getNoCharactersError } from '@/foundation/validation/getNoCharactersError';
import {
  addressLineAllowedCharactersRegex,
  formattedPhoneRegex,
  nameAllowedCharactersRegex,
  nonIsoLatinCharactersRegex,
  zipCodeRegex,
} from '@/foundation/validation/patterns';

/**
 * Pick-up names may also hold full stops, and first names digits. The patterns for last names need
 * at least two characters and no apostrophe at either end: "O'Brien" passes, "'Neil" does not.
 */
const NAME_PATTERNS = {
  delivery: { first: /^[A-Za-z\s'-]+$/, last: /^[^'][A-Za-z0-9'\s-]*[^']$/ },
  pickUp: { first: /^[A-Za-z0-9.\s'-]+$/, last: /^[^'][A-Za-z0-9.'\s-]*[^']$/ },
};
/**
 * Takes both the straight and the curly apostrophe, so a typed street name passes either way. '&'
 * is not in the set, which is why 'Apt 4 & 5' is refused.
 */
const ADDRESS_LINE = /^[A-Za-z0-9\s()’éÉ'#.,/-]+$/;
const EMAIL = /^[\w'.-]+@([A-Za-z0-9-]+\.)+[A-Za-z0-9]{2,}$/;

interface Field {
  value?: string;
  /** The message for an empty value. A field without one may be empty. */
  required?: string;
  /**
   * Run on a value that is not empty, so a rule need not handle missing text. All of them run, and
   * one value can break several.
   */
  rules: FieldRule[];
}

const latin = (message: string) => matches(nonIsoLatinCharactersRegex, message);

/**
 * `pattern` decides whether the whole value is good. `allowed` plays no part in that and just
 * helps the message name the offending characters, as in 'First name no special characters : ö'
 * for 'Björn'. A change to one pattern usually calls for a look at the other.
 */
const characters =
  (pattern: RegExp, allowed: RegExp, message: string, label: string): FieldRule =>
  (value) =>
    pattern.test(value) ? undefined : getNoCharactersError(allowed, message, value, label);

const lineCharacters = (message: string, label: string) =>
  characters(ADDRESS_LINE, addressLineAllowedCharactersRegex, message, label);

/**
 * The order of the fields is the order of the lines in the message, and within a field the order
 * of its rules. Names, the first address line and the city are trimmed before the check, so a
 * value of blanks counts as missing there.
 */
function fieldsOf(address: AddressRequest, isPickUpOnly: boolean, isBilling: boolean): Field[] {
  const names = isPickUpOnly ? NAME_PATTERNS.pickUp : NAME_PATTERNS.delivery;
  return [
    {
      value: address.firstName?.trim(),
      required: messages.firstNameRequired,
      rules: [
        atMost(50, messages.firstNameMax),
        characters(names.first, nameAllowedCharactersRegex, messages.firstNameValid, 'First name'),
        latin(messages.firstNameValid),
      ],
    },
    {
      value: address.lastName?.trim(),
      required: messages.lastNameRequired,
      rules: [
        atMost(50, messages.lastNameMax),
        atLeast(2, messages.lastNameMinWithLabel),
        characters(names.last, nameAllowedCharactersRegex, messages.lastNameValid, 'Last name'),
        latin(messages.lastNameValid),
      ],
    },
    {
      value: address.address1?.trim(),
      required: messages.address1Required,
      rules: [
        atMost(35, messages.address1Max),
        lineCharacters(messages.address1Valid, 'Address line 1'),
        latin(messages.address1Valid),
      ],
    },
    {
      value: address.address2,
      rules: [atMost(35, messages.address2Max), lineCharacters(messages.address2Valid, 'Address line 2')],
    },
    { value: address.city?.trim(), required: messages.cityRequired, rules: [latin(messages.cityValid)] },
    {
      value: address.stateCode,
      required: messages.stateCodeRequired,
      rules: [
        check((code) => code.length === 2, messages.stateCodeLength),
        check((code) => VALID_STATES.includes(code), messages.stateCodeValid),
        check((code) => code === code.toUpperCase(), messages.appleStateCode),
      ],
    },
    {
      value: address.postalCode,
      required: messages.zipCodeRequired,
      rules: [
        atLeast(5, messages.zipCodeMin),
        atMost(10, messages.zipCodeMax),
        matches(zipCodeRegex, messages.zipCodeValid),
      ],
    },
    { value: address.countryCode, required: messages.countryCodeRequired, rules: [] },
    {
      value: address.phone,
      required: messages.phoneNumberRequired,
      rules: [matches(formattedPhoneRegex, messages.phone)],
    },
    {
      value: address.emailAddress,
      required: isBilling ? undefined : messages.emailRequired,
      rules: [matches(EMAIL, messages.email)],
    },
  ];
}

/**
 * The empty text for a good address. Unlike a form, the message names every rule that is broken,
 * since the shopper has to leave the app to correct a contact.
 */
export function addressValidator(address: AddressRequest, isPickUpOnly: boolean, isBilling: boolean): string {
  // An empty value skips its rules and gives `required`, or undefined for an optional field. The
  // filter then drops the undefined results of passed rules. For the state 'N', both the length
  // and the list of states complain, so two lines appear.
  const problems = fieldsOf(address, isPickUpOnly, isBilling)
    .flatMap(({ value, required, rules }) => (value ? rules.map((rule) => rule(value, {})) : required))
    .filter(Boolean);
  // `checkAddress` and `explain` rely on the empty text being falsy.
  if (problems.length === 0) return '';

  const prefix = string(
    isBilling ? keys.errors.billingAddressIncorrect : keys.errors.shippingAddressIncorrect,
  );
  // Two problems give the heading with a colon, an empty line, then '• first' and '• second' on
  // lines of their own.
  return `${prefix}:\n\n${problems.map((problem) => `• ${problem}`).join('\n')}`;
}
