/*
 * Sends generic events, contacts, screen views and lifecycle changes to the RNAdobeMarketingCloud
 * bridge as named actions. The operations pick the fields they need and pass them to track, which
 * makes the call inside ignoreFailure.
 */
import { pick } from 'es-toolkit/object/pick';
import { AnalyticsProvider } from '@/analytics/dormant/AnalyticsProvider';
import type {
  AnalyticsDeviceInfo,
  AnalyticsEventData,
  AnalyticsLifecycleEvent,
} from '@/analytics/dormant/AnalyticsTypes';
import { doNothing } from '@/foundation/utils/noop';
import { RNAdobeMarketingCloud } from '@/platform/dormant/RNAdobeMarketingCloud';
import { ignoreFailure } from './ignoreFailure';

export class AdobeMarketingCloudProvider extends AnalyticsProvider {
  private readonly client = new RNAdobeMarketingCloud();

  constructor(deviceInfo: AnalyticsDeviceInfo) {
    super(deviceInfo);
    // The client field is initialised as soon as super returns, so it is ready here.
    ignoreFailure(() => this.client.collectLifecycleData());
  }

  async asyncInit() {}

  /**
   * The listed names are the only details sent; other fields on the event are left out.
   */
  readonly clickGeneric = this.actionWith('identifier', 'name', 'index');
  readonly contactCall = this.actionWith('number');
  readonly contactEmail = this.actionWith('to');
  readonly impressionGeneric = this.actionWith('identifier', 'name', 'index');
  readonly locationDirections = this.actionWith('identifier', 'address');
  readonly searchGeneric = this.actionWith('term', 'count');

  /**
   * The app fields are read at each call, so a view tracked before the device information resolves
   * carries empty texts.
   */
  readonly screenview = ({ eventCategory }: AnalyticsEventData) =>
    this.track('ScreenView', {
      component: eventCategory,
      ...pick(this, ['appId', 'appInstallerId', 'appName', 'appVersion']),
    });

  lifecycle({ eventAction, lifecycle }: AnalyticsLifecycleEvent) {
    // The action is named 'lifecycle' for every phase; the phase itself travels in the data.
    this.track(eventAction, { appId: this.appId, lifecycle });
  }

  // The bridge knows neither web pages nor commerce.
  readonly pageview = doNothing;
  readonly addProduct = doNothing;
  readonly checkout = doNothing;
  readonly checkoutOption = doNothing;
  readonly clickProduct = doNothing;
  readonly clickPromotion = doNothing;
  readonly impressionProduct = doNothing;
  readonly impressionPromotion = doNothing;
  readonly detailProduct = doNothing;
  readonly purchase = doNothing;
  readonly refundAll = doNothing;
  readonly refundPartial = doNothing;
  readonly removeProduct = doNothing;

  private actionWith(...fields: string[]) {
    // A click on 'Basket' with name 'Pay' is sent as 'click' with component 'Basket' and name
    // 'Pay'.
    return (event: AnalyticsEventData) =>
      this.track(event.eventAction ?? '', { component: event.eventCategory, ...pick(event, fields) });
  }

  private track(name: string, data: Record<string, unknown>) {
    ignoreFailure(() => this.client.trackAction(name, data));
  }
}
