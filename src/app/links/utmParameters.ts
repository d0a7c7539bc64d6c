import { utmParametersAnalyticsEvent } from '@/analytics/events/navigation';
import { parseLocation } from '@/framework/router/location';
import { isEmpty } from '@/platform/utils/isEmpty';

enum UTMParam {
  Source = 'utm_source',
  Medium = 'utm_medium',
  Content = 'utm_content',
  Term = 'utm_term',
  Campaign = 'utm_campaign',
  Division = 'utm_division',
  Gender = 'utm_gender',
  Segment = 'utm_segment',
}

/** The campaign values of a URL's query, whatever the case of their keys. */
function getUtmParameters(url: string): Partial<Record<UTMParam, string>> {
  const parameters: Partial<Record<UTMParam, string>> = {};
  for (const [key, value] of new URLSearchParams(parseLocation(url).search)) {
    const name = Object.values(UTMParam).find((candidate) => candidate === key.toLowerCase());
    if (name && value) parameters[name] = value;
  }
  return parameters;
}

/** Reports the campaign of a link that names its source. */
export function handleDeeplinkUtmParams(url: string): void {
  if (!url.toLowerCase().includes(UTMParam.Source)) return;
  const parameters = getUtmParameters(url);
  if (!isEmpty(parameters)) utmParametersAnalyticsEvent(parameters);
}
