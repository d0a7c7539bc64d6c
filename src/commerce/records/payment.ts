import type { Currency } from '@/foundation/money/types';

export interface PaymentCardRecord {
  cardType?: string;
  creditCardExpired?: boolean;
  creditCardToken?: string;
  /** 0 when unknown. */
  expirationMonth: number;
  /** 0 when unknown. */
  expirationYear: number;
  holder?: string;
  issueNumber?: string;
  maskedNumber?: string;
  numberLastDigits?: string;
  validFromMonth?: number;
  validFromYear?: number;
}

export interface PaymentBankAccountRecord {
  driversLicenseLastDigits: string;
  driversLicenseStateCode: string;
  holder: string;
  maskedDriverLicense?: string;
  maskedNumber?: string;
  numberLastDigits?: string;
}

/** A card or a bank account with whatever is known of it, its secret members included. */
export interface PaymentCardDetails extends Partial<PaymentCardRecord> {
  number?: string;
  securityCode?: string;
}

export interface PaymentBankAccountDetails extends Partial<PaymentBankAccountRecord> {
  driversLicense?: string;
  number?: string;
}

interface Instrument {
  id: string;
  paymentMethodId?: string;
  bankRoutingNumber?: string;
  maskedGiftCertificateCode?: string;
  paymentBankAccount?: PaymentBankAccountRecord;
  paymentCard?: PaymentCardRecord;
}

/** A payment of an order, and the first-stage record of a bag's payment. */
export interface PaymentInstrumentRecord extends Instrument {
  amount?: Currency;
}

/** A payment of the bag, with what its provider has added so far. */
export interface NormalizedPayment extends PaymentInstrumentRecord {
  afterPayCheckoutURL?: string;
  afterPayToken?: string;
  klarnaPaymentURL?: string;
  passwordDigest?: string;
  payPalBillingAgreement?: string;
  payPalMerchantURL?: string;
  payPalPayerCountryCode?: string;
  payPalPayerEmail?: string;
  payPalPayerID?: string;
  payPalRequestID?: string;
  payPalToken?: string;
  payPalTransactionId?: string;
  /** The order number that the basket has reserved. */
  sfccOrderNumber?: string;
}

/** The first-stage record of a saved payment instrument. */
export interface PaymentMethodRecord extends Instrument {
  creationDate?: Date;
  modifiedDate?: Date;
}

export interface SavedPaymentMethod extends PaymentMethodRecord {
  defaultPaymentCard: boolean;
}

/** A saved instrument inside a customer record. Those of a customer document keep their dates as text. */
export interface AccountPaymentInstrument extends Omit<Instrument, 'paymentBankAccount' | 'paymentCard'> {
  creationDate?: string | Date;
  modifiedDate?: string | Date;
  giftCertificateCode?: string;
  paymentBankAccount?: PaymentBankAccountDetails;
  paymentCard?: PaymentCardDetails;
}

export interface ApplicableCard {
  cardType: string;
  checksumVerificationEnabled: boolean;
  description?: string;
  image?: string;
  name: string;
  numberLengths?: string[];
  numberPrefixes?: string[];
  securityCodeLength?: number;
}

export interface ApplicablePayment {
  id: string;
  name: string;
  description?: string;
  image?: string;
  cards?: ApplicableCard[];
}

export interface EncryptedCardData {
  encryptedCardNumber: string;
  encryptedSecurityCode: string;
  encryptedExpiryMonth: string;
  encryptedExpiryYear: string;
}

/** A payment on its way to the bag or to the account's saved cards. */
export interface PaymentInstrumentRequest extends Partial<EncryptedCardData> {
  id?: string;
  customerPaymentId?: string;
  paymentMethodId?: string;
  amount?: Currency;
  paymentCard?: PaymentCardDetails;
  paymentBankAccount?: PaymentBankAccountDetails;
  bankRoutingNumber?: string;
  customerNumber?: string;
  giftCertificateCode?: string;
  giftCertificatePin?: string;

  // The members of an Apple Pay token.
  version?: string;
  data?: string;
  signature?: string;
  ephemeralPublicKey?: string;
  publicKeyHash?: string;
  transactionId?: string;
  displayName?: string;
  network?: string;
}

/** The backend's payment method ids. */
export enum PaymentInstruments {
  PAYPAL = 'PayPal',
  APPLE_PAY = 'DW_APPLE_PAY',
  KLARNA = 'AdyenComponent',
  CREDIT_CARD = 'CREDIT_CARD',
  GIFT_CERTIFICATE = 'GIFT_CERTIFICATE',
}
