/*
 * Builds the style list that sizes an image block, going from a default height to the editor's
 * style to a size worked out from a ratio.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { ImageSource } from '@/commerce/records/engagement';
import { availableWidth, mapAlignment, type Surroundings, toNumber } from './layout';

const DEFAULT_HEIGHT = 200;

export interface ImageFields extends Surroundings {
  source?: ImageSource;
  imageStyle?: StyleProp<ViewStyle>;
  resizeMode?: string;
  link?: string;
  /** The block works out its own size. */
  useRatio?: boolean;
  /** Width by height. */
  ratio?: number | string;
  fixedWidth?: number;
  fixedAlignment?: string;
}

/**
 * `||` lets a `fixedWidth` of 0 fall back to the available width. A width of 300 with a ratio of
 * 1.5 gives a height of 200. Without a positive ratio no height is set, so the one from the
 * earlier styles stays. Alignment matters only for a fixed width, as the other fills the room
 * there is.
 */
function findImageRatio(fields: ImageFields): ViewStyle | undefined {
  const { useRatio, fixedWidth, fixedAlignment = 'center' } = fields;
  if (!useRatio) return undefined;
  const width = fixedWidth || availableWidth(fields);
  const ratio = toNumber(fields.ratio);
  return {
    width,
    ...(ratio > 0 && { height: width / ratio }),
    ...(fixedWidth && { alignSelf: mapAlignment(fixedAlignment) }),
  };
}

/**
 * Later entries win in React Native, so this order is the precedence.
 */
export const imageFrame = (fields: ImageFields): StyleProp<ViewStyle> => [
  { height: DEFAULT_HEIGHT },
  fields.imageStyle,
  findImageRatio(fields),
];
