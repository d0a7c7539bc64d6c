import Decimal from 'decimal.js';
import { initializeProductOptionsAndVariantData } from '@/commerce/products/initializeProductOptionsAndVariantData';
import {
  getOptionSelectionError,
  getSheetingOptionSelectionError,
  getSizeOptionSelectionError,
} from '@/commerce/products/selectionErrors';
import type { NormalizedProduct } from '@/commerce/records/product';
import { type MultiSelectedVariant, type OptionErrors, OptionIDs } from '@/commerce/records/selection';
import type { BasicSelection, Selection } from '@/features/product/ProductPage/types';
import { PERSONALIZATION_ITEM_PRICE } from '@/foundation/constants/commerce';
import { isEmptyObj } from '@/foundation/utils/emptiness';

/** Towels and sheeting, of which several variants are bought at once. */
export const isSoldInQuantities = ({ isTowelsTemplate, isSheetingTemplate }: BasicSelection): boolean =>
  Boolean(isTowelsTemplate || isSheetingTemplate);

/** What is still to be chosen. Nothing for a product without options. */
export function getSelectionErrors(selection: Selection): OptionErrors | undefined {
  const { selectedOptions, multiSelectedVariants, isSheetingTemplate, isTowelsTemplate } = selection;
  if (!selectedOptions) return undefined;
  return isSheetingTemplate
    ? getSheetingOptionSelectionError(selectedOptions, multiSelectedVariants)
    : getOptionSelectionError(selectedOptions, multiSelectedVariants, isTowelsTemplate);
}

/** The errors that stop an add to bag or a store search, if there are any. */
export function getBlockingErrors(selection: Selection): OptionErrors | undefined {
  const { selectedProduct, selectedOptions, selectedVariant } = selection;
  const errors = getSelectionErrors(selection);
  if (!selectedOptions || !errors) return undefined;
  if (!isEmptyObj(errors)) return errors;
  if (selectedVariant || isSoldInQuantities(selection)) return undefined;

  // Without a colour to choose, only the sizes can be why no variant matches.
  const colors = selectedProduct.options?.find(({ id }) => id === OptionIDs.colorname)?.values;
  const sizeErrors = colors?.length === 0 ? getSizeOptionSelectionError(selectedOptions) : {};
  return isEmptyObj(sizeErrors) ? undefined : sizeErrors;
}

/** The choices that a product is first shown with. */
export function getFirstSelection(product: NormalizedProduct, variantId?: string, color?: string): Selection {
  const first: Selection = {
    selectedProduct: product,
    // A product that comes in one form only is bought as itself.
    selectedVariant: product.type?.item ? { ...product, optionValues: [] } : undefined,
    multiSelectedVariants: [],
    isTowelsTemplate: false,
    isSheetingTemplate: false,
    sizeError: false,
    personalizedProducts: {},
    ...initializeProductOptionsAndVariantData(product, variantId, color),
  };
  return { ...first, optionSelectionError: getSelectionErrors(first) };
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
