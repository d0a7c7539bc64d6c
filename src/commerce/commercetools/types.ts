/*
 * Types for the commercetools data source: its account and cart records, the hooks on its steps,
 * and its settings. Steps is the one table from which Middleware is derived, so an entry added
 * there opens a hook with matching types. Reading is what the normalizers are handed when a result
 * depends on language or options.
 */
import type * as Platform from '@commercetools/platform-sdk';
import type { SavedAddress } from '@/commerce/records/address';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { NormalizedCategory } from '@/commerce/records/category';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { ProductIndex } from '@/commerce/records/listing';
import type { OrderRecord } from '@/commerce/records/order';
import type { NormalizedPayment } from '@/commerce/records/payment';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ShippingMethodResponse } from '@/commerce/records/shipment';
import type { CommercetoolsSettings } from '@/environments/types';
import type { QVNetwork } from '@/framework/network/QVNetwork';

export interface Account extends CustomerAccount {
  addresses?: SavedAddress[];
  companyName?: string;
  birthday?: Date;
  title?: string;
  salutation?: string;
  phoneMobile?: string;
  preferredLocale?: string;
  /**
   * Set by accountNormalizedWithVersion and missing from what accountNormalized returns.
   */
  version?: number;
}

export interface VersionedCart extends NormalizedCart {
  /**
   * The platform expects the current version with each update of a cart and refuses an outdated
   * one, so it has to travel with the record.
   */
  version?: number;
}

/** For each post-processing step, the raw answer and the mapped record that it is given. */
export interface Steps {
  addPayment: [Platform.MyPayment, NormalizedPayment];
  addSavedAddress: [Platform.Address, SavedAddress];
  applyPromo: [Platform.Cart, VersionedCart];
  deleteAccount: [Platform.Customer, Account];
  editSavedAddress: [Platform.Address, SavedAddress];
  fetchAccount: [Platform.Customer, Account];
  fetchCart: [Platform.Cart, VersionedCart];
  /**
   * The category is optional, so a hook must cope with an answer that holds subcategories alone.
   */
  fetchCategory: [
    { category?: Platform.Category; subcategories: Platform.CategoryPagedQueryResponse },
    NormalizedCategory,
  ];
  fetchOrder: [Platform.Order, OrderRecord];
  /**
   * The raw side is the whole page, the mapped side just the list of orders.
   */
  fetchOrders: [Platform.OrderPagedQueryResponse, OrderRecord[]];
  fetchProduct: [Platform.ProductProjection, NormalizedProduct];
  fetchProductIndex: [Platform.ProductProjectionPagedSearchResponse, ProductIndex];
  fetchProductRecommendations: [Platform.ProductProjectionPagedSearchResponse, NormalizedProduct[]];
  fetchSavedAddresses: [Platform.Address[], SavedAddress[]];
  fetchShippingMethods: [Platform.ShippingMethod[], ShippingMethodResponse];
  register: [Platform.Customer, Account];
  removePromo: [Platform.Cart, VersionedCart];
  setShipmentMethod: [Platform.Cart, VersionedCart];
  updateAccount: [Platform.Customer, Account];
  updatePayment: [Platform.MyPayment, NormalizedPayment];
}

/**
 * Each hook is optional. One that is given has to return a record of the mapped type, even if it
 * changes nothing.
 */
export type Middleware = {
  [Name in keyof Steps]?: (raw: Steps[Name][0], record: Steps[Name][1]) => Steps[Name][1];
};

export interface CommercetoolsConfig extends CommercetoolsSettings {
  networkClient?: QVNetwork;
  middleware?: Middleware;
}

/** How the catalogue is read: in which language, and which attributes are a product's options. */
export interface Reading {
  locale: string;
  /**
   * Attribute names, compared exactly and with case; options() passes over attributes that are not
   * listed.
   */
  variantOptions: string[];
}
