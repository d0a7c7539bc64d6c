/*
 * Places its children in a wrapping block or in a horizontally scrolling row with a white fade at
 * each edge. The fades lie over the row but take no touches, so pills beneath them can still be
 * pressed and dragged. A parent can steer the row through the handle that `ref` receives.
 */
import { type PropsWithChildren, type Ref, type RefObject, useImperativeHandle, useRef } from 'react';
import {
  type ScrollView as BaseScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { LinearGradient } from '@/platform/gradient/LinearGradient';
import { ScrollView } from '@/platform/scroll/ScrollView';

/**
 * Serves as both the row's side padding and the width of a fade, so at rest the first pill starts
 * just where the left fade ends.
 */
const INSET = 20;
const FADE = ['rgba(255, 255, 255, 0.00)', '#fff'] as const;
/**
 * The left fade runs from x 1 to x 0 and the right one from 0 to 1, so both end in solid white at
 * the outer edge.
 */
const LEFT = { x: 0, y: 0 };
const RIGHT = { x: 1, y: 0 };

export interface OptionPillButtonContainerRef {
  /** Empty in the multiline form. */
  scrollViewRef: RefObject<BaseScrollView | null>;
}

interface Props {
  multiline?: boolean;
  /** For the multiline form only. */
  style?: StyleProp<ViewStyle>;
  ref?: Ref<OptionPillButtonContainerRef>;
}

/** Lays pills out as one scrolling row with faded edges, or as a wrapping block. */
export function OptionPillButtonContainer({ multiline, style, ref, children }: PropsWithChildren<Props>) {
  const scrollViewRef = useRef<BaseScrollView>(null);
  // The handle carries the ref object and not its current view, so it can stay the same across
  // renders.
  useImperativeHandle(ref, () => ({ scrollViewRef }), []);

  if (multiline) return <View style={[styles.block, style]}>{children}</View>;

  return (
    <View>
      <ScrollView
        ref={scrollViewRef}
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.rowContent}
      >
        {children}
      </ScrollView>
      <LinearGradient colors={FADE} start={RIGHT} end={LEFT} style={[styles.fade, styles.startFade]} />
      <LinearGradient colors={FADE} start={LEFT} end={RIGHT} style={[styles.fade, styles.endFade]} />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginBottom: 30 },
  row: { flexGrow: 0 },
  rowContent: { gap: 10, paddingHorizontal: INSET },
  fade: { position: 'absolute', top: 0, bottom: 0, width: INSET, pointerEvents: 'none' },
  startFade: { left: 0 },
  endFade: { right: 0 },
});
