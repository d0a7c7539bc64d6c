/*
 * Prices a basket in stages, each feeding the next. Lines are priced and lowered by their own
 * discounts, the order discounts are worked out on what the merchandise then costs and spread over
 * it, and tax is taken on what remains of each line. Shipping and tax stay undefined while they
 * cannot be told, and the total leaves them out until then.
 */
import type { Decimal } from 'decimal.js';
import { findStore } from '@/sandbox/catalogue/stores';
import { percentOf, prorate, sum, ZERO } from '@/sandbox/shop/money';
import type { Basket, Discount, Line, Pricing, Shop } from '@/sandbox/shop/types';
import { lineDiscounts, orderDiscounts } from './discounts';
import { unitPricesOf } from './linePrices';
import { isMerchandise, isMoney, isShipped, productOf, requireVariant } from './products';
import { chosenShippingMethod, isStandardShippingFree, shippingPrice } from './shippingMethods';

const DEFAULT_TAX_PERCENT = '6';
/**
 * Percentages by state code. The zeros have to stay, because a state missing here gets the
 * default: '0' is not nullish, so AK is taxed at 0 and not at 6 percent.
 */
const TAX_PERCENT_BY_STATE: Record<string, string> = {
  AK: '0',
  CA: '7.25',
  IL: '10.25',
  NY: '8.875',
  OR: '0',
  TX: '8.25',
};

const totalOf = (discounts: Discount[]) => sum(discounts.map(({ amount }) => amount));

/** Goods are taxed where they are handed over. */
function taxOf(basket: Basket, line: Line, amount: Decimal) {
  // A known zero, unlike undefined, counts as a tax, so a basket of gift cards alone shows 0 and
  // not an open amount.
  if (isMoney(productOf(line))) return ZERO;
  const store = findStore(basket.pickUpStoreId ?? '');
  const atStore = line.storeId || !basket.lines.some(isShipped);
  const state = atStore ? store?.stateCode : basket.shippingAddress?.state_code;
  // Undefined means that the state is not known yet. An amount of 100 in NY gives 8.875, which
  // percentOf rounds half up to 8.88.
  return state ? percentOf(amount, TAX_PERCENT_BY_STATE[state] ?? DEFAULT_TAX_PERCENT) : undefined;
}

function shippingOf(basket: Basket, standardIsFree: boolean) {
  if (!basket.lines.some(isShipped)) return ZERO;
  const method = chosenShippingMethod(basket);
  return method && shippingPrice(method, standardIsFree);
}

export function priceBasket(shop: Shop, basket: Basket): Pricing {
  const member = shop.members.get(basket.customerId);

  const discountedLines = basket.lines.map((line) => {
    const { product, variant } = requireVariant(line.variantId);
    const unit = unitPricesOf(line);
    const price = unit.price.times(line.quantity);
    const discounts = lineDiscounts(product, price, basket, member);
    return {
      line,
      product,
      variant,
      unitPrice: unit.price,
      listPrice: unit.listPrice.times(line.quantity),
      price,
      discounts,
      afterItemDiscount: price.minus(totalOf(discounts)),
    };
  });

  // Other lines weigh zero instead of being left out, so that each share has the index of its
  // line.
  const merchandise = discountedLines.map(({ product, afterItemDiscount }) =>
    isMerchandise(product) ? afterItemDiscount : ZERO,
  );
  const discounts = orderDiscounts(basket, sum(merchandise));
  // A discount of 10 over weights 30, 0 and 60 gives 3.33, 0 and 6.67.
  const shares = prorate(totalOf(discounts), merchandise);
  const lines = discountedLines.map((priced, index) => {
    const afterOrderDiscount = priced.afterItemDiscount.minus(shares[index] ?? 0);
    return { ...priced, afterOrderDiscount, tax: taxOf(basket, priced.line, afterOrderDiscount) };
  });

  const subtotal = sum(lines.map((line) => line.afterItemDiscount));
  const productTotal = sum(lines.map((line) => line.afterOrderDiscount));
  // The subtotal still includes the order discounts, so a guest at 160 keeps free standard
  // shipping when 20 comes off the order.
  const standardShippingIsFree = isStandardShippingFree(subtotal, member);
  const shipping = shippingOf(basket, standardShippingIsFree);
  const knownTaxes = lines.flatMap((line) => line.tax ?? []);
  const tax = knownTaxes.length > 0 ? sum(knownTaxes) : undefined;

  return {
    lines,
    orderDiscounts: discounts,
    subtotal,
    productTotal,
    standardShippingIsFree,
    shipping,
    tax,
    total: productTotal.plus(shipping ?? 0).plus(tax ?? 0),
  };
}
