import type { ProductImage, ProductOption, ProductVariant } from '@/commerce/records/product';
import type { SelectedOptions } from '@/commerce/records/selection';
import { findColorImage } from './findColorImage';
import { getChosenValues, variantHasValues } from './variants';

export function findOption(
  options: ProductOption[] | undefined,
  optionId: string,
): ProductOption | undefined {
  return options?.find(({ id }) => id === optionId);
}

export function checkIfOptionsIncludeSearchValue(
  options: ProductOption[] | undefined,
  optionId: string,
  searched?: string,
): boolean {
  return findOption(options, optionId)?.values.some(({ value }) => value === searched) ?? false;
}

export function getFirstAvailableOptionValue(
  optionId: string,
  options?: ProductOption[],
): string | undefined {
  return findOption(options, optionId)?.values.find(({ available, value }) => available && value)?.value;
}

/** A key for every option, with a value only where there is nothing to choose. */
export function getPresetSelection(options: ProductOption[] = []): SelectedOptions {
  return Object.fromEntries(
    options.map(({ id, values }) => [id, values.length === 1 ? values[0]?.value : undefined]),
  );
}

/**
 * Marks which of an option's values can be bought together with the other choices. Until another
 * option is chosen, the backend's flags stand.
 */
export function normalizeOptionData(
  option: ProductOption,
  selection: SelectedOptions = {},
  variants: ProductVariant[] = [],
): ProductOption {
  const others = getChosenValues(selection, option.id);
  if (others.length === 0 || variants.length === 0) {
    return { ...option, values: option.values.map((entry) => ({ ...entry })) };
  }
  const buyable = variants.filter((variant) => variant.available && variantHasValues(variant, others));
  return {
    ...option,
    values: option.values.map((entry) => ({
      ...entry,
      available: buyable.some((variant) =>
        variantHasValues(variant, [{ name: option.id, value: entry.value }]),
      ),
    })),
  };
}

/** The colour option with a swatch for each value. Towels and sheeting, sold in quantities, offer every colour. */
export function normalizeColorOptions(
  option: ProductOption,
  swatches?: ProductImage[],
  variants?: ProductVariant[],
  selection?: SelectedOptions,
  isSoldInQuantities = false,
): ProductOption {
  const values = option.values.map((entry) => ({
    ...entry,
    swatch: findColorImage(swatches, entry.value)?.uri,
  }));
  return isSoldInQuantities
    ? { ...option, values: values.map((entry) => ({ ...entry, available: true })) }
    : normalizeOptionData({ ...option, values }, selection, variants);
}
