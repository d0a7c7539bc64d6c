import { type PropsWithChildren, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View, type ViewProps } from 'react-native';

interface SystemEdgesProps extends Pick<ViewProps, 'onStartShouldSetResponderCapture' | 'onFocus'> {
  /** The heights of the system's bars that the content must stay clear of. */
  top: number;
  bottom: number;
  /** What shows behind the bars. */
  color?: string;
}

/** Android takes off the navigation bar's height, which leaves less than nothing of a keyboard that floats. */
const heightOf = (keyboard?: { height: number }) => Math.max(0, keyboard?.height ?? 0);

/** The keyboard's height above the navigation bar. */
function useKeyboardHeight(): number {
  // A modal that opens while the keyboard is up is not told of it again. A browser has no keyboard to measure.
  const [height, setHeight] = useState(() => (Keyboard.isVisible() ? heightOf(Keyboard.metrics()) : 0));
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', (event) =>
      setHeight(heightOf(event.endCoordinates)),
    );
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return height;
}

/** Android draws every window from edge to edge, and no longer shrinks it for the keyboard. This does both. */
export function SystemEdges({
  top,
  bottom,
  color = 'transparent',
  children,
  ...listeners
}: PropsWithChildren<SystemEdgesProps>) {
  const keyboardHeight = useKeyboardHeight();
  // Borders, as they also cut off what slides in from beyond them.
  const edges = { borderColor: color, borderTopWidth: top, borderBottomWidth: bottom + keyboardHeight };
  return (
    <View {...listeners} style={[styles.frame, edges]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ frame: { flex: 1, overflow: 'hidden' } });
