/*
 * Works out what can be chosen on a product: its variants with their prices, its options and its
 * additional options. The colour filter `c_filteredColors` is applied to variants and option
 * values alike, so the two stay in step.
 */
import { option, variant } from '@/commerce/normalizers/base/products';
import type { ProductAdditionalOption, ProductOption, ProductVariant } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import type { ProductDocument, ProductOptionDocument, VariantDocument } from '@/commerce/wire/product';
import { normalizeVariantPrice } from './prices';

/** The site may restrict a product to some of its colours. */
function offersColor({ c_filteredColors: colors }: ProductDocument, color?: string): boolean {
  // No list means no restriction, but an empty list refuses every colour. With a list, a variant
  // without a colour is refused too.
  return !colors || (color !== undefined && colors.includes(color));
}

function filterVariantsByFilteredColors(document: ProductDocument): VariantDocument[] {
  const variants = document.variants ?? [];
  if (!document.c_filteredColors) return variants;
  return variants.filter(({ variation_values: values }) =>
    offersColor(document, values?.[OptionIDs.colorname]),
  );
}

/** The variants on offer: the document's own, then those of its set products. */
export function productVariants(document: ProductDocument, currency: string): ProductVariant[] {
  const sources = [document, ...(document.set_products ?? [])];
  // One map serves all sources, and a later entry replaces an earlier one for the same product id,
  // so a set product's price book wins over the set's own.
  const priceBooks = new Map(sources.flatMap(({ c_priceBooks }) => Object.entries(c_priceBooks ?? {})));
  return sources.flatMap((source) =>
    filterVariantsByFilteredColors(source).map((entry) => ({
      ...variant(entry, source.variation_attributes),
      ...normalizeVariantPrice(entry.price, priceBooks.get(entry.product_id), currency),
    })),
  );
}

/**
 * Only the colour option loses values; it stays in the list even when none are left.
 */
export function productOptions(document: ProductDocument): ProductOption[] | undefined {
  return document.variation_attributes
    ?.map(option)
    .map((entry) =>
      entry.id === OptionIDs.colorname
        ? { ...entry, values: entry.values.filter(({ value }) => offersColor(document, value)) }
        : entry,
    );
}

export function additionalOption(document: ProductOptionDocument): ProductAdditionalOption {
  return {
    id: document.id,
    name: document.name || '',
    values: (document.values ?? []).map(({ id, name, price }) => ({ id, name: name || '', price })),
  };
}
