/*
 * Fans clicks, impressions and screen views out to a list of providers. The caller's details are
 * spread last, so an eventCategory or eventAction among them wins over the one set here.
 */
import type { AnalyticsProvider } from '@/analytics/providers/AnalyticsProvider';
import type { AnalyticsData } from './AnalyticsTypes';

/** Hands each event, in the same turn, to every provider. It catches nothing. */
export class Analytics {
  constructor(private readonly providers: readonly AnalyticsProvider[]) {}

  readonly click = {
    generic: (eventCategory: string, details: AnalyticsData) => {
      for (const provider of this.providers)
        provider.clickGeneric({ eventAction: 'click', eventCategory, ...details });
    },
  };

  readonly impression = {
    generic: (eventCategory: string, details: AnalyticsData) => {
      for (const provider of this.providers)
        provider.impressionGeneric({ eventAction: 'impression', eventCategory, ...details });
    },
  };

  /**
   * No eventAction is set, so providers see one only if the details carry it.
   */
  screenview(eventCategory: string, details: AnalyticsData) {
    for (const provider of this.providers) provider.screenview({ eventCategory, ...details });
  }
}
