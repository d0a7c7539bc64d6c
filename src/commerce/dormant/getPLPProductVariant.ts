/*
 * Traces a listing's picture back to a variant through the image group and option that the picture
 * belongs to.
 */
import type { NormalizedProduct, ProductVariant } from '@/commerce/records/product';

/** The variant that a listing's picture shows, else the product's first. */
export function getPLPProductVariant(
  listingUri: string | undefined,
  product: NormalizedProduct,
): ProductVariant | undefined {
  // Takes what lies between the first underscore and the last question mark: "shoe_large?w=200"
  // gives "large".
  const viewType = listingUri?.match(/_(.*)\?/)?.[1] ?? '';
  const imageOf = ({ imageGroups }: NormalizedProduct) =>
    imageGroups?.[viewType]?.find(({ uri }) => listingUri?.startsWith(uri));

  // In a set, the member that owns the picture is searched instead of the set itself.
  const shown = product.setProducts?.find(imageOf) ?? product;
  const { optionId, optionValue } = imageOf(shown) ?? {};
  const isShown = ({ optionValues }: ProductVariant) =>
    optionValues.some(({ name, value }) => name === optionId && optionValue && value.includes(optionValue));
  return shown.variants.find(isShown) ?? product.variants[0];
}
