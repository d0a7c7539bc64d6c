import type { ReactNode, Ref } from 'react';
import { type ScrollView as BaseScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { palette } from '@/foundation/theme/palette';
import { ScrollView } from '@/platform/scroll/ScrollView';

const FOREGROUND = [0];

interface Props extends ScrollViewProps {
  fixedForeground?: ReactNode;
  fixedForegroundHeight: number;
  ref?: Ref<BaseScrollView>;
}

/**
 * A page whose content slides up over a hero that stays in place. The hero is a sticky header, so a
 * vertical swipe that starts on it still scrolls the page.
 */
export function HeaderScrollView({ fixedForeground, fixedForegroundHeight, children, ...props }: Props) {
  return (
    <ScrollView overScrollMode="never" scrollEventThrottle={16} stickyHeaderIndices={FOREGROUND} {...props}>
      <View>
        <View style={{ height: fixedForegroundHeight }}>{fixedForeground}</View>
      </View>
      <View style={styles.content}>{children}</View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // A sticky header has the stacking order 10.
  content: { flexGrow: 1, zIndex: 11, backgroundColor: palette.systemBackgroundPrimary },
});
