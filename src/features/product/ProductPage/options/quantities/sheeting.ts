/*
 * Pairs the primary sizes of a product with the variants that exist for one colour and one piece.
 * The result keeps the order of the size option's values.
 */
import { findOption } from '@/commerce/products/options';
import { variantHasValues } from '@/commerce/products/variants';
import type { NormalizedProduct, ProductOptionValue, ProductVariant } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';

const { colorname, primarysize, secondarysize } = OptionIDs;

export interface SizeOffer {
  size: ProductOptionValue;
  variant: ProductVariant;
}

/** The primary sizes in which a piece is made in a colour, whether in stock or not. */
export function getAvailablePrimarySizeOptions(
  product: NormalizedProduct,
  color: string,
  piece: string,
): SizeOffer[] {
  const sizes = findOption(product.options, primarysize)?.values ?? [];
  return sizes.flatMap((size) => {
    const values = [
      { name: colorname, value: color },
      { name: secondarysize, value: piece },
      { name: primarysize, value: size.value },
    ];
    const variant = product.variants.find((candidate) => variantHasValues(candidate, values));
    // An empty array drops the size: with Twin, Queen and King but no Queen variant for the piece,
    // the offers are Twin and King.
    return variant ? [{ size, variant }] : [];
  });
}
