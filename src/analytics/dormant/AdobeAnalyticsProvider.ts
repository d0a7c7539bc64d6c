/*
 * Sends the wide set of analytics events to Adobe through ACPCore, as actions or as states. Each
 * event operation is a field built by handler, which wraps a built-in hit. When an event arrives,
 * the wrapper checks whether the operation is switched off, then whether the configuration has a
 * normalizer to shape the hit instead, and falls back to the built-in hit.
 */
import type { AnalyticsProduct } from '@/analytics/dispatcher/AnalyticsTypes';
import type { AnalyticsHit } from '@/analytics/providers/adobe/AdobeAnalyticsProvider';
import { contextTexts } from '@/analytics/providers/adobe/contextTexts';
import { serializeProduct } from '@/analytics/providers/adobe/serializeProduct';
import { startAdobe } from '@/analytics/providers/adobe/startAdobe';
import { ACPCore } from '@/platform/vendors/adobe/adobe';
import { ACPMobileLogLevel } from '@/platform/vendors/adobe/types';
import { AnalyticsProvider, type EventHandler } from './AnalyticsProvider';
import type {
  AnalyticsDeviceInfo,
  AnalyticsEventData,
  EventArguments,
  EventOperation,
} from './AnalyticsTypes';

export type EventNormalizers = {
  /**
   * A normalizer takes the same arguments as its operation. Its hit replaces the built-in one, so
   * product text or purchase ids must be added by the normalizer if they are still wanted.
   */
  [Operation in EventOperation]?: (...args: EventArguments[Operation]) => AnalyticsHit;
};

export interface AdobeAnalyticsConfig {
  /** The Adobe environment id. */
  appId: string;
  debug?: boolean;
  /**
   * Only a true entry silences its operation; a false or absent one lets it through.
   */
  disabledEvents?: Partial<Record<EventOperation, boolean>>;
  eventNormalizers?: EventNormalizers;
}

type EventHeader = Pick<AnalyticsEventData, 'eventAction' | 'eventCategory'>;

export class AdobeAnalyticsProvider extends AnalyticsProvider {
  static serializeProduct = serializeProduct;

  static serializeProducts(products: AnalyticsProduct[]): string {
    // An empty list gives an empty string, and a single product has no comma after it.
    return products.map(serializeProduct).join(',');
  }

  readonly client = ACPCore;
  readonly disabledEvents: NonNullable<AdobeAnalyticsConfig['disabledEvents']>;
  readonly normalizers: EventNormalizers;

  constructor(deviceInfo: AnalyticsDeviceInfo, config: AdobeAnalyticsConfig) {
    super(deviceInfo);

    if (config.debug) this.client.setLogLevel(ACPMobileLogLevel.DEBUG);
    startAdobe(config.appId);

    // The handler fields were already built when super returned, before these two maps are set.
    // That works because a handler reads the maps only when an event arrives.
    this.disabledEvents = config.disabledEvents ?? {};
    this.normalizers = config.eventNormalizers ?? {};
  }

  /**
   * Adobe is started in the constructor, so nothing is left to do once the device information has
   * resolved.
   */
  async asyncInit() {}

  /** The SDK's lifecycle extension follows the app by itself. */
  lifecycle() {}

  /**
   * Puts the action before the category: 'Basket' with 'click' gives 'click Basket', while an
   * empty or absent action gives 'Basket'.
   */
  generateActionName(category: string, action = ''): string {
    return action ? `${action} ${category}` : category;
  }

  /**
   * Must stay above the handler fields, because initializers run from top to bottom and handler is
   * given this function's value at once. Only the name is sent, so a refund's transaction, for
   * example, reaches Adobe only through a normalizer.
   */
  readonly genericAction = ({ eventCategory, eventAction }: EventHeader) =>
    this.client.trackAction(this.generateActionName(eventCategory, eventAction));

  readonly genericState = ({ eventCategory }: EventHeader) => this.client.trackState(eventCategory);

  readonly clickGeneric = this.handler('clickGeneric', this.genericAction);
  readonly clickPromotion = this.handler('clickPromotion', this.genericAction);
  readonly contactCall = this.handler('contactCall', this.genericAction);
  readonly contactEmail = this.handler('contactEmail', this.genericAction);
  readonly locationDirections = this.handler('locationDirections', this.genericAction);
  readonly refundAll = this.handler('refundAll', this.genericAction);
  readonly refundPartial = this.handler('refundPartial', this.genericAction);
  readonly searchGeneric = this.handler('searchGeneric', this.genericAction);

  /**
   * These are tracked as states named by the category alone; their eventAction is not sent.
   */
  readonly checkoutOption = this.handler('checkoutOption', this.genericState);
  readonly impressionGeneric = this.handler('impressionGeneric', this.genericState);
  readonly impressionProduct = this.handler('impressionProduct', this.genericState);
  readonly impressionPromotion = this.handler('impressionPromotion', this.genericState);
  readonly pageview = this.handler('pageview', this.genericState);
  readonly screenview = this.handler('screenview', this.genericState);

  readonly addProduct = this.handler('addProduct', (event) =>
    this.client.trackAction('addToCart', {
      '&&events': 'scAdd',
      '&&products': serializeProduct(event),
    }),
  );

  readonly removeProduct = this.handler('removeProduct', (event) =>
    this.client.trackAction('removeFromCart', {
      '&&events': 'scRemove',
      '&&products': serializeProduct(event),
    }),
  );

  readonly clickProduct = this.handler('clickProduct', (event) =>
    this.client.trackAction(this.generateActionName(event.eventCategory, event.eventAction), {
      '&&products': serializeProduct(event),
    }),
  );

  readonly detailProduct = this.handler('detailProduct', (event) =>
    this.client.trackState(event.eventCategory, {
      '&&events': 'prodView',
      '&&products': serializeProduct(event),
    }),
  );

  readonly checkout = this.handler('checkout', (event) =>
    this.client.trackState(event.eventCategory, {
      '&&events': 'scCheckout',
      '&&products': AdobeAnalyticsProvider.serializeProducts(event.products),
    }),
  );

  readonly purchase = this.handler('purchase', (event, transaction) =>
    this.client.trackAction('purchase', {
      '&&events': 'purchase',
      '&&products': AdobeAnalyticsProvider.serializeProducts(event.products),
      purchaseId: transaction.identifier,
    }),
  );

  private handler<Operation extends EventOperation>(
    operation: Operation,
    sendBuiltInHit: EventHandler<Operation>,
  ): EventHandler<Operation> {
    return (...args) => {
      // Checked first, so a disabled operation stays silent even if it has a normalizer.
      if (this.disabledEvents[operation]) return;

      const normalize = this.normalizers[operation];
      if (!normalize) return sendBuiltInHit(...args);

      // hitType is the name of the client method to call and hitName its first argument. Both are
      // taken out here so that only the remaining fields become context data.
      const { hitName, hitType, ...contextData } = normalize(...args);
      this.client[hitType](hitName, contextTexts(contextData));
    };
  }
}
