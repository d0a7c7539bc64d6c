import { findOption } from '@/commerce/products/options';
import { getAllVariantsByOneOption, getChosenValues, variantHasValues } from '@/commerce/products/variants';
import type { ProductOption, ProductVariant } from '@/commerce/records/product';
import type { HomeOptionValue, SelectedOptions } from '@/commerce/records/selection';

const pricesOf = (variants: ProductVariant[]) =>
  variants.flatMap(({ price }) => (price ? [price.value.toNumber()] : []));

/** An option's values, each with what choosing it would mean beside the other choices. */
export function getNormalizedHomeOptionValues(
  option: ProductOption,
  variants: ProductVariant[] = [],
  selection: SelectedOptions = {},
): HomeOptionValue[] {
  const others = getChosenValues(selection, option.id);
  return option.values.map((entry) => {
    const withValue = getAllVariantsByOneOption(variants, option.id, entry.value);
    const matching = withValue.filter((variant) => variantHasValues(variant, others));
    const disabled = matching.length === 0;
    return {
      ...entry,
      // A combination that is not made is false; one that is only sold out has no flag.
      available: disabled ? false : matching.find(({ available }) => available)?.available,
      disabled,
      priceRange: pricesOf(disabled ? withValue : matching),
      matchedVariants: [...new Set([...matching, ...withValue])],
    };
  });
}

/** The first product's options, with the values that the second adds to them. */
export function mergeProductOptions(
  first: ProductOption[] = [],
  second: ProductOption[] = [],
): ProductOption[] {
  return first.map((option) => {
    const added = findOption(second, option.id)?.values.filter(
      (entry) => !option.values.some(({ name, value }) => name === entry.name && value === entry.value),
    );
    return added?.length ? { ...option, values: [...option.values, ...added] } : option;
  });
}

export function optionValueMatchedSelectedMaterial(
  selectedMaterials: Record<string, boolean>,
  mainMaterial: Record<string, boolean> = {},
): boolean {
  return Object.entries(selectedMaterials).some(([material, isTicked]) => isTicked && mainMaterial[material]);
}
