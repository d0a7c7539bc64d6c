/*
 * Picks one still picture for a product, in a given colour where that applies. Category codes
 * starting with "home" use a gallery built from the initial selection, and others use the general
 * gallery with the colour. The first entry that is not a video wins; if there is none, a fallback
 * is tried.
 */
import { checkHomeCategoryCode } from '@/commerce/normalizers/product/customAttributes';
import type { NormalizedProduct, ProductImage } from '@/commerce/records/product';
import { ProductImageGroupsType } from '@/foundation/constants/product';
import { findColorImage } from './findColorImage';
import { getProductImages } from './getProductImages';
import { getInitialHomeSelection } from './home/chooseHomeVariant';
import { getHomeOverrideColorOptionId } from './home/getHomeOverrideColorOptionId';
import { getHomeProductImages } from './home/homeImages';

/**
 * The colour option's id is needed first, because the initial selection is made with it.
 */
function homeGallery(product: NormalizedProduct): ProductImage[] {
  const { isHomeRugs, isHomeFurniture } = checkHomeCategoryCode(product.c_CategoryCode);
  const colorOptionId = getHomeOverrideColorOptionId(product.options, isHomeRugs, isHomeFurniture);
  return getHomeProductImages(product.imageGroups, getInitialHomeSelection(product, colorOptionId).selection);
}

/**
 * A colour missing from the group gives the group's first image, which may show another colour.
 * The product's own images are used only when the group itself is absent.
 */
function fallbackImage(product: NormalizedProduct, color?: string): ProductImage | undefined {
  const group = product.imageGroups?.[ProductImageGroupsType.ALTERNATE10];
  if (!group) return product.images[0];
  return (color ? findColorImage(group, color) : undefined) ?? group[0];
}

/** The first still picture of a colour. Home goods show their default selection whatever the colour. */
export function getColorImage(product: NormalizedProduct, color?: string): ProductImage | undefined {
  const gallery = product.c_CategoryCode?.startsWith('home')
    ? homeGallery(product)
    : getProductImages(product, undefined, color);
  return gallery.find(({ isVideo }) => !isVideo) ?? fallbackImage(product, color);
}
