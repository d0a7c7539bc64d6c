import { type ReactNode, type Ref, useState } from 'react';
import { type ScrollView, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { palette } from '@/foundation/theme/palette';
import { useReadsAhead } from '@/platform/accessibility/settings';
import { PinnedHeaderScrollView } from '@/platform/scroll/PinnedHeaderScrollView';
import type { Covers } from '@/platform/scroll/types';
import { Deferred } from '@/qvcomponents/Deferred';

interface Props extends ScrollViewProps, Covers {
  fixedForeground: ReactNode;
  fixedForegroundHeight: number;
  /** What starts more than a screen further down. It is first drawn when the shopper begins to scroll. */
  farContent?: ReactNode;
  ref?: Ref<ScrollView>;
}

/** A page whose content slides up over a hero that stays in place. */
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
    <PinnedHeaderScrollView
      header={fixedForeground}
      headerHeight={fixedForegroundHeight}
      overScrollMode="never"
      onScroll={handleScroll}
      {...props}
    >
      <View style={styles.content}>
        {children}
        {(hasScrolled || readsAhead) && farContent && <Deferred>{farContent}</Deferred>}
      </View>
    </PinnedHeaderScrollView>
  );
}

const styles = StyleSheet.create({
  // A browser's sticky header has the stacking order 10.
  content: { flexGrow: 1, zIndex: 11, backgroundColor: palette.systemBackgroundPrimary },
});
