import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import { ProductImageGroupsType } from '@/foundation/constants/product';

/** The address of the lifestyle picture in the variant's colour or, without a variant, in the given one. */
export function getSelectedProductLifestyleImage(
  product: NormalizedProduct,
  variant?: ProductVariant,
  color?: string,
): string {
  const wanted = variant
    ? variant.optionValues.find(({ name }) => name.includes(OptionIDs.colorname))?.value
    : color;
  const images = product.imageGroups?.[ProductImageGroupsType.LIFESTYLE] ?? [];
  const ofColor = wanted ? images.find(({ optionValue }) => optionValue === wanted) : undefined;
  return (ofColor ?? images[0])?.uri ?? '';
}
