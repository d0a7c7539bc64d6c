/*
 * Turns payment documents into records for three uses: payments on a basket or order, payment
 * methods saved by a customer, and methods on offer. The first two share a common base, to which
 * each adds its own members: an amount for a payment, dates for a saved method. Card and bank
 * account details are mapped only where the document has them.
 */
import { compact } from 'es-toolkit/array/compact';
import { makeCurrency } from '@/commerce/normalizers/money';
import { toDate } from '@/commerce/normalizers/toDate';
import type {
  ApplicableCard,
  ApplicablePayment,
  PaymentBankAccountRecord,
  PaymentCardRecord,
  PaymentInstrumentRecord,
  PaymentMethodRecord,
} from '@/commerce/records/payment';
import type { ListResult } from '@/commerce/wire/common';
import type {
  CustomerPaymentInstrumentDocument,
  PaymentBankAccountDocument,
  PaymentCardDocument,
  PaymentCardSpecificationDocument,
  PaymentInstrumentDocument,
  PaymentMethodResult,
} from '@/commerce/wire/payment';

/**
 * A missing expiry month or year becomes 0, which is no real month, so code that shows or compares
 * the expiry has to treat 0 as unknown.
 */
export function paymentCard(document: PaymentCardDocument): PaymentCardRecord {
  return {
    cardType: document.card_type,
    creditCardExpired: document.credit_card_expired,
    creditCardToken: document.credit_card_token,
    expirationMonth: document.expiration_month ?? 0,
    expirationYear: document.expiration_year ?? 0,
    holder: document.holder,
    issueNumber: document.issue_number,
    maskedNumber: document.masked_number,
    numberLastDigits: document.number_last_digits,
    validFromMonth: document.valid_from_month,
    validFromYear: document.valid_from_year,
  };
}

/**
 * The licence members and the holder fall back to empty strings, while the masked number and last
 * digits stay undefined when missing.
 */
export function paymentBankAccount(document: PaymentBankAccountDocument): PaymentBankAccountRecord {
  return {
    driversLicenseLastDigits: document.drivers_license_last_digits || '',
    driversLicenseStateCode: document.drivers_license_state_code || '',
    holder: document.holder || '',
    maskedDriverLicense: document.masked_drivers_license,
    maskedNumber: document.masked_number,
    numberLastDigits: document.number_last_digits,
  };
}

/** The members that every kind of payment record has. */
export function instrument(document: PaymentInstrumentDocument | CustomerPaymentInstrumentDocument) {
  // The bank account is not included here, so a mapper that builds on this one has to add it
  // itself, as payment and paymentMethod do.
  return {
    id: document.payment_instrument_id,
    paymentMethodId: document.payment_method_id,
    bankRoutingNumber: document.bank_routing_number,
    maskedGiftCertificateCode: document.masked_gift_certificate_code,
    paymentCard: document.payment_card && paymentCard(document.payment_card),
  };
}

/**
 * The document is expected to be present: unlike the address and customer mappers, this one has no
 * check for undefined.
 */
export function payment(document: PaymentInstrumentDocument, currency: string): PaymentInstrumentRecord {
  return {
    ...instrument(document),
    amount: makeCurrency(document.amount, currency),
    paymentBankAccount: document.payment_bank_account && paymentBankAccount(document.payment_bank_account),
  };
}

/**
 * Takes no currency because a saved method carries no amount.
 */
export function paymentMethod(document: CustomerPaymentInstrumentDocument): PaymentMethodRecord {
  return {
    ...instrument(document),
    creationDate: toDate(document.creation_date),
    modifiedDate: toDate(document.last_modified),
    paymentBankAccount: document.payment_bank_account && paymentBankAccount(document.payment_bank_account),
  };
}

export function paymentMethods(answer: ListResult<CustomerPaymentInstrumentDocument>): PaymentMethodRecord[] {
  // An answer without data gives an empty list. Passing the mapper directly works because it takes
  // one parameter and ignores the index that map adds.
  return (answer.data ?? []).map(paymentMethod);
}

function applicableCard(document: PaymentCardSpecificationDocument): ApplicableCard {
  // The checksum test counts as enabled unless the document says otherwise; an explicit false is
  // kept.
  const { checksum_verification_enabled: checksumVerificationEnabled = true } = document;
  return {
    cardType: document.card_type || '',
    checksumVerificationEnabled,
    description: document.description,
    image: document.image,
    name: document.name || '',
    numberLengths: document.number_lengths,
    numberPrefixes: document.number_prefixes,
    securityCodeLength: document.security_code_length,
  };
}

export function applicablePayments(answer?: PaymentMethodResult): ApplicablePayment[] {
  // The cards key is added only when the method lists cards. Spreading undefined adds nothing, so
  // for other methods the key is absent rather than set to undefined.
  return compact(answer?.applicable_payment_methods ?? []).map(({ id, name, description, image, cards }) => ({
    id,
    name: name || '',
    description,
    image,
    ...(cards && { cards: cards.map(applicableCard) }),
  }));
}
