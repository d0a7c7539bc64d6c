/*
 * Maps three known fits to their translated titles; a different fit comes back unchanged, so the
 * caller has a text to show either way.
 */
import { ProductTamselFitVariant } from '@/foundation/constants/product';
import { keys, string } from '@/foundation/i18n/i18n';

export function getNormalizeTamselFitTitle(fit: string): string {
  switch (fit) {
    case ProductTamselFitVariant.SLIM:
      return string(keys.pdp.slimFit);
    case ProductTamselFitVariant.CLASSIC:
      return string(keys.pdp.classicFit);
    case ProductTamselFitVariant.CUSTOM_SLIM:
      return string(keys.pdp.customSlimFit);
    default:
      return fit;
  }
}
