import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

// Editors write these documents, so any field may be missing.

export interface ImageSource {
  uri?: string;
}

/** Messages give a source, published pages a bare address. */
export type BackgroundImage = ImageSource | string;

export interface EngagementAction {
  /** "deep-link", "phone", "email", "blog-url" or "web-view". Null and "story" ask for the block's story. */
  type?: string | null;
  value?: string;
  subject?: string;
  body?: string;
  name?: string;
  id?: string;
  position?: number;
}

export interface TextOverlay {
  enabled?: boolean;
  items?: InboxBlock[];
  options?: {
    verticalAlignment?: string;
    horizontalAlignment?: string;
    verticalDistanceFromEdge?: number;
    horizontalLeftDistanceFromEdge?: number;
    horizontalRightDistanceFromEdge?: number;
    backgroundColor?: string;
    padding?: number;
    fullWidth?: boolean;
  };
}

/** The fields that mean the same in every block. Each block's properties name the rest of what it reads. */
export interface InboxBlock {
  /** The block's key in the registry. */
  private_type?: string;
  private_blocks?: InboxBlock[];
  id?: string;
  key?: string;
  name?: string;
  order?: number;
  inbox?: string;
  tab?: string;
  size?: string | null;
  containerStyle?: ViewStyle;
  text?: string;
  textStyle?: TextStyle;
  items?: InboxBlock[];
  actions?: EngagementAction;
  story?: EngagementJSON;
  source?: ImageSource;
  textOverlay?: TextOverlay;
  link?: string;
  backgroundImage?: BackgroundImage;
  /** The item whose `backgroundImage` shows behind the list. */
  backgroundIndice?: number;
  [field: string]: unknown;
}

/** A document that the renderer draws. */
export interface EngagementJSON {
  private_type?: string;
  private_blocks?: InboxBlock[];
  name?: string;
  containerStyle?: ViewStyle;
  empty?: { message?: string; textStyle?: TextStyle };
  hideEmpty?: boolean;
  backArrow?: ImageStyle;
  /** The story is an article on the web. */
  html?: { link?: string };
}

/** The card that stands for a message in lists, and the story behind it. */
interface MessageContent extends InboxBlock {
  /** A second id, for links. */
  deeplinkTag?: string;
  pin?: 'top' | 'bottom';
  paginationTag?: string;
  /** Where a listing shows the story. Rows count from 0. */
  plpOptions?: { categoryId?: string; isHero?: boolean; row?: number };
}

export interface EngagementMessage {
  id: string;
  title?: string;
  inbox?: string;
  tab?: string;
  /** The id of the carousel that the story goes into. */
  category?: string;
  content?: MessageContent;
  feedRefinementOption?: string;
  wardrobeType?: string;
  wardrobeBrandOption?: string;
  eventInfo?: { pollId?: string; isCountdown?: boolean; readable?: { date?: string } };
}

/** A message flattened for lists. */
export interface StoryItem extends MessageContent {
  category?: string;
}

/** A published page, which describes one carousel of a tab. */
export interface Category {
  id: string;
  title?: string;
  order?: number;
  tab?: string;
  carouselType?: string;
  /** Without a carousel type: which of the app's own cards to show. */
  customType?: number;
  showHeaderText?: boolean;
  pageIndicator?: boolean;
  progressIndicator?: string;
  headerColor?: string;
  footerPagination?: boolean;
  image?: BackgroundImage;
  options?: Record<string, unknown>;
  [option: string]: unknown;
}

export interface Tab {
  id: string;
  title: string;
  /** Absent when the pages could not be loaded. */
  categories?: Category[];
}

/** One of the feed's filters. */
export interface FeedRefinement {
  id: string;
  title: string;
}
