import { createContext } from 'react';
import type { Animated } from 'react-native';

interface MainScroll {
  /** Follows the scroll's offset. */
  similarStyleGrowRef: Animated.Value;
  /** The height of the block of pieces, under which the first page starts. */
  heightOfHorizontalScroll: number;
  /** What shows of the scroll between the bars. */
  pageHeight: number;
}

export const WardrobeDetailPageAnimationContext = createContext<MainScroll | undefined>(undefined);
