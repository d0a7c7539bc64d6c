import type { NormalizedProduct } from '@/commerce/records/product';
import type { NormalizedStore } from '@/commerce/records/store';
import type { CartFindStoreRouteData, PDPFindStoreRouteData } from '@/foundation/destinations/stores';

export interface StoreAvailability {
  /** The product, or at least one of the products, can be picked up. */
  available: boolean;
  /** Only for a list of products. `total` counts those that stores carry at all. */
  itemsAvailable?: { items: NormalizedProduct[]; total: number; current: number };
}

/** Without `product`, its stock is not known. */
export interface FoundStore extends NormalizedStore {
  product?: StoreAvailability;
}

/** What the product page or the bag tells the finder. */
export type FindStoreRouteData = Partial<PDPFindStoreRouteData & CartFindStoreRouteData>;

/** A pick-up that waits for the shopper's consent. */
export interface ReceivedStoreData {
  store: NormalizedStore;
}

export interface PickUpCallbacks {
  /** Asks before this store replaces the one that was chosen. */
  onShowReceivedModal?: (store: NormalizedStore) => void;
  /** Without a store, the product is shipped. */
  pickUpInStore?: (store?: NormalizedStore) => Promise<unknown>;
}
