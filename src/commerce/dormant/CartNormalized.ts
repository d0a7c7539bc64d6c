/*
 * Turns a basket document into the app's cart by mapping its members alone, with no request. The
 * shared normalizers do the lines, addresses, shipments and payment instruments, and this code
 * adds or replaces the members in which a plain cart differs. Amounts take the basket's currency,
 * or the default one when it names none, except where a payment has its own.
 */
import { compact } from 'es-toolkit/array/compact';
import { address } from '@/commerce/normalizers/address';
import { cartItem, couponEntry } from '@/commerce/normalizers/base/cart';
import { instrument } from '@/commerce/normalizers/base/payments';
import { customerAccount } from '@/commerce/normalizers/customerAccount';
import { shipment } from '@/commerce/normalizers/shipment';
import type { CartItem, CartPromo, NormalizedCart } from '@/commerce/records/cart';
import type { NormalizedPayment } from '@/commerce/records/payment';
import type { BasketDocument } from '@/commerce/wire/basket';
import type { PaymentInstrumentDocument } from '@/commerce/wire/payment';
import { defaultCurrency } from '@/foundation/constants/commerce';
import { makeCurrency } from '@/foundation/money/makeCurrency';

/**
 * The shared part comes from `instrument`. Added to it are the amount, in the payment's own
 * currency, and what PayPal, Afterpay and the card check need later.
 */
function payment(document: PaymentInstrumentDocument): NormalizedPayment {
  return {
    ...instrument(document),
    amount: makeCurrency({ value: document.amount, currencyCode: document.currency }),
    payPalMerchantURL: document.c_paypalMerchUrl,
    payPalRequestID: document.c_paypalRequestID,
    payPalToken: document.c_paypalToken,
    payPalTransactionId: document.c_paypalTransactionID,
    afterPayCheckoutURL: document.c_afterPayRedirectUrl,
    afterPayToken: document.c_afterPayToken,
    passwordDigest: document.c_cybersourcePasswordDigest,
  };
}

/** The coupons alone. */
function promos(basket: BasketDocument, fallbackCurrency: string): CartPromo[] {
  return (basket.coupon_items ?? []).map((coupon) =>
    couponEntry(coupon, basket, basket.currency || fallbackCurrency),
  );
}

/**
 * A line that also knows its master product and where it is delivered from.
 */
interface PlainLine extends CartItem {
  masterID: string;
  fromStoreId?: string;
  deliveryOption?: string;
}

interface PlainCart extends NormalizedCart {
  items: PlainLine[];
}

function cart(basket: BasketDocument): PlainCart {
  const currencyCode = basket.currency || defaultCurrency;
  const money = (value?: number | null) => makeCurrency({ value, currencyCode });
  // Members after the spread replace those of `cartItem`. For two pieces at 10 each, `price` is 10
  // and `totalPrice` is 20. The master's id is looked up in the basket's product details and is
  // empty text when the product is not among them. The total falls back to `order_total` only when
  // `product_total` is missing, so a product total of 0 stays 0. Shipments for which the
  // normalizer gives nothing are dropped.
  return {
    id: basket.basket_id,
    items: (basket.product_items ?? []).map((line) => ({
      ...cartItem(line, currencyCode),
      masterID: basket.product_details?.find(({ id }) => id === line.product_id)?.masterID ?? '',
      images: line.images,
      price: money(line.base_price),
      originalPrice: money(line.base_price),
      totalPrice: money(line.price),
      brazePrice: makeCurrency({ value: line.price_after_order_discount }),
      available: true,
      fromStoreId: line.c_fromStoreId,
      deliveryOption: line.c_delivery_option,
    })),
    subtotal: money(basket.product_sub_total),
    total: money(basket.product_total ?? basket.order_total),
    shipping: money(basket.shipping_total),
    tax: money(basket.tax_total),
    customerInfo: customerAccount(basket.customer_info),
    billingAddress: address(basket.billing_address),
    payments: (basket.payment_instruments ?? []).map(payment),
    shipments: compact(basket.shipments?.map(shipment) ?? []),
    promos: promos(basket, currencyCode),
  };
}

/** A plain bag, straight from the basket: no product is looked up, and lines are priced by the unit. */
export const CartNormalized = { cart };
