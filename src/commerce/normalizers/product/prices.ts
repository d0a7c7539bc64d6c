/*
 * Derives prices and the price type that goes with them. Variants are priced first by
 * `normalizeVariantPrice`; `normalizeMasterPrice` then gathers their results with the document's
 * own amounts into a selling and a list span, from which the type follows.
 */
import { makeCurrency } from '@/commerce/normalizers/money';
import type { PriceType, ProductPrice, ProductVariant } from '@/commerce/records/product';
import type { PriceBookAmounts, ProductDocument } from '@/commerce/wire/product';
import type { Currency } from '@/foundation/money/types';

const LIST_PRICE_BOOK = 'vevozadurodu-us-usd-list-prices';

/** `high` is absent when all the amounts are equal. */
interface Span {
  low?: Currency;
  high?: Currency;
}

/**
 * A missing amount equals nothing, not even another missing one.
 */
const isSame = (a?: Currency, b?: Currency) => Boolean(a && b && (a === b || a.value.eq(b.value)));

function spanOf(amounts: Set<Currency | undefined>): Span {
  const sorted = [...amounts]
    .filter((money) => money !== undefined)
    .sort((a, b) => a.value.comparedTo(b.value));
  // With no amounts left, both ends are undefined.
  const [low] = sorted;
  const high = sorted.at(-1);
  return { low, high: isSame(low, high) ? undefined : high };
}

export function normalizeVariantPrice(
  amount: number | undefined,
  priceBooks: PriceBookAmounts | undefined,
  currency: string,
): ProductPrice {
  // A zero amount counts as no price.
  const price = amount ? makeCurrency(amount, currency) : undefined;
  const listPrice = makeCurrency(priceBooks?.[LIST_PRICE_BOOK], currency);
  const originalPrice = isSame(price, listPrice) ? undefined : listPrice;
  // Any non-zero list price that differs makes a sale, whether higher or lower.
  return { priceType: originalPrice?.value.isZero() === false ? 'sale' : 'basic', price, originalPrice };
}

function masterPriceType(
  document: ProductDocument,
  variantTypes: Set<PriceType>,
  selling: Span,
  list: Span,
): PriceType {
  if (variantTypes.has('sale')) {
    const allOnSale = variantTypes.size === 1;
    // Variants at 80/100 and 120/120 have list prices from 100 to 120 and only one on sale, hence
    // `sale-range-partial`.
    if (list.high) return allOnSale ? 'sale-range-full' : 'sale-range-partial';
    return allOnSale && !selling.high ? 'sale' : 'sale-partial';
  }
  // Reached when no variant is on sale, so a list price of 75 over a price of 60 decides here.
  if (list.low && !isSame(list.low, selling.low)) return 'sale';
  return document.price && document.price_max ? 'range' : 'basic';
}

/** The price range of a master or a set, over its own price and those of its variants. */
export function normalizeMasterPrice(
  document: ProductDocument,
  currency: string,
  variants: ProductVariant[],
): ProductPrice {
  const prices = new Set([makeCurrency(document.price, currency)]);
  const listPrices = new Set([makeCurrency(document.prices?.[LIST_PRICE_BOOK], currency)]);
  const variantTypes = new Set<PriceType>();
  for (const { price, originalPrice, priceType } of variants) {
    prices.add(price);
    // A variant without a list price of its own, or with a zero one, adds its selling price to the
    // list span.
    listPrices.add(originalPrice?.value.isZero() ? price : (originalPrice ?? price));
    variantTypes.add(priceType);
  }
  const selling = spanOf(prices);
  const list = spanOf(listPrices);
  return {
    priceType: masterPriceType(document, variantTypes, selling, list),
    price: selling.low,
    maxPrice: selling.high,
    originalPrice: list.low,
    originalPriceMax: list.high,
  };
}
