/**
 * Describes the parts of the Adobe SDK that the app calls, so that the linked and the unlinked
 * implementation can take each other's place. Only starting and reading the id are waited for.
 */
export enum ACPMobileLogLevel {
  DEBUG = 'DEBUG',
}

/** On Android the SDK drops every value that is no text. */
export type AdobeContextData = Record<string, string>;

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

/**
 * Unlike `AdobeContextData`, the data here may hold values of other types than text.
 */
export interface AdobeMarketingCloudModule {
  collectLifecycleData(): void;
  keepLifecycleSessionAlive(): void;
  setDebugLogging(enabled: boolean): void;
  trackAction(name: string, data: Record<string, unknown>): void;
  trackState(name: string, data: Record<string, unknown>): void;
}
