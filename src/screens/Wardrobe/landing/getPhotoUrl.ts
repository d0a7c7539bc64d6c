import { findOwnColorImage } from '@/commerce/products/cardImages';
import type { NormalizedProduct } from '@/commerce/records/product';
import { imgQueryParams } from '@/foundation/constants/images';
import { ProductImageGroupsType } from '@/foundation/constants/product';

const { LIFESTYLE } = ProductImageGroupsType;

/** The piece in the colour that was bought. In any other it would not be the shopper's. */
export function getPhotoUrl(item: NormalizedProduct): string | undefined {
  const image = item.c_colorname ? findOwnColorImage(item, LIFESTYLE) : item.imageGroups?.[LIFESTYLE]?.[0];
  return image?.uri ? image.uri + imgQueryParams.wardrobe : undefined;
}
