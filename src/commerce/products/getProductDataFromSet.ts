/*
 * Tries the possible matches from the most specific to the least, each step running only when
 * those before it found no member.
 */
import type { NormalizedProduct } from '@/commerce/records/product';
import { OptionIDs } from '@/commerce/records/selection';
import { checkIfOptionsIncludeSearchValue } from './options';

/** The product of a set that its page should show. Any other product shows itself. */
export function getProductDataFromSet(
  product: NormalizedProduct,
  wantedVariantId?: string,
  wantedColor?: string,
  wantedFit?: string,
): NormalizedProduct {
  const { setProducts: members = [] } = product;
  // The check on the fit itself keeps a missing fit from matching a member that has none either.
  const withFit = (fit?: string) => members.find(({ c_tamselFits }) => fit && c_tamselFits === fit);
  // If several members hold the wanted variant, the last one wins.
  return (
    members.findLast(({ variants }) => variants.some(({ id }) => id === wantedVariantId)) ??
    withFit(wantedFit) ??
    members.find(({ options }) =>
      checkIfOptionsIncludeSearchValue(options, OptionIDs.colorname, wantedColor),
    ) ??
    withFit(product.c_tamselFits) ??
    members[0] ??
    product
  );
}
