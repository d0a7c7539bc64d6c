import { isCustomizable } from '@/commerce/products/isCustomizable';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import { type OptionErrors, OptionIDs } from '@/commerce/records/selection';
import { CTAButtonTypes } from '@/components/CTAButton/types';
import { keys, string } from '@/foundation/i18n/i18n';
import { isObjectKeysEmpty } from '@/foundation/utils/emptiness';

export const HOME_PRODUCT_SELECTION_ERROR_ID = 'SELECT_CUSTOM_HOME_PRODUCT_OPTIONS';

export interface CtaState {
  selectedProduct?: Pick<NormalizedProduct, 'available' | 'isCYOProduct' | 'isUnMadeProduct'>;
  /** Absent while the choice is incomplete; null when it is complete and no variant has it. */
  selectedVariant?: Pick<ProductVariant, 'available'> | null;
  optionSelectionError?: OptionErrors;
  isHomeProductTemplate?: boolean;
  isTowelsTemplate?: boolean;
  isSheetingTemplate?: boolean;
  /** The page edits a line of the bag. */
  updateProductMode?: boolean;
}

const TITLES = {
  selectColor: keys.pdp.selectColor,
  selectSize: keys.pdp.selectSize,
  selectQuantity: keys.pdp.selectQuantity,
  update: keys.pdp.update,
  notify: keys.pdp.notifyAddToBagButton,
  addQuantities: keys.quickShop.addToBag,
};

type CtaAction = keyof typeof TITLES | 'add';

function getCtaAction(state: CtaState): CtaAction {
  const { selectedProduct, selectedVariant: variant } = state;
  // What is designed first is chosen there.
  const errors = selectedProduct && isCustomizable(selectedProduct) ? undefined : state.optionSelectionError;
  const lacksPrimarySize = errors?.[OptionIDs.primarysize];

  if (
    errors?.[OptionIDs.colorname] ||
    (state.isHomeProductTemplate && errors?.[HOME_PRODUCT_SELECTION_ERROR_ID])
  ) {
    return 'selectColor';
  }
  if (state.updateProductMode && variant) return variant.available ? 'update' : 'notify';
  if (state.isTowelsTemplate) {
    if (lacksPrimarySize) return 'selectQuantity';
    return errors && isObjectKeysEmpty(errors) ? 'addQuantities' : 'add';
  }
  if (errors?.[OptionIDs.secondarysize]) return 'selectSize';
  if (lacksPrimarySize) return state.isSheetingTemplate ? 'selectQuantity' : 'selectSize';

  const isUnavailable = variant ? !variant.available : variant === null && selectedProduct?.available;
  return isUnavailable ? 'notify' : 'add';
}

/** The choice that is missing, or else what a press will do. Marketing may reword the plain add. */
export function getCtaConfig(state: CtaState, addTitle: string) {
  const action = getCtaAction(state);
  const title = action === 'add' ? addTitle : string(TITLES[action]);
  return { action, title, type: CTAButtonTypes.primary };
}
