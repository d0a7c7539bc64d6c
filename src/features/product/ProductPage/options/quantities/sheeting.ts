import { findOption } from '@/commerce/products/options';
import { getMultiSelectedVariantsQuantity, variantHasValues } from '@/commerce/products/variants';
import type { NormalizedProduct, ProductOptionValue, ProductVariant } from '@/commerce/records/product';
import { type MultiSelectedVariant, type OptionErrors, OptionIDs } from '@/commerce/records/selection';
import { keys, string } from '@/foundation/i18n/i18n';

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
    return variant ? [{ size, variant }] : [];
  });
}

export function getSheetingSizeErrors(chosen: MultiSelectedVariant[]): OptionErrors {
  if (chosen.length === 0) return { [primarysize]: '', [secondarysize]: string(keys.pdp.selectSize) };
  const canBeAdded =
    chosen.some(({ available }) => available) && getMultiSelectedVariantsQuantity(chosen) > 0;
  return { [primarysize]: canBeAdded ? '' : string(keys.pdp.selectQuantity), [secondarysize]: '' };
}
