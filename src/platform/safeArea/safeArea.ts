import { type EdgeInsets, initialWindowMetrics } from 'react-native-safe-area-context';

export { useSafeAreaInsets } from 'react-native-safe-area-context';
export { SafeAreaView } from './SafeAreaView';

/** The insets of the whole window, for code that runs outside a component. */
export const getRootInsets = (): EdgeInsets =>
  initialWindowMetrics?.insets ?? { top: 0, right: 0, bottom: 0, left: 0 };
