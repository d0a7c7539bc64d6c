import difference from 'lodash/difference';
import partition from 'lodash/partition';
import uniq from 'lodash/uniq';
import type { ProductOptionValue, ProductVariant } from '@/commerce/records/product';

const colorKeys = (variants: ProductVariant[]) =>
  uniq(variants.flatMap(({ optionValues: [color] }) => color?.value.toLowerCase() ?? []));

const getSwatch = (values: ProductOptionValue[], key: string) =>
  values.find(({ value }) => value.toLowerCase() === key) ??
  values.find(({ name }) => name.toLowerCase() === key);

/** Sorts colours in the order of their first variant. One with any variant on sale is a sale colour only. */
export function splitVariantsByPriceType(variants: ProductVariant[], values: ProductOptionValue[]) {
  const [onSale, others] = partition(variants, ({ priceType }) => priceType.includes('sale'));
  const saleKeys = colorKeys(onSale);
  const toSwatches = (keys: string[]) => keys.flatMap((key) => getSwatch(values, key) ?? []);
  return { sale: toSwatches(saleKeys), regular: toSwatches(difference(colorKeys(others), saleKeys)) };
}
