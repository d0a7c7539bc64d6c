/*
 * Draws a panel at the left or right edge that slides in and out by a change of its offset.
 * Closed, it lies its own width outside the edge: a left drawer of 60% gets `left: -60%`.
 */
import { type PropsWithChildren, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useLatest } from '@/platform/utils/useLatest';
import { type Length, milliseconds, negative, transition } from './drawerOptions';

interface DrawerProps {
  position: 'left' | 'right';
  width: Length;
  open: boolean;
  style?: StyleProp<ViewStyle>;
  animationDuration: string;
  /** Told whether the drawer is showing, which a closed one still is until it has slid out. */
  onChange: (showing: boolean) => void;
}

export function Drawer({
  position,
  width,
  open,
  style,
  animationDuration,
  onChange,
  children,
}: PropsWithChildren<DrawerProps>) {
  const report = useLatest(onChange);

  useEffect(() => {
    if (open) return report.current(true);
    // The report waits for as long as the slide takes. Reopening in that time clears the timer, so
    // an open drawer is not reported as gone.
    const timer = setTimeout(() => report.current(false), milliseconds(animationDuration));
    return () => clearTimeout(timer);
  }, [open, animationDuration, report]);

  const place = { width, [position]: open ? 0 : negative(width) };
  return (
    <View
      testID={`${position}-drawer`}
      style={[styles.drawer, transition(position, animationDuration), place, style]}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ drawer: { position: 'absolute', top: 0, bottom: 0 } });
