import type { ViewStyle } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';
import type { CarouselOptions } from './types';

/** Cards that scroll off to the left are cut at this inset, not at the screen's edge. */
export const CARD_CLIPPING_MASK_WIDTH = 20;

const CARD_RATIO = 0.76;
const spaceBetween = 10;
const fullWidthSpaceBetween = 20;

export interface CardSize {
  /** The card with the gap after it. */
  width: number;
  height: number;
  /** Where an indicator stands between a card and the text below it. */
  top: number;
  /** Where the indicator stands when the card lies under a header. */
  topHeader: number;
}

function cardSize(widthRatio: number, gap = spaceBetween, ratio = CARD_RATIO): CardSize {
  const width = SCREEN_WIDTH * widthRatio;
  const bottom = width / CARD_RATIO;
  return { width: width + gap, height: width / ratio, top: bottom + 7, topHeader: bottom + 47 };
}

export const cardSizes = {
  fullWidth: cardSize(0.95, 0, 0.85),
  large: cardSize(0.8106),
  medium: cardSize(0.68),
  android: cardSize(0.65),
  small: cardSize(0.4426),
};

/** A size that editors left out or made up is medium. */
export const getCardSize = (size: string | null | undefined): CardSize =>
  Object.entries(cardSizes).find(([name]) => name === size)?.[1] ?? cardSizes.medium;

export const getSpaceBetweenSize = (size: string | null | undefined): number =>
  size === 'fullWidth' ? fullWidthSpaceBetween : spaceBetween;

/** What a carousel takes of its container style. Side insets would throw its slides' widths off. */
export function verticalCarouselPadding(style?: ViewStyle | null): ViewStyle {
  const { marginTop, marginBottom, paddingTop, paddingBottom, backgroundColor } = style ?? {};
  return { marginTop, marginBottom, paddingTop, paddingBottom, backgroundColor };
}

/** A style's length in points; a share or a missing one counts as none. */
export const points = (length: unknown): number => (typeof length === 'number' ? length : 0);

/** Where the indicator floats when texts stand below the cards. Otherwise it follows them. */
export const indicatorUnder = (
  card: Pick<CardSize, 'top' | 'topHeader'>,
  { textBelow, showHeader }: CarouselOptions,
  containerStyle?: ViewStyle | null,
) =>
  textBelow
    ? { top: (showHeader ? card.topHeader : card.top) + points(containerStyle?.paddingTop) }
    : undefined;
