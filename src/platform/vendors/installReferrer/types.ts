export enum GPCampaignConnectionResult {
  Success = 1,
  Disconnected = 2,
  Failed = 3,
  Pending = 4,
  NotSupported = 5,
}

/** Android's record of the campaign link that led to the install. */
export interface InstallReferrer {
  startConnection(): Promise<GPCampaignConnectionResult>;
  getInstallReferrerData(): Promise<{ referrerUrl: string }>;
  /** Hands the referrer to the campaign tracker. */
  getTrackerData(referrerUrl: string): Promise<void>;
  closeConnection(): void;
}
