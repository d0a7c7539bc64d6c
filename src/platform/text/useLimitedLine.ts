import { type TextStyle, useWindowDimensions } from 'react-native';
import { os } from '@/platform/device/device';

/**
 * Goes after the style of a text whose letters have a `maxFontSizeMultiplier`. On Android that does not limit their lines, which
 * would go on growing and push the letters out of a small box.
 */
export function useLimitedLine({ lineHeight }: TextStyle, most: number): TextStyle | undefined {
  const { fontScale } = useWindowDimensions();
  const isTooHigh = os === 'android' && lineHeight !== undefined && fontScale > most;
  return isTooHigh ? { lineHeight: (lineHeight * most) / fontScale } : undefined;
}
