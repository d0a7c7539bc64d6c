/*
 * Turns calls from the app into events and hands them to the providers. Most operations go through
 * dispatch, which works out the event category from the source, adds the action and details, and
 * lets a small send function pick the provider's method. Screen views and lifecycle changes take
 * shorter paths, but they too end in triggerTask, the one loop over the providers. The family
 * objects such as click and refund only give the same bound functions a second name.
 */
import type { AnalyticsProduct } from '@/analytics/dispatcher/AnalyticsTypes';
import { os } from '@/platform/device/device';
import type { AnalyticsProvider } from './AnalyticsProvider';
import type {
  AnalyticsCheckoutAction,
  AnalyticsEventData,
  AnalyticsImpressionProduct,
  AnalyticsProductAction,
  AnalyticsPromotion,
  AnalyticsSource,
  AnalyticsTrafficSource,
  AnalyticsTransactionAction,
  CallDetails,
  DirectionsDetails,
  EmailDetails,
  GenericDetails,
  LifecyclePhase,
  SearchDetails,
  ViewDetails,
} from './AnalyticsTypes';

/**
 * Picks the provider method for one operation. It gets the finished event and, where an operation
 * has an extra action argument, closes over it.
 */
type Send<Details> = (provider: AnalyticsProvider, event: AnalyticsEventData<Details>) => void;

/**
 * On any other platform a view is reported as a page view.
 */
const PLATFORMS_WITH_SCREENS = ['ios', 'android'];

/**
 * The dispatcher with every kind of event, for an app that has use for more than clicks, impressions and screen views.
 * Hands each event, in the same turn, to every provider. It catches nothing.
 * The operations are bound, so that a family entry such as `click.generic` can be passed around.
 */
export class Analytics {
  constructor(
    readonly providers: readonly AnalyticsProvider[],
    private readonly platform: string = os,
  ) {}

  /**
   * The first text becomes the eventAction, and both together find the category in the source:
   * here analytics.click.generic. The provider list is not read until the operation is called.
   */
  readonly clickGeneric = this.operation<GenericDetails>('click', 'generic', (provider, event) =>
    provider.clickGeneric(event),
  );

  readonly clickPromotion = this.operation<AnalyticsPromotion>('click', 'promotion', (provider, event) =>
    provider.clickPromotion(event),
  );

  readonly impressionGeneric = this.operation<GenericDetails>('impression', 'generic', (provider, event) =>
    provider.impressionGeneric(event),
  );

  readonly impressionProduct = this.operation<AnalyticsImpressionProduct>(
    'impression',
    'product',
    (provider, event) => provider.impressionProduct(event),
  );

  readonly impressionPromotion = this.operation<AnalyticsPromotion>(
    'impression',
    'promotion',
    (provider, event) => provider.impressionPromotion(event),
  );

  readonly contactCall = this.operation<CallDetails>('contact', 'call', (provider, event) =>
    provider.contactCall(event),
  );

  readonly contactEmail = this.operation<EmailDetails>('contact', 'email', (provider, event) =>
    provider.contactEmail(event),
  );

  readonly locationDirections = this.operation<DirectionsDetails>(
    'location',
    'directions',
    (provider, event) => provider.locationDirections(event),
  );

  readonly searchGeneric = this.operation<SearchDetails>('search', 'generic', (provider, event) =>
    provider.searchGeneric(event),
  );

  readonly addProduct = this.operation<AnalyticsProduct>('add', 'product', (provider, event) =>
    provider.addProduct(event),
  );

  readonly removeProduct = this.operation<AnalyticsProduct>('remove', 'product', (provider, event) =>
    provider.removeProduct(event),
  );

  /**
   * Written out rather than built by operation, because the optional action must reach the
   * provider as a second argument beside the event.
   */
  readonly clickProduct = (
    source: AnalyticsSource,
    product: AnalyticsProduct,
    action?: AnalyticsProductAction,
  ) =>
    this.dispatch(source, 'click', 'product', product, (provider, event) =>
      provider.clickProduct(event, action),
    );

  readonly detailProduct = (
    source: AnalyticsSource,
    product: AnalyticsProduct,
    action?: AnalyticsProductAction,
  ) =>
    this.dispatch(source, 'detail', 'product', product, (provider, event) =>
      provider.detailProduct(event, action),
    );

  /**
   * There are no details to add, so the event holds just the action and category; the transaction
   * goes separately.
   */
  readonly refundAll = (source: AnalyticsSource, action: AnalyticsTransactionAction) =>
    this.dispatch(source, 'refund', 'all', {}, (provider, event) => provider.refundAll(event, action));

  /**
   * The eventAction is 'refundPartial', not 'refund', so providers that name hits by action can
   * tell a partial refund from a full one.
   */
  readonly refundPartial = (
    source: AnalyticsSource,
    products: AnalyticsProduct[],
    action: AnalyticsTransactionAction,
  ) =>
    this.dispatch(source, 'refundPartial', 'partial', { products }, (provider, event) =>
      provider.refundPartial(event, action),
    );

  /**
   * Without a category key, the component's analytics.checkout entry must itself be a text to be
   * used.
   */
  readonly checkout = (
    source: AnalyticsSource,
    products: AnalyticsProduct[],
    action: AnalyticsCheckoutAction,
  ) =>
    this.dispatch(source, 'checkout', undefined, { products }, (provider, event) =>
      provider.checkout(event, action),
    );

  readonly checkoutOption = (source: AnalyticsSource, action: AnalyticsCheckoutAction) =>
    this.dispatch(source, 'checkoutOption', undefined, {}, (provider, event) =>
      provider.checkoutOption(event, action),
    );

  readonly purchase = (
    source: AnalyticsSource,
    products: AnalyticsProduct[],
    action: AnalyticsTransactionAction,
  ) =>
    this.dispatch(source, 'purchase', undefined, { products }, (provider, event) =>
      provider.purchase(event, action),
    );

  readonly screenview = (source: AnalyticsSource, data: ViewDetails) => {
    // With no category key, a component names its view by a text under analytics.screenview, and
    // this holds for page views too.
    const eventCategory = this.geteventCategoryFromComponent(source, 'screenview');
    const view = PLATFORMS_WITH_SCREENS.includes(this.platform) ? 'screenview' : 'pageview';
    // No eventAction is set, so providers have to name the hit themselves.
    this.triggerTask((provider) => provider[view]({ eventCategory, ...data }));
  };

  /**
   * Takes no source: a lifecycle event has a phase but no category.
   */
  readonly lifecycleActive = this.lifecycleOperation('active');
  readonly lifecycleBackground = this.lifecycleOperation('background');
  readonly lifecycleClose = this.lifecycleOperation('close');
  readonly lifecycleCreate = this.lifecycleOperation('create');
  readonly lifecycleInactive = this.lifecycleOperation('inactive');
  readonly lifecycleStart = this.lifecycleOperation('start');
  readonly lifecycleSuspend = this.lifecycleOperation('suspend');

  /**
   * The family objects must stay below the operations. Initializers run in order, so an entry
   * placed higher would capture undefined.
   */
  readonly add = { product: this.addProduct };
  readonly click = { generic: this.clickGeneric, product: this.clickProduct, promotion: this.clickPromotion };
  readonly contact = { call: this.contactCall, email: this.contactEmail };
  readonly detail = { product: this.detailProduct };
  readonly impression = {
    generic: this.impressionGeneric,
    product: this.impressionProduct,
    promotion: this.impressionPromotion,
  };
  readonly location = { directions: this.locationDirections };
  readonly refund = { all: this.refundAll, partial: this.refundPartial };
  readonly remove = { product: this.removeProduct };
  readonly search = { generic: this.searchGeneric };
  readonly lifecycle = {
    active: this.lifecycleActive,
    background: this.lifecycleBackground,
    close: this.lifecycleClose,
    create: this.lifecycleCreate,
    inactive: this.lifecycleInactive,
    start: this.lifecycleStart,
    suspend: this.lifecycleSuspend,
  };

  /**
   * Providers that do not override setTrafficSource inherit an empty one, so this can be sent to
   * all of them.
   */
  setTrafficSource(trafficSource: AnalyticsTrafficSource) {
    this.triggerTask((provider) => provider.setTrafficSource(trafficSource));
  }

  /**
   * Finds the category for a source. With { analytics: { click: { generic: 'Basket' } } }, the
   * action 'click' and the key 'generic' give 'Basket'. If the lookup finds no usable text, the
   * name of the source's class is used.
   */
  geteventCategoryFromComponent(source: AnalyticsSource, eventAction: string, categoryKey?: string): string {
    // A text is taken as it stands, even when empty.
    if (typeof source === 'string') return source;
    if (!source || typeof source !== 'object') return 'unknown';

    // Keys are looked up in lower case, so a component must write 'checkoutoption' for the action
    // 'checkoutOption'.
    let category = source.analytics?.[eventAction.toLowerCase()];
    if (categoryKey) {
      // A plain text under the action does not count when a key is asked for; the class name is
      // used then.
      category = typeof category === 'object' ? category[categoryKey.toLowerCase()] : undefined;
    }
    // An empty text is treated like a missing one.
    return typeof category === 'string' && category ? category : source.constructor.name;
  }

  /**
   * Runs the task for the providers in list order. If one throws, the loop ends there, the later
   * providers miss the event and the caller gets the error.
   */
  triggerTask(task: (provider: AnalyticsProvider) => void) {
    for (const provider of this.providers) task(provider);
  }

  /** A hook for subclasses that trace events; silent here. */
  log(_name: unknown, _category: unknown, _action: unknown, _data: unknown) {}

  /**
   * Builds an operation whose provider method takes the event alone. The arrow function keeps
   * this, so the result can be called without its dispatcher.
   */
  private operation<Details>(eventAction: string, categoryKey: string, send: Send<Details>) {
    return (source: AnalyticsSource, details: Details) =>
      this.dispatch(source, eventAction, categoryKey, details, send);
  }

  private lifecycleOperation(lifecycle: LifecyclePhase) {
    // Each provider gets an event object of its own.
    return () => this.triggerTask((provider) => provider.lifecycle({ eventAction: 'lifecycle', lifecycle }));
  }

  private dispatch<Details>(
    source: AnalyticsSource,
    eventAction: string,
    categoryKey: string | undefined,
    details: Details,
    send: Send<Details>,
  ) {
    // Worked out once, before the loop, so all providers get the same category. Details are spread
    // after it and would replace it if they had a field of that name.
    const eventCategory = this.geteventCategoryFromComponent(source, eventAction, categoryKey);
    // Built anew for each provider, so that one provider cannot change what the next receives.
    this.triggerTask((provider) => send(provider, { eventAction, eventCategory, ...details }));
  }
}
