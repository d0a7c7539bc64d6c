/**
 * Holds fixed sets of product values as constant objects, each paired with a union type of the
 * same name. `as const` keeps the literal strings, so the type follows from the object and a new
 * entry widens both at once.
 */
export const ProductTamselFitVariant = {
  SLIM: 'slim',
  CLASSIC: 'classic',
  CUSTOM_SLIM: 'customSlim',
} as const;
/**
 * Indexing the object's type with its own keys gives `'slim' | 'classic' | 'customSlim'`.
 */
export type ProductTamselFitVariant = (typeof ProductTamselFitVariant)[keyof typeof ProductTamselFitVariant];

/** The view types of a product's image groups. */
export const ProductImageGroupsType = {
  ALTERNATE1: 'alternate1',
  ALTERNATE2: 'alternate2',
  ALTERNATE3: 'alternate3',
  ALTERNATE4: 'alternate4',
  ALTERNATE5: 'alternate5',
  ALTERNATE6: 'alternate6',
  ALTERNATE10: 'alternate10',
  LARGE: 'large',
  LIFESTYLE: 'lifestyle',
  MEDIUM: 'medium',
  SWATCH: 'swatch',
  VIDEO: 'video',
  TEAR_SHEET_PDF: 'qm-tearsheetpdf',
} as const;
export type ProductImageGroupsType = (typeof ProductImageGroupsType)[keyof typeof ProductImageGroupsType];

export const ProductTamselDivision = {
  CHILDREN: 'Children',
  HOME: 'Home',
  MEN: 'Men',
  WOMEN: 'Women',
} as const;
export type ProductTamselDivision = (typeof ProductTamselDivision)[keyof typeof ProductTamselDivision];

/** The recommender that each place asks for its products. */
export const RecommendedProductsName = {
  CART: 'products-in-all-categories-cart',
  CATEGORY: 'products-in-a-category',
  ORDER_CONFIRMATION: 'products-in-all-categories-cart',
  PDP: 'product-to-product-customized',
  SEARCH_NULL: 'products-in-all-categories-null-search',
  WARDROBE: 'product-to-product-customized',
} as const;
/**
 * Six keys give four distinct strings: `CART` equals `ORDER_CONFIRMATION` and `PDP` equals
 * `WARDROBE`, so the value alone cannot tell the place.
 */
export type RecommendedProductsName = (typeof RecommendedProductsName)[keyof typeof RecommendedProductsName];
