/*
 * Translates the app's records into the shop API's standard body members, written in snake case.
 * The small card and bank account builders feed `instrument`, which both `payment` and
 * `paymentMethod` build on before `onlyWhenSet` strips what is empty. Most builders take an
 * optional record and answer undefined when there is none, so callers can pass on what they have.
 * The product search shares its refinement helpers with the retailer's mapping but has its own
 * page size and no look-ahead.
 */
import { ADDRESS_FIELDS, ADDRESS_MEMBERS, type AddressRequest } from '@/commerce/records/address';
import type { ProductQuery, QueryRefinements } from '@/commerce/records/listing';
import type {
  PaymentBankAccountDetails,
  PaymentCardDetails,
  PaymentInstrumentRequest,
} from '@/commerce/records/payment';
import type { GiftOptions } from '@/commerce/records/shipment';
import type { AddressDocument } from '@/commerce/wire/address';
import type {
  PaymentBankAccountDocument,
  PaymentCardDocument,
  PaymentInstrumentBody,
} from '@/commerce/wire/payment';
import type { ProductSearchParams } from '@/commerce/wire/search';
import { refinementTexts, refineParams, serializePrice, serializeRefinements } from './refinements';

const DEFAULT_PAGE_SIZE = 24;
/**
 * `updateOrder` compares with these exactly, so "Open" with a capital does not match.
 */
const ORDER_STATUSES = ['created', 'new', 'open', 'completed', 'cancelled', 'replaced', 'failed'];

/**
 * Drops every falsy member: undefined and null, but also empty text, 0 and false. A value for
 * which one of these has a meaning must be kept outside the call, as `payment` does with its
 * amount.
 */
function onlyWhenSet<Body extends object>(body: Body): Partial<Body> {
  const set: Partial<Body> = {};
  for (const member in body) {
    if (body[member]) set[member] = body[member];
  }
  return set;
}

function address(record?: AddressRequest): AddressDocument | undefined {
  if (!record) return undefined;
  const set: AddressDocument = {};
  // Empty fields are left out here, so adding an address with `address2: ''` sends no such member.
  // The retailer's mapping sends it, which is how an edit clears it.
  for (const field of ADDRESS_FIELDS) {
    if (record[field]) set[ADDRESS_MEMBERS[field]] = record[field];
  }
  // The members named below come after the spread, so they win over the loop's and are present
  // even when undefined. JSON text leaves undefined members out.
  return {
    ...set,
    address_id: record.id,
    address1: record.address1,
    city: record.city,
    country_code: record.countryCode,
    first_name: record.firstName,
    last_name: record.lastName,
    postal_code: record.postalCode,
    state_code: record.stateCode,
  };
}

function customerAddress(record?: AddressRequest): AddressDocument | undefined {
  // `preferred` is added as it stands, so false gets through and can be told from a missing value.
  return record && { ...address(record), preferred: record.preferred };
}

function giftOptions(record?: GiftOptions) {
  return record && { gift: record.gift, gift_message: record.giftMessage, shipment_id: record.shipmentId };
}

function paymentBankAccount(record?: PaymentBankAccountDetails): PaymentBankAccountDocument | undefined {
  if (!record) return undefined;
  return {
    drivers_license: record.driversLicense,
    drivers_license_state_code: record.driversLicenseStateCode,
    holder: record.holder,
    number: record.number,
  };
}

function paymentCard(record?: PaymentCardDetails): PaymentCardDocument | undefined {
  if (!record) return undefined;
  return {
    card_type: record.cardType,
    credit_card_token: record.creditCardToken,
    expiration_month: record.expirationMonth,
    expiration_year: record.expirationYear,
    holder: record.holder,
    issue_number: record.issueNumber,
    number: record.number,
    security_code: record.securityCode,
    valid_from_month: record.validFromMonth,
    valid_from_year: record.validFromYear,
  };
}

function instrument(record: PaymentInstrumentRequest): PaymentInstrumentBody {
  return {
    bank_routing_number: record.bankRoutingNumber,
    gift_certificate_code: record.giftCertificateCode,
    payment_bank_account: paymentBankAccount(record.paymentBankAccount),
    payment_card: paymentCard(record.paymentCard),
    payment_method_id: record.paymentMethodId,
  };
}

/** A payment of the basket. */
function payment(record?: PaymentInstrumentRequest): PaymentInstrumentBody | undefined {
  if (!record) return undefined;
  // The amount is tested as an object, not as a number, so a payment of 0 keeps its amount. When
  // both ids are given, `id` wins over `customerPaymentId`.
  return {
    ...(record.amount && { amount: record.amount.value.toNumber() }),
    ...onlyWhenSet({
      customer_payment_instrument_id: record.id || record.customerPaymentId,
      ...instrument(record),
    }),
  };
}

/** A payment instrument to save in the account. */
function paymentMethod(record?: PaymentInstrumentRequest): PaymentInstrumentBody | undefined {
  // The id follows the spread in order to replace the one from `instrument`: a record without
  // `paymentMethodId` is sent under its own `id`.
  return (
    record && onlyWhenSet({ ...instrument(record), payment_method_id: record.paymentMethodId || record.id })
  );
}

/**
 * Count and page size are the same here, so page 3 of the default 24 starts at 48. The refinement
 * ids go out unchanged, and `expand` is not read.
 */
function productQuery(query: ProductQuery<QueryRefinements>): ProductSearchParams {
  const count = Number(query.limit) || DEFAULT_PAGE_SIZE;
  return {
    orderable_only: true,
    ...refineParams(refinementTexts(query)),
    count,
    ...(query.page ? { start: (query.page - 1) * count } : {}),
    ...onlyWhenSet({ q: query.keyword, sort: query.sortBy }),
  };
}

/**
 * Answers null for a missing or unlisted status, so the caller must check before sending.
 */
function updateOrder({ status }: { status?: string }): { status: string } | null {
  return status && ORDER_STATUSES.includes(status) ? { status } : null;
}

/** The standard members of the shop API's request bodies. `CommerceCloudRequestMapping` gives the retailer's own. */
export const DemandwareDenormalizer = {
  address,
  customerAddress,
  giftOptions,
  paymentBankAccount,
  paymentCard,
  payment,
  paymentMethod,
  productQuery,
  serializeRefinements,
  serializePrice,
  updateOrder,
};
