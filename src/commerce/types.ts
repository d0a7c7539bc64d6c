import type { DataSource } from '@/commerce/client/DataSource';
import type { AddressRequest } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { Profile } from '@/commerce/records/customer';
import type { OrderSummary } from '@/commerce/records/orderHistory';
import type { Personalization } from '@/commerce/records/selection';
import type { CustomAttributes } from '@/commerce/wire/common';

/** Every operation of the app's commerce client. Each gives the finished app record. */
export type CommerceDataSource = Pick<DataSource, keyof DataSource>;

export interface FetchCartOptions {
  /** Makes this cart the current one instead of reading any. */
  updatedCart?: Promise<NormalizedCart>;
  /** Gives the last cart when it is complete, without asking the backend. */
  noNewRequest?: boolean;
}

export interface AddToCartOptions {
  /** The store at which the line is picked up. */
  fromStoreId?: string;
  /** Where a same-day or next-day line is to go. */
  sddNddZipCode?: string;
}

/** Members of a basket line, under the backend's names. */
export interface CartItemChanges extends CustomAttributes {
  product_id?: string;
  quantity?: number;
  gift?: boolean;
}

/** A line that is to be added. */
export interface NewLine extends AddToCartOptions {
  productId: string;
  quantity?: number;
  personalization?: Personalization;
  customProperties?: CartItemChanges;
}

/** An address, or the id of a saved one. The id wins when both are given. */
export interface CartAddressOptions {
  cartId?: string;
  address?: AddressRequest;
  addressId?: string;
}

export interface ShipmentAddressOptions extends CartAddressOptions {
  shipmentId: string;
  useAsBilling?: boolean;
}

export interface BillingAddressOptions extends CartAddressOptions {
  useAsShipping?: boolean;
}

interface BasketChangeOptions {
  /** Makes the answer the current cart. The caller has the basket recalculated once, after its last change. */
  useAnswer?: boolean;
}

export interface ShippingMethodOptions extends BasketChangeOptions {
  /** The shopper wants text messages about a same-day delivery. */
  smsOptIn?: boolean;
}

export interface PaymentOptions extends BasketChangeOptions {
  /** Set by the bag's express buttons. */
  isFromCart?: boolean;
}

export interface CalculateBasketOptions {
  /** Asks for the line promotions that the bag shows. */
  isBasketCall?: boolean;
  params?: object;
  data?: unknown;
}

export interface GiftCardBalanceAnswer {
  /** "error" when the number or the PIN is not accepted. */
  Status?: string;
  Balance?: number;
}

export interface CreateAccountForm {
  email: string;
  password: string;
  firstName: string;
  lastName: string;
  subscribe?: boolean;
}

export interface AccountChanges extends Profile {
  firstName?: string;
  lastName?: string;
  email?: string;
  c_styleQuizData?: { questionSlug: string; slug: string }[];
}

export interface StoreQuery {
  /** A postal code or an address, as typed. */
  postalCode?: string;
  /** Miles. */
  radius?: number | string;
  lat?: number;
  long?: number;
  onlyBOPIS?: boolean;
}

export interface ProductListBody {
  type: string;
  name?: string;
  description?: string;
  public?: boolean;
}

export interface ProductListItemBody {
  product_id: string;
  type: string;
  quantity?: number;
  public?: boolean;
  c_customPrice?: number | string;
}

export interface OrderHistoryPage {
  orders: OrderSummary[];
  /** The key with which to ask for the next page. */
  lastOrderHeaderKey?: string;
  /** How many orders the customer has in all. */
  numRecords?: number | string;
}

export type QueryParams = Record<string, string | number | boolean>;
