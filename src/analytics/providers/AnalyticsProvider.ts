import type { AnalyticsEventData } from '@/analytics/dispatcher/AnalyticsTypes';

/** Turns the dispatcher's events into the hits of one analytics service. */
export interface AnalyticsProvider {
  clickGeneric(event: AnalyticsEventData): void;
  impressionGeneric(event: AnalyticsEventData): void;
  screenview(event: AnalyticsEventData): void;
}
