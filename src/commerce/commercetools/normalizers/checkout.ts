/*
 * Turns the platform's carts, orders, shipping methods and payments into the records that the app
 * works with. Nothing here asks the server or keeps state. Carts and orders both map their lines
 * through cartItem, which takes the locale and the option attributes from the Reading and leaves
 * texts, pictures and money to the shared helpers.
 */
import type * as Platform from '@commercetools/platform-sdk';
import { sumBy } from 'es-toolkit/math/sumBy';
import type { Reading, VersionedCart } from '@/commerce/commercetools/types';
import type { CartItem } from '@/commerce/records/cart';
import type { OrderRecord } from '@/commerce/records/order';
import type { NormalizedPayment } from '@/commerce/records/payment';
import type { ProductInventory } from '@/commerce/records/product';
import type { ShippingMethodRecord } from '@/commerce/records/shipment';
import { productVariant } from './catalogue';
import { address } from './customer';
import { image, localizedString, options, typedMoney } from './shared';

/**
 * All three price fields hold the cost of the whole line: two units at 9.99 give 19.98 in each.
 */
function cartItem(reading: Reading, line: Platform.LineItem): CartItem & { inventory: ProductInventory } {
  const { variant } = line;
  // A stated isOnStock decides alone, even when false; without it, a quantity of 3 makes the line
  // orderable and 0 does not.
  const { isOnStock, availableQuantity } = variant.availability ?? {};
  const totalPrice = typedMoney(line.totalPrice);
  return {
    itemId: line.id,
    productId: line.productId,
    quantity: line.quantity,
    handle: localizedString(reading.locale, line.productSlug) ?? '',
    title: localizedString(reading.locale, line.name) ?? '',
    totalPrice,
    price: totalPrice,
    originalPrice: totalPrice,
    images: variant.images?.map(image),
    inventory: { orderable: isOnStock ?? (availableQuantity ?? 0) > 0, stock: availableQuantity },
    options: options(reading, [variant]),
    variants: [productVariant(reading, variant)],
  };
}

const lineItem = (reading: Reading, line: Platform.LineItem) => ({ ...cartItem(reading, line), gift: false });

/**
 * A code is valid in the state MatchesCart and in no other. While its reference is not expanded,
 * obj is missing and the id stands in for the code.
 */
export const cart = (reading: Reading, record: Platform.Cart): VersionedCart => ({
  id: record.id,
  version: record.version,
  items: record.lineItems.map((line) => cartItem(reading, line)),
  total: typedMoney(record.totalPrice),
  // The cart names a code only by reference.
  promos: record.discountCodes.map(({ state, discountCode: { id, obj } }) => ({
    id,
    code: obj?.code ?? id,
    valid: state === 'MatchesCart',
  })),
  shipments: [],
  payments: [],
});

/**
 * The spread has to come first, since the later keys replace what cart() set. The total becomes
 * the gross amount, undefined while the cart has no taxed price.
 */
export const normalizeShippingMethodSet = (reading: Reading, record: Platform.Cart): VersionedCart => ({
  ...cart(reading, record),
  items: record.lineItems.map((line) => lineItem(reading, line)),
  subtotal: typedMoney(record.totalPrice),
  total: record.taxedPrice && typedMoney(record.taxedPrice.totalGross),
  shipping: record.shippingInfo && typedMoney(record.shippingInfo.price),
});

export function order(reading: Reading, record: Platform.Order): OrderRecord {
  const gross = record.taxedPrice?.totalGross;
  const currency = gross?.currencyCode ?? 'USD';
  // Added up in cents, so portions of 150 and 50 make 2.00. A sum of 0 leaves orderTax undefined.
  const tax = sumBy(record.taxedPrice?.taxPortions ?? [], ({ amount }) => amount.centAmount);
  const billingAddress = record.billingAddress && address(record.billingAddress);
  const shippingAddress = record.shippingAddress && address(record.shippingAddress);
  return {
    billingAddress,
    confirmationStatus: record.orderState,
    creationDate: new Date(record.createdAt),
    currency,
    customerName: shippingAddress?.fullName || billingAddress?.fullName || '',
    orderId: record.orderNumber ?? record.id,
    orderTax: tax ? typedMoney({ centAmount: tax, currencyCode: currency }) : undefined,
    orderTotal: gross?.centAmount ? typedMoney(gross) : undefined,
    payments: [],
    shipments: [],
    productItems: record.lineItems.map((line) => lineItem(reading, line)),
    status: record.orderState,
  };
}

export function shippingMethod({
  id,
  name,
  description,
  zoneRates,
}: Platform.ShippingMethod): ShippingMethodRecord {
  // Just the first rate of the first zone counts; without one the price is undefined and no
  // promotion is listed.
  const rate = zoneRates[0]?.shippingRates[0];
  // Zero is ruled out in cents, because a Decimal is an object and truthy even at 0. A threshold
  // of 5000 reads "Free above 50".
  const freeAbove = rate?.freeAbove?.centAmount ? typedMoney(rate.freeAbove).value : undefined;
  return {
    id,
    name,
    description,
    externalShippingMethod: '',
    price: rate && typedMoney(rate.price),
    shippingPromotions: freeAbove
      ? [{ id: '1', name: 'Free Shipping', calloutMessage: `Free above ${freeAbove}` }]
      : [],
  };
}

export const payment = ({ id, amountPlanned }: Platform.MyPayment): NormalizedPayment => ({
  id,
  amount: typedMoney(amountPlanned),
});
