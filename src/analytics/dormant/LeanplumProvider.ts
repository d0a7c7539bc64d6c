/*
 * Reports the full event set to Leanplum as named events with flat parameters. Operations choose
 * the parameters and pass them to track, which adds the category as component, falls back to the
 * eventAction for a name and calls the client inside ignoreFailure. Orders and partial refunds are
 * split into one event per product, followed by one for the whole transaction that carries the
 * amount.
 */
import { pick } from 'es-toolkit/object/pick';
import { pickBy } from 'es-toolkit/object/pickBy';
import type { AnalyticsProduct } from '@/analytics/dispatcher/AnalyticsTypes';
import { AnalyticsProvider, type EventHandler } from '@/analytics/dormant/AnalyticsProvider';
import type {
  AnalyticsDeviceInfo,
  AnalyticsEventData,
  AnalyticsLifecycleEvent,
  AnalyticsTransactionAction,
} from '@/analytics/dormant/AnalyticsTypes';
import { doNothing } from '@/foundation/utils/noop';
import { createLeanplumClient } from '@/platform/dormant/leanplum';
import type { LeanplumClient, LeanplumParameters } from '@/platform/vendors/leanplum/types';
import { ignoreFailure } from './ignoreFailure';

export interface LeanplumConfig {
  appId: string;
  key: string;
  /**
   * Names the event that carries a purchase's revenue; 'Purchase' is used if it is absent.
   */
  monetizationEventName?: string;
}

type EventHeader = Pick<AnalyticsEventData, 'eventAction' | 'eventCategory'>;

/**
 * Spreads the list over numbered parameters, counted from 1: ['A', 'B'] gives coupon1 'A' and
 * coupon2 'B'. A missing or empty list adds nothing.
 */
const couponParameters = (coupons: string[] = []) =>
  Object.fromEntries(coupons.map((coupon, index) => [`coupon${index + 1}`, coupon]));

/**
 * The price may be a Decimal, so it is turned into text; a missing price stays undefined.
 */
const listingParameters = (product: AnalyticsProduct) => ({
  ...pick(product, ['identifier', 'name', 'brand', 'category', 'variant', 'index']),
  price: product.price?.toString(),
});

/**
 * Adds what matters once a product is in a basket or order. Impressions use the shorter set above.
 */
const productParameters = (product: AnalyticsProduct) => ({
  ...listingParameters(product),
  quantity: product.quantity,
  ...couponParameters(product.coupons),
});

export class LeanplumProvider extends AnalyticsProvider {
  private readonly client: LeanplumClient;
  private readonly monetizationEventName: string;

  constructor(deviceInfo: AnalyticsDeviceInfo, config: LeanplumConfig) {
    super(deviceInfo);
    this.monetizationEventName = config.monetizationEventName ?? 'Purchase';
    // Runs outside ignoreFailure, so an error in creating the client reaches whoever constructs
    // the provider.
    this.client = createLeanplumClient(config.appId, config.key);
    ignoreFailure(() => this.client.start());
  }

  async asyncInit() {}

  /**
   * The parameters are limited to these names, and the event is named by its eventAction, here
   * 'click'.
   */
  readonly clickGeneric = this.eventWith('identifier', 'name', 'index');
  readonly clickPromotion = this.eventWith('identifier', 'name', 'creative', 'slot');
  readonly contactCall = this.eventWith('number');
  readonly contactEmail = this.eventWith('to');
  readonly impressionGeneric = this.eventWith('identifier', 'name', 'index');
  readonly impressionPromotion = this.eventWith('identifier', 'name', 'creative', 'slot');
  readonly locationDirections = this.eventWith('identifier', 'address');
  readonly searchGeneric = this.eventWith('term', 'count');
  readonly pageview = doNothing;

  /**
   * Screen views come without an eventAction, so the name is given here.
   */
  readonly screenview: EventHandler<'screenview'> = (event) =>
    this.track(event, pick(this, ['appId', 'appInstallerId', 'appName', 'appVersion']), 'ScreenView');

  readonly addProduct: EventHandler<'addProduct'> = (event) => this.track(event, productParameters(event));
  /**
   * Sharing one function works because the event's name comes from its eventAction: 'add',
   * 'remove' or 'detail'. These two lines must stay below addProduct, whose value they copy.
   */
  readonly removeProduct = this.addProduct;
  readonly detailProduct: EventHandler<'detailProduct'> = this.addProduct;

  readonly clickProduct: EventHandler<'clickProduct'> = (event, action) =>
    this.track(event, { ...productParameters(event), list: action?.list });

  readonly impressionProduct: EventHandler<'impressionProduct'> = (event) =>
    this.track(event, { ...listingParameters(event), list: event.list });

  /**
   * Two products give three events: two named by the eventAction, each with the step, and then one
   * 'checkoutOption'. With no products only the last is sent.
   */
  readonly checkout: EventHandler<'checkout'> = (event, { step, option }) => {
    for (const product of event.products) this.track(event, { ...productParameters(product), step });
    this.track(event, { step, option }, 'checkoutOption');
  };

  readonly checkoutOption: EventHandler<'checkoutOption'> = (event, { step, option }) =>
    this.track(event, { step, option });

  /**
   * The detail events carry the transaction's identifier, so they can be matched to the order, but
   * no value. The revenue is sent once, on the closing event.
   */
  readonly purchase: EventHandler<'purchase'> = (event, transaction) => {
    for (const product of event.products) {
      const parameters = { ...productParameters(product), transactionIdentifier: transaction.identifier };
      this.track(event, parameters, 'purchaseDetail');
    }
    this.trackTransaction(event, transaction, this.monetizationEventName);
  };

  /**
   * Without a name, the transaction event is called by its eventAction, which is 'refund' from the
   * dispatcher.
   */
  readonly refundAll: EventHandler<'refundAll'> = (event, transaction) =>
    this.trackTransaction(event, transaction);

  readonly refundPartial: EventHandler<'refundPartial'> = (event, transaction) => {
    // Only what identifies and prices the refunded goods is sent, not their name, brand or
    // category.
    for (const { identifier, price, quantity, coupons } of event.products) {
      const parameters = {
        identifier,
        transactionIdentifier: transaction.identifier,
        price: price?.toString(),
        quantity,
        ...couponParameters(coupons),
      };
      this.track(event, parameters, 'refundPartialDetail');
    }
    this.trackTransaction(event, transaction);
  };

  lifecycle({ eventAction, lifecycle }: AnalyticsLifecycleEvent) {
    // Calls the client directly because a lifecycle event has no category, which track would send
    // as component.
    ignoreFailure(() =>
      this.client.track(eventAction, undefined, undefined, { appId: this.appId, lifecycle }),
    );
  }

  private eventWith(...fields: string[]) {
    return (event: EventHeader) =>
      this.track(
        event,
        pickBy(event, (_, name) => fields.includes(name)),
      );
  }

  private trackTransaction(event: EventHeader, transaction: AnalyticsTransactionAction, name?: string) {
    const parameters = {
      ...pick(transaction, ['identifier', 'affiliation', 'tax', 'shippingCost']),
      ...couponParameters(transaction.coupons),
    };
    // The revenue text becomes the event's value: '12.50' gives 12.5, and a missing revenue gives
    // 0. A name left undefined here still gets the default in track.
    this.track(event, parameters, name, Number(transaction.revenue ?? 0));
  }

  /**
   * Parameters are spread after component, so one of that name would replace the category. A
   * default stands in only for an undefined name, not for an empty one.
   */
  private track(
    event: EventHeader,
    parameters: LeanplumParameters,
    name = event.eventAction ?? '',
    value?: number,
  ) {
    ignoreFailure(() =>
      this.client.track(name, value, undefined, { component: event.eventCategory, ...parameters }),
    );
  }
}
