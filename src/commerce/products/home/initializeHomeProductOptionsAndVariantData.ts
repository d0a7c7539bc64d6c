/*
 * Works out the opening choice once and passes its two parts to the page's setters. The variant
 * setter is started but not awaited, so the selection is set without waiting for it.
 */
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import type { SelectedOptions } from '@/commerce/records/selection';
import { logError } from '@/foundation/errors/logError';
import { getInitialHomeSelection } from './chooseHomeVariant';

/** Hands a home-goods page its first variant and selection. There are none without variants. */
export function initializeHomeProductOptionsAndVariantData(
  product: NormalizedProduct,
  setSelectedOptions: (selection: SelectedOptions) => void,
  setSelectedVariant: (variant: ProductVariant) => Promise<unknown>,
  colorOptionId: string,
  wantedVariantId?: string,
): void {
  // Neither setter is called here, so the page keeps whatever state it had.
  if (product.variants.length === 0) return;
  const { variant, selection } = getInitialHomeSelection(product, colorOptionId, wantedVariantId);
  // There may be no variant even when the product has several, namely when the colour option has
  // no values; the preset choices are still set.
  if (variant) setSelectedVariant(variant).catch(logError);
  setSelectedOptions(selection);
}
