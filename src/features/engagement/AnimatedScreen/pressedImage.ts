import type { GestureResponderEvent } from 'react-native';
import { imgQueryParams } from '@/foundation/constants/images';

export const withProductPagePreset = (uri: string) =>
  uri.replace(/\$.*?\$/g, () => imgQueryParams.PDP.slice(1));

/** A browser's click tells its place in the element as an offset, and a key press has no place at all. */
type PressPoint = Partial<GestureResponderEvent['nativeEvent'] & { offsetX: number; offsetY: number }>;

/** The pressed view's top-left corner in window coordinates. */
export const getPressedCorner = ({
  pageX = 0,
  pageY = 0,
  locationX,
  locationY,
  offsetX,
  offsetY,
}: PressPoint) => ({
  x: pageX - (locationX ?? offsetX ?? 0),
  y: pageY - (locationY ?? offsetY ?? 0),
});
