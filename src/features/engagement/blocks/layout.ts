import { sumBy } from 'es-toolkit/math/sumBy';
import type { FlexAlignType, ViewStyle } from 'react-native';
import { SCREEN_WIDTH } from '@/foundation/constants/layout';

const INSETS = ['paddingLeft', 'marginLeft', 'paddingRight', 'marginRight'] as const;

/** Editors write numbers as numbers or as text. Anything else counts as 0. */
export const toNumber = (value: unknown): number => Number.parseFloat(String(value)) || 0;

export const horizontalMarginPadding = (...styles: (ViewStyle | undefined)[]): number =>
  sumBy(styles, (style) => sumBy(INSETS, (inset) => toNumber(style?.[inset])));

/** What tells a block how much room it has. */
export interface Surroundings {
  containerStyle?: ViewStyle;
  /** The style of the block that this one is a part of. */
  outerContainerStyle?: ViewStyle;
  /** The style of the card, container or overlay that this one lies in. */
  cardContainerStyle?: ViewStyle;
  parentWidth?: number;
}

/** Worked out and not measured, so that a page has its final heights when it is first drawn. */
export const availableWidth = (block: Surroundings): number =>
  (block.parentWidth || SCREEN_WIDTH) -
  horizontalMarginPadding(block.containerStyle, block.outerContainerStyle, block.cardContainerStyle);

/** The `cardContainerStyle` of the blocks inside this one. */
export const combinedInsets = ({ containerStyle, cardContainerStyle }: Surroundings): ViewStyle =>
  Object.fromEntries(
    INSETS.map((inset) => [inset, toNumber(containerStyle?.[inset]) + toNumber(cardContainerStyle?.[inset])]),
  );

type Alignment = Extract<FlexAlignType, 'flex-start' | 'center' | 'flex-end'>;

const alignmentOf = (start: string, end: string) => {
  const words = new Map<string | undefined, Alignment>([
    [start, 'flex-start'],
    ['center', 'center'],
    [end, 'flex-end'],
  ]);
  return (word: string | undefined) => words.get(word);
};

export const mapAlignment = alignmentOf('left', 'right');
export const mapVerticalAlignment = alignmentOf('top', 'bottom');

export function contentFitOf(resizeMode: string | undefined): 'cover' | 'contain' | 'fill' {
  if (resizeMode === 'stretch') return 'fill';
  return resizeMode === 'contain' || resizeMode === 'center' ? 'contain' : 'cover';
}
