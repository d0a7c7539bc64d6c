/*
 * Turns a customer account into Braze profile attributes and writes them to the SDK. An upload
 * takes the full set, while an edit takes just the fields that differ between two accounts. Both
 * sets end in `logAccountWithSDK`, where for most fields the presence of the key, not its value,
 * decides whether it is written.
 */
import { neverThrowing } from '@/analytics/neverFailing';
import type { CustomerAccount } from '@/commerce/records/customer';
import { Braze } from '@/platform/vendors/braze/braze';
import type { BrazeGender } from '@/platform/vendors/braze/types';

/** The accounts of today's backend have neither `phoneHome` nor `bolemailOptin`. */
export type BrazeAccount = Omit<Partial<CustomerAccount>, 'gender'> & {
  gender?: number | string;
  phoneHome?: string;
  bolemailOptin?: boolean;
};

/** A key that is present is written, even without a value; a missing key is left as it is. */
export type BrazeAccountAttributes = {
  external_id?: string;
  first_name?: string;
  last_name?: string;
  email?: string;
  dob?: string;
  gender?: number | string;
  phone?: string;
  employee?: boolean;
  email_subscribe?: boolean;
};

/** The shop never asks for the year. */
const BIRTH_YEAR = 1970;

/** By the codes of the profile form's gender list. */
const GENDER_LETTERS: Record<number, BrazeGender> = { 0: 'u', 1: 'm', 2: 'f', 3: 'u', 5: 'n' };

/**
 * Accepts a code as number or text, so 2 and '2' both become 'f'. Undefined parses to NaN and,
 * like a code without an entry, ends as 'o'.
 */
export function convertToBrazeGenders(code: number | string | undefined): BrazeGender {
  return GENDER_LETTERS[Number.parseInt(String(code), 10)] ?? 'o';
}

/**
 * Needs both parts: month 7 and day 14 give '7/14', but a month alone gives undefined.
 */
const birthday = ({ c_month, c_day }: BrazeAccount) => (c_month && c_day ? `${c_month}/${c_day}` : undefined);

/** The profile form keeps the mobile number. Left out, every upload would clear the one that Braze has. */
const phoneOf = ({ phoneHome, phone_mobile }: BrazeAccount) => phoneHome || phone_mobile || undefined;

/**
 * All these keys are present, so an upload also writes the fields for which the account has no
 * value. A missing `c_activeEmployee` is sent as false.
 */
export function getRelevantAccountAttributes(account: BrazeAccount): BrazeAccountAttributes {
  return {
    external_id: account.customerNumber,
    first_name: account.firstName,
    last_name: account.lastName,
    email: account.email,
    dob: birthday(account),
    gender: account.gender,
    phone: phoneOf(account),
    employee: Boolean(account.c_activeEmployee),
  };
}

export function createEditAccountAnalyticsInfo(
  before: BrazeAccount,
  after: BrazeAccount,
): BrazeAccountAttributes {
  // A field that the later account lacks altogether does not count as changed, but one that is
  // present and undefined does if it had a value before.
  const changed = (field: keyof BrazeAccount) => field in after && after[field] !== before[field];
  // Phone and birthday each derive from two fields, so their results are compared. A birthday that
  // lost a part gives a `dob` key without a value, which clears the date.
  return {
    ...(changed('firstName') && { first_name: after.firstName }),
    ...(changed('lastName') && { last_name: after.lastName }),
    ...(changed('email') && { email: after.email }),
    ...(changed('gender') && { gender: after.gender }),
    ...(changed('bolemailOptin') && { email_subscribe: after.bolemailOptin }),
    ...(phoneOf(after) !== phoneOf(before) && { phone: phoneOf(after) }),
    ...(birthday(after) !== birthday(before) && { dob: birthday(after) }),
  };
}

function setBirthday(dob: string | undefined) {
  if (!dob) return Braze.unsetCustomUserAttribute('Date of Birth');
  const [month = '', day = ''] = dob.split('/');
  // '7/14' is sent as 1970, 7, 14; the month counts from 1, unlike in a JavaScript Date.
  Braze.setDateOfBirth(BIRTH_YEAR, Number.parseInt(month, 10), Number.parseInt(day, 10));
}

/** Describes whoever is the SDK's current user. */
export function logAccountWithSDK(attributes: BrazeAccountAttributes): void {
  const { external_id: customerNumber } = attributes;
  // The set of an edit has no `external_id`, so an edit leaves both attributes as they are.
  if (customerNumber) {
    Braze.setCustomUserAttribute('customer_no', customerNumber);
    Braze.setCustomUserAttribute('external_id', customerNumber);
  }
  if ('first_name' in attributes) Braze.setFirstName(attributes.first_name);
  if ('last_name' in attributes) Braze.setLastName(attributes.last_name);
  if ('email' in attributes) Braze.setEmail(attributes.email);
  if ('dob' in attributes) setBirthday(attributes.dob);
  if ('gender' in attributes) Braze.setGender(convertToBrazeGenders(attributes.gender));
  if ('phone' in attributes) Braze.setPhoneNumber(attributes.phone);
  // Tested by value, not by key: false is written, undefined is skipped.
  if (attributes.employee !== undefined) Braze.setCustomUserAttribute('employee', attributes.employee);
}

export const uploadBrazeProfile = neverThrowing((account: BrazeAccount) =>
  logAccountWithSDK(getRelevantAccountAttributes(account)),
);
