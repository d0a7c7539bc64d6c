/*
 * Sends the dispatcher's events to Adobe. Creating the provider starts the SDK; after that each
 * event goes through the normalizer of its kind, which names the hit and chooses its type, and the
 * remaining fields are sent as text.
 */
import type { AnalyticsEventData } from '@/analytics/dispatcher/AnalyticsTypes';
import type { AnalyticsProvider } from '@/analytics/providers/AnalyticsProvider';
import { ACPCore } from '@/platform/vendors/adobe/adobe';
import { contextTexts } from './contextTexts';
import { startAdobe } from './startAdobe';

/** Every field beside the name and the type is one entry of the hit's context data. */
export interface AnalyticsHit {
  hitName: string;
  hitType: 'trackAction' | 'trackState';
  [contextKey: string]: unknown;
}

/**
 * The keys come from AnalyticsProvider, so a method added there needs a normalizer here before the
 * code compiles.
 */
export type EventNormalizers = Record<keyof AnalyticsProvider, (event: AnalyticsEventData) => AnalyticsHit>;

interface AdobeAnalyticsConfig {
  /** The Adobe environment id. */
  appId: string;
  eventNormalizers: EventNormalizers;
}

export class AdobeAnalyticsProvider implements AnalyticsProvider {
  private readonly normalizers: EventNormalizers;

  constructor({ appId, eventNormalizers }: AdobeAnalyticsConfig) {
    startAdobe(appId);
    this.normalizers = eventNormalizers;
  }

  clickGeneric(event: AnalyticsEventData) {
    this.send(this.normalizers.clickGeneric(event));
  }

  impressionGeneric(event: AnalyticsEventData) {
    this.send(this.normalizers.impressionGeneric(event));
  }

  screenview(event: AnalyticsEventData) {
    this.send(this.normalizers.screenview(event));
  }

  private send({ hitName, hitType, ...contextData }: AnalyticsHit) {
    // The hit type is itself the name of the SDK method: "trackState" calls ACPCore.trackState.
    // Fields that are null or undefined are dropped by contextTexts.
    ACPCore[hitType](hitName, contextTexts(contextData));
  }
}
