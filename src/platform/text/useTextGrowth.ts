import { useWindowDimensions } from 'react-native';

/**
 * By how many points a line of this height is higher in the user's text size, which may change while the app runs. `most` is the
 * text's own limit, if it has one.
 */
export function useTextGrowth(lineHeight: number, most = Number.POSITIVE_INFINITY): number {
  const { fontScale } = useWindowDimensions();
  return lineHeight * Math.max(0, Math.min(fontScale, most) - 1);
}
