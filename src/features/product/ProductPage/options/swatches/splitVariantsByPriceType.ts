/*
 * Divides the colours of a product into regular and sale ones and finds the range of the sale
 * prices. Colours are compared as lower-case keys taken from the variants, then turned back into
 * the option's own swatches.
 */
import { compact } from 'es-toolkit/array/compact';
import { difference } from 'es-toolkit/array/difference';
import { partition } from 'es-toolkit/array/partition';
import { sortBy } from 'es-toolkit/array/sortBy';
import { uniq } from 'es-toolkit/array/uniq';
import { getVariantOptionValue } from '@/commerce/products/variants';
import type { ProductOption, ProductOptionValue, ProductVariant } from '@/commerce/records/product';

const colorKeys = (variants: ProductVariant[], optionId: string) =>
  uniq(variants.flatMap((variant) => getVariantOptionValue(variant, optionId)?.toLowerCase() ?? []));

/**
 * A match by value anywhere in the list beats one by name.
 */
const getSwatch = (values: ProductOptionValue[], key: string) =>
  values.find(({ value }) => value.toLowerCase() === key) ??
  values.find(({ name }) => name.toLowerCase() === key);

/** Sorts colours in the order of their first variant. One with any variant on sale is a sale colour only. */
export function splitVariantsByPriceType({ id, values }: ProductOption, variants: ProductVariant[]) {
  const [onSale, others] = partition(variants, ({ priceType }) => priceType.includes('sale'));
  const saleKeys = colorKeys(onSale, id);
  // A key without a swatch is dropped.
  const toSwatches = (keys: string[]) => keys.flatMap((key) => getSwatch(values, key) ?? []);
  const prices = sortBy(compact(onSale.map(({ price }) => price)), [({ value }) => value.toNumber()]);
  // Sale prices of 10 and 15 give both ends; two of 10 give `price` alone, and none give neither.
  const [price, maxPrice] = [prices[0], prices.at(-1)];
  return {
    regular: toSwatches(difference(colorKeys(others, id), saleKeys)),
    sale: toSwatches(saleKeys),
    salePrice: {
      priceType: 'range' as const,
      price,
      maxPrice: price?.value.eq(maxPrice?.value ?? 0) ? undefined : maxPrice,
    },
  };
}
