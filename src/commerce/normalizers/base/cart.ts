/*
 * Turns a basket document into a cart record. The currency is settled once, from the basket or
 * else the caller's fallback, and then handed to the mappers of lines, coupons, shipments and
 * payments so that their amounts agree. Each line is built in two layers: what the line itself
 * says, then what the caller's product details add. Without product details the cart still comes
 * out whole, but its lines lack images, options and the like.
 */
import { address } from '@/commerce/normalizers/address';
import { makeCurrency } from '@/commerce/normalizers/money';
import { toDate } from '@/commerce/normalizers/toDate';
import type {
  BonusDiscountLineItem,
  CartItemRecord,
  CartPromo,
  CartRecord,
  LinePromotion,
} from '@/commerce/records/cart';
import type { NormalizedProduct } from '@/commerce/records/product';
import type {
  BasketDocument,
  BonusDiscountLineItemDocument,
  CouponItemDocument,
  ProductItemDocument,
} from '@/commerce/wire/basket';
import { customerAccount } from './customers';
import { payment } from './payments';
import { shipments } from './shipments';

/**
 * An adjustment without a promotion id is dropped, since flatMap flattens its empty array away. A
 * line with no adjustment list gives undefined, not an empty list.
 */
function promotions(line: ProductItemDocument, currency: string): LinePromotion[] | undefined {
  return line.price_adjustments?.flatMap(({ promotion_id: id, item_text: text, price }) =>
    id ? [{ id, text, price: makeCurrency(price, currency) }] : [],
  );
}

/** What a line says of itself, without its product's details. */
export function cartItem(line: ProductItemDocument, currency: string): CartItemRecord {
  // The price and originalPrice both start from base_price, while totalPrice takes the line's own
  // price. A missing quantity counts as 1, but a quantity of 0 is kept because ?? replaces only
  // null and undefined.
  return {
    itemId: line.item_id || '',
    productId: line.product_id || '',
    title: line.product_name || '',
    handle: line.product_id || '',
    quantity: Number(line.quantity ?? 1),
    itemText: line.item_text,
    price: makeCurrency(line.base_price, currency),
    originalPrice: makeCurrency(line.base_price, currency),
    totalPrice: makeCurrency(line.price, currency),
    promotions: promotions(line, currency),
    bonusDiscountLineItemId: line.bonus_discount_line_item_id,
  };
}

/**
 * Looks the line's product up by id, then that product's master in the same list. For a line of
 * "12-red" whose master is "12", options and variants come from "12" if it was supplied, and
 * otherwise from "12-red". Images, description and brand prefer the product itself and use the
 * master to fill gaps. Availability is never borrowed from the master.
 */
function lineDetails(productId: string | undefined, products: NormalizedProduct[] = []) {
  const detail = products.find(({ id }) => id === productId);
  const master = products.find(({ id }) => id === detail?.master?.id);
  // An empty image list counts as present because of ??, whereas an empty description or brand
  // gives way to the master's.
  return {
    images: detail?.images ?? master?.images,
    description: detail?.description || master?.description,
    brand: detail?.brand || master?.brand,
    available: detail?.available,
    options: (master ?? detail)?.options,
    variants: (master ?? detail)?.variants,
  };
}

/**
 * Takes the first order-level adjustment that carries the coupon's code; adjustments on single
 * lines are not searched.
 */
function getPromoValue(basket: BasketDocument, code: string, currency: string) {
  const adjustment = basket.order_price_adjustments?.find(({ coupon_code }) => coupon_code === code);
  return makeCurrency(adjustment?.price, currency);
}

/**
 * The basket is needed beside the coupon because the coupon's value is read from the basket's
 * adjustments.
 */
export function couponEntry(coupon: CouponItemDocument, basket: BasketDocument, currency: string): CartPromo {
  const { code = '', valid = false } = coupon;
  const value = getPromoValue(basket, code, currency);
  return { id: coupon.coupon_item_id || '', code, valid, value, status: coupon.status_code };
}

/**
 * A missing or zero maximum becomes 1.
 */
function bonusDiscountLineItem(document: BonusDiscountLineItemDocument): BonusDiscountLineItem {
  return {
    id: document.id,
    maxBonusItems: document.max_bonus_items || 1,
    promotionId: document.promotion_id,
    bonusProducts: (document.bonus_products ?? []).map(({ product_id, title }) => ({
      id: product_id || '',
      title: title || '',
    })),
  };
}

/**
 * The overloads let a caller that surely has a basket skip the check for undefined.
 */
export function cart(
  basket: BasketDocument,
  fallbackCurrency: string,
  productDetails?: NormalizedProduct[],
): CartRecord;
export function cart(
  basket: BasketDocument | undefined,
  fallbackCurrency: string,
  productDetails?: NormalizedProduct[],
): CartRecord | undefined;
export function cart(
  basket: BasketDocument | undefined,
  fallbackCurrency: string,
  productDetails?: NormalizedProduct[],
): CartRecord | undefined {
  if (!basket) return undefined;
  const currency = basket.currency || fallbackCurrency;
  return {
    id: basket.basket_id,
    creationDate: toDate(basket.creation_date),
    lastModified: toDate(basket.last_modified),
    customerInfo: customerAccount(basket.customer_info),
    items: (basket.product_items ?? []).map((line) => ({
      ...cartItem(line, currency),
      ...lineDetails(line.product_id, productDetails),
    })),
    productDetails,
    subtotal: makeCurrency(basket.product_sub_total, currency),
    total: makeCurrency(basket.order_total || basket.product_total, currency),
    shipping: makeCurrency(basket.shipping_total, currency),
    tax: makeCurrency(basket.tax_total, currency),
    promos: (basket.coupon_items ?? []).map((coupon) => couponEntry(coupon, basket, currency)),
    shipments: shipments(basket.shipments, currency),
    billingAddress: address(basket.billing_address),
    payments: (basket.payment_instruments ?? []).map((document) => payment(document, currency)),
    bonusDiscountLineItems: (basket.bonus_discount_line_items ?? []).map(bonusDiscountLineItem),
  };
}
