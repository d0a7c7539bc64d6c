import type { ShopContentInstance } from '@/analytics/cms/types';
import type { NormalizedCart } from '@/commerce/records/cart';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { NormalizedStore } from '@/commerce/records/store';

/** The outcome of one asynchronous operation. */
export interface APIResult<Value> {
  loading: boolean;
  error?: unknown;
  value?: Value;
}

export interface AccountState {
  /** Absent after a sign-out. */
  data?: APIResult<CustomerAccount>;
}

export interface CartState {
  data: APIResult<NormalizedCart>;
}

export interface InStoreState {
  /** The geofence that the shopper is in. */
  data?: { tag?: string; externalId?: string };
  storeDetails: APIResult<NormalizedStore>;
}

export interface CmsState {
  shop: APIResult<ShopContentInstance[]>;
}

export interface AppState {
  cart: CartState;
  account: AccountState;
  inStore: InStoreState;
  cms: CmsState;
}
