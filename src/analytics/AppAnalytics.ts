import { env } from '@/framework/env/env';
import { Analytics } from './dispatcher/Analytics';
import { generateEventNormalizers } from './hits/generateEventNormalizers';
import { AdobeAnalyticsProvider } from './providers/adobe/AdobeAnalyticsProvider';

const { adobeAnalytics } = env.app;

/** The app's one dispatcher. Loading this module starts the Adobe SDK. */
export const AppAnalytics = new Analytics(
  adobeAnalytics
    ? [new AdobeAnalyticsProvider({ ...adobeAnalytics, eventNormalizers: generateEventNormalizers() })]
    : [],
);
