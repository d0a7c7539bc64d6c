import type { GiftMessageValues } from '@/commerce/cart/giftMessage';
import type { ShopContentInstance } from '@/commerce/cms/types';
import type { KnownBag } from '@/commerce/orders/knownBag';
import type { RecommenderKey } from '@/commerce/recommendations/types';
import type { CartItem, NormalizedCart } from '@/commerce/records/cart';
import type { NormalizedCategory } from '@/commerce/records/category';
import type { PaymentSettings, ProductContent } from '@/commerce/records/content';
import type { CustomerAccount } from '@/commerce/records/customer';
import type { EngagementMessage, FeedRefinement, Tab } from '@/commerce/records/engagement';
import type { OrderDetail, OrderSummary } from '@/commerce/records/orderHistory';
import type { SavedPaymentMethod } from '@/commerce/records/payment';
import type { NormalizedProduct } from '@/commerce/records/product';
import type { ProductList } from '@/commerce/records/productList';
import type { NormalizedStore } from '@/commerce/records/store';
import type { ContentAssetDocument } from '@/commerce/wire/content';
import type { ShippingAddressValues } from '@/features/address/shippingAddressFields';
import type { AccountTabId } from '@/foundation/navigation/AccountTabId';
import type { InStoreGeofence } from '@/platform/vendors/geofencing/types';

/** The outcome of one asynchronous operation. */
export interface APIResult<Value> {
  loading: boolean;
  error?: unknown;
  value?: Value;
}

export interface CategoryState {
  data: Record<string, APIResult<NormalizedCategory>>;
}

export interface RecentlyViewedState {
  /** Newest first. */
  list: APIResult<NormalizedProduct[]>;
}

/** A line that a check took out of the bag. */
export interface RemovedItem extends Pick<CartItem, 'productId'> {
  /** The product and, of a design, its recipe: a line has another id in the next basket. */
  id: string;
  imageUrl?: string;
  /** The shopper's own design, of which no wishlist can hold more than the product. */
  isDesign: boolean;
  /** A member may have taken it out on another device: the answer to the check was lost. */
  isUnsure?: boolean;
}

export type AvailablePayments = Partial<PaymentSettings>;

export interface TypedMessage {
  texts: Partial<GiftMessageValues>;
  /** Why texts cannot be printed. */
  errors: Partial<GiftMessageValues>;
  /** Why the others could not be saved. */
  failure?: string;
}

export interface CartState {
  /** Why texts of the gift messages hold the checkout back, by line and field. */
  errors: Record<string, string | undefined>;
  /** What was typed of the gift messages and is not in the basket yet, by line. */
  typed: Record<string, TypedMessage | undefined>;
  /** The one of them that is being typed, and has yet to be judged. */
  editedText?: string;
  data: APIResult<NormalizedCart>;
  /** The bag as the shopper has last seen it, with what they have changed since. */
  known?: KnownBag;
  /** The bag as it was last checked for lines that this app cannot sell. */
  check: APIResult<NormalizedCart>;
  availablePayments: APIResult<AvailablePayments>;
  /** What has left the bag by itself, until the shopper has seen it. */
  removedItems: RemovedItem[];
  /** An address that was typed in the checkout of this bag, and left unsaved. */
  addressDraft?: ShippingAddressValues;
}

export type RecommendationsKey = RecommenderKey | 'STYLE_QUIZ';

export interface RecommendationsEntry {
  recommendations: NormalizedProduct[];
  /** The service answered, and had nothing to offer. */
  noRecommendationResults: boolean;
  requestProductIds: string[];
}

export interface RecommendedProducts
  extends Partial<Record<Exclude<RecommendationsKey, 'PDP' | 'CATEGORY'>, RecommendationsEntry>> {
  /** By the first product id that was asked about. */
  PDP?: Record<string, RecommendationsEntry>;
  /** By category id. */
  CATEGORY?: Record<string, RecommendationsEntry>;
  /** The style quiz is waiting for its recommendations. */
  loading?: boolean;
}

export interface ProductState {
  data: Record<string, APIResult<NormalizedProduct>>;
  /** Empty until the site's settings have loaded. */
  content: Partial<ProductContent>;
  /** By content asset id. */
  returnDescription: Record<string, ContentAssetDocument>;
  recommendedProducts: RecommendedProducts;
}

export interface ProductListsState {
  /** The customer's lists or the guest list, by list id. */
  data: APIResult<Record<string, ProductList>>;
  /** The products of the wishes, by id: null for one that is sold no more. */
  products: APIResult<Record<string, NormalizedProduct | null>>;
  /** Product or variant id to the id of the set that offers it in several fits. */
  productSetsCollection: Record<string, string>;
}

export interface FindStoreFields {
  radius: string;
  address: string;
}

export interface BopisState {
  /** The stores of the last search. */
  data: APIResult<NormalizedStore[]>;
  /** By id. The account says which is the customer's. */
  savedStores: Record<string, NormalizedStore>;
  /** Why the latest of them could not be read. */
  savedStoreError?: unknown;
  /** The store chosen for pick-up. */
  preferredStore?: NormalizedStore;
  filtersStore: FindStoreFields;
}

/** The signed-in customer. The cards are those of the last read of the saved cards. */
export interface Account extends Omit<CustomerAccount, 'paymentInstruments'> {
  paymentInstruments?: SavedPaymentMethod[];
}

interface AccountOrders extends APIResult<OrderSummary[]> {
  /** The key with which to ask for the next page, if there can be one. */
  lastOrderHeaderKey?: string;
  /** How many orders the customer has in all. */
  numRecords?: number;
}

/** A sign-out leaves `data` and `orders` absent. */
export interface AccountState {
  data?: APIResult<Account>;
  /** Why the account of the member whom the device knows could not be read. */
  readError?: unknown;
  orders?: AccountOrders;
  order?: APIResult<OrderDetail>;
}

export type DiscoverBucket =
  | 'overview'
  | 'culture'
  | 'sport'
  | 'style'
  | 'travel'
  | 'foryou'
  | 'featured'
  | 'brands'
  | 'home'
  | 'plp'
  | 'restaurants'
  | 'stores'
  | 'benefits'
  | 'wardrobe'
  | 'other';

export interface DiscoverState extends Record<DiscoverBucket, EngagementMessage[]> {
  tabs: APIResult<Tab[]>;
  data: APIResult<EngagementMessage[]>;
  /** No message list has arrived yet. */
  showLoading: boolean;
}

export interface TamselEngagementState {
  /** Says only how the load went: the messages are in `feed` and `calendar`. */
  data: APIResult<EngagementMessage[]>;
  feed: EngagementMessage[];
  calendar: EngagementMessage[];
  showLoading: boolean;
  feedRefinements: FeedRefinement[];
}

export interface InStoreState {
  /** The geofence that the shopper is in, beside the outcome of the last check. */
  data?: InStoreGeofence & Partial<APIResult<never>>;
  storeDetails: APIResult<NormalizedStore>;
  permissionStatus: string | APIResult<string>;
}

export interface GlobalState {
  accountLoadingDuringAppLaunch: boolean;
  showStyleQuizModal: boolean;
  globalLoading: boolean;
  signingInProgress: boolean;
  /** A lapsed guest's basket was carried over to a new token: the bag and checkout read it again. */
  referenceGuestBasketUpdated: boolean;
  /** Checkout found no way of delivering the bag. */
  showCheckoutNotification: boolean;
  network: boolean;
  /** The tab that the account area opens next. */
  redirectAccountTab?: AccountTabId;
}

/** One record for each poll id, beside the outcome of the last load. */
type PollRecords = APIResult<never> & Record<string, unknown>;

export interface PollsState {
  notices: PollRecords;
  /** What is being chosen or typed, by poll. The sign-in that a vote needs closes the guest's story. */
  drafts: Record<string, string>;
}

export interface CmsState {
  shop: APIResult<ShopContentInstance[]>;
}

export interface AppState {
  category: CategoryState;
  recentlyViewed: RecentlyViewedState;
  cart: CartState;
  product: ProductState;
  productLists: ProductListsState;
  bopis: BopisState;
  account: AccountState;
  discover: DiscoverState;
  inStore: InStoreState;
  global: GlobalState;
  tamselEngagement: TamselEngagementState;
  polls: PollsState;
  cms: CmsState;
}
