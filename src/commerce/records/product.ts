import type { ProductAttributes, ProductPromotionDocument, ProductTypeFlags } from '@/commerce/wire/product';
import type { Currency } from '@/foundation/money/types';

export type PriceType =
  'basic' | 'range' | 'sale' | 'sale-partial' | 'sale-range-partial' | 'sale-range-full';

export interface ProductPrice {
  priceType: PriceType;
  /** The lowest selling price. */
  price?: Currency;
  /** The highest selling price, when it differs from the lowest. */
  maxPrice?: Currency;
  /** The lowest list price. */
  originalPrice?: Currency;
  /** The highest list price, when it differs from the lowest. */
  originalPriceMax?: Currency;
}

export interface VariantOptionValue {
  /** The option's id, such as "colorname". */
  name: string;
  value: string;
}

export interface ProductVariant extends ProductPrice {
  id: string;
  available?: boolean;
  optionValues: VariantOptionValue[];
}

export interface ProductOptionValue {
  name: string;
  value: string;
  available?: boolean;
  /** The swatch image's address, once `normalizeColorOptions` has added it. */
  swatch?: string;
  /** The materials of an upholstery fabric, added by the home-goods page. */
  mainMaterial?: Record<string, boolean>;
}

/** An attribute in which variants differ: colour, size, finish and so on. */
export interface ProductOption {
  id: string;
  name: string;
  values: ProductOptionValue[];
}

/** A personalisation choice, which does not change the variant. */
export interface ProductAdditionalOption {
  id: string;
  name: string;
  values: { id: string; name: string; price?: number }[];
}

export interface ProductInventory {
  orderable: boolean;
  backorderable?: boolean;
  preorderable?: boolean;
  stock?: number;
}

export interface ProductLink {
  sourceId?: string;
  targetId?: string;
  type?: string;
}

export interface ProductImage {
  uri: string;
  alt?: string;
  /** The first attribute that the image belongs to, and that attribute's first value. */
  optionId?: string;
  optionValue?: string;
  /** Every attribute that the image belongs to, with its values. */
  options?: Record<string, string[]>;
  /** The view type that a chosen image was taken from. */
  groupType?: string;
  isVideo?: boolean;
  width?: number;
  height?: number;
}

/** View type to images, in the order in which the backend first named each type. */
export type ProductImageGroups = Record<string, ProductImage[]>;

export interface ProductMaster {
  id: string;
  orderable?: boolean;
  price?: Currency;
}

export interface ProductDimension {
  /** The label, such as "Overall Dimensions". */
  key: string;
  imperial: string;
}

export interface HomeCategoryFlags {
  isCustomHomePDP: boolean;
  isHomeRugs: boolean;
  isHomeLighting: boolean;
  isHomeFurniture: boolean;
}

export interface NormalizedProduct extends ProductPrice, HomeCategoryFlags, ProductAttributes {
  id: string;
  title: string;
  handle: string;
  brand?: string;
  currencyCode?: string;
  type?: ProductTypeFlags;
  master?: ProductMaster;
  primaryCategoryId?: string;

  /** The leading images, ready to draw. */
  images: ProductImage[];
  imageGroups?: ProductImageGroups;
  /** The colour to select first. */
  preselectedColor?: string;
  /** Custom home goods only: the option that plays the colour role. */
  customColorOptionId?: string;

  options?: ProductOption[];
  additionalOptions?: ProductAdditionalOption[];
  variants: ProductVariant[];
  /** Variants only: option id to value. */
  variantOptionValues?: Record<string, string>;
  setProducts?: NormalizedProduct[];
  links: ProductLink[];
  /** Ids of products that offer the same piece under another brand. */
  alsoAvailable?: string[];

  available: boolean;
  backorderable: boolean;
  stockLevel: number;
  inventory?: ProductInventory;

  /** Promotion ids. */
  promotions: string[];
  promotionsDetails?: ProductPromotionDocument[];
  badgeText?: string;
  pdpBadgeText?: string;

  /** HTML. */
  description: string;
  short_description: string;
  page_description: string;
  page_title: string;
  c_dimensionData?: ProductDimension[];

  reviewCount?: string | number;
  ratingRange?: string | number;
  averageRating?: string | number;

  isCYOProduct?: boolean;
  isUnMadeProduct?: boolean;
  isGiftWrapProduct?: boolean;
  monogramable?: boolean;
  c_ProductSet: boolean;
  c_whiteGloveRequired: boolean;
  c_giftwrappable: boolean;
  c_displaySDDBlock: boolean;
  c_openSDDZipModal: boolean;

  /** Listings only: the colour, the whole id and the image of the search hit. */
  pipColorValueQuery?: string;
  pipOriginalProductId?: string;
  pipFallbackImage?: string;
}

export interface ProductNormalizerOptions {
  /** Used when the document names no currency. */
  currency?: string;
  /** The listing's category, which may call for another leading image. */
  productIndexCategoryId?: string;
  /** The leading view type that a set hands down to its products. */
  externalImageSceneOverrideType?: string;
  /** Whether the parent set holds more than one product. */
  isMultiFitProduct?: boolean;
}

/** The first-stage record of a product or a search hit: standard attributes only. */
export interface ProductRecord {
  id: string;
  title: string;
  handle: string;
  brand?: string;
  images: ProductImage[];
  price?: Currency;
  originalPrice?: Currency;
  options?: ProductOption[];
  variants?: VariantRecord[];
  available?: boolean;
  /** Call-out messages. */
  promotions?: string[];
  inventory?: ProductInventory;
  description?: string;
  primaryCategoryId?: string;
  master?: ProductMaster;
}

export type VariantRecord = Pick<ProductVariant, 'id' | 'price' | 'available' | 'optionValues'>;
