/*
 * Reports the order confirmation and two taps on placed orders. For the confirmation, each order
 * line is matched with its product details and turned into an analytics product, one shipment is
 * chosen to supply the address and method, and the events string is built from the order's totals.
 * `sendScreenView` receives it all as one flat object, where missing address parts become ''.
 */
import { Decimal } from 'decimal.js';
import type { AnalyticsProduct } from '@/analytics/dispatcher/AnalyticsTypes';
import { amountText, unitPriceText } from '@/analytics/hits/analyticsProducts';
import { getPriceTypeCode, getProductStockMessage } from '@/analytics/hits/productFacts';
import { customAdobeSerializeProducts } from '@/analytics/hits/productsString';
import { neverRejecting } from '@/analytics/neverFailing';
import { findLineProduct } from '@/commerce/cart/lines';
import { isPickUp } from '@/commerce/delivery/shippingMethods';
import { getMasterIdForPdp } from '@/commerce/products/getMasterIdForPdp';
import type { PlacedOrder, PlacedOrderItem } from '@/commerce/records/order';
import { PaymentInstruments } from '@/commerce/records/payment';
import type { NormalizedProduct } from '@/commerce/records/product';
import { DeliveryOption } from '@/commerce/records/store';
import { DONATION_PRODUCT_ID } from '@/foundation/constants/commerce';
import { commonActionEvent } from './defineEvent';
import { sendScreenView } from './screenViews';

type ProductDetails = NormalizedProduct[] | undefined;

/**
 * A missing, NaN or infinite discount counts as 0, so a single bad line cannot spoil the order's
 * sum.
 */
function discountOf({ discountPrice }: PlacedOrderItem): Decimal {
  return discountPrice?.value.isFinite() ? discountPrice.value : new Decimal(0);
}

/**
 * Works without product details too: the line's own id then replaces the master id, and the stock
 * message is empty.
 */
function toAnalyticsProduct(line: PlacedOrderItem, productDetails: ProductDetails): AnalyticsProduct {
  const product = findLineProduct(line, productDetails);
  // A quantity of 0 or none becomes 1, because the line total is divided by it to get the unit
  // price.
  const quantity = line.quantity || 1;
  const total = amountText(line.totalPrice);
  // The line's discount and total travel with the product, for example `event64=5.00|event65=100`.
  return {
    category: product?.c_CategoryCode ?? '',
    identifier: product ? getMasterIdForPdp(product) : line.productId,
    name: line.title,
    quantity,
    price: unitPriceText(line.totalPrice, quantity),
    events: { event64: discountOf(line).toFixed(2), event65: total },
    eVars: {
      eVar20: line.c_CategoryCode || product?.c_CategoryCode || '',
      eVar22: line.title,
      eVar24: getPriceTypeCode(product),
      eVar25: product ? getProductStockMessage(product) : '',
      eVar28: line.productId,
      eVar40: '',
    },
  };
}

/** The pick-up shipment when all goods are picked up, else the one that is delivered. */
function findMainShipment(order: PlacedOrder, productDetails: ProductDetails) {
  // A line without product details counts as goods unless it has the donation's id.
  const isGoods = (line: PlacedOrderItem) => {
    const product = findLineProduct(line, productDetails);
    const isDonation = product?.c_isDonationProduct || line.productId === DONATION_PRODUCT_ID;
    return !isDonation && !product?.isGiftWrapProduct && !product?.c_isVirtualGiftCard;
  };
  // `every` is true for an empty list, so an order without goods looks for a pick-up shipment and
  // gets undefined if it has none.
  const isAllPickUp = order.productItems
    .filter(isGoods)
    .every(({ shipmentId }) => shipmentId === DeliveryOption.Store);
  return order.shipments.find((shipment) => isPickUp(shipment) === isAllPickUp);
}

function orderEvents(order: PlacedOrder, isRepeatView: boolean): string {
  // The leading 0 gives `Decimal.sum` an argument even when the order has no lines.
  const discount = Decimal.sum(0, ...order.productItems.map(discountOf));
  // `event64` and `event65` stand without values here because their amounts are written per
  // product. With a discount of 5 and tax of 8.25, the string holds `event59=5` and
  // `event63=8.25`.
  return [
    ...(isRepeatView ? [] : ['purchase']),
    `event59=${discount}`,
    "event60='',event61='',event62='',event77=''",
    `event63=${amountText(order.tax)}`,
    'event64,event65',
  ].join(',');
}

/** The purchase is counted on the first view only. */
export const orderConfirmationScreenViewEvent = neverRejecting(
  async (
    order: PlacedOrder,
    productDetails: ProductDetails,
    pageHierarchy: string = '',
    previousPageName?: string,
    userId?: string,
    isRepeatView: boolean = false,
  ) => {
    const { billingAddress, payments, productItems: lines } = order;
    const shipment = findMainShipment(order, productDetails);
    // Looks at all lines, donations included, so an order can count as split while its main
    // shipment is the pick-up.
    const hasLineFor = (option: DeliveryOption) => lines.some(({ shipmentId }) => shipmentId === option);
    // Other payment methods and cards without a type yield an empty array, which `flatMap` drops.
    // The last type left is the one reported, so a gift certificate followed by a Visa card gives
    // 'Visa'.
    const cardTypes = payments.flatMap(({ paymentMethodId, paymentCard }) =>
      paymentMethodId === PaymentInstruments.CREDIT_CARD ? paymentCard?.cardType || [] : [],
    );

    await sendScreenView(
      { screenName: 'Confirmation', pageType: 'confirmation', pageHierarchy, previousPageName, userId },
      {
        billingcity: billingAddress?.city ?? '',
        billingcountry: billingAddress?.countryCode ?? '',
        billingstate: billingAddress?.stateCode ?? '',
        billingzipcode: billingAddress?.postalCode ?? '',
        currencycode: 'USD',
        orderid: order.orderId,
        orderisgift: lines.some(({ gift }) => gift),
        orderissplitshipment: hasLineFor(DeliveryOption.Home) && hasLineFor(DeliveryOption.Store),
        orderlevelcoupon: '',
        orderpaymentmethod: payments.flatMap(({ paymentMethodId }) => paymentMethodId || []).join(','),
        orderpaymenttype: cardTypes.at(-1) ?? '',
        ordershippingmethod: shipment?.shippingMethod?.id ?? '',
        ordershippingcity: shipment?.address?.city ?? '',
        ordershippingcountry: shipment?.address?.countryCode ?? '',
        ordershippingstate: shipment?.address?.stateCode ?? '',
        ordershippingzipcode: shipment?.address?.postalCode ?? '',
        ordertransactiontype: 'app',
        '&&products': customAdobeSerializeProducts(
          lines.map((line) => toAnalyticsProduct(line, productDetails)),
        ),
        '&&events': orderEvents(order, isRepeatView),
      },
    );
  },
);

/**
 * This tap and the one below wait for the common properties, so their hits leave after the call
 * has returned.
 */
export const trackPackageSDDAnalyticsEvent = commonActionEvent('Same Day Delivery', () => ({
  actionName: 'SameDayDeliveryTrackPackage',
  eventName: 'Same Day Delivery track package',
  '&&events': 'event246',
}));

export const exchangeAndReturnClickAnalyticsEvent = commonActionEvent('Exchange & Return', () => ({
  actionName: 'exchangeReturnStart',
  '&&events': 'event187',
}));
