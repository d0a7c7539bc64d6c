/*
 * Turns the app's records into the parts of shop API requests that go by the retailer's own names.
 * Addresses and payments pass through `toBody`, which renames properties by one of the tables and
 * drops those the table leaves out. A product search takes another path: its refinements become
 * "id=value" texts, get their request ids, and end as numbered parameters beside the paging.
 * Nothing is kept between calls.
 */
import { type AddressRequest, SHOPPER_MEMBERS } from '@/commerce/records/address';
import type { ProductQuery, QueryRefinements } from '@/commerce/records/listing';
import type { PaymentInstrumentRequest } from '@/commerce/records/payment';
import type { Personalization } from '@/commerce/records/selection';
import type { ShipmentRequest } from '@/commerce/records/shipment';
import type { CommerceToken } from '@/commerce/tokens/types';
import type { ProductSearchParams } from '@/commerce/wire/search';
import {
  BRAND_ASSOCIATED_REFINEMENT_ID,
  MY_BRANDS_REFINEMENT_ID,
  MY_STYLE_REFINEMENT_ID,
  SFCC_STYLE_REFINEMENT_ID,
} from '@/foundation/constants/refinements';
import { DEFAULT_PRODUCTS_COUNT_LIMIT, MAX_PRODUCTS_COUNT_LIMIT, PAGINATION_PRODUCTS_COUNT } from './paging';
import { refinementTexts, refineParams } from './refinements';

/** A record's property to the member of the body that carries it. */
type MemberNames<Source> = { [Property in keyof Source]?: string };

/**
 * `toBody` skips a property that has no entry here, so a record's `oldId` or `title` stays out of
 * the body.
 */
const ADDRESS_REQUEST_MEMBERS: MemberNames<AddressRequest> = {
  ...SHOPPER_MEMBERS,
  id: 'address_id',
  preferred: 'preferred',
  emailAddress: 'c_shippingEmailAddress',
};

/**
 * Kept apart from `PAYMENT_MEMBERS` because `paymentMethod` sends these alone, while `payment`
 * sends them with the rest.
 */
const ENCRYPTED_CARD_MEMBERS: MemberNames<PaymentInstrumentRequest> = {
  encryptedCardNumber: 'c_encryptedCardNumber',
  encryptedSecurityCode: 'c_encryptedSecurityCode',
  encryptedExpiryMonth: 'c_encryptedMonth',
  encryptedExpiryYear: 'c_encryptedYear',
};

const PAYMENT_MEMBERS: MemberNames<PaymentInstrumentRequest> = {
  ...ENCRYPTED_CARD_MEMBERS,
  version: 'c_applePayVersion',
  data: 'c_applePayData',
  signature: 'c_applePaySignature',
  ephemeralPublicKey: 'c_applePayEphemeralPublicKey',
  publicKeyHash: 'c_applePayPublicKeyHash',
  transactionId: 'c_applePayTransactionId',
  displayName: 'c_displayName',
  network: 'c_network',
  customerNumber: 'c_shopperReference',
  giftCertificateCode: 'c_giftCertificateCode',
  giftCertificatePin: 'c_giftCertificatePin',
};

/** Refinements that a search takes under another id than the one it answers with. */
const REQUEST_REFINEMENT_IDS = new Map([
  [MY_BRANDS_REFINEMENT_ID, BRAND_ASSOCIATED_REFINEMENT_ID],
  [SFCC_STYLE_REFINEMENT_ID, MY_STYLE_REFINEMENT_ID],
]);

/** Empty values are sent too: that is how an edit clears a member. */
function toBody<Source extends object>(record: Source, names: MemberNames<Source>): Record<string, unknown> {
  // The loop runs over the record, not the table, so a member that the caller did not give is
  // absent from the body, and an edit leaves it alone. `{ address2: '', city: 'Boston' }` yields
  // just those two members.
  const body: Record<string, unknown> = {};
  for (const property in record) {
    const member = names[property];
    if (member) body[member] = record[property];
  }
  return body;
}

// The id ends at the first "="; a value may hold more of them.
const withRequestId = (refinement: string) =>
  refinement.replace(/^[^=]+/, (id) => REQUEST_REFINEMENT_IDS.get(id) ?? id);

/**
 * Asks for a few products more than the page holds, but counts the start in whole pages. Page 2
 * without a limit gives count 33 and start 30; a start based on 33 would skip three products.
 */
function productQuery(query: ProductQuery<QueryRefinements>): ProductSearchParams {
  const { page, keyword, sortBy, expand } = query;
  // The limit may be text. Without `Number`, "24" plus the look-ahead would join into "243". Zero,
  // a missing limit and text that is no number all fall back to 30.
  const pageSize = Number(query.limit) || DEFAULT_PRODUCTS_COUNT_LIMIT;
  return {
    ...refineParams(refinementTexts(query).map(withRequestId)),
    count: pageSize === MAX_PRODUCTS_COUNT_LIMIT ? pageSize : pageSize + PAGINATION_PRODUCTS_COUNT,
    ...(page ? { start: (page - 1) * pageSize } : {}),
    ...(keyword && { q: keyword }),
    ...(sortBy && { sort: sortBy }),
    ...(expand && { expand: expand.join(',') }),
  };
}

/**
 * An option without a value is sent with empty text, so its item stays in the list.
 */
function cartItemOptions(options: Personalization) {
  return {
    option_items: Object.entries(options).map(([id, value]) => ({
      option_id: id,
      option_value_id: value || '',
    })),
  };
}

function shipment({ id, shippingMethod, fromStoreId }: ShipmentRequest) {
  return { shipment_id: id, shipping_method: shippingMethod, c_fromStoreId: fromStoreId };
}

/** The body that hands a guest's basket over to a new token. */
export function referenceBasket(oldToken: Pick<CommerceToken, 'token'>, basketId: string) {
  // The customer id comes from the old token, so the caller must still hold that one after getting
  // the new.
  return { basket_id: basketId, customer_id: oldToken.token.customer_id };
}

/** The retailer's own members of the shop API's requests. */
export const CommerceCloudRequestMapping = {
  address: (record: AddressRequest) => toBody(record, ADDRESS_REQUEST_MEMBERS),
  productQuery,
  cartItemOptions,
  payment: (record: PaymentInstrumentRequest) => toBody(record, PAYMENT_MEMBERS),
  // Takes the same record as `payment` but drops members such as `customerNumber`, which
  // `ENCRYPTED_CARD_MEMBERS` does not list.
  paymentMethod: (record: PaymentInstrumentRequest) => toBody(record, ENCRYPTED_CARD_MEMBERS),
  shipment,
  referenceBasket,
};
