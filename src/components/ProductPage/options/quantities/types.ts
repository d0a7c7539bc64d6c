/*
 * Picks the product, selection, error and closing props from those of the swatch groups, so their
 * types follow that source.
 */
import type { PDPSwatchesGroupsProps } from '@/src/components/ProductPage/options/swatches/types';

export type SizeOptionsProps = Pick<
  PDPSwatchesGroupsProps,
  | 'product'
  | 'selectedOptions'
  | 'setSelectedOptions'
  | 'multiSelectedVariants'
  | 'setMultiSelectedVariants'
  | 'optionSelectionError'
  | 'setOptionSelectionError'
  | 'setPersonalizedProductStatus'
  | 'getVariantFullData'
  | 'sizeError'
  | 'closeSwatchModal'
>;
