export type OS = 'ios' | 'android';

export interface Device {
  /** The system's version; on Android the API level. */
  osVersion: string;
  /** 0 on iOS. */
  apiLevel: number;
  model: string;
  bundleId: string;
  appVersion: string;
  buildNumber: string;
  /** An id that stays the same for as long as the app is installed. */
  getUniqueId(): Promise<string>;
  /** The user agent of the system's web view. */
  getUserAgent(): Promise<string>;
}
