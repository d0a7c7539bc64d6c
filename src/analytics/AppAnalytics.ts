import { env } from '@/framework/env/env';
import { device, os } from '@/platform/device/device';
import { Analytics } from './dispatcher/Analytics';
import { generateEventNormalizers } from './hits/generateEventNormalizers';
import { AdobeAnalyticsProvider } from './providers/adobe/AdobeAnalyticsProvider';

/** The app's one dispatcher. Loading this module starts the Adobe SDK. */
export const AppAnalytics = new Analytics([
  new AdobeAnalyticsProvider(
    {
      userAgent: device.getUserAgent(),
      osType: os,
      osVersion: device.osVersion,
      appName: env.app.name,
      appId: device.bundleId,
      appVersion: device.appVersion,
    },
    { appId: env.app.adobeAnalytics.appId, eventNormalizers: generateEventNormalizers() },
  ),
]);
