export interface ConsentSdk {
  startSDK(
    storageLocation: string,
    domainIdentifier: string,
    languageCode: string,
    parameters: Record<string, string>,
    autoShowBanner: boolean,
  ): Promise<void>;
  showPreferenceCenter(): Promise<void>;
}
