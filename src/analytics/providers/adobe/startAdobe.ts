import { recordFailure } from '@/platform/failures/recordFailure';
import { ACPAnalytics, ACPCore, ACPIdentity, ACPLifecycle, ACPSignal } from '@/platform/vendors/adobe/adobe';

/** Starts the SDK for the Adobe environment of that id. */
export function startAdobe(appId: string): void {
  ACPCore.configureWithAppId(appId);
  for (const extension of [ACPLifecycle, ACPIdentity, ACPSignal, ACPAnalytics]) extension.registerExtension();
  ACPCore.lifecycleStart();
  ACPCore.start().catch(recordFailure);
}
