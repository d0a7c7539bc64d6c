/*
 * Shapes a product list, such as a wishlist, and its lines for both stages of the data. The type
 * parameter alone tells the stages apart: it sets which form of product a line holds, normalized
 * unless stated otherwise.
 */
import type { NormalizedProduct, ProductRecord } from './product';

export interface ItemLink {
  id: string;
  link: string;
  title: string;
}

export interface Registrant {
  email: string;
  firstName: string;
  lastName: string;
  role?: string;
}

export interface ProductListItem<Product = NormalizedProduct> {
  id: string;
  productId: string;
  type?: string;
  priority?: number;
  public: boolean;
  quantity: number;
  purchasedQuantity: number;
  /**
   * Optional, so code that reads a line must manage with `productId` alone.
   */
  product?: Product;
  /** The shop no longer sells it. */
  isWithdrawn?: boolean;
  productDetailsLink?: ItemLink;
  /** The amount chosen for a gift card of custom value. */
  c_customPrice?: number | string;
}

export interface ProductList<Product = NormalizedProduct> {
  id: string;
  /** "wish_list" for a wishlist. */
  type?: string;
  name: string;
  description: string;
  public: boolean;
  items: ProductListItem<Product>[];
  creationDate?: Date;
  modifiedDate?: Date;
  itemsLink?: ItemLink;
  registrant?: Registrant;
  coRegistrant?: Registrant;
  shippingAddressLink?: ItemLink;
  currentShippingAddressLink?: ItemLink;
  postEventShippingAddressLink?: ItemLink;
  shippingAddress?: { id: string; city: string; firstName: string; lastName: string };
  /**
   * An event may lack its date, but the other four texts are required once there is an event.
   */
  event?: { date?: Date; city: string; country: string; state: string; type: string };
}

/**
 * First-stage forms of the line and the list; a field added to either interface above appears here
 * too.
 */
export type ProductListItemRecord = ProductListItem<ProductRecord>;
export type ProductListRecord = ProductList<ProductRecord>;
