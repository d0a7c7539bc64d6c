/*
 * Finds a lifestyle picture according to the product's type, and falls back to the product's first
 * image when that has no address. A variant is matched by its own colour, a master or a set by the
 * first colour listed.
 */
import type { NormalizedProduct } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import { ProductImageGroupsType } from '@/foundation/constants/product';
import { findColorImage } from './findColorImage';
import { findOption } from './options';
import { withImagePreset } from './withImagePreset';

const lifestyleImages = (product?: NormalizedProduct) =>
  product?.imageGroups?.[ProductImageGroupsType.LIFESTYLE];

function lifestyleImage(product: NormalizedProduct) {
  const { type, setProducts, c_colorname, c_tamselFits } = product;
  if (type?.variant && c_colorname) return findColorImage(lifestyleImages(product), c_colorname);
  if (!type?.master && !type?.set) return undefined;

  // A set is represented by the member that shares its fit, or else by its first member.
  const shown = type.set
    ? (setProducts?.find((member) => member.c_tamselFits === c_tamselFits) ?? setProducts?.[0])
    : product;
  const color = findOption(shown?.options, OptionIDs.colorname)?.values[0]?.value;
  return color ? findColorImage(lifestyleImages(shown), color) : lifestyleImages(product)?.[0];
}

/** The picture for a tile or a carousel. A preset of the image server replaces the address's own query. */
export function getLifestyleImageURI(product: NormalizedProduct, preset?: string): string | undefined {
  // An empty address falls back as well, which is why this tests for truth and not just for
  // undefined.
  const uri = lifestyleImage(product)?.uri || product.images[0]?.uri;
  return uri && preset ? withImagePreset(uri, preset) : uri;
}
