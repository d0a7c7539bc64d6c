/*
 * Maps the three kinds of analytics event to Adobe hits: screen views and impressions become
 * states, clicks become actions.
 */
import type { AnalyticsEventData } from '@/analytics/dispatcher/AnalyticsTypes';
import type { AnalyticsHit, EventNormalizers } from '@/analytics/providers/adobe/AdobeAnalyticsProvider';
import { getMobileSource } from './getMobileSource';

/** Sends the caller's whole record as context data, under the category as the hit's name. */
export function generateEventNormalizers(): EventNormalizers {
  // Read once and shared by the mappers returned below.
  const source = getMobileSource();
  const toHit =
    (hitType: AnalyticsHit['hitType']) =>
    ({ eventCategory, ...data }: AnalyticsEventData): AnalyticsHit => ({
      hitName: eventCategory,
      hitType,
      ...source,
      ...data,
    });

  return {
    // Spreads the whole event, so eventCategory stays in the data, whereas toHit takes it out.
    screenview: (event) => ({ hitName: event.eventCategory, hitType: 'trackState', ...source, ...event }),
    impressionGeneric: toHit('trackState'),
    clickGeneric: toHit('trackAction'),
  };
}
