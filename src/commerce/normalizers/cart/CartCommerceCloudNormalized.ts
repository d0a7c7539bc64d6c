/*
 * Finishes a first-stage cart record with what the raw basket holds besides: retailer attributes
 * and display prices for its lines, provider members for its payments. `items` and `payments` walk
 * the record and look up the matching basket entry by id, so both arguments must come from the
 * same basket, and the record decides which entries come out and in what order. The functions
 * share no state and change none of their arguments.
 */
import { isGiftBoxId } from '@/commerce/cart/giftWrap';
import { findLineProduct } from '@/commerce/cart/lines';
import type { CartItem, CartItemRecord, CartRecord } from '@/commerce/records/cart';
import type { NormalizedPayment, PaymentInstrumentRecord } from '@/commerce/records/payment';
import type { BasketDocument } from '@/commerce/wire/basket';
import { completeLine } from './completeLine';

function items(
  basket: BasketDocument,
  cart: Pick<CartRecord, 'items' | 'productDetails' | 'isBasketCallData'>,
): CartItem[] {
  return cart.items.map((item) => {
    // A record line without a match in the basket still comes out, as `completeLine` then starts
    // from an empty line.
    const line = basket.product_items?.find(({ item_id }) => item_id === item.itemId);
    const product = findLineProduct(item, cart.productDetails);
    // Matched by product, so one notice marks each line of that product. Without any notices in
    // the basket this is undefined, not false.
    const isWithdrawn = basket._flash?.some(
      ({ type, details }) => type === 'InvalidProductItem' && details?.productId === item.productId,
    );
    return {
      ...completeLine(item, line, product),
      isWithdrawn,
      isBasketCallData: Boolean(cart.isBasketCallData),
    };
  });
}

/** The backend's own count when it sends one; else the units in the bag, gift boxes aside. */
function itemsCount(
  lines: Pick<CartItemRecord, 'productId' | 'quantity'>[],
  givenCount?: number | null,
): number {
  // `??` lets a given count of 0 stand; only null or undefined leads to the sum.
  return (
    givenCount ??
    lines.filter(({ productId }) => !isGiftBoxId(productId)).reduce((sum, { quantity }) => sum + quantity, 0)
  );
}

function payments(
  basket: BasketDocument,
  entries: PaymentInstrumentRecord[],
  orderNumber?: string,
): NormalizedPayment[] {
  return entries.map((entry) => {
    const instrument = basket.payment_instruments?.find(({ payment_instrument_id: id }) => id === entry.id);
    // Undefined members are dropped before the spread, where they would overwrite a member of the
    // same name on the entry. An empty order number counts as missing too.
    const providerMembers = Object.entries({
      payPalBillingAgreement: instrument?.c_paypalBillingAgreement,
      payPalMerchantURL: instrument?.c_paypalMerchUrl,
      payPalPayerCountryCode: instrument?.c_paypalPayerCountrycode,
      payPalPayerEmail: instrument?.c_paypalPayerEmail,
      payPalPayerID: instrument?.c_paypalPayerID,
      payPalToken: instrument?.c_paypalToken,
      klarnaPaymentURL: instrument?.c_klarnaPaymentURL,
      sfccOrderNumber: orderNumber || undefined,
    }).filter(([, value]) => value !== undefined);
    return { ...entry, ...Object.fromEntries(providerMembers) };
  });
}

/** The second stage of a bag: what the retailer's own attributes add to the first-stage record. */
export const CartCommerceCloudNormalized = { items, itemsCount, payments };
