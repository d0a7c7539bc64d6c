import type { PropsWithChildren } from 'react';
import { type EdgeInsets, initialWindowMetrics, useSafeAreaInsets } from 'react-native-safe-area-context';

export { useSafeAreaInsets } from 'react-native-safe-area-context';
export { SafeAreaView } from './SafeAreaView';

let rootInsets: EdgeInsets = initialWindowMetrics?.insets ?? { top: 0, right: 0, bottom: 0, left: 0 };

/** The insets of the whole window, for code that runs outside a component. */
export const getRootInsets = (): EdgeInsets => rootInsets;

/**
 * Stands right under the provider and keeps the above up to date. Android has no measures at all for a script
 * that starts before the window is laid out, and a shopper can change the kind of navigation bar at any time.
 */
export function RootInsets({ children }: PropsWithChildren) {
  // Now and not in an effect, since the children may ask while they are first drawn.
  rootInsets = useSafeAreaInsets();
  return children;
}
