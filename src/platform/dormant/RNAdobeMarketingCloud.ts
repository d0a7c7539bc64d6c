import { NativeModules } from 'react-native';
import type { AdobeMarketingCloudModule } from '@/platform/vendors/adobe/types';

/** Forwards to the native module of the same name, and does nothing in a build without it. */
export class RNAdobeMarketingCloud implements AdobeMarketingCloudModule {
  private readonly native: AdobeMarketingCloudModule | undefined = NativeModules.RNAdobeMarketingCloud;

  collectLifecycleData() {
    this.native?.collectLifecycleData();
  }

  keepLifecycleSessionAlive() {
    this.native?.keepLifecycleSessionAlive();
  }

  setDebugLogging(enabled: boolean) {
    this.native?.setDebugLogging(enabled);
  }

  trackAction(name: string, data: Record<string, unknown>) {
    this.native?.trackAction(name, data);
  }

  trackState(name: string, data: Record<string, unknown>) {
    this.native?.trackState(name, data);
  }
}
