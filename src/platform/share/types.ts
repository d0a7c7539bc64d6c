export interface ShareContent {
  url?: string;
  title?: string;
  message?: string;
  /** For e-mail. */
  subject?: string;
}

/** Opens the share sheet and resolves when it closes: false when the user dismissed it (Android never tells). */
export type OpenShareSheet = (content: ShareContent) => Promise<boolean>;
