import type { Ref } from 'react';
import type { AddressRequest, NormalizedAddress } from '@/commerce/records/address';
import type { CardPaymentHandle } from '@/features/payment/types';

export interface CardBlockHandle extends CardPaymentHandle {
  /** Checks the block's forms and, when they pass, pays with its card. */
  handleSavePayment: () => Promise<void>;
}

export interface BillingOptions {
  shippingAddress?: NormalizedAddress;
  /** Nothing is shipped, so there is no address to bill in its place. */
  billingAddressIsRequired: boolean;
  /** Tells whether the basket took the address. */
  saveBilling: (address: AddressRequest) => Promise<boolean>;
}

export interface CardBlockProps {
  ref: Ref<CardBlockHandle>;
  billing: BillingOptions;
}
