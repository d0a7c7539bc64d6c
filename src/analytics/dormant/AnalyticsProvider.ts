/*
 * Sets the contract for a provider of the full event set and gathers the device information that
 * hits may carry. Construction starts the gathering and returns at once; asyncInit runs after the
 * values have been stored. Subclasses supply one function per event operation, typed by
 * EventArguments.
 */
import { recordFailure } from '@/platform/failures/recordFailure';
import type {
  AnalyticsDeviceInfo,
  AnalyticsLifecycleEvent,
  AnalyticsTrafficSource,
  EventArguments,
  EventOperation,
} from './AnalyticsTypes';

/**
 * A rest tuple lets one type serve operations with one argument and those with a second, optional
 * or required.
 */
export type EventHandler<Operation extends EventOperation> = (...args: EventArguments[Operation]) => void;

/** Turns the dispatcher's events into the hits of one analytics service. */
export abstract class AnalyticsProvider {
  // Empty until the device information has resolved; events do not wait for it.
  userAgent = '';
  osType = '';
  osVersion = '';
  appName = '';
  appId = '';
  appVersion = '';
  appInstallerId?: string;

  constructor(deviceInfo: AnalyticsDeviceInfo) {
    // The chain continues only after the constructors have finished, so asyncInit can use fields
    // the subclass sets after super. If a device value or asyncInit itself rejects, the error goes
    // to recordFailure; in the first case asyncInit is not called.
    this.resolveDeviceInfo(deviceInfo)
      .then(() => this.asyncInit())
      .catch(recordFailure);
  }

  abstract asyncInit(): Promise<void>;

  /**
   * The operations are properties, not methods, so subclasses can assign functions built by a
   * helper or share one between operations.
   */
  abstract readonly clickGeneric: EventHandler<'clickGeneric'>;
  abstract readonly contactCall: EventHandler<'contactCall'>;
  abstract readonly contactEmail: EventHandler<'contactEmail'>;
  abstract readonly impressionGeneric: EventHandler<'impressionGeneric'>;
  abstract readonly locationDirections: EventHandler<'locationDirections'>;
  abstract readonly pageview: EventHandler<'pageview'>;
  abstract readonly screenview: EventHandler<'screenview'>;
  abstract readonly searchGeneric: EventHandler<'searchGeneric'>;
  abstract readonly addProduct: EventHandler<'addProduct'>;
  abstract readonly checkout: EventHandler<'checkout'>;
  abstract readonly checkoutOption: EventHandler<'checkoutOption'>;
  abstract readonly clickProduct: EventHandler<'clickProduct'>;
  abstract readonly clickPromotion: EventHandler<'clickPromotion'>;
  abstract readonly impressionProduct: EventHandler<'impressionProduct'>;
  abstract readonly impressionPromotion: EventHandler<'impressionPromotion'>;
  abstract readonly detailProduct: EventHandler<'detailProduct'>;
  abstract readonly purchase: EventHandler<'purchase'>;
  abstract readonly refundAll: EventHandler<'refundAll'>;
  abstract readonly refundPartial: EventHandler<'refundPartial'>;
  abstract readonly removeProduct: EventHandler<'removeProduct'>;

  abstract lifecycle(event: AnalyticsLifecycleEvent): void;

  /** Only services that know of campaigns override this. */
  setTrafficSource(_trafficSource: AnalyticsTrafficSource) {}

  private async resolveDeviceInfo(info: AnalyticsDeviceInfo) {
    // Promise.all takes plain values and promises alike. The names on the left must keep the order
    // of the list on the right.
    const [userAgent, osType, osVersion, appName, appId, appVersion, appInstallerId] = await Promise.all([
      info.userAgent,
      info.osType,
      info.osVersion,
      info.appName,
      info.appId,
      info.appVersion,
      info.appInstallerId,
    ]);

    // Stored together after the last value is in, so one rejection leaves them all empty.
    Object.assign(this, { userAgent, osType, osVersion, appName, appId, appVersion });
    // An empty or absent id leaves the field undefined.
    if (appInstallerId) this.appInstallerId = appInstallerId;
  }
}
