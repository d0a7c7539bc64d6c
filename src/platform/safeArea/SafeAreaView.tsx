import { StyleSheet, View, type ViewProps, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/**
 * Adds the insets at the top and the bottom to its own padding. The library's native view measures the
 * whole window, and so would also keep clear of the edges that a bar has already taken.
 */
export function SafeAreaView({ style, ...props }: ViewProps) {
  const { top, bottom } = useSafeAreaInsets();
  const own: ViewStyle = StyleSheet.flatten(style) ?? {};
  const plus = (inset: number, padding = own.paddingVertical ?? own.padding) =>
    inset + (typeof padding === 'number' ? padding : 0);

  const padding = { paddingTop: plus(top, own.paddingTop), paddingBottom: plus(bottom, own.paddingBottom) };
  return <View {...props} style={[style, padding]} />;
}
