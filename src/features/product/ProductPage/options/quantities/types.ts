/*
 * Picks the size options' share of the swatch groups' props, so that their types follow the
 * original declaration when it changes.
 */
import type { PDPSwatchesGroupsProps } from '@/features/product/ProductPage/options/swatches/types';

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
