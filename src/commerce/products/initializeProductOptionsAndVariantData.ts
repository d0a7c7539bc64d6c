import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import { type MultiSelectedVariant, OptionIDs, type SelectedOptions } from '@/commerce/records/selection';
import {
  checkIfOptionsIncludeSearchValue,
  getFirstAvailableOptionValue,
  getPresetSelection,
} from './options';
import {
  getAllVariantsByOneOption,
  getSelectedOptionsByVariantID,
  getVariantBySelectedOption,
} from './variants';

/** The choices that a product page opens with. */
export function getInitialSelection(
  { options = [], variants }: Pick<NormalizedProduct, 'options' | 'variants'>,
  wantedVariantId?: string,
  wantedColor?: string,
): SelectedOptions {
  const preset = getPresetSelection(options.filter(({ values }) => values.length > 0));
  if (wantedVariantId && variants.length > 0) {
    return { ...preset, ...getSelectedOptionsByVariantID(wantedVariantId, variants) };
  }
  const color =
    wantedColor && checkIfOptionsIncludeSearchValue(options, OptionIDs.colorname, wantedColor)
      ? wantedColor
      : getFirstAvailableOptionValue(OptionIDs.colorname, options);
  return color ? { ...preset, [OptionIDs.colorname]: color } : preset;
}

interface FirstChoices {
  selectedOptions?: SelectedOptions;
  selectedVariant?: ProductVariant;
  /** Every size of a towel in the chosen colour. */
  multiSelectedVariants?: MultiSelectedVariant[];
  isTowelsTemplate?: boolean;
  isSheetingTemplate?: boolean;
}

/** What a product page opens with: the choices, and the variant or variants that they name. */
export function initializeProductOptionsAndVariantData(
  product: NormalizedProduct,
  wantedVariantId?: string,
  wantedColor?: string,
): FirstChoices {
  const { options, variants, c_isTowelProduct, c_sheetingPDP } = product;
  if (!options?.length) return {};

  const selectedOptions = getInitialSelection(product, wantedVariantId, wantedColor);
  const choices = {
    selectedOptions,
    isTowelsTemplate: Boolean(c_isTowelProduct),
    isSheetingTemplate: Boolean(c_sheetingPDP),
  };
  if (variants.length === 0) return choices;

  const color = selectedOptions[OptionIDs.colorname];
  return c_isTowelProduct && color
    ? { ...choices, multiSelectedVariants: getAllVariantsByOneOption(variants, OptionIDs.colorname, color) }
    : { ...choices, selectedVariant: getVariantBySelectedOption(variants, selectedOptions) };
}
