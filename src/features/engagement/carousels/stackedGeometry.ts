import { CARD_CLIPPING_MASK_WIDTH } from './cardSizes';
import type { CarouselOptions } from './types';

const SMALL_SHARE = 0.68;
const SHORT_WINDOW_HEIGHT = 700;

interface Deck extends Pick<CarouselOptions, 'smallStacked' | 'indent'> {
  size?: string | null;
  skipCardClippingMask?: boolean;
}

/** A card's size, how far the front one lies from the deck's left edge, and how far that is inset. */
export function stackedGeometry(deck: Deck, window: { width: number; height: number }) {
  if (deck.size === 'small') {
    const width = window.width * SMALL_SHARE;
    return { width, height: width / 0.71, left: (window.width - width) / 2 - 10, mask: 0 };
  }
  const smallShare = window.height < SHORT_WINDOW_HEIGHT ? 0.64 : 0.75;
  const width = window.width * (deck.smallStacked ? smallShare : 0.84);
  const mask = deck.smallStacked && !deck.skipCardClippingMask ? CARD_CLIPPING_MASK_WIDTH : 0;
  return { width, height: width / 0.76, left: deck.indent || CARD_CLIPPING_MASK_WIDTH - mask, mask };
}
