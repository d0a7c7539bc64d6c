import type { ProductOptionValue, ProductVariant } from './product';

/** The variation attributes that the app knows by name. */
export enum OptionIDs {
  finish = 'finish',
  shades = 'shades',
  colorname = 'colorname',
  upholstery = 'upholstery',
  primarysize = 'primarysize',
  secondarysize = 'secondarysize',
}

/**
 * Option id to chosen value, in the order of the product's options. An option that is still to be
 * chosen has a key without a value.
 */
export type SelectedOptions = Record<string, string | undefined>;

/** Towels and sheeting are bought in several sizes at once, each with a quantity. */
export interface MultiSelectedVariant extends ProductVariant {
  quantity?: number;
}

/** Variant id to the number wanted. It is 0 for a sheet whose size has been picked, but no quantity yet. */
export type Quantities = Record<string, number | undefined>;

/** Option id to the message that says what is missing. Empty when the choice is complete. */
export type OptionErrors = Record<string, string>;

/** Monogram choices by option-item id, with the initials under "c_productIntitials". */
export type Personalization = Record<string, string | undefined>;

export type AddToCartCustomProperties = {
  c_isMonogramProduct: boolean;
  c_productIntitials?: string;
  c_masterProdId?: string;
  c_tamselProductSetID?: string;
};

export interface HomeOptionValue extends ProductOptionValue {
  /** No variant matches the selection with this value. */
  disabled: boolean;
  /** The prices of the matching variants or, when none matches, of all that have this value. */
  priceRange: number[];
  /** The matching variants, then those that have this value but not the rest of the selection. */
  matchedVariants: ProductVariant[];
}
