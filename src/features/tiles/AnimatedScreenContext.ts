import { createContext } from 'react';
import type { ProductOpening, StoryOpening } from '@/features/engagement/AnimatedScreen/types';
import { doNothing } from '@/foundation/utils/noop';

interface AnimatedScreenControls {
  /** Opens the product over the host screen. Without a host it does nothing. */
  openProduct: (opening: ProductOpening) => void;
  /** Only where the host shows stories. */
  openStory?: (opening: StoryOpening) => void;
}

/** The value never changes, so that opening a product redraws no tile. */
export const AnimatedScreenContext = createContext<AnimatedScreenControls>({ openProduct: doNothing });
