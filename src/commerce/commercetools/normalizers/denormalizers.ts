/*
 * Turns the app's account and address data into the drafts and update actions that the platform
 * takes. Registration sends one full draft, an account change a list of actions. Addresses pass
 * through denormalizeAddress, with the account as owner in a registration and without one for a
 * cart.
 */
import type * as Platform from '@commercetools/platform-sdk';
import type { Account } from '@/commerce/commercetools/types';
import type { AddressRequest } from '@/commerce/records/address';

/** What a shopper may say about an account. */
export type AccountFacts = Partial<Omit<Account, 'addresses'>> & { addresses?: AddressRequest[] };

/**
 * Takes the day in UTC: midnight UTC on 1 May 1990 gives "1990-05-01". An invalid date makes
 * toISOString throw.
 */
const denormalizedBirthday = (date?: Date) => date?.toISOString().slice(0, 10);

export function denormalizeAddress(address: AddressRequest, owner?: AccountFacts): Platform.BaseAddress {
  // The first word becomes the number and the rest the street: "12 Elm Street" gives "12" and "Elm
  // Street", which address() joins again. Without address1 both stay undefined.
  const [streetNumber, ...streetName] = address.address1?.split(' ') ?? [];
  return {
    streetNumber,
    streetName: streetNumber === undefined ? undefined : streetName.join(' '),
    additionalStreetInfo: address.address2,
    country: address.countryCode ?? 'US',
    phone: address.phone,
    firstName: address.firstName,
    lastName: address.lastName,
    postalCode: address.postalCode,
    city: address.city,
    state: address.stateCode,
    company: owner?.companyName,
    salutation: owner?.salutation,
    mobile: owner?.phoneMobile,
    title: owner?.title,
  };
}

/**
 * No owner is passed, so title, salutation and company are undefined until the keys after the
 * spread take them from the address itself.
 */
export const cartAddress = (address: AddressRequest = {}): Platform.BaseAddress => ({
  ...denormalizeAddress(address),
  title: address.title,
  salutation: address.salutation,
  company: address.companyName,
  pOBox: address.postBox,
});

const denormalizeAddresses = (addresses: AddressRequest[], owner: AccountFacts) =>
  addresses.map((address) => denormalizeAddress(address, owner));

/**
 * Both defaults are indexes into the addresses of this draft, so 0 names the first; an empty list
 * leaves them out.
 */
export function account(facts: AccountFacts & { email: string }, password: string): Platform.MyCustomerDraft {
  const { firstName, lastName, email, companyName, title, salutation, addresses = [] } = facts;
  return {
    firstName,
    lastName,
    email,
    password,
    companyName,
    title,
    salutation,
    // Left out when unknown: an empty text is no date.
    dateOfBirth: denormalizedBirthday(facts.birthday),
    addresses: denormalizeAddresses(addresses, facts),
    locale: facts.preferredLocale,
    ...(addresses.length > 0 && { defaultBillingAddress: 0, defaultShippingAddress: 0 }),
  };
}

/** One action for each change that the platform knows, in the order of the changes. */
export function updateAccount(changes: AccountFacts): Platform.MyCustomerUpdateAction[] {
  const { firstName, lastName, companyName, preferredLocale: locale, birthday, email } = changes;
  const actions: Record<string, Platform.MyCustomerUpdateAction | undefined> = {
    firstName: { action: 'setFirstName', firstName },
    lastName: { action: 'setLastName', lastName },
    companyName: { action: 'setCompanyName', companyName },
    preferredLocale: { action: 'setLocale', locale },
    birthday: { action: 'setDateOfBirth', dateOfBirth: denormalizedBirthday(birthday) },
    email: email ? { action: 'changeEmail', email } : undefined,
  };
  // Goes by the keys present, not by their values: { firstName: undefined } still sends
  // setFirstName, without a name. Fields that have no action, such as phoneMobile, become [] and
  // vanish in the flattening, as does an empty email.
  return Object.keys(changes).flatMap((field) => actions[field] ?? []);
}
