/*
 * Draws the platform's spinner, memoized so that an unchanged `style` skips the redraw.
 */
import { memo } from 'react';
import { ActivityIndicator, type StyleProp, type ViewStyle } from 'react-native';

export const Loading = memo(function Loading({ style }: { style?: StyleProp<ViewStyle> }) {
  return <ActivityIndicator style={style} />;
});
