import { createContext, type PropsWithChildren, useContext } from 'react';
import { Dimensions } from 'react-native';
import { type EdgeInsets, initialWindowMetrics, useSafeAreaInsets } from 'react-native-safe-area-context';
import { os } from '@/platform/device/device';

export { useSafeAreaInsets } from 'react-native-safe-area-context';
export { SafeAreaView } from './SafeAreaView';

const NO_INSETS: EdgeInsets = { top: 0, right: 0, bottom: 0, left: 0 };

/**
 * What is known of the window at launch. Without it nothing is drawn until the phone has measured it, which an iPhone that
 * launches the app in the background does only once the shopper comes.
 */
export const launchMetrics =
  initialWindowMetrics ??
  (os === 'ios' ? { insets: NO_INSETS, frame: { x: 0, y: 0, ...Dimensions.get('window') } } : null);

let rootInsets = launchMetrics?.insets ?? NO_INSETS;

/** The insets of the whole window, for code that runs outside a component. */
export const getRootInsets = (): EdgeInsets => rootInsets;

const RootInsetsContext = createContext<EdgeInsets | undefined>(undefined);

/** The insets of the whole window, whatever a bar has already taken. */
export const useRootInsets = (): EdgeInsets => useContext(RootInsetsContext) ?? rootInsets;

/**
 * Stands right under the provider and keeps the above up to date. Android has no measures at all for a script
 * that starts before the window is laid out, and a shopper can change the kind of navigation bar at any time.
 */
export function RootInsets({ children }: PropsWithChildren) {
  // Now and not in an effect, since the children may ask while they are first drawn.
  rootInsets = useSafeAreaInsets();
  return <RootInsetsContext value={rootInsets}>{children}</RootInsetsContext>;
}
