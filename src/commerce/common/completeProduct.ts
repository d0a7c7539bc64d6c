import { findOption } from '@/commerce/products/options';
import type { NormalizedProduct, ProductOption, ProductVariant } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import { ProductImageGroupsType } from '@/foundation/constants/product';

const { LIFESTYLE, SWATCH } = ProductImageGroupsType;

interface Choices<Variant> {
  options?: ProductOption[];
  variants?: Variant[];
}

/** The screens know colour and size by these ids. */
function knownId(id: string): string {
  if (/colou?r/i.test(id)) return OptionIDs.colorname;
  return /size/i.test(id) ? OptionIDs.primarysize : id;
}

/** Has options go by the ids that the screens know, and their values by what the shopper calls them. */
export function completeChoices<Variant extends Pick<ProductVariant, 'available' | 'optionValues'>>({
  options = [],
  variants = [],
}: Choices<Variant>) {
  const nameOf = (id: string, value: string) =>
    findOption(options, id)?.values.find((entry) => entry.value === value)?.name ?? value;
  const named = variants.map((variant) => ({
    ...variant,
    // One of which nothing is known can be had.
    available: variant.available ?? true,
    optionValues: variant.optionValues.map(({ name, value }) => ({
      name: knownId(name),
      value: nameOf(name, value),
    })),
  }));
  const isSold = (id: string, value: string) =>
    named.some(
      ({ available, optionValues }) =>
        available && optionValues.some((entry) => entry.name === id && entry.value === value),
    );
  return {
    variants: named,
    options: options.map(({ id, name, values }) => ({
      id: knownId(id),
      name: name.charAt(0).toUpperCase() + name.slice(1),
      values: values.map((entry) => ({
        name: entry.name,
        value: entry.name,
        available: entry.available ?? isSold(knownId(id), entry.name),
      })),
    })),
  };
}

/** Completes a product for the screens, which look for its pictures by view type. */
export const completeProduct = (product: NormalizedProduct): NormalizedProduct => ({
  ...product,
  ...completeChoices(product),
  imageGroups: { [LIFESTYLE]: product.images, [SWATCH]: [] },
});
