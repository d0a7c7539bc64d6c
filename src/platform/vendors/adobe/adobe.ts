/*
 * Answers for Adobe without its SDK. Each object goes through `recordingSdk` under a name of its
 * own, and the two methods that promise something take their result from `vendorAnswer`. What is
 * tracked passes through `taken` first, and only then reaches `core`.
 */
import { noop } from 'es-toolkit/function/noop';
import { recordingSdk, vendorAnswer } from '@/platform/vendors/recording';
import type { AdobeContextData, AdobeCore, AdobeExtension, AdobeIdentity } from './types';

const core = recordingSdk<AdobeCore>('adobe', {
  setLogLevel: noop,
  configureWithAppId: noop,
  lifecycleStart: noop,
  start: async () => vendorAnswer('adobe', 'start', undefined),
  trackAction: noop,
  trackState: noop,
});

/**
 * Goes by the values and not by their type: `{ sku: '12', price: 40 }` becomes `{ sku: '12' }`.
 */
const taken = (contextData: AdobeContextData = {}): AdobeContextData =>
  Object.fromEntries(Object.entries(contextData).filter(([, value]) => typeof value === 'string'));

export const ACPCore: AdobeCore = {
  ...core,
  // The rest parameter passes a call without data on with the name alone, instead of adding an
  // empty record.
  trackAction: (name, ...contextData) => core.trackAction(name, ...contextData.map(taken)),
  trackState: (name, ...contextData) => core.trackState(name, ...contextData.map(taken)),
};

export const ACPLifecycle = recordingSdk<AdobeExtension>('adobe.lifecycle', { registerExtension: noop });
export const ACPSignal = recordingSdk<AdobeExtension>('adobe.signal', { registerExtension: noop });
export const ACPAnalytics = recordingSdk<AdobeExtension>('adobe.analytics', { registerExtension: noop });

export const ACPIdentity = recordingSdk<AdobeIdentity>('adobe.identity', {
  registerExtension: noop,
  getExperienceCloudId: async () =>
    vendorAnswer('adobe.identity', 'getExperienceCloudId', 'sandbox-experience-cloud-id'),
});
