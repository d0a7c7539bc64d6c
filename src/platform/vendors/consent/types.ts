export interface ConsentSdk {
  /** Whether the SDK is linked into this build. */
  isAvailable: boolean;
  startSDK(
    storageLocation: string,
    domainIdentifier: string,
    languageCode: string,
    parameters: Record<string, string>,
    autoShowBanner: boolean,
  ): Promise<void>;
  showPreferenceCenter(): Promise<void>;
}
