/*
 * Produces the part of a product record that rests on the document's `c_` attributes, and sorts a
 * category code into home flags. Attributes in a fixed list keep their names and values; the rest
 * are given a default, renamed or parsed on the way.
 */
import { pick } from 'es-toolkit/object/pick';
import type { HomeCategoryFlags } from '@/commerce/records/product';
import type { ProductAttributes, ProductDocument } from '@/commerce/wire/product';
import { getProductDimension } from './getProductDimension';

/**
 * `pick` copies just the keys that the document has, so an attribute missing there is missing from
 * the record too, not set to undefined.
 */
const COPIED_ATTRIBUTES: (keyof ProductAttributes)[] = [
  'c_ARDisplayText',
  'c_ARSnapLensSKU',
  'c_bopis_storeInventory',
  'c_CategoryCode',
  'c_colorname',
  'c_cutOffTime',
  'c_cutOffTimeInGMT',
  'c_cyoShellID',
  'c_displayFindInStoreOption',
  'c_fit',
  'c_inStoreOnlyDescription',
  'c_isAppointmentEnabled',
  'c_isCustomPGCProduct',
  'c_isDonationProduct',
  'c_isEligibleForNDD',
  'c_isEligibleForSDD',
  'c_isGiftCardProduct',
  'c_isInStoreOnly',
  'c_isNoKlarnaOnSiteMessaging',
  'c_isTowelProduct',
  'c_isVirtualGiftCard',
  'c_lookProductIDs',
  'c_mainMaterial',
  'c_material',
  'c_monogramEnabled',
  'c_monogramTooltipTemplate',
  'c_primarysize',
  'c_productCare',
  'c_productSetsCollection',
  'c_s7_HasAlt10Image',
  'c_secondarysize',
  'c_sheetingPDP',
  'c_shippingReturnsOverrideAssetID',
  'c_sizechart_cid',
  'c_subhead',
  'c_swatchProductID',
  'c_TamselDivision',
  'c_tamselFits',
  'c_upholstery',
  'c_vendorShipMethod',
  'c_zipCodeForSDDOrNDD',
];

/**
 * Rugs need the exact code while the other two match by prefix: `home-lighting-lamps` counts as
 * lighting, but `home-rugs-pads` is no rug. Without a code, all four flags are false.
 */
export function checkHomeCategoryCode(code?: string): HomeCategoryFlags {
  const isHomeRugs = code === 'home-rugs';
  const isHomeLighting = Boolean(code?.startsWith('home-lighting'));
  const isHomeFurniture = Boolean(code?.startsWith('home-furniture'));
  return {
    isCustomHomePDP: isHomeRugs || isHomeLighting || isHomeFurniture,
    isHomeRugs,
    isHomeLighting,
    isHomeFurniture,
  };
}

/** The members of a product record that come from the retailer's own attributes. */
export function customAttributes(document: ProductDocument) {
  // An absent or empty dimension text adds no key, whereas a text that fails to parse adds the key
  // with undefined. The `??` defaults replace only null and undefined. `c_monogramEnabled` goes
  // out twice, under its own name and as `monogramable`.
  return {
    ...pick(document, COPIED_ATTRIBUTES),
    ...(document.c_dimensionData ? { c_dimensionData: getProductDimension(document.c_dimensionData) } : {}),
    c_displaySDDBlock: document.c_displaySDDBlock ?? false,
    c_giftwrappable: document.c_giftwrappable ?? false,
    c_openSDDZipModal: document.c_openSDDZipModal ?? false,
    c_ProductSet: document.c_ProductSet ?? false,
    c_whiteGloveRequired: document.c_whiteGloveRequired ?? false,
    alsoAvailable: document.c_alsoAvailableLinks,
    averageRating: document.c_bvAverageRating,
    ratingRange: document.c_bvRatingRange,
    reviewCount: document.c_bvReviewCount,
    badgeText: document.c_plpBadgeText,
    pdpBadgeText: document.c_pdpBadgeText,
    isCYOProduct: document.c_isCYOProduct,
    isGiftWrapProduct: document.c_isGiftWrapProduct,
    isUnMadeProduct: document.c_isUnMadeProduct,
    monogramable: document.c_monogramEnabled,
  };
}
