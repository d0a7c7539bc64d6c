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

const isSame = (a?: Currency, b?: Currency) => Boolean(a && b && (a === b || a.value.eq(b.value)));
const unlessZero = (money?: Currency) => (money?.value.isZero() ? undefined : money);

function spanOf(amounts: (Currency | undefined)[]): Span {
  const sorted = [...new Set(amounts)]
    .filter((money) => money !== undefined)
    .sort((a, b) => a.value.comparedTo(b.value));
  const [low] = sorted;
  const high = sorted.at(-1);
  return { low, high: isSame(low, high) ? undefined : high };
}

export function normalizeVariantPrice(
  amount: number | undefined,
  priceBooks: PriceBookAmounts | undefined,
  currency: string,
): ProductPrice {
  const price = amount ? makeCurrency(amount, currency) : undefined;
  const listAmount = priceBooks?.[LIST_PRICE_BOOK];
  const isListed = price && Number(listAmount) === amount;
  const originalPrice = isListed ? undefined : makeCurrency(listAmount, currency);
  return { priceType: originalPrice && Number(listAmount) ? 'sale' : 'basic', price, originalPrice };
}

function masterPriceType(
  document: ProductDocument,
  variants: ProductVariant[],
  selling: Span,
  list: Span,
): PriceType {
  const onSale = variants.filter(({ priceType }) => priceType === 'sale').length;
  if (onSale > 0) {
    const allOnSale = onSale === variants.length;
    if (list.high) return allOnSale ? 'sale-range-full' : 'sale-range-partial';
    return allOnSale && !selling.high ? 'sale' : 'sale-partial';
  }
  if (list.low && !isSame(list.low, selling.low)) return 'sale';
  return document.price && document.price_max ? 'range' : 'basic';
}

/** The price range of a master or a set, over its own price and those of its variants. */
export function normalizeMasterPrice(
  document: ProductDocument,
  currency: string,
  variants: ProductVariant[],
): ProductPrice {
  const selling = spanOf([makeCurrency(document.price, currency), ...variants.map(({ price }) => price)]);
  const list = spanOf([
    makeCurrency(document.prices?.[LIST_PRICE_BOOK], currency),
    ...variants.map(({ originalPrice, price }) => unlessZero(originalPrice) ?? price),
  ]);
  return {
    priceType: masterPriceType(document, variants, selling, list),
    price: selling.low,
    maxPrice: selling.high,
    originalPrice: list.low,
    originalPriceMax: list.high,
  };
}
