/*
 * Decides from the product record alone which swatches a tile offers, which picture stands for a
 * colour and whether to announce more colours. The functions are independent of each other and
 * keep no state.
 */
import { isCustomizable } from '@/commerce/products/isCustomizable';
import { isGiftCard } from '@/commerce/products/isGiftCard';
import { findOption, normalizeColorOptions } from '@/commerce/products/options';
import type { NormalizedProduct, ProductImage, ProductOptionValue } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import { ProductImageGroupsType } from '@/foundation/constants/product';

export function getColorSwatches(product: NormalizedProduct): ProductOptionValue[] | undefined {
  const swatches = product.imageGroups?.[ProductImageGroupsType.SWATCH];
  // An empty swatch group means no swatches, but a missing group does not stop here: the colour
  // option is still normalized without it. A product with no colour option yields undefined, not
  // an empty list.
  if (swatches?.length === 0 || isCustomizable(product) || isGiftCard(product)) return [];
  const option = findOption(product.options, OptionIDs.colorname);
  return option && normalizeColorOptions(option, swatches, product.variants).values;
}

/** The card's picture in another colour, or the card's own when that colour has none of its kind. */
export function getImageInColor(
  product: NormalizedProduct,
  cardImage: Partial<ProductImage>,
  color: string,
): Partial<ProductImage> {
  const groupType = cardImage.groupType ?? ProductImageGroupsType.ALTERNATE10;
  const image = product.imageGroups?.[groupType]?.find(({ optionValue }) => optionValue === color);
  return image ? { ...image, groupType } : cardImage;
}

/**
 * Any set qualifies at once. Otherwise a custom home product needs at least two links and an
 * option whose id contains upholstery; with one link the answer is false.
 */
export function hasMoreColors({ setProducts, isCustomHomePDP, options, links }: NormalizedProduct): boolean {
  if (setProducts?.length) return true;
  return isCustomHomePDP && links.length > 1 && Boolean(options?.some(({ id }) => id.includes('upholstery')));
}
