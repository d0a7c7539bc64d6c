import { Decimal } from 'decimal.js';
import { omit } from 'es-toolkit/object/omit';
import { getProductDataFromSet } from '@/commerce/products/getProductDataFromSet';
import { initializeProductOptionsAndVariantData } from '@/commerce/products/initializeProductOptionsAndVariantData';
import {
  getOptionSelectionError,
  getSheetingOptionSelectionError,
  getSizeOptionSelectionError,
} from '@/commerce/products/selectionErrors';
import {
  getChosenValues,
  getSelectedOptionsByVariantID,
  variantHasValues,
} from '@/commerce/products/variants';
import type { NormalizedProduct } from '@/commerce/records/product';
import {
  type MultiSelectedVariant,
  type OptionErrors,
  OptionIDs,
  type Quantities,
  type SelectedOptions,
} from '@/commerce/records/selection';
import type {
  BasicSelection,
  PDPComponentProps,
  PersonalizedProducts,
  Selection,
} from '@/features/product/ProductPage/types';
import { PERSONALIZATION_ITEM_PRICE } from '@/foundation/constants/commerce';
import { keys, string } from '@/foundation/i18n/i18n';
import { isEmptyObj } from '@/foundation/utils/emptiness';

const { colorname, primarysize, secondarysize } = OptionIDs;

/** What the shopper has chosen. The rest of a selection follows from it, and from the product as it now is. */
export interface Choice {
  /** The id of the product or, in a set, of the member. */
  productId: string;
  options: SelectedOptions;
  quantities: Quantities;
  personalizedProducts: PersonalizedProducts;
}

export type Preselection = Pick<
  PDPComponentProps,
  'preselectedVariantID' | 'preselectedColorValue' | 'preselectedTamselFit'
>;

/** The choice that a product page opens with. */
export function getFirstChoice(
  loaded: NormalizedProduct,
  { preselectedVariantID = '', preselectedColorValue: color, preselectedTamselFit: fit }: Preselection = {},
): Choice {
  const { id, variants } = getProductDataFromSet(loaded, preselectedVariantID, color, fit);
  const options = { [colorname]: color, ...getSelectedOptionsByVariantID(preselectedVariantID, variants) };
  return { productId: id, options, quantities: {}, personalizedProducts: {} };
}

/** Towels and sheeting, of which several variants are bought at once. */
export const isSoldInQuantities = ({ isTowelsTemplate, isSheetingTemplate }: BasicSelection): boolean =>
  Boolean(isTowelsTemplate || isSheetingTemplate);

type Shown = Omit<Selection, 'optionSelectionError'>;

/** What is still to be chosen. Nothing for a product without options. */
function getSelectionErrors(selection: Shown): OptionErrors | undefined {
  const { selectedOptions, selectedVariant, multiSelectedVariants, isTowelsTemplate } = selection;
  if (!selectedOptions) return undefined;
  if (selection.isSheetingTemplate)
    return getSheetingOptionSelectionError(selectedOptions, multiSelectedVariants);
  const errors = getOptionSelectionError(selectedOptions, multiSelectedVariants, isTowelsTemplate);
  if (!isEmptyObj(errors) || selectedVariant || isTowelsTemplate) return errors;

  // All is chosen, but nothing is made like that, or no more. So the sizes are to be chosen again, or else the colour.
  const sizeErrors = getSizeOptionSelectionError(selectedOptions);
  const isColorOnly = isEmptyObj(sizeErrors) && selectedOptions[colorname];
  return isColorOnly ? { [colorname]: string(keys.pdp.selectColor) } : sizeErrors;
}

/** What the page shows for a choice. */
export function getSelection(loaded: NormalizedProduct, choice: Choice): Selection {
  const selectedProduct = loaded.setProducts?.find(({ id }) => id === choice.productId) ?? loaded;
  const choices = initializeProductOptionsAndVariantData(selectedProduct, choice.options, choice.quantities);
  const { selectedVariant: item } = choices;
  const isMonogrammed =
    Boolean(selectedProduct.c_monogramEnabled) && Object.values(choice.personalizedProducts).includes(true);
  const shown = {
    ...choices,
    selectedProduct,
    // Of a product that is bought one at a time, the monogram goes along to another size or colour.
    personalizedProducts: item ? { [item.id]: isMonogrammed } : choice.personalizedProducts,
    isTowelsTemplate: Boolean(selectedProduct.c_isTowelProduct),
    isSheetingTemplate: Boolean(selectedProduct.c_sheetingPDP),
  };
  return { ...shown, optionSelectionError: getSelectionErrors(shown) };
}

/** The errors that stop an add to bag or a store search, if there are any. */
export const getBlockingErrors = ({ optionSelectionError: errors }: Selection): OptionErrors | undefined =>
  errors && isEmptyObj(errors) ? undefined : errors;

/** What is in the bag is chosen no more. The colour stays, and so does what was chosen while it was added. */
export function withoutAdded(choice: Choice, added: MultiSelectedVariant[]): Choice {
  const values = getChosenValues(choice.options);
  const isStillChosen = added.some((variant) => variantHasValues(variant, values));
  const quantities = { ...choice.quantities };
  for (const { id, quantity = 0 } of added) {
    const rest = (quantities[id] ?? 0) - quantity;
    quantities[id] = rest > 0 ? rest : undefined;
  }
  return {
    ...choice,
    quantities,
    personalizedProducts: isStillChosen ? {} : choice.personalizedProducts,
    options: isStillChosen ? omit(choice.options, [primarysize, secondarysize]) : choice.options,
  };
}

export const getAvailableMultiSelectedVariants = ({
  multiSelectedVariants,
}: Selection): MultiSelectedVariant[] =>
  multiSelectedVariants.filter(({ available, quantity }) => available && quantity);

export const isVariantPersonalized = ({ selectedVariant, personalizedProducts }: Selection): boolean =>
  Boolean(selectedVariant && personalizedProducts[selectedVariant.id]);

export function isAllPersonalized(selection: Selection): boolean {
  const chosen = selection.multiSelectedVariants.filter(({ quantity }) => quantity);
  return (
    isVariantPersonalized(selection) ||
    (chosen.length > 0 && chosen.every(({ id }) => selection.personalizedProducts[id]))
  );
}

export function isPersonalizationOffered(selection: Selection): boolean {
  const { selectedProduct, selectedVariant } = selection;
  const isOrderable = isSoldInQuantities(selection) || !selectedVariant || selectedVariant.available;
  return Boolean(selectedProduct.c_monogramEnabled && isOrderable);
}

/** What the chosen towels or sheets cost together, monograms included. */
export function getMultiVariantTotal({
  multiSelectedVariants,
  personalizedProducts,
}: Pick<Selection, 'multiSelectedVariants' | 'personalizedProducts'>): Decimal {
  return multiSelectedVariants.reduce((total, { id, price, quantity }) => {
    if (!price || !quantity) return total;
    const unitPrice = price.value.plus(personalizedProducts[id] ? PERSONALIZATION_ITEM_PRICE : 0);
    return total.plus(unitPrice.times(quantity));
  }, new Decimal(0));
}
