import type { ImageRequireSource } from 'react-native';

export interface ShareContent {
  url?: string;
  title?: string;
  message?: string;
  /** For e-mail. */
  subject?: string;
  /** What iOS shows above its sheet for the link. */
  preview?: LinkPreview;
}

export interface LinkPreview {
  /** An address of the app itself, which stands in for the link while the sheet prepares. */
  placeholder: string;
  icon: ImageRequireSource;
  /** The address of a picture. Without one, the icon takes its place. */
  image?: string;
}

/** Opens the share sheet and resolves when it closes: false when the user dismissed it (Android never tells). */
export type OpenShareSheet = (content: ShareContent) => Promise<boolean>;
