/*
 * Builds the JSON document of a basket and the part of it that orders share. A basket is priced
 * afresh for each document, and that one pricing feeds the lines, discounts, shipments and totals,
 * so they agree with each other. Amounts stay Decimal until they are written out as numbers.
 * Notices about unavailable lines are added for baskets alone.
 */
import { isAvailable } from '@/sandbox/shop/baskets/availability';
import { priceBasket } from '@/sandbox/shop/baskets/priceBasket';
import type { Basket, Payment, Pricing, Shop } from '@/sandbox/shop/types';
import { API_VERSION } from '@/sandbox/shopApi/Fault';
import { addressDocument, cardDocument, masked } from './customerDocuments';
import { adjustmentDocument, lineDocument } from './lineDocument';
import { shipmentDocuments } from './shipmentDocuments';
import { unlessEmpty } from './unlessEmpty';

const OUT_OF_STOCK = 'Out of Stock Products';

/**
 * Gives the members peculiar to each payment method, which are spread over the common ones. The
 * origin makes the provider links absolute, so they lead back to the host that was asked.
 */
function paymentMembers(payment: Payment, origin: string) {
  switch (payment.method) {
    case 'CREDIT_CARD':
      return { payment_card: cardDocument(payment.card) };
    case 'GIFT_CERTIFICATE':
      // Only the last four digits of the gift card number leave the shop.
      return { masked_gift_certificate_code: masked(payment.giftCardNumber.slice(-4)) };
    case 'DW_APPLE_PAY':
      return {};
    case 'PayPal':
      // The payer id stays undefined, and so out of the JSON, until the payment is confirmed, even
      // if the approval already holds a proof.
      return {
        c_paypalToken: payment.approval.token,
        c_paypalMerchUrl: `${origin}/providers/paypal?token=${payment.approval.token}`,
        c_paypalPayerID: payment.confirmed ? payment.approval.proof : undefined,
      };
    case 'AdyenComponent':
      return { c_klarnaPaymentURL: `${origin}/providers/klarna?token=${payment.approval.token}` };
  }
}

/** The members that a basket and the order made from it have in common. */
export function purchaseMembers(
  shop: Shop,
  { basket, pricing, placedAt }: { basket: Basket; pricing: Pricing; placedAt?: Date },
  origin: string,
) {
  // A coupon counts as applied when one of the order discounts carries exactly its code.
  const coupons = basket.coupons.map(({ id, code }) => ({
    coupon_item_id: id,
    code,
    valid: true,
    status_code: pricing.orderDiscounts.some(({ couponCode }) => couponCode === code)
      ? 'applied'
      : 'no_applicable_promotion',
  }));
  const payments = basket.payments.map((payment) => ({
    payment_instrument_id: payment.id,
    payment_method_id: payment.method,
    amount: payment.amount.toNumber(),
    ...paymentMembers(payment, origin),
  }));

  // Shipping and tax that aren't known yet are sent as null, which JSON keeps, whereas undefined
  // members such as a guest's customer_no drop out. Without placedAt, shipments are worked out as
  // of now.
  return {
    _v: API_VERSION,
    currency: 'USD',
    customer_info: {
      customer_id: basket.customerId,
      customer_no: shop.members.get(basket.customerId)?.number,
      email: basket.email ?? '',
    },
    product_items: unlessEmpty(pricing.lines.map((line) => lineDocument(basket, line, origin))),
    coupon_items: unlessEmpty(coupons),
    order_price_adjustments: unlessEmpty(pricing.orderDiscounts.map(adjustmentDocument)),
    shipments: shipmentDocuments(basket, pricing, placedAt ?? new Date()),
    billing_address: addressDocument(basket.billingAddress),
    payment_instruments: unlessEmpty(payments),
    product_sub_total: pricing.subtotal.toNumber(),
    product_total: pricing.productTotal.toNumber(),
    shipping_total: pricing.shipping?.toNumber() ?? null,
    tax_total: pricing.tax?.toNumber() ?? null,
    order_total: pricing.total.toNumber(),
  };
}

/**
 * Reports each unavailable line, then sums them up. Two such lines with variants A and B give
 * three entries: one for A, one for B, and a last one whose detail is 'A,B'.
 */
function flashOf(shop: Shop, basket: Basket) {
  const flash: { type: string; details: Record<string, string> }[] = [];
  const unavailableIds = basket.lines
    .filter((line) => !isAvailable(shop, basket, line))
    .map((line) => line.variantId);

  for (const productId of unavailableIds) {
    // Tells a variant that has been withdrawn from one that merely can't be had at the moment.
    const withdrawn = shop.stock.isWithdrawn(productId);
    flash.push({
      type: withdrawn ? 'InvalidProductItem' : 'ProductItemNotAvailable',
      details: { productId },
    });
  }
  if (unavailableIds.length > 0) {
    flash.push({ type: OUT_OF_STOCK, details: { [OUT_OF_STOCK]: unavailableIds.join(',') } });
  }
  return unlessEmpty(flash);
}

/**
 * Takes the basket as it stands and doesn't change it, so a caller must finish its changes first.
 */
export function basketDocument(shop: Shop, basket: Basket, origin: string) {
  const pricing = priceBasket(shop, basket);
  return {
    ...purchaseMembers(shop, { basket, pricing }, origin),
    basket_id: basket.id,
    creation_date: basket.createdAt.toISOString(),
    last_modified: basket.changedAt.toISOString(),
    c_sfccOrderNumber: basket.reservedOrderNumber,
    _flash: flashOf(shop, basket),
  };
}
