/*
 * Works out the price fields of product documents from their variants.
 */
import type { Variant } from '@/sandbox/catalogue/types';

const LIST_BOOK = 'vevozadurodu-us-usd-list-prices';
const SALE_BOOK = 'vevozadurodu-us-usd-sale-prices';

/**
 * With a list price of 80 and a price of 60 both books appear; at 80 and 80 the sale book is left
 * out.
 */
const priceBooks = <T>(listPrice: T, price: T) => ({
  [LIST_BOOK]: listPrice,
  ...(price !== listPrice && { [SALE_BOOK]: price }),
});

/**
 * An empty list gives Infinity.
 */
export const lowestPrice = (variants: Variant[]) => Math.min(...variants.map(({ price }) => Number(price)));

/** The prices of a document that stands for these variants: one, or a whole product's. */
export function priceFields(variants: Variant[]) {
  // Each figure is taken on its own, so the lowest price and the lowest list price may belong to
  // different variants.
  const price = lowestPrice(variants);
  const highest = Math.max(...variants.map((variant) => Number(variant.price)));
  const listPrice = Math.min(...variants.map((variant) => Number(variant.listPrice)));
  return {
    currency: 'USD',
    price,
    price_max: highest > price ? highest : undefined,
    prices: priceBooks(listPrice, price),
  };
}

export const priceBooksByVariant = (variants: Variant[]) =>
  Object.fromEntries(variants.map(({ id, listPrice, price }) => [id, priceBooks(listPrice, price)]));
