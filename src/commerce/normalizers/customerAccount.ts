/*
 * Turns the backend's customer document into the account record that the app works with.
 * `customerAccount` starts from the basic members that `customerInfo` reads, then lays addresses,
 * payment instruments, profile fields and quiz answers over them, so a later member replaces a
 * basic one of the same name. Addresses, instruments and the quiz each have their own mapper. A
 * list that the document lacks stays undefined and does not become an empty one.
 */
import { mapValues } from 'es-toolkit/object/mapValues';
import { pick } from 'es-toolkit/object/pick';
import { type AccountAddress, SHOPPER_MEMBERS } from '@/commerce/records/address';
import { type CustomerAccount, PROFILE_FIELDS, type StyleQuizResults } from '@/commerce/records/customer';
import type { AccountPaymentInstrument } from '@/commerce/records/payment';
import type { AddressDocument } from '@/commerce/wire/address';
import type { CustomerDocument } from '@/commerce/wire/customer';
import type { CustomerPaymentInstrumentDocument } from '@/commerce/wire/payment';
import { readState } from './address';
import { asList } from './asList';
import { customerAccount as customerInfo } from './base/customers';

function accountAddress(document: AddressDocument): AccountAddress {
  // `||` also passes over an empty `id`, so that `address_id` can take its place.
  // `SHOPPER_MEMBERS` pairs the record's names with the document's: `mapValues` keeps its keys and
  // reads the document at each of its values. The members after the spread would win over any of
  // the same name in it.
  return {
    id: document.id || document.address_id,
    ...mapValues(SHOPPER_MEMBERS, (member) => document[member]),
    stateCode: readState(document.state_code),
    fullName: document.full_name,
    preferred: document.preferred,
  };
}

function accountPaymentInstrument(document: CustomerPaymentInstrumentDocument): AccountPaymentInstrument {
  const { payment_bank_account: bankAccount, payment_card: card } = document;
  // The bank account and the card are guarded by `&&`, so an instrument without a card has no
  // `paymentCard` at all, rather than an object full of undefined members. Code that uses the
  // record can test for the part itself.
  return {
    id: document.payment_instrument_id,
    paymentMethodId: document.payment_method_id,
    creationDate: document.creation_date,
    modifiedDate: document.last_modified,
    bankRoutingNumber: document.bank_routing_number,
    giftCertificateCode: document.gift_certificate_code,
    maskedGiftCertificateCode: document.masked_gift_certificate_code,
    paymentBankAccount: bankAccount && {
      driversLicense: bankAccount.drivers_license,
      driversLicenseLastDigits: bankAccount.drivers_license_last_digits,
      driversLicenseStateCode: bankAccount.drivers_license_state_code,
      holder: bankAccount.holder,
      maskedDriverLicense: bankAccount.masked_drivers_license,
      maskedNumber: bankAccount.masked_number,
      number: bankAccount.number,
      numberLastDigits: bankAccount.number_last_digits,
    },
    paymentCard: card && {
      cardType: card.card_type,
      creditCardExpired: card.credit_card_expired,
      creditCardToken: card.credit_card_token,
      expirationMonth: card.expiration_month,
      expirationYear: card.expiration_year,
      holder: card.holder,
      maskedNumber: card.masked_number,
      number: card.number,
      numberLastDigits: card.number_last_digits,
      securityCode: card.security_code,
      validFromMonth: card.valid_from_month,
      validFromYear: card.valid_from_year,
    },
  };
}

function customerAccountStyleQuiz(document: CustomerDocument): StyleQuizResults | undefined {
  const {
    c_vorerozivoroBrand: brand,
    c_vorerozivoroDivision: division,
    c_vorerozivoroInterests: interests,
    c_vorerozivoroStyle: style,
  } = document;
  // Missing and empty answers count alike as none. One answered question is enough for a result,
  // and the other three then go through `asList` as well.
  if (![brand, division, interests, style].some((answers) => answers?.length)) return undefined;
  return {
    brand: asList(brand),
    division: asList(division),
    interests: asList(interests),
    style: asList(style),
  };
}

/**
 * The overloads differ in their types alone: who passes a document that is surely there gets an
 * account without having to check for undefined.
 */
export function customerAccount(document: CustomerDocument): CustomerAccount;
export function customerAccount(document?: CustomerDocument): CustomerAccount | undefined;
export function customerAccount(document?: CustomerDocument): CustomerAccount | undefined {
  if (!document) return undefined;
  // The profile fields keep their backend names, while the four separate quiz attributes are
  // gathered into one member.
  return {
    ...customerInfo(document),
    addresses: document.addresses?.map(accountAddress),
    paymentInstruments: document.payment_instruments?.map(accountPaymentInstrument),
    ...pick(document, PROFILE_FIELDS),
    c_vorerozivoroStyleQuiz: customerAccountStyleQuiz(document),
  };
}
