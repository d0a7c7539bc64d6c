/*
 * Keeps the app running without the Adobe SDK. Calls that return nothing are `ignored`, while the
 * two that promise something are `unavailable`, each under the name of the part that is missing.
 */
import { ignored, unavailable } from '@/platform/vendors/unlinked';
import type { AdobeCore, AdobeExtension, AdobeIdentity } from './types';

export const ACPCore: AdobeCore = {
  setLogLevel: ignored,
  configureWithAppId: ignored,
  lifecycleStart: ignored,
  start: unavailable('Adobe analytics'),
  trackAction: ignored,
  trackState: ignored,
};

export const ACPLifecycle: AdobeExtension = { registerExtension: ignored };
export const ACPSignal: AdobeExtension = { registerExtension: ignored };
export const ACPAnalytics: AdobeExtension = { registerExtension: ignored };

export const ACPIdentity: AdobeIdentity = {
  registerExtension: ignored,
  getExperienceCloudId: unavailable('Adobe identity'),
};
