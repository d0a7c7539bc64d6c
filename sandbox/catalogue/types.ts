import type { Garment, Pattern } from '@/sandbox/images/types';

/** An amount of dollars as decimal text, such as "98.50". */
type Amount = string;

export type ProductKind =
  | 'standard'
  | 'towel'
  | 'sheeting'
  | 'homeGood'
  | 'giftCard'
  | 'virtualGiftCard'
  | 'customGiftCard'
  | 'donation'
  | 'giftBox';

export type Division = 'Men' | 'Women' | 'Children' | 'Home';

export interface Colour {
  name: string;
  hex: string;
  /** The family that the colour filter lists it under. */
  family: string;
}

export interface VariationAttribute {
  id: string;
  name: string;
  values: string[];
}

/** What a basket line holds. A product without choices has one variant, with the product's own id. */
export interface Variant {
  id: string;
  productId: string;
  /** Attribute id to value, in the order of the product's attributes. */
  values: Record<string, string>;
  price: Amount;
  listPrice: Amount;
  initialStock: number;
  /** Whether all of that has yet to be made. It is sold all the same, but for a pick-up. */
  isOnBackOrder?: boolean;
  upc: string;
  /** `c_` attributes of its document that differ from its product's. */
  custom?: Record<string, unknown>;
}

/** A choice that does not change the variant, such as a monogram's thread colour. */
export interface ProductOption {
  id: string;
  name: string;
  values: { id: string; name: string; price: Amount }[];
}

export interface Product {
  id: string;
  kind: ProductKind;
  name: string;
  brand: string;
  division?: Division;
  /** The "shop by type" value, such as "Sweaters". */
  productClass: string;
  description: string;
  details: string[];
  material: string;
  care: string;
  styles: string[];
  garment: Garment;
  pattern: Pattern;
  colours: Colour[];
  /** The file, among the image server's originals, that shows the first colour in motion. */
  film?: string;
  /** The attribute whose values are the names of `colours`. */
  colourAttributeId: string;
  attributes: VariationAttribute[];
  /** Empty for a set, whose members hold the variants. */
  variants: Variant[];
  /** The members of a set: one product for each fit. */
  members: Product[];
  options: ProductOption[];
  /** The other products that offer the same piece, in other upholstery. */
  linkedIds?: string[];
  /** What completes the look. */
  lookIds?: string[];
  /** The categories that list it, the primary one first. Empty for a product that is never listed. */
  categoryIds: string[];
  promotionIds: string[];
  giftWrappable: boolean;
  /** Whether couriers and stores carry it: same-day, next-day and pick-up. */
  local: boolean;
  /** Further `c_` attributes of its document. */
  custom: Record<string, unknown>;
}

export interface Category {
  id: string;
  name: string;
  parentId?: string;
  children: Category[];
  /** Further `c_` attributes of its document. */
  custom: Record<string, unknown>;
}

/** A reduction that the basket takes off every line of the products that name it. */
export interface Promotion {
  id: string;
  name: string;
  callout: string;
  details: string;
  percentOff: number;
}

export interface Store {
  id: string;
  name: string;
  type: string;
  address1: string;
  city: string;
  stateCode: string;
  postalCode: string;
  phone: string;
  latitude: number;
  longitude: number;
  offersPickUp: boolean;
  /** The name of its editorial picture. */
  picture: string;
  notes: { header: string; html: string };
  /** Further `c_` attributes of its document. */
  custom: Record<string, unknown>;
}

export type LocalDelivery = 'sameDay' | 'nextDay' | 'none';
