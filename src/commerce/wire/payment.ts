/**
 * Describes payments from both sides: the instruments that the shop API returns, the methods and
 * card types it offers, and the body with which an instrument is added or changed. Payments of a
 * basket or an order and instruments saved by a customer share one base, in which only the
 * instrument's id is required. Card and bank details are optional objects nested in that base, and
 * the request body reuses the same two shapes.
 */
export interface PaymentCardDocument {
  card_type?: string;
  credit_card_expired?: boolean;
  credit_card_token?: string;
  expiration_month?: number;
  expiration_year?: number;
  holder?: string;
  issue_number?: string;
  masked_number?: string;
  number?: string;
  number_last_digits?: string;
  security_code?: string;
  valid_from_month?: number;
  valid_from_year?: number;
}

export interface PaymentBankAccountDocument {
  drivers_license?: string;
  drivers_license_last_digits?: string;
  drivers_license_state_code?: string;
  holder?: string;
  masked_drivers_license?: string;
  masked_number?: string;
  number?: string;
  number_last_digits?: string;
}

interface InstrumentDocument {
  payment_instrument_id: string;
  payment_method_id?: string;
  bank_routing_number?: string;
  masked_gift_certificate_code?: string;
  payment_bank_account?: PaymentBankAccountDocument;
  payment_card?: PaymentCardDocument;
}

/** A payment of a basket or an order. */
export interface PaymentInstrumentDocument extends InstrumentDocument {
  /**
   * Optional, so a missing amount has to be told apart from an amount of 0; a plain truthiness
   * check would treat them alike.
   */
  amount?: number;
  currency?: string;
  c_afterPayRedirectUrl?: string;
  c_afterPayToken?: string;
  c_cybersourcePasswordDigest?: string;
  c_klarnaPaymentURL?: string;
  c_paypalBillingAgreement?: string;
  c_paypalMerchUrl?: string;
  c_paypalPayerCountrycode?: string;
  c_paypalPayerEmail?: string;
  c_paypalPayerID?: string;
  c_paypalRequestID?: string;
  c_paypalToken?: string;
  c_paypalTransactionID?: string;
}

/** A payment instrument saved in a customer's account. */
export interface CustomerPaymentInstrumentDocument extends InstrumentDocument {
  creation_date?: string;
  last_modified?: string;
  gift_certificate_code?: string;
  c_defaultPaymentCard?: boolean;
}

export interface PaymentCardSpecificationDocument {
  card_type?: string;
  checksum_verification_enabled?: boolean;
  description?: string;
  image?: string;
  name?: string;
  /**
   * Lengths are texts: `16 === "16"` is false, so convert one side before comparing with the
   * length of a typed number.
   */
  number_lengths?: string[];
  number_prefixes?: string[];
  security_code_length?: number;
}

interface PaymentMethodDocument {
  id: string;
  name?: string;
  description?: string;
  image?: string;
  cards?: PaymentCardSpecificationDocument[];
}

export interface PaymentMethodResult {
  /**
   * Entries may be null. Drop those first, since reading `id` or `cards` on null throws.
   */
  applicable_payment_methods?: (PaymentMethodDocument | null)[];
}

/** The standard members of the body that adds or changes a payment instrument. */
export interface PaymentInstrumentBody {
  amount?: number;
  bank_routing_number?: string;
  customer_payment_instrument_id?: string;
  gift_certificate_code?: string;
  payment_bank_account?: PaymentBankAccountDocument;
  payment_card?: PaymentCardDocument;
  payment_method_id?: string;
}
