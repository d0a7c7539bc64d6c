export const PRICE_REFINEMENT_ID = 'price';

// The commerce API and the search proxy each have their own id for colour.
export const COLOR_REFINEMENT_ID = 'c_basecolors';
export const COLOR_MULESOFT_REFINEMENT_ID = 'color_groups_api';

export const SHOP_BY_TYPE_REFINEMENT_ID = 'c_sfccClass';
/** Left out of the shop-by-type values. */
export const DINNERWARE_COLLECTIONS_VALUE_ID = 'Dinnerware Collections';

// Search answers rename the backend's style refinement to the app's.
export const SFCC_STYLE_REFINEMENT_ID = 'c_style';
export const MY_STYLE_REFINEMENT_ID = 'style';

export const MY_BRANDS_REFINEMENT_ID = 'c_brand';
export const BRAND_ASSOCIATED_REFINEMENT_ID = 'brand';

/** Refinements that are dropped from search answers. */
export const REFINEMENT_BLACKLIST: ReadonlySet<string> = new Set([
  'cgid',
  'c_isProductHide',
  'c_null',
  'c_Permissions',
]);
