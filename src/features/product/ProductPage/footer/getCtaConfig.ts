import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import { type OptionErrors, OptionIDs } from '@/commerce/records/selection';
import { keys, string } from '@/foundation/i18n/i18n';
import { isObjectKeysEmpty } from '@/foundation/utils/emptiness';

export const HOME_PRODUCT_SELECTION_ERROR_ID = 'SELECT_CUSTOM_HOME_PRODUCT_OPTIONS';

export interface CtaState {
  selectedProduct?: Pick<NormalizedProduct, 'available'>;
  /** Absent while the choice is incomplete; null when it is complete and no variant has it. */
  selectedVariant?: Pick<ProductVariant, 'available'> | null;
  optionSelectionError?: OptionErrors;
  isHomeProductTemplate?: boolean;
  isTowelsTemplate?: boolean;
  isSheetingTemplate?: boolean;
  /** The page edits a line of the bag. */
  updateProductMode?: boolean;
}

/** What the main button says: the choice that is missing, or else what a press will do. */
export function getCtaConfig(state: CtaState, defaultTitle: string): string {
  const { selectedProduct, selectedVariant: variant, optionSelectionError: errors } = state;
  const notifyTitle = string(keys.pdp.notifyAddToBagButton);
  const lacksPrimarySize = errors?.[OptionIDs.primarysize];

  if (
    errors?.[OptionIDs.colorname] ||
    (state.isHomeProductTemplate && errors?.[HOME_PRODUCT_SELECTION_ERROR_ID])
  ) {
    return string(keys.pdp.selectColor);
  }
  if (state.updateProductMode && variant) return variant.available ? string(keys.pdp.update) : notifyTitle;
  if (state.isTowelsTemplate) {
    if (lacksPrimarySize) return string(keys.pdp.selectQuantity);
    return errors && isObjectKeysEmpty(errors) ? string(keys.quickShop.addToBag) : defaultTitle;
  }
  if (errors?.[OptionIDs.secondarysize]) return string(keys.pdp.selectSize);
  if (lacksPrimarySize)
    return string(state.isSheetingTemplate ? keys.pdp.selectQuantity : keys.pdp.selectSize);

  const isUnavailable = variant ? !variant.available : variant === null && selectedProduct?.available;
  return isUnavailable ? notifyTitle : defaultTitle;
}
