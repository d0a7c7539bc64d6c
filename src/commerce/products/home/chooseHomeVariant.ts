import { findOption, getPresetSelection } from '@/commerce/products/options';
import { getAllVariantsByOneOption, getVariantSelection } from '@/commerce/products/variants';
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import type { SelectedOptions } from '@/commerce/records/selection';

type Offer = Pick<NormalizedProduct, 'options' | 'variants'>;

/** The variant that a home product starts with: the wanted one, else the earliest colour that can be bought. */
export function chooseHomeVariant(
  { options, variants }: Offer,
  colorOptionId: string,
  wantedVariantId?: string,
): ProductVariant | undefined {
  if (variants.length <= 1) return variants[0];
  const wanted = variants.find(({ id }) => id === wantedVariantId);
  if (wanted) return wanted;

  const colors = findOption(options, colorOptionId)?.values ?? [];
  if (colors.length === 0) return undefined;
  const byColor = colors.map(({ value }) => getAllVariantsByOneOption(variants, colorOptionId, value));
  return byColor.flat().find(({ available }) => available) ?? byColor[0]?.[0] ?? variants[0];
}

/** The choices that a home product starts with, and the variant that they name. */
export function getInitialHomeSelection(
  product: Offer,
  colorOptionId: string,
  wantedVariantId?: string,
): { variant?: ProductVariant; selection: SelectedOptions } {
  const variant = chooseHomeVariant(product, colorOptionId, wantedVariantId);
  return { variant, selection: { ...getPresetSelection(product.options), ...getVariantSelection(variant) } };
}
