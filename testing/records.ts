/*
 * Builds complete products, carts, orders and accounts from fixed defaults, with the caller's
 * fields laid over them. The overlay is shallow: a field that is named replaces the whole default,
 * even when its value is undefined. Nothing is worked out from anything else, so a test that
 * changes one amount must also name the totals that should follow.
 */
import { Decimal } from 'decimal.js';
import { PLAIN_PRODUCT } from '@/commerce/products/plainProduct';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { PlacedOrder, PlacedOrderItem } from '@/commerce/records/order';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { Currency } from '@/foundation/money/types';

// Small app records for tests of pure rules. A test names only the fields that it is about.

export const usd = (amount: number): Currency => ({ value: new Decimal(amount), currencyCode: 'USD' });

export const aProduct = (fields: Partial<NormalizedProduct> = {}): NormalizedProduct => ({
  ...PLAIN_PRODUCT,
  id: 'P1',
  title: 'Knit Shirt',
  handle: 'P1',
  price: usd(40),
  images: [],
  variants: [],
  available: true,
  stockLevel: 5,
  ...fields,
});

/**
 * The id becomes V1, but the handle stays P1 unless the test names it.
 */
export const aVariantProduct = (fields: Partial<NormalizedProduct> = {}) =>
  aProduct({ id: 'V1', type: { variant: true }, master: { id: 'M1' }, ...fields });

/**
 * Made once and shared by cart and order lines, price objects included, so a test should replace a
 * price, not change it in place.
 */
const line = {
  itemId: 'L1',
  productId: 'V1',
  title: 'Knit Shirt',
  handle: 'V1',
  quantity: 1,
  price: usd(30),
  originalPrice: usd(30),
};

export const aCartLine = (fields: Partial<CartItem> = {}): CartItem => ({ ...line, ...fields });

/**
 * With two lines passed as `items`, `itemCount` is still 1 and `total` still 30 dollars.
 */
export const aCart = (fields: Partial<NormalizedCart> = {}): NormalizedCart => ({
  id: 'B1',
  items: [aCartLine()],
  itemCount: 1,
  total: usd(30),
  promos: [],
  shipments: [],
  payments: [],
  ...fields,
});

export const anOrderLine = (fields: Partial<PlacedOrderItem> = {}): PlacedOrderItem => ({
  ...line,
  totalPrice: usd(30),
  shipmentId: 'me',
  gift: false,
  bopis: false,
  isGiftWrapProduct: false,
  c_hasGiftBox: false,
  c_isVGC: false,
  ...fields,
});

/**
 * The defaults add up: 30 + 0 + 0 = 30. With `shipping: usd(10)`, both `total` and `orderTotal`
 * stay at 30.
 */
export const anOrder = (fields: Partial<PlacedOrder> = {}): PlacedOrder => ({
  orderId: 'O1',
  customerName: 'Ada Byron',
  productItems: [anOrderLine()],
  payments: [],
  shipments: [],
  promos: [],
  subtotal: usd(30),
  shipping: usd(0),
  tax: usd(0),
  total: usd(30),
  orderTotal: usd(30),
  ...fields,
});

export const anAccount = (fields: Partial<CustomerAccount> = {}): CustomerAccount => ({
  customerId: 'C1',
  customerNumber: '0001',
  email: 'ada@example.com',
  login: 'ada@example.com',
  firstName: 'Ada',
  lastName: 'Byron',
  ...fields,
});
