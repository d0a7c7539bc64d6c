/*
 * Types a customer's product lists with their items, registrants and event. Items may come
 * embedded or be pointed at by `items_link`, and an item's product likewise by
 * `product_details_link`. All of these are optional, so readers must check what arrived.
 */
import type { LinkDocument } from './common';
import type { ProductDocument } from './product';

export interface ProductListItemDocument {
  /**
   * Identifies the entry, whereas `product_id` identifies the product it stands for.
   */
  id: string;
  product_id: string;
  type?: string;
  priority?: number;
  public?: boolean;
  quantity?: number;
  purchased_quantity?: number;
  product?: ProductDocument;
  product_details_link?: LinkDocument;
  /**
   * Convert before calculating: "20" + 5 gives "205", not 25.
   */
  c_customPrice?: number | string;
  c_TamselDivision?: ProductDocument['c_TamselDivision'];
  c_transactionDate?: string;
}

export interface RegistrantDocument {
  email?: string;
  first_name?: string;
  last_name?: string;
  role?: string;
}

export interface ProductListDocument {
  id: string;
  type?: string;
  name?: string;
  description?: string;
  public?: boolean;
  creation_date?: string;
  last_modified?: string;
  customer_product_list_items?: ProductListItemDocument[];
  items_link?: LinkDocument;
  registrant?: RegistrantDocument;
  co_registrant?: RegistrantDocument;
  shipping_address_link?: LinkDocument;
  current_shipping_address_link?: LinkDocument;
  post_event_shipping_address_link?: LinkDocument;
  product_list_shipping_address?: {
    address_id?: string;
    city?: string;
    first_name?: string;
    last_name?: string;
  };
  event?: { date?: string; city?: string; country?: string; state?: string; type?: string };
}
