import type { ProductOptionValue } from '@/commerce/records/product';
import type { ProductSelection } from '@/features/product/ProductPage/selection/useProductSelection';

/** The selectors hold no selection: they draw the page's and report each change to it. */
export type PDPSwatchesGroupsProps = Pick<
  ProductSelection,
  | 'selectedProduct'
  | 'selectedOptions'
  | 'multiSelectedVariants'
  | 'optionSelectionError'
  | 'sizeError'
  | 'isTowelsTemplate'
  | 'isSheetingTemplate'
  | 'chooseOption'
  | 'setQuantities'
> & { closeSwatchModal?: () => void };

export type OnPressSwatch = (value: ProductOptionValue, optionId: string) => void;
