import type { ProductImage } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';

/** The first image of a group that shows the colour. */
export function findColorImage(
  images: ProductImage[] | undefined,
  color: string,
  colorOptionId: string = OptionIDs.colorname,
): ProductImage | undefined {
  return images?.find(({ optionId, optionValue }) => optionId === colorOptionId && optionValue === color);
}
