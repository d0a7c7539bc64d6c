// None of these has the global flag, with which `test` would remember its place between calls.

const NAME_ACCENTS = 'éâêîôûàèùëïüÉÊÎÔÛÀÈÙÜËÏçöäæœÇÖÄÆŒìòÌÒ';
const ADDRESS_CHARACTERS = `A-Za-z0-9.,'#/()?${NAME_ACCENTS}Âß\\-`;

export const validateUserName = new RegExp(`^[A-Za-z\\s'${NAME_ACCENTS}-]+$`);
export const validateUserEmail =
  /^([^<>()[\]\\.,;:\s@"]+(\.[^<>()[\]\\.,;:\s@"]+)*|".+")@(\[\d{1,3}(\.\d{1,3}){3}\]|([A-Za-z0-9-]+\.)+[A-Za-z]{2,})$/;
export const validateUserPassword =
  /^(?=.*[A-Z])(?=.*[a-z])(?=.*\d)(?=.*[!@#$%^&*()-])[A-Za-z\d!@#$%^&*()-]{8,}$/;

/** What iOS follows when it proposes a strong password. */
export const joinNowPasswordRules =
  "minlength: 8;maxlength: 20;required: lower;required: upper;required: digit;max-consecutive: 2;required: [-().&@?'#,/&quot;+];";

/** Whether one character may stand in a name, and in an address line. */
export const nameAllowedCharactersRegex = /^[A-Za-z0-9 ]$/;
export const addressLineAllowedCharactersRegex = new RegExp(`^[${ADDRESS_CHARACTERS} ]$`);

/** Matches a text that is free of characters outside the Latin blocks. */
export const nonIsoLatinCharactersRegex = /^[\u0020-\u007F\u00A0-\u024F\u1E00-\u1EFF]*$/;

export const addressFirstNameRegex = /^[A-Za-z0-9\s]*$/;
export const addressLastNameRegex = /^[A-Za-z0-9\s]{2,}$/;
export const addressEmailRegex = /^[\w.%+-]+@[\w.-]+\.\w{2,6}$/;
export const addressLineRegex = new RegExp(`^[${ADDRESS_CHARACTERS}\\s]*$`);
export const cityRegex = addressLineRegex;
export const zipCodeRegex = /^\d{5}(-\d{4})?$/;
/** A ZIP code or a Canadian postal code. */
export const postalCodeRegex = /^(\d{5}(-\d{4})?|[ABCEGHJKLMNPRSTVXY]\d[A-Z] *\d[A-Z]\d)$/i;

export const phoneNumberPatterns = { na: /^\d{10}$/ };
/** A North American number as a contact card may hold it: with country prefix, separators and extension. */
export const formattedPhoneRegex = /^(\+\d{1,4}[- ]?)?\(?\d{3}\)?[- ]?\d{3}[- ]?\d{4}( ?x\d{1,5})?$/;

/** A store search starts with a place name or ends with a ZIP code. */
export const addressStoreRegex = /^[A-Z][a-z]+|\d{5}(-\d{4})?$/;
