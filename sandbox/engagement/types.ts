/** One block of a document: its type, and whatever fields that type reads. */
export interface Block {
  private_type: string;
  [field: string]: unknown;
}

export interface Message {
  id: string;
  title: string;
  /** "qmmag" for Discover, For You and the magazine, which are filed by `tab`. */
  inbox: string;
  tab?: string;
  /** The id of the page whose carousel shows it. */
  category?: string;
  content: Record<string, unknown>;
  /** Sent only to those whose attribute of each name holds that text. */
  audience?: Record<string, string>;
  [inboxField: string]: unknown;
}

/** Describes one carousel of a tab. Its place in the tab is `order`. */
export interface Page {
  id: string;
  title: string;
  tab: string;
  order: number;
  /** "static", "grow", "card-medium" ... Without it, `customType` names one of the app's own cards. */
  carouselType?: string;
  customType?: number;
  /** Display options: `trackType`, `progressIndicator`, `headerColor`, `image` ... */
  options?: Record<string, unknown>;
}

/** What one desk of the editors has published. Pictures and links need the sandbox's origin. */
export type Section = (origin: string) => { pages?: Page[]; messages: Message[] };
