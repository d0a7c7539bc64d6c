import type { Ref } from 'react';
import type { OrderParts } from '@/commerce/orders/orderParts';
import type { AddressRequest, NormalizedAddress } from '@/commerce/records/address';
import type { CardPaymentHandle } from '@/features/payment/types';

/** What the shopper saw at the press, and whom the card block bills. */
export interface CardOrder {
  approved: OrderParts;
  billing: AddressRequest;
}

export interface CardBlockHandle extends CardPaymentHandle {
  /** Checks the block's forms and, when they pass, pays for the order with its card. */
  handleSavePayment: (approved: OrderParts) => Promise<void>;
}

export interface BillingOptions {
  shippingAddress?: NormalizedAddress;
  /** Nothing is shipped, so there is no address to bill in its place. */
  billingAddressIsRequired: boolean;
}

export interface CardBlockProps {
  ref: Ref<CardBlockHandle>;
  billing: BillingOptions;
}
