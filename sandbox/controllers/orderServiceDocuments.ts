/*
 * Turns an order into the two shapes of the order services: a short entry for the history and a
 * full document for the detail. Both walk the order's priced lines without the gift boxes, and
 * share the helpers for service, tracking and picture. Prices and discounts come from the order's
 * pricing. The detail gives amounts as numbers, while the history gives its total as text with two
 * decimals.
 */
import { uniq } from 'es-toolkit/array/uniq';
import { findStore } from '@/sandbox/catalogue/stores';
import { designPicture } from '@/sandbox/designer/designs';
import { variantImageUrl } from '@/sandbox/images/imageUrl';
import { hasGiftBox } from '@/sandbox/shop/baskets/lines';
import { isWhiteGlove, productOf } from '@/sandbox/shop/baskets/products';
import { arrivalDate, STANDARD_SHIPPING, shippingMethodOfLine } from '@/sandbox/shop/baskets/shippingMethods';
import { statusOf, trackingNumberOf } from '@/sandbox/shop/orders/fulfilment';
import type { Address, Line, Order, Payment, PricedLine } from '@/sandbox/shop/types';
import { fullNameOf } from '@/sandbox/shopApi/documents/customerDocuments';
import { colourOf, sizeOf } from '@/sandbox/shopApi/documents/lineDocument';
import { shopDay, storeAddress } from '@/sandbox/shopApi/documents/shipmentDocuments';

/**
 * Typed by payment method, so a new method does not compile until it has a code here.
 */
const PAYMENT_CODES: Record<Payment['method'], string> = {
  CREDIT_CARD: 'CREDIT_CARD',
  GIFT_CERTIFICATE: 'GIFT_CARD',
  DW_APPLE_PAY: 'APPLE_PAY',
  PayPal: 'PAYPAL',
  AdyenComponent: 'KLARNA',
};

/**
 * Laid over STANDARD_SHIPPING in serviceOf, so this code, name and 50 days replace the standard
 * ones and any other field is kept.
 */
const WHITE_GLOVE = { serviceCode: 'WG_DELIVERY', name: 'White Glove Delivery', days: 50 };

/** The order services know gift boxes as a mark on a line, not as a line. */
const goodsOf = ({ pricing }: Order) => pricing.lines.filter(({ product }) => product.kind !== 'giftBox');

function serviceOf({ basket }: Order, line: Line) {
  // A pick-up line has no carrier: its service fields stay empty, and its expected day is the day
  // the order was placed.
  if (line.storeId) return undefined;
  return isWhiteGlove(productOf(line))
    ? { ...STANDARD_SHIPPING, ...WHITE_GLOVE }
    : shippingMethodOfLine(basket, line);
}

function trackingOf(order: Order, lines: Line[], origin: string) {
  // Lines without a number add nothing, and a number shared by several lines is listed once.
  const numbers = uniq(lines.flatMap((line) => trackingNumberOf(order, line) ?? []));
  return numbers.map((number) => ({ number, url: `${origin}/track?number=${number}` }));
}

/**
 * A picture of the line's own design wins over the variant's image.
 */
const pictureOf = ({ line, product, variant }: PricedLine, origin: string) =>
  designPicture(line) ?? variantImageUrl(origin, product, variant);

function historyLine(order: Order, priced: PricedLine, origin: string) {
  const { line, variant } = priced;
  // The query is dropped and the rest is cut at its last slash: images/polo?width=300 would give
  // the location "images" and the id "polo".
  const [imageUrl = ''] = pictureOf(priced, origin).split('?');
  const imageIdAt = imageUrl.lastIndexOf('/');
  const service = serviceOf(order, line);
  const tracking = trackingOf(order, [line], origin);
  return {
    ItemID: line.id,
    ExtnIpShortSku: variant.id,
    ExtnImageLocation: imageUrl.slice(0, imageIdAt),
    ExtnImageID: imageUrl.slice(imageIdAt + 1),
    CarrierServiceCode: service?.serviceCode,
    ExtnCarrierServiceDescription: service?.name,
    OrderStatuses: { OrderStatus: [{ Status: statusOf(order, line), StatusQuantity: line.quantity }] },
    TrackingDetails: {
      TrackingDetail: tracking.map(({ number, url }) => ({ TrackingNo: number, TrackingURL: url })),
    },
  };
}

/**
 * The containers are gathered from all the basket's lines, gift boxes included, while OrderLines
 * holds only the goods.
 */
export const historyEntry = (order: Order, origin: string) => ({
  OrderNo: order.number,
  OrderDate: order.placedAt.toISOString(),
  OrderStatus: order.status,
  TotalAmount: order.pricing.total.toFixed(2),
  OrderLines: { OrderLine: goodsOf(order).map((line) => historyLine(order, line, origin)) },
  Containers: {
    Container: trackingOf(order, order.basket.lines, origin).map(({ number, url }) => ({
      TrackingNo: number,
      NarvarTrackingUrl: url,
    })),
  },
});

/**
 * An absent address stays undefined. The email is passed in separately, since it belongs to the
 * basket and not to the address.
 */
const serviceAddress = (address: Address | undefined, email?: string) =>
  address && {
    firstName: address.first_name,
    lastName: address.last_name,
    customerName: fullNameOf(address),
    address1: address.address1,
    address2: address.address2,
    city: address.city,
    stateCode: address.state_code,
    postalCode: address.postal_code,
    phone: address.phone,
    email,
  };

function detailLine(order: Order, priced: PricedLine, origin: string) {
  const { basket, placedAt } = order;
  const { line, product, variant } = priced;
  const service = serviceOf(order, line);
  // A pick-up line shows the address of the basket's pick-up store. Other lines, and a store that
  // is not found, show the basket's shipping address.
  const store = line.storeId ? findStore(basket.pickUpStoreId ?? '') : undefined;
  // totalLinePromo is the line's price less its price after order discounts, so $200 brought down
  // to $150 gives 50. A line sent by courier has PICK as its shipType but SHP as its
  // deliveryMethod.
  return {
    itemId: line.id,
    skuId: variant.id,
    status: statusOf(order, line),
    description: product.name,
    itemColor: colourOf(priced) ?? 'NO COLOR',
    itemSize: sizeOf(priced),
    imgLink: pictureOf(priced, origin),
    quantity: line.quantity,
    price: priced.unitPrice.toNumber(),
    totalLinePromo: priced.price.minus(priced.afterOrderDiscount).toNumber(),
    giftWrap: hasGiftBox(line) ? [{ quantity: line.quantity }] : [],
    // A courier picks the goods up at a store, as a shopper would.
    shipType: line.storeId || service?.courier ? 'PICK' : 'SHP',
    deliveryMethod: line.storeId ? 'PICK' : 'SHP',
    deliveryMode: service?.serviceCode ?? '',
    edd: shopDay(service ? arrivalDate(service, placedAt) : placedAt, 'long'),
    shippingAddress: serviceAddress(store ? storeAddress(store) : basket.shippingAddress, basket.email),
  };
}

export function orderDetail(order: Order, origin: string) {
  const { basket, pricing } = order;
  // Used for both lines and shipments below, so the two hold the same entries.
  const lines = goodsOf(order).map((line) => detailLine(order, line, origin));
  return {
    orderNo: order.number,
    status: order.status,
    currency: 'USD',
    purchaseDate: shopDay(order.placedAt),
    customerEmail: basket.email,
    customerPhone: basket.billingAddress?.phone,
    billingAddress: serviceAddress(basket.billingAddress, basket.email),
    shippingAddress: serviceAddress(basket.shippingAddress, basket.email),
    lines,
    shipments: lines,
    payments: basket.payments.map((payment) => ({
      paymentMethod: PAYMENT_CODES[payment.method],
      amount: payment.amount.toNumber(),
    })),
    orderPromos: pricing.orderDiscounts.map(({ text, amount }) => ({
      description: text,
      amount: amount.toNumber(),
    })),
    orderTotalsAmounts: { grandTotal: pricing.total.toNumber() },
  };
}
