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

/** Hands a product page its first selection, and the variant or variants that it names. */
export function initializeProductOptionsAndVariantData(
  product: NormalizedProduct,
  setSelectedOptions: (selection: SelectedOptions) => void,
  setSelectedVariant: (variant: ProductVariant | undefined) => void,
  setMultiSelectedVariants: (variants: MultiSelectedVariant[]) => void,
  setIsTowel: (isTowel: boolean) => void,
  setIsSheeting: (isSheeting: boolean) => void,
  wantedVariantId?: string,
  isCartEdit = false,
  wantedColor?: string,
): void {
  if (!product.options?.length) return;
  const selection = getInitialSelection(product, wantedVariantId, wantedColor);
  setIsTowel(Boolean(product.c_isTowelProduct));
  setIsSheeting(Boolean(product.c_sheetingPDP));
  setSelectedOptions(selection);
  if (product.variants.length === 0) return;

  const color = selection[OptionIDs.colorname];
  const editsOneLine = isCartEdit && wantedVariantId && Object.keys(selection).length > 1;
  if (product.c_isTowelProduct && color && !editsOneLine) {
    setMultiSelectedVariants(getAllVariantsByOneOption(product.variants, OptionIDs.colorname, color));
  } else {
    setSelectedVariant(getVariantBySelectedOption(product.variants, selection));
  }
}
