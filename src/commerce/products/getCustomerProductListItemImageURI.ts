/*
 * Chooses a wishlist item's picture from an ordered list of candidates and applies the preset to
 * its address. With no address among them the result is undefined.
 */
import type { NormalizedProduct } from '@/commerce/records/product';
import { ProductImageGroupsType } from '@/foundation/constants/product';
import { findColorImage } from './findColorImage';
import { withImagePreset } from './withImagePreset';

const { ALTERNATE10, LIFESTYLE } = ProductImageGroupsType;

/** The picture of a wishlist item, with the given preset of the image server. */
export function getCustomerProductListItemImageURI(
  product: NormalizedProduct,
  preset = '',
): string | undefined {
  const { images, imageGroups, c_colorname: color } = product;
  const isHomeGood = product.isHomeRugs || product.isHomeLighting || product.isHomeFurniture;
  const groups = [imageGroups?.[ALTERNATE10], imageGroups?.[LIFESTYLE]];
  // The order is the preference: a home good's first image, then the item's own colour in either
  // group, then any colour from the groups, and the product's first image last.
  const candidates = [
    ...(isHomeGood ? [images[0]] : []),
    ...(color ? groups.map((group) => findColorImage(group, color)) : []),
    ...groups.map((group) => group?.[0]),
    images[0],
  ];
  const uri = candidates.find((image) => image?.uri)?.uri;
  return uri && withImagePreset(uri, preset);
}
