import { type ReactNode, type Ref, useState } from 'react';
import { type ScrollView as BaseScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { palette } from '@/foundation/theme/palette';
import { useReadsAhead } from '@/platform/accessibility/settings';
import { ScrollView } from '@/platform/scroll/ScrollView';
import { Deferred } from '@/qvcomponents/Deferred';

const FOREGROUND = [0];

interface Props extends ScrollViewProps {
  fixedForeground?: ReactNode;
  fixedForegroundHeight: number;
  /** What starts more than a screen further down. It is first drawn when the shopper begins to scroll. */
  farContent?: ReactNode;
  ref?: Ref<BaseScrollView>;
}

/**
 * A page whose content slides up over a hero that stays in place. The hero is a sticky header, so a
 * vertical swipe that starts on it still scrolls the page.
 */
export function HeaderScrollView({
  fixedForeground,
  fixedForegroundHeight,
  farContent,
  children,
  onScroll,
  ...props
}: Props) {
  const readsAhead = useReadsAhead();
  const [hasScrolled, setHasScrolled] = useState(false);

  const handleScroll: ScrollViewProps['onScroll'] = (event) => {
    if (event.nativeEvent.contentOffset.y > 0) setHasScrolled(true);
    onScroll?.(event);
  };

  return (
    <ScrollView
      overScrollMode="never"
      scrollEventThrottle={16}
      stickyHeaderIndices={FOREGROUND}
      onScroll={handleScroll}
      {...props}
    >
      <View>
        <View style={{ height: fixedForegroundHeight }}>{fixedForeground}</View>
      </View>
      <View style={styles.content}>
        {children}
        {(hasScrolled || readsAhead) && <Deferred>{farContent}</Deferred>}
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // A sticky header has the stacking order 10.
  content: { flexGrow: 1, zIndex: 11, backgroundColor: palette.systemBackgroundPrimary },
});
