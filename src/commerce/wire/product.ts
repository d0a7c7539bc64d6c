import type { CustomAttributes } from './common';

export interface ImageDocument {
  link?: string;
  dis_base_link?: string;
  alt?: string;
  title?: string;
}

export interface VariationAttributeDocument {
  id: string;
  name?: string;
  values?: { name?: string; value: string; orderable?: boolean }[];
}

export interface ImageGroupDocument {
  view_type?: string;
  images?: ImageDocument[];
  variation_attributes?: VariationAttributeDocument[];
}

export interface VariantDocument {
  product_id: string;
  orderable?: boolean;
  price?: number;
  /** Attribute id to value, in any order. */
  variation_values?: Record<string, string>;
}

/** A choice that does not make another variant, such as a monogram's thread colour. */
export interface ProductOptionDocument {
  id: string;
  name?: string;
  values?: { id: string; name?: string; price?: number }[];
}

export interface InventoryDocument {
  id?: string;
  ats?: number;
  orderable?: boolean;
  backorderable?: boolean;
  preorderable?: boolean;
  stock_level?: number;
}

export interface ProductLinkDocument {
  source_product_id?: string;
  target_product_id?: string;
  type?: string;
}

export interface ProductPromotionDocument {
  promotion_id?: string;
  callout_msg?: string;
  promotional_price?: number;
}

export interface ProductTypeFlags {
  master?: boolean;
  variant?: boolean;
  set?: boolean;
  item?: boolean;
  option?: boolean;
  bundle?: boolean;
  variation_group?: boolean;
}

interface StoreInventory {
  /** The store's id. */
  bopisStore?: string;
  /** Units available to sell. */
  ATS?: number | string;
}

/** Price-book id to amount. */
export type PriceBookAmounts = Record<string, number | string>;

/** The custom attributes that a product record carries exactly as the backend sent them. */
export interface ProductAttributes {
  c_ARDisplayText?: string;
  c_ARSnapLensSKU?: string;
  c_bopis_storeInventory?: StoreInventory[];
  c_CategoryCode?: string;
  c_colorname?: string;
  /** Display text of the latest order time for same-day delivery. */
  c_cutOffTime?: string;
  /** The latest order time for same-day delivery, as a date-time text. */
  c_cutOffTimeInGMT?: string;
  c_cyoShellID?: string;
  c_displayFindInStoreOption?: boolean;
  c_fit?: string;
  c_inStoreOnlyDescription?: string;
  c_isAppointmentEnabled?: boolean;
  c_isCustomPGCProduct?: boolean;
  c_isDonationProduct?: boolean;
  c_isEligibleForNDD?: boolean;
  c_isEligibleForSDD?: boolean;
  c_isGiftCardProduct?: boolean;
  c_isInStoreOnly?: boolean;
  c_isNoKlarnaOnSiteMessaging?: boolean;
  c_isTowelProduct?: boolean;
  c_isVirtualGiftCard?: boolean;
  c_lookProductIDs?: string[];
  c_mainMaterial?: string[];
  c_material?: string;
  c_monogramEnabled?: boolean;
  c_monogramTooltipTemplate?: string;
  c_primarysize?: string;
  c_productCare?: string;
  /** Ids of the sets that offer this product. */
  c_productSetsCollection?: string[];
  c_s7_HasAlt10Image?: boolean;
  c_secondarysize?: string;
  c_sheetingPDP?: boolean;
  c_shippingReturnsOverrideAssetID?: string;
  c_sizechart_cid?: string;
  c_subhead?: string;
  c_swatchProductID?: string;
  c_TamselDivision?: string;
  c_tamselFits?: string;
  c_upholstery?: string;
  c_vendorShipMethod?: string;
  c_zipCodeForSDDOrNDD?: string;
}

export interface ProductDocument extends ProductAttributes {
  id: string;
  name?: string;
  brand?: string;
  currency?: string;
  type?: ProductTypeFlags;
  master?: { master_id: string; orderable?: boolean; price?: number };
  price?: number;
  price_max?: number;
  prices?: PriceBookAmounts;
  primary_category_id?: string;
  short_description?: string;
  long_description?: string;
  page_description?: string;
  page_title?: string;
  image_groups?: ImageGroupDocument[];
  inventory?: InventoryDocument;
  options?: ProductOptionDocument[];
  product_links?: ProductLinkDocument[];
  product_promotions?: ProductPromotionDocument[];
  set_products?: ProductDocument[];
  variants?: VariantDocument[];
  variation_attributes?: VariationAttributeDocument[];
  variation_values?: Record<string, string>;
  c_alsoAvailableLinks?: string[];
  c_bvAverageRating?: string | number;
  c_bvRatingRange?: string | number;
  c_bvReviewCount?: string | number;
  /** JSON text: a list of dimension rows. */
  c_dimensionData?: string;
  c_displaySDDBlock?: boolean;
  /** The only colours that may be offered. */
  c_filteredColors?: string[];
  c_giftwrappable?: boolean;
  c_isCYOProduct?: boolean;
  c_isGiftWrapProduct?: boolean;
  c_isUnMadeProduct?: boolean;
  c_openSDDZipModal?: boolean;
  c_pdpBadgeText?: string;
  c_plpBadgeText?: string;
  /** Variant id to that variant's price books. */
  c_priceBooks?: Record<string, PriceBookAmounts>;
  c_ProductSet?: boolean;
  /** The view type whose image leads. */
  c_Scene7Override?: string;
  /** JSON text: under `main`, the leading view type per category. */
  c_scene7OverrideJSON?: string;
  c_whiteGloveRequired?: boolean;
}

export interface PromotionDocument extends CustomAttributes {
  id?: string;
  name?: string;
  callout_msg?: string;
  details?: string;
  image?: string;
  start_date?: string;
  end_date?: string;
  c_employeePromo?: boolean;
  c_loyaltyOfferTerms?: string;
}
