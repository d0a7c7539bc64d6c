import type { ShopperField } from '@/commerce/records/address';
import type { ShippingDelivery } from '@/commerce/records/shipment';

/** Where the payment step shows an error. */
export enum PaymentErrorTypes {
  DIGITAL = 'digital',
  CREDIT_CARD = 'credit_card',
}

export enum PaymentErrorStatuses {
  /** The way to pay failed as a whole. */
  GLOBAL = 'global',
  /** The card or account that the shopper chose failed. */
  SELECTED = 'selected',
}

export interface PaymentError {
  type?: PaymentErrorTypes;
  status?: PaymentErrorStatuses;
  /** The empty text when there is no error. */
  error: string;
}

export type SetPaymentError = (error: PaymentError) => void;

/** What the checkout hands on to the confirmation. An order placed from the bag has neither. */
export interface OrderReviewOptions {
  checkoutDeliveryMethods?: ShippingDelivery[];
  showStyleQuiz?: boolean;
}

export type BillingFormValues = Record<Exclude<ShopperField, 'companyName' | 'countryCode'>, string>;
