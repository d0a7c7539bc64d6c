import { createContext } from 'react';
import type { Animated } from 'react-native';
import type {
  BackgroundImage,
  EngagementAction,
  EngagementJSON,
  InboxBlock,
} from '@/commerce/records/engagement';
import { doNothing } from '@/foundation/utils/noop';

/** What a screen tells the blocks that it shows. */
export interface EngagementSettings {
  /** The tab under which stories open. */
  discoverPath?: string;
  language?: string;
  cardPosition?: number;
  /** The screen publishes its scroll offset, and videos play while they are in view. */
  useScrollEventController?: boolean;
  scrollAnimatedY?: Animated.Value;
  setBackgroundImage?: (image: BackgroundImage, item?: InboxBlock) => void;
}

export interface EngagementContextValue extends EngagementSettings {
  /** Carries out any block's action. Blocks never follow links themselves. */
  handleAction: (action: EngagementAction) => void;
  /** Whoever scrolls the blocks tells how far, so that what moves can rest out of sight. */
  reportsScroll?: boolean;
  /** The id of the top-level block that last came fully into view. */
  currentCategory?: string;
  /** Notes which slide a top-level carousel shows. It redraws nothing. */
  setBackgroundIndice?: (blockId: string, index: number) => void;
}

export const EngagementContext = createContext<EngagementContextValue>({ handleAction: doNothing });

export interface CardContextValue {
  isCard?: true;
  /** Around all of this lies a slide, which takes each press that nothing in it has a use for. */
  isInSlide?: boolean;
  /** The card itself is a button. */
  isPressable?: boolean;
  story?: EngagementJSON;
  cardActions?: EngagementAction;
  handleStoryAction?: (story: EngagementJSON) => void;
  handleAnalytics?: () => void;
}

/** Empty outside a card or a slide. */
export const CardContext = createContext<CardContextValue>({});
