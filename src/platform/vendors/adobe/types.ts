export enum ACPMobileLogLevel {
  DEBUG = 'DEBUG',
}

export type AdobeContextData = Record<string, unknown>;

export interface AdobeCore {
  setLogLevel(level: ACPMobileLogLevel): void;
  configureWithAppId(appId: string): void;
  lifecycleStart(): void;
  start(): Promise<void>;
  trackAction(name: string, contextData?: AdobeContextData): void;
  trackState(name: string, contextData?: AdobeContextData): void;
}

export interface AdobeExtension {
  registerExtension(): void;
}

export interface AdobeIdentity extends AdobeExtension {
  getExperienceCloudId(): Promise<string>;
}

export interface AdobeMarketingCloudModule {
  collectLifecycleData(): void;
  keepLifecycleSessionAlive(): void;
  setDebugLogging(enabled: boolean): void;
  trackAction(name: string, data: AdobeContextData): void;
  trackState(name: string, data: AdobeContextData): void;
}
