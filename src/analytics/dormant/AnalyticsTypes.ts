/*
 * Describes the events that pass from the dispatcher to the providers. The details types say what
 * a caller hands in, AnalyticsEventData adds the category and action, and the action types hold
 * what travels beside the event as a second argument. EventArguments ties these together per
 * operation, and the provider's handlers take their signatures from it.
 */
import type { AnalyticsData, AnalyticsProduct } from '@/analytics/dispatcher/AnalyticsTypes';

/**
 * Lets a device value be given directly or as a promise; the reader awaits both in the same way.
 */
export type MaybePending<T> = T | Promise<T>;

/**
 * The base provider waits for all of these together, so the slowest one decides when any becomes
 * available.
 */
export interface AnalyticsDeviceInfo {
  userAgent: MaybePending<string>;
  osType: MaybePending<string>;
  osVersion: MaybePending<string>;
  appName: MaybePending<string>;
  appId: MaybePending<string>;
  appVersion: MaybePending<string>;
  appInstallerId?: MaybePending<string | undefined>;
}

/** A UI component that names its own event categories, by action and then by category key. */
interface AnalyticsComponent {
  /**
   * An entry is a text for actions looked up without a category key, such as checkout, or an
   * object by key for the others, such as { generic: 'Basket' } under click. Keys are in lower
   * case.
   */
  analytics?: Record<string, string | Record<string, string | undefined> | undefined>;
}

/** The event category itself, or the component to look it up in. */
export type AnalyticsSource = string | AnalyticsComponent | undefined;

export type AnalyticsEventData<Details = AnalyticsData> = Details & {
  /** Absent for screen views and page views. */
  eventAction?: string;
  /**
   * Always filled in by the dispatcher, with 'unknown' if there is no source to name it.
   */
  eventCategory: string;
  /** Extra query parameters, read by the measurement-protocol provider only. */
  gaQueryParams?: Record<string, string | number>;
};

/**
 * As these include AnalyticsData, a caller may add fields of its own; each provider decides
 * whether to send them.
 */
export type GenericDetails = AnalyticsData & { identifier?: string; name?: string; index?: number };
export type CallDetails = AnalyticsData & { number: string };
export type EmailDetails = AnalyticsData & { to: string };
export type DirectionsDetails = AnalyticsData & { identifier?: string; address?: string };
export type SearchDetails = AnalyticsData & { term: string; count?: number };
export type ViewDetails = AnalyticsData & { url?: string };

/**
 * Here the list belongs to the event itself, while clicks and detail views carry it in
 * AnalyticsProductAction.
 */
export type AnalyticsImpressionProduct = AnalyticsProduct & { list?: string };
type AnalyticsProductList = { products: AnalyticsProduct[] };

export type AnalyticsPromotion = {
  identifier?: string;
  name?: string;
  creative?: string;
  slot?: string;
};

export interface AnalyticsProductAction {
  list?: string;
}

/**
 * Passed beside the event for both checkout and checkoutOption, so a provider can report the step
 * with the products or alone.
 */
export interface AnalyticsCheckoutAction {
  step?: number;
  option?: string;
}

/**
 * Shared by purchases and refunds. Only the identifier is required. Amounts are texts, so a
 * provider that needs a number has to convert them.
 */
export interface AnalyticsTransactionAction {
  identifier: string;
  affiliation?: string;
  revenue?: string;
  tax?: string;
  shippingCost?: string;
  coupons?: string[];
}

export interface AnalyticsTrafficSource {
  id?: string;
  source?: string;
  medium?: string;
  campaign?: string;
  term?: string;
  content?: string;
}

/**
 * Each phase has a matching lifecycle operation on the dispatcher.
 */
export type LifecyclePhase = 'active' | 'background' | 'close' | 'create' | 'inactive' | 'start' | 'suspend';

/**
 * Has no eventCategory, so code that expects an event header cannot take it.
 */
export interface AnalyticsLifecycleEvent {
  eventAction: 'lifecycle';
  lifecycle: LifecyclePhase;
}

/** What each of a provider's twenty event operations is called with. */
export interface EventArguments {
  clickGeneric: [event: AnalyticsEventData<GenericDetails>];
  contactCall: [event: AnalyticsEventData<CallDetails>];
  contactEmail: [event: AnalyticsEventData<EmailDetails>];
  impressionGeneric: [event: AnalyticsEventData<GenericDetails>];
  locationDirections: [event: AnalyticsEventData<DirectionsDetails>];
  pageview: [event: AnalyticsEventData<ViewDetails>];
  screenview: [event: AnalyticsEventData<ViewDetails>];
  searchGeneric: [event: AnalyticsEventData<SearchDetails>];
  addProduct: [event: AnalyticsEventData<AnalyticsProduct>];
  /**
   * The action is required here, so a provider may read its fields without a check.
   */
  checkout: [event: AnalyticsEventData<AnalyticsProductList>, action: AnalyticsCheckoutAction];
  checkoutOption: [event: AnalyticsEventData, action: AnalyticsCheckoutAction];
  /**
   * The action may be left out, so a provider must allow for undefined.
   */
  clickProduct: [event: AnalyticsEventData<AnalyticsProduct>, action?: AnalyticsProductAction];
  clickPromotion: [event: AnalyticsEventData<AnalyticsPromotion>];
  impressionProduct: [event: AnalyticsEventData<AnalyticsImpressionProduct>];
  impressionPromotion: [event: AnalyticsEventData<AnalyticsPromotion>];
  detailProduct: [event: AnalyticsEventData<AnalyticsProduct>, action?: AnalyticsProductAction];
  purchase: [event: AnalyticsEventData<AnalyticsProductList>, action: AnalyticsTransactionAction];
  refundAll: [event: AnalyticsEventData, action: AnalyticsTransactionAction];
  refundPartial: [event: AnalyticsEventData<AnalyticsProductList>, action: AnalyticsTransactionAction];
  removeProduct: [event: AnalyticsEventData<AnalyticsProduct>];
}

/**
 * Derived from the keys above, so settings per operation, such as a provider's disabled events,
 * accept a new operation as soon as it is listed there.
 */
export type EventOperation = keyof EventArguments;
