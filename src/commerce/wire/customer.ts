/*
 * Types the customer record, which nests saved addresses and payment instruments. No member is
 * required, so readers must cope with a missing id as well.
 */
import type { AddressDocument } from './address';
import type { CustomerPaymentInstrumentDocument } from './payment';

/** A customer, or the `customer_info` of a basket or an order. */
export interface CustomerDocument {
  auth_type?: 'guest' | 'registered';
  customer_id?: string;
  customer_no?: string;
  customer_name?: string;
  email?: string;
  first_name?: string;
  last_name?: string;
  login?: string;
  enabled?: boolean;
  gender?: number;
  phone_mobile?: string;
  creation_date?: string;
  last_modified?: string;
  addresses?: AddressDocument[];
  payment_instruments?: CustomerPaymentInstrumentDocument[];
  c_activeEmployee?: boolean;
  /** Group ids joined by ",". */
  c_customergroup?: string;
  /**
   * 7 and "7" both fit, so convert before a strict comparison.
   */
  c_day?: number | string;
  c_month?: number | string;
  c_mystore?: string;
  /**
   * Test with `Array.isArray` before looping: iterating over a plain text would go through its
   * characters.
   */
  c_vorerozivoroBrand?: string[] | string;
  c_vorerozivoroDivision?: string[] | string;
  c_vorerozivoroInterests?: string[] | string;
  c_vorerozivoroStyle?: string[] | string;
}
