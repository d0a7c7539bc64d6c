/*
 * Builds the form fields' validation schemas from yup texts, the shared patterns and small rule
 * functions. A preset pairs a required message with rules, and inOrder runs them so that only the
 * first failure is reported, which makes the order of the rules decide what the user reads. The
 * four group functions are merged into one object by regexSchemaPresets, and each call builds the
 * schemas and reads their messages anew. Most entries are finished schemas, but cvv,
 * creditCardNumber and giftMessage are functions that must be called to get one.
 */
import { string as text } from 'yup';
import { PaymentCardType } from '@/foundation/constants/PaymentCardType';
import { VALID_STATES } from '@/foundation/constants/regions';
import { keys, string } from '@/foundation/i18n/i18n';
import {
  creditCardNumberTest,
  getCardType,
  isExpiryValid,
  isExpMonthValid,
  isExpYearValid,
} from './cardRules';
import { errorMessages as messages } from './errorMessages';
import { atLeast, atMost, check, type FieldRule, inOrder, matches } from './fieldRules';
import { getNoCharactersError } from './getNoCharactersError';
import {
  accentDiaDiacriticsRegex,
  emojiRegex,
  offensiveLanguageRegex,
  removeSpecialCharacters,
} from './messageFilters';
import {
  addressEmailRegex,
  addressFirstNameRegex,
  addressLastNameRegex,
  addressLineAllowedCharactersRegex,
  addressLineRegex,
  cityRegex,
  formattedPhoneRegex,
  nameAllowedCharactersRegex,
  nonIsoLatinCharactersRegex,
  postalCodeRegex,
  validateUserEmail,
  validateUserName,
  validateUserPassword,
  zipCodeRegex,
} from './patterns';
import { phoneNumberTest } from './phoneNumberTest';

const NAME_LENGTH = 50;
export const ADDRESS_LINE_LENGTH = 35;

/**
 * The required message covers the empty field, so the rules that follow can concentrate on text
 * that was entered.
 */
const required = (message: string, ...rules: FieldRule[]) => inOrder(text().required(message), rules);

/** The rules see the text without its outer white space; the form keeps it as typed. */
const requiredTrimmed = (message: string, ...rules: FieldRule[]) => required(message, ...rules).trim();

/**
 * The pattern judges the whole text. Only when it fails is the one-character regex used to pick
 * out the culprits for the message: 'Jo#n!#' gives 'No special characters : #, !', with the
 * repeated # named once. The two regexes must therefore allow the same characters, apart from
 * white space.
 */
const namesRefusedCharacters =
  (pattern: RegExp, allowedCharacter: RegExp, message: string): FieldRule =>
  (value) =>
    pattern.test(value) ? undefined : getNoCharactersError(allowedCharacter, message, value);

/**
 * The second rule already limits the text to listed Latin characters and white space, so the last
 * one catches only unusual white space: '1\tMain' passes the address pattern, whose \s takes the
 * tab, and is then refused here.
 */
const addressLineRules = (message: string) => [
  atMost(ADDRESS_LINE_LENGTH),
  namesRefusedCharacters(addressLineRegex, addressLineAllowedCharactersRegex, message),
  matches(nonIsoLatinCharactersRegex, message),
];

/**
 * Length goes first, so 'CAL' is told about its length, while 'ca' has two characters and fails on
 * the list, which is case-sensitive.
 */
const stateCodeRules = [
  check((value) => value.length === 2, messages.stateCodeLength),
  check((value) => VALID_STATES.includes(value), messages.stateCodeValid),
];

/**
 * The second comparison leaves out characters without case: '5' equals both its lower and upper
 * form and so does not count as lower case.
 */
const isLowerCase = (character: string) =>
  character === character.toLowerCase() && character !== character.toUpperCase();

/**
 * A new password must fit the full pattern, and an empty one gets the same message as a malformed
 * one. Signing in asks only for some text, so a password that the creation pattern would refuse
 * can still be entered. Nothing here is trimmed.
 */
const accountPresets = () => ({
  createAccountPassword: required(messages.password, matches(validateUserPassword, messages.password)),
  signInPassword: required(messages.required),
  firstName: required(messages.required, atMost(NAME_LENGTH), matches(validateUserName, messages.firstName)),
  lastName: required(messages.required, atMost(NAME_LENGTH), matches(validateUserName, messages.lastName)),
  email: required(messages.required, matches(validateUserEmail, messages.email)),
  gender: required(messages.required),
  day: required(messages.required),
  month: required(messages.required),
});

/**
 * Similar fields differ on purpose in what they take. addressZipCode also accepts Canadian codes
 * such as 'k1a 0b1', while zipCode is for US codes and has its own messages for too short and too
 * long; ten characters is five digits, a hyphen and four digits. phone wants ten bare digits,
 * whereas applePhone allows prefix, separators and extension. address2 is optional: ensure turns a
 * missing value into an empty text, which passes the rules. For the last name, atLeast stands
 * before the pattern because the pattern also demands two characters and could name no culprit for
 * a short one.
 */
const addressPresets = () => ({
  addressTitle: text(),
  addressFirstName: requiredTrimmed(
    messages.firstNameRequired,
    atMost(NAME_LENGTH),
    namesRefusedCharacters(addressFirstNameRegex, nameAllowedCharactersRegex, messages.firstNameValid),
  ),
  addressLastName: requiredTrimmed(
    messages.lastNameRequired,
    atMost(NAME_LENGTH),
    atLeast(2, messages.lastNameMin),
    namesRefusedCharacters(addressLastNameRegex, nameAllowedCharactersRegex, messages.lastNameValid),
  ),
  addressEmail: required(messages.emailRequired, matches(addressEmailRegex, messages.email)),
  address1: requiredTrimmed(messages.address1Required, ...addressLineRules(messages.address1Valid)),
  address2: inOrder(text().ensure(), addressLineRules(messages.address)),
  city: requiredTrimmed(
    messages.cityRequired,
    atLeast(2, messages.cityMin),
    atMost(ADDRESS_LINE_LENGTH),
    matches(cityRegex, messages.cityValid),
  ),
  addressZipCode: required(
    messages.zipCodeRequired,
    atMost(10, messages.zipCodeValid),
    matches(postalCodeRegex, messages.zipCodeValid),
  ),
  zipCode: required(
    messages.zipCodeRequired,
    atLeast(5, messages.zipCodeMin),
    atMost(10, messages.zipCodeMax),
    matches(zipCodeRegex, messages.zipCodeValid),
  ),
  stateCode: required(messages.stateCodeRequired, ...stateCodeRules),
  appleStateCode: required(
    messages.stateCodeRequired,
    ...stateCodeRules,
    check((value) => ![...value].some(isLowerCase), messages.appleStateCode),
  ),
  country: required(messages.countryCodeRequired),
  phone: required(messages.phoneNumberRequired, phoneNumberTest),
  applePhone: required(messages.phoneNumberRequired, matches(formattedPhoneRegex, messages.phone)),
});

/**
 * The expiry can be checked as one text or as separate month and year fields.
 */
const cardPresets = () => ({
  cardName: required(messages.ccNameRequired, matches(/^[A-Za-z ,.'-]+$/, string(keys.errors.ccNameValid))),
  expDate: required(
    messages.required,
    check((value) => {
      // '07/26' splits into '07' and '26'. A text without a slash leaves the year empty, and the
      // default keeps it a string for isExpiryValid.
      const [month = '', year = ''] = value.split('/');
      return isExpiryValid(month, year);
    }, messages.expDate),
  ),
  expMonth: required(messages.expMonthRequired, check(isExpMonthValid, messages.expMonth)),
  expYear: required(messages.expYearRequired, check(isExpYearValid, messages.expYear)),
  // The expected length depends on the card number at the moment of the call, so the schema has to
  // be made again when the number changes. Length is tested before digits: for a three-digit code,
  // '12a4' fails on length and '12a' on its letter.
  cvv: (cardNumber?: string) =>
    required(
      messages.cvvRequired,
      getCardType(cardNumber) === PaymentCardType.amex
        ? check((value) => value.length === 4, messages.cvvAmexLength)
        : check((value) => value.length === 3, messages.cvvLength),
      matches(/^\d+$/, messages.cvv),
    ),
  creditCardNumber: () => required(messages.ccNumberRequired, creditCardNumberTest),
});

const giftPresets = () => ({
  eGiftCardEmailConfirm: required(
    messages.required,
    matches(validateUserEmail, messages.email),
    (value, values) => (value === values.c_recipientEmail ? undefined : messages.emailMatch),
  ),
  // Offensive words are sought in a copy without special characters, the other two checks see the
  // text as typed. '❤️ café' breaks both of those and reports the emoji, which is tested first.
  // The message is optional unless the caller adds required.
  giftMessage: (fieldName: string) =>
    inOrder(
      text(),
      [
        check(
          (value) => !offensiveLanguageRegex.test(removeSpecialCharacters(value)),
          string(keys.errors.offensiveLanguage),
        ),
        check((value) => !emojiRegex.test(value), string(keys.errors.removeEmoji)),
        check((value) => !accentDiaDiacriticsRegex.test(value), string(keys.errors.removeAccent)),
      ],
      fieldName,
    ),
});

/** The ready-made field schemas. Each reports one message: that of its first rule to fail. */
export const regexSchemaPresets = () => ({
  ...accountPresets(),
  ...addressPresets(),
  ...cardPresets(),
  ...giftPresets(),
});
