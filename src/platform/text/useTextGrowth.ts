import { useWindowDimensions } from 'react-native';

/** By how many points a line of this height is higher in the user's text size, which may change while the app runs. */
export function useTextGrowth(lineHeight: number): number {
  const { fontScale } = useWindowDimensions();
  return lineHeight * Math.max(0, fontScale - 1);
}
