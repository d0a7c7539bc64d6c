import { pickBy } from 'es-toolkit/object/pickBy';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import {
  type MultiSelectedVariant,
  OptionIDs,
  type Quantities,
  type SelectedOptions,
} from '@/commerce/records/selection';
import {
  checkIfOptionsIncludeSearchValue,
  getFirstAvailableOptionValue,
  getPresetSelection,
} from './options';
import { isDeliverable } from './stockOf';
import {
  getAllVariantsByOneOption,
  getMultiSelectedVariantsQuantity,
  getVariantBySelectedOption,
} from './variants';

const { colorname, primarysize } = OptionIDs;

/** What is wanted, as far as the product offers it. A colour, and what needs no choosing, are chosen in any case. */
function getInitialSelection(
  { options = [] }: Pick<NormalizedProduct, 'options'>,
  wanted: SelectedOptions = {},
): SelectedOptions {
  const color = getFirstAvailableOptionValue(colorname, options);
  return {
    ...getPresetSelection(options.filter(({ values }) => values.length > 0)),
    ...(color && { [colorname]: color }),
    ...pickBy(wanted, (value, id) => checkIfOptionsIncludeSearchValue(options, id, value)),
  };
}

interface ShownChoices {
  /** Absent for a product without options. */
  selectedOptions?: SelectedOptions;
  selectedVariant?: ProductVariant;
  multiSelectedVariants: MultiSelectedVariant[];
}

/** Every size of a towel in the chosen colour, or the sheets of that colour whose size has been picked. */
function getMultiSelectedVariants(
  { variants, c_isTowelProduct }: NormalizedProduct,
  color: string,
  quantities: Quantities,
): MultiSelectedVariant[] {
  return getAllVariantsByOneOption(variants, colorname, color)
    .filter(({ id }) => c_isTowelProduct || quantities[id] !== undefined)
    .map((variant) => ({ ...variant, quantity: variant.available ? quantities[variant.id] : 0 }));
}

/** What a product page shows for the shopper's choices: the options, and the variant or variants that they name. */
export function initializeProductOptionsAndVariantData(
  product: NormalizedProduct,
  wanted?: SelectedOptions,
  quantities: Quantities = {},
): ShownChoices {
  if (!product.options?.length) {
    // A product that comes in one form only is bought as itself.
    const selectedVariant = product.type?.item
      ? { ...product, available: isDeliverable(product), optionValues: [] }
      : undefined;
    return { selectedVariant, multiSelectedVariants: [] };
  }

  const selectedOptions = getInitialSelection(product, wanted);
  if (!product.c_isTowelProduct && !product.c_sheetingPDP) {
    const selectedVariant = getVariantBySelectedOption(product.variants, selectedOptions);
    return { selectedOptions, selectedVariant, multiSelectedVariants: [] };
  }

  const multiSelectedVariants = getMultiSelectedVariants(
    product,
    selectedOptions[colorname] ?? '',
    quantities,
  );
  // No single size of a towel is chosen, so the total stands in for it, and any quantity completes the selection.
  const total = getMultiSelectedVariantsQuantity(multiSelectedVariants);
  const size = product.c_isTowelProduct && { [primarysize]: total > 0 ? String(total) : undefined };
  return { selectedOptions: { ...selectedOptions, ...size }, multiSelectedVariants };
}
