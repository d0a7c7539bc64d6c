/*
 * Builds extra fields for a product document: customAttributes from the product and, if there is
 * one, the variant; localDeliveryAttributes from a zip code. productDocument spreads both results
 * into its own.
 */
import { CUT_OFF_TEXT, localDeliveryTo, sameDayCutOff } from '@/sandbox/catalogue/localDelivery';
import type { Product, Variant } from '@/sandbox/catalogue/types';

/**
 * Needs a division and more than one size: 'Men' with two sizes gives size-chart-men, with one
 * size nothing.
 */
function sizeChartId({ attributes, division }: Product): string | undefined {
  const sizes = attributes.find(({ id }) => id === 'primarysize')?.values ?? [];
  return division && sizes.length > 1 ? `size-chart-${division.toLowerCase()}` : undefined;
}

/**
 * The custom fields come last, so those of the product replace a field of the same name above, and
 * those of the variant replace both.
 */
export function customAttributes(product: Product, variant?: Variant) {
  return {
    c_CategoryCode: product.categoryIds[0],
    c_TamselDivision: product.division,
    c_material: product.material || undefined,
    c_mainMaterial: product.material ? [product.material] : undefined,
    c_productCare: product.care || undefined,
    c_sizechart_cid: sizeChartId(product),
    c_giftwrappable: product.giftWrappable,
    // The store finder looks for one variant, which the page of a towel or sheeting collection never has.
    c_displayFindInStoreOption: product.local && (product.kind === 'standard' || Boolean(variant)),
    c_displaySDDBlock: product.local,
    c_colorname: variant?.values[product.colourAttributeId],
    c_primarysize: variant?.values.primarysize,
    c_secondarysize: variant?.values.secondarysize,
    c_upholstery: variant?.values['home-furniture-upholstery'],
    ...product.custom,
    ...variant?.custom,
  };
}

export function localDeliveryAttributes(zipCode: string, canBeSent: boolean) {
  // A product that cannot be sent skips the lookup. 'sameDay' sets both flags and adds the cut-off
  // time, since c_isEligibleForNDD is true for any result but 'none'.
  const delivery = canBeSent ? localDeliveryTo(zipCode) : 'none';
  return {
    c_zipCodeForSDDOrNDD: zipCode,
    c_isEligibleForSDD: delivery === 'sameDay',
    c_isEligibleForNDD: delivery !== 'none',
    ...(delivery === 'sameDay' && {
      c_cutOffTime: CUT_OFF_TEXT,
      c_cutOffTimeInGMT: sameDayCutOff(new Date()).toISOString(),
    }),
  };
}
