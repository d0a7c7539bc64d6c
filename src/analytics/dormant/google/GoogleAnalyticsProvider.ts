/*
 * Translates dispatcher events into measurement-protocol hits, items and actions, and hands them
 * to one client. Handlers either send a hit at once or collect commerce data that rides on the
 * next hit. Both routes go through run, which queues tasks until asyncInit has resolved the
 * configuration and built the client. The queue is then replayed in order, so collected data still
 * precedes the hit it was meant for. Failures of the client are dropped there and do not reach the
 * caller.
 */
import type { AnalyticsProduct } from '@/analytics/dispatcher/AnalyticsTypes';
import { AnalyticsProvider, type EventHandler } from '@/analytics/dormant/AnalyticsProvider';
import type {
  AnalyticsDeviceInfo,
  AnalyticsEventData,
  AnalyticsLifecycleEvent,
  AnalyticsPromotion,
  AnalyticsTrafficSource,
  MaybePending,
} from '@/analytics/dormant/AnalyticsTypes';
import { ignoreFailure } from '@/analytics/dormant/ignoreFailure';
import { QVNetwork } from '@/framework/network/QVNetwork';
import { Actions } from './Actions';
import { Analytics } from './Analytics';
import { Hits } from './Hits';
import type { Action, CollectedItem, Hit, ProtocolValue } from './ParameterSet';

export interface GoogleAnalyticsConfig {
  trackerId: MaybePending<string>;
  clientId: MaybePending<string | undefined>;
}

/**
 * The result is unknown because a task may return the post's promise or nothing; run accepts both.
 */
type Task = (client: Analytics) => unknown;

/**
 * One coupon fits in a product, so coupons ['A', 'B'] send 'A'. Missing fields stay undefined and
 * drop out of the query.
 */
const toProduct = (product: AnalyticsProduct) =>
  new Hits.Product(
    product.identifier,
    product.name,
    product.brand,
    product.category,
    product.variant,
    product.coupons?.[0],
    product.price?.toString(),
    product.quantity,
    product.index,
  );

const toPromo = ({ identifier, name, creative, slot }: AnalyticsPromotion) =>
  new Hits.Promo(identifier, name, creative, slot);

/** Splits an absolute address or a bare path; never throws, as a page view must not. */
function splitAddress(url = '') {
  // Both parts of the pattern are optional, so it matches any string: '/men?size=M' gives no host
  // and the path '/men'. The query and the fragment are cut off.
  const [, host, path] = /^(?:[a-z][a-z\d+.-]*:\/\/([^/?#]*))?([^?#]*)/i.exec(url) ?? [];
  // An empty path, from a missing address or one that ends at its host, becomes '/'.
  return { host, path: path || '/' };
}

export class GoogleAnalyticsProvider extends AnalyticsProvider {
  /**
   * Unset until asyncInit finishes; run uses its absence as the signal to queue.
   */
  private client?: Analytics;
  private readonly queue: Task[] = [];

  constructor(
    deviceInfo: AnalyticsDeviceInfo,
    private readonly config: GoogleAnalyticsConfig,
  ) {
    super(deviceInfo);
  }

  async asyncInit() {
    const [trackerId, clientId] = await Promise.all([this.config.trackerId, this.config.clientId]);
    // It answers with a picture.
    const network = new QVNetwork({ responseType: 'text' });
    // An empty client ID becomes undefined, so cid is omitted and not sent blank. The undefined
    // version makes the client fall back to 1. The user agent is read after the await and then
    // stays fixed for this client.
    this.client = new Analytics(trackerId, clientId || undefined, undefined, this.userAgent, network);
    // The client must be set first, or run would push the tasks back into the queue. splice(0)
    // empties the queue as it hands the tasks over, so none is replayed twice.
    for (const task of this.queue.splice(0)) this.run(task);
  }

  readonly contactCall: EventHandler<'contactCall'> = (event) => this.sendEvent(event, event.number);
  readonly contactEmail: EventHandler<'contactEmail'> = (event) => this.sendEvent(event, event.to);

  /**
   * An empty identifier also falls back to the name, so { name: 'Hero' } is labelled 'Hero'.
   */
  readonly clickGeneric: EventHandler<'clickGeneric'> = (event) =>
    this.sendEvent(event, event.identifier || event.name, event.index);

  /**
   * Shares the click handler, since the action text comes from the event itself. Class fields
   * initialize in order, so this must stay below clickGeneric.
   */
  readonly impressionGeneric = this.clickGeneric;

  readonly locationDirections: EventHandler<'locationDirections'> = (event) =>
    this.sendEvent(event, event.identifier || event.address);

  readonly searchGeneric: EventHandler<'searchGeneric'> = (event) =>
    this.sendEvent(event, event.term, event.count);

  readonly pageview: EventHandler<'pageview'> = (event) => {
    const { host, path } = splitAddress(event.url);
    // The event category serves as the page title.
    this.send(() => new Hits.PageView(host, path, event.eventCategory), event.gaQueryParams);
  };

  readonly screenview: EventHandler<'screenview'> = (event) =>
    this.send(
      () =>
        new Hits.ScreenView(
          this.appName,
          event.eventCategory,
          this.appVersion,
          this.appId,
          this.appInstallerId,
        ),
      event.gaQueryParams,
    );

  readonly addProduct: EventHandler<'addProduct'> = (event) =>
    this.collect([toProduct(event)], new Actions.Add());

  readonly removeProduct: EventHandler<'removeProduct'> = (event) =>
    this.collect([toProduct(event)], new Actions.Remove());

  /**
   * The action argument may be absent, in which case no list name is sent.
   */
  readonly clickProduct: EventHandler<'clickProduct'> = (event, action) =>
    this.collect([toProduct(event)], new Actions.Click(action?.list));

  readonly detailProduct: EventHandler<'detailProduct'> = (event, action) =>
    this.collect([toProduct(event)], new Actions.Detail(action?.list));

  readonly checkout: EventHandler<'checkout'> = ({ products }, { step, option }) =>
    this.collect(products.map(toProduct), new Actions.Checkout(step, option));

  /**
   * Adds no products and takes the same slot as checkout, so a checkout action still waiting would
   * give way to this one while its products stay.
   */
  readonly checkoutOption: EventHandler<'checkoutOption'> = (_event, { step, option }) =>
    this.collect([], new Actions.CheckoutOption(step, option));

  readonly impressionProduct: EventHandler<'impressionProduct'> = (event) => {
    const { identifier, name, list, brand, category, variant, index, price } = event;
    // The list is kept on the item because the client groups impressions by it. With no action
    // given, one already waiting is left alone.
    this.collect([
      new Hits.Impression(identifier, name, list, brand, category, variant, index, price?.toString()),
    ]);
  };

  readonly impressionPromotion: EventHandler<'impressionPromotion'> = (event) =>
    this.collect([toPromo(event)]);

  readonly clickPromotion: EventHandler<'clickPromotion'> = (event) =>
    this.collect([toPromo(event)], new Actions.PromoClick());

  readonly purchase: EventHandler<'purchase'> = ({ products }, transaction) => {
    const { identifier, affiliation, revenue, tax, shippingCost, coupons } = transaction;
    this.collect(
      products.map(toProduct),
      new Actions.Purchase(identifier, affiliation, revenue, tax, shippingCost, coupons?.[0]),
    );
  };

  /**
   * With no products collected, the transaction ID is what identifies the refund.
   */
  readonly refundAll: EventHandler<'refundAll'> = (_event, transaction) =>
    this.collect([], new Actions.Refund(transaction.identifier));

  readonly refundPartial: EventHandler<'refundPartial'> = ({ products }, transaction) =>
    this.collect(
      products.map(({ identifier, quantity }) => toProduct({ identifier, quantity })),
      new Actions.Refund(transaction.identifier),
    );

  lifecycle({ eventAction, lifecycle }: AnalyticsLifecycleEvent) {
    // The app ID is read inside the callback, so an event queued during startup uses the value
    // present at sending.
    this.send(() => new Hits.Event(eventAction, this.appId, lifecycle));
  }

  /**
   * Waits as a 'traffic' action, so it goes out with the next hit and is then cleared, without
   * displacing a product action.
   */
  override setTrafficSource({ id, source, medium, campaign, term, content }: AnalyticsTrafficSource) {
    this.collect(
      [],
      new Hits.TrafficSource({
        utm_id: id,
        utm_source: source,
        utm_medium: medium,
        utm_campaign: campaign,
        utm_term: term,
        utm_content: content,
      }),
    );
  }

  private sendEvent(event: AnalyticsEventData, label: ProtocolValue, value?: ProtocolValue) {
    this.send(
      () => new Hits.Event(event.eventCategory, event.eventAction, label, value),
      event.gaQueryParams,
    );
  }

  /** The hit is made only when it is sent, since a queued one must see the resolved device fields. */
  private send(makeHit: () => Hit, extraParameters: AnalyticsEventData['gaQueryParams'] = {}) {
    this.run((client) => {
      const hit = makeHit();
      // Extra parameters are applied last, so they override the hit's own fields of the same name,
      // and also the session fields once the client merges the hit.
      hit.set(extraParameters);
      // Returning the promise lets ignoreFailure catch a rejected post as well as a thrown error.
      return client.send(hit);
    });
  }

  private collect(items: CollectedItem[], action?: Action) {
    // Items and their action form one task, so they are queued and replayed together.
    this.run((client) => {
      for (const item of items) client.add(item);
      if (action) client.set(action);
    });
  }

  private run(task: Task) {
    // The local constant lets the compiler treat the client as defined inside the callback.
    const { client } = this;
    if (client) ignoreFailure(() => task(client));
    else this.queue.push(task);
  }
}
