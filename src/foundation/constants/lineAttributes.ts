// The backend's names for product options and for the custom attributes of a basket line.

/** Whether the item is personalised; sent as "Yes" or "No". */
export const MONOGRAMMING_TYPE_ID = 'monogramType';
export const MONOGRAMMING_COLOR_ID = 'OMS_TC1';
export const MONOGRAMMING_PLACEMENT_ID = 'OMS_PL1';
export const MONOGRAMMING_STYLE_ID = 'OMS_CT1';
export const EMBOSSING_COLOR_ID = 'OMS_TC2';
export const EMBOSSING_PLACEMENT_ID = 'OMS_PL2';
export const EMBOSSING_STYLE_ID = 'OMS_CT2';
export const ENGRAVING_COLOR_ID = 'OMS_TC3';
export const ENGRAVING_PLACEMENT_ID = 'OMS_PL3';
export const ENGRAVING_STYLE_ID = 'OMS_CT3';

/** The options that are copied from a bag line when they have a value. */
export const CART_ITEM_OPTIONS_ID_KEYS = [
  MONOGRAMMING_TYPE_ID,
  MONOGRAMMING_COLOR_ID,
  MONOGRAMMING_PLACEMENT_ID,
  MONOGRAMMING_STYLE_ID,
  ENGRAVING_COLOR_ID,
  ENGRAVING_PLACEMENT_ID,
  ENGRAVING_STYLE_ID,
  EMBOSSING_COLOR_ID,
  EMBOSSING_PLACEMENT_ID,
  EMBOSSING_STYLE_ID,
] as const;

export const IS_MONOGRAM_PRODUCT_CUSTOM_FIELD = 'c_isMonogramProduct';
// Misspelled on the backend.
export const MONOGRAMMING_INITIALS_CUSTOM_FIELD = 'c_productIntitials';
export const CUSTOM_FIELD_MASTER_PROD_ID = 'c_masterProdId';
export const CUSTOM_FIELD_TAMSEL_PRODUCT_SET_ID = 'c_tamselProductSetID';

export const GIFT_CARD_IS_VGC = 'c_isVGC';
export const GIFT_CARD_GIFT_TO = 'c_giftTo';
export const GIFT_CARD_GC_PRICE = 'c_gcPrice';
export const GIFT_CARD_GREETING = 'c_greeting';
export const GIFT_CARD_GIFT_FROM = 'c_giftFrom';
export const GIFT_CARD_EMAIL = 'c_giftRecipientEmail';
export const GIFT_CARD_IS_PGC = 'c_isCustomPGC';
export const GIFT_CARD_PGC_PRICE = 'c_customPGCPrice';
export const IS_DONATION_PRODUCT = 'c_isDonationProductitem';

// Create-your-own products.
export const CYO_SHELL_ID = 'c_cyoShellID';
export const CYO_PRODUCT_ID = 'c_cyoProductId';
export const CYO_RECIPE_ID = 'c_fluidRecipeId';
export const CYO_FLUID_IMAGE_URL = 'c_fluidImageURL';
export const CYO_ATTRIBUTES_SETS = 'c_cyoAttributeSets';

// Made-to-order products.
export const UNMADE_RECIPE_ID = 'c_unmadeRecipeId';
export const UNMADE_IMAGE_URL = 'c_unmadeImageURL';
export const UNMADE_SIZE_VALUE = 'c_unmadeSizeValue';
export const UNMADE_COLOR_VALUE = 'c_unmadeColorValue';

export const HOME_FURNITURE_OPTION_FINISH_ID = 'home-furniture-finish';
export const HOME_LIGHTING_OPTION_FINISH_ID = 'home-lighting-finish';
export const HOME_RUGS_OPTION_COLOR_ID = 'home-rugs-colorname';

/** Variants with this secondary size are not offered. */
export const FITTED_SHEET_SIZE_OPTION = 'Fitted';
